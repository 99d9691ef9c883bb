// Which built files belong to hosted apps alone: those are fetched when such an app is first opened, not at the first start.

/** Letters that neither English nor Vietnamese needs. A browser fetches them when a text has some. */
const otherLetters = /-(cyrillic|greek|hebrew|math|symbols|devanagari)(-ext)?-.*\.woff2$/;

const appOf = (source) => /^src\/hosted\/(\w+)\//.exec(source)?.[1];

/** Every part of the build that one of these leads to, past those in `known`. `isEntered` tells of code that is loaded later. */
function partsFrom(manifest, starts, isEntered, known = new Set()) {
  const parts = new Set();
  const visit = (key) => {
    if (parts.has(key) || known.has(key) || !manifest[key]) return;
    parts.add(key);
    const { imports = [], dynamicImports = [] } = manifest[key];
    for (const next of [...imports, ...dynamicImports.filter(isEntered)]) visit(next);
  };
  starts.forEach(visit);
  return parts;
}

/**
 * Splits the built files by Vite's manifest: what the app starts with, and what each hosted app needs besides. Fonts and
 * workers don't stand there: they belong to the files that name them, as `read` shows. What nobody names is needed by nobody.
 */
export function groupFiles(manifest, all, read) {
  const listed = new Set();
  const filesOf = (parts) => {
    const files = [...parts].flatMap((key) => {
      const { file, css = [], assets = [] } = manifest[key];
      return [file, ...css, ...assets].map((name) => `/${name}`);
    });
    for (const file of files) listed.add(file);
    return new Set(files);
  };
  const own = partsFrom(
    manifest,
    Object.keys(manifest).filter((key) => manifest[key].isEntry),
    (key) => !appOf(key),
  );
  const ownFiles = filesOf(own);
  const hosted = {};
  for (const key of [...own].flatMap((part) => manifest[part].dynamicImports ?? []).filter(appOf)) {
    hosted[appOf(key)] = filesOf(partsFrom(manifest, [key], () => true, own));
  }

  const unlisted = all.filter((file) => file.startsWith('/assets/') && !listed.has(file));
  /** A file that joins the set while it is walked through may name others. */
  const withNamed = (files) => {
    for (const file of files) {
      if (!/\.(js|css)$/.test(file)) continue;
      const text = read(file);
      for (const other of unlisted) if (text.includes(other.slice('/assets/'.length))) files.add(other);
    }
    return files;
  };
  withNamed(ownFiles);
  const isNeeded = (file) => !ownFiles.has(file) && !otherLetters.test(file);
  return {
    files: all.filter((file) => !file.startsWith('/assets/') || ownFiles.has(file)),
    hosted: Object.fromEntries(Object.entries(hosted).map(([app, files]) => [app, [...withNamed(files)].filter(isNeeded)])),
  };
}
