// What the app's page holds besides index.html: its policy, the first screen, and what it asks for ahead.
import { createServer, type Plugin } from 'vite';

const appPage = '/index.html';

/** The built page runs the app's own scripts and no others, whatever text a server sends. Vite's own page for developers needs more. */
const policy: Plugin = {
  name: 'policy',
  apply: 'build',
  transformIndexHtml: () => [
    {
      tag: 'meta',
      attrs: { 'http-equiv': 'Content-Security-Policy', content: "script-src 'self'; object-src 'none'; base-uri 'none'" },
    },
  ],
};

/** Draws the first screen in each language. The page's own short script shows one of them long before the app has come. */
const firstScreen: Plugin = {
  name: 'first-screen',
  apply: 'build',
  async transformIndexHtml(html, { path }) {
    if (path !== appPage) return html;
    const server = await createServer({
      server: { middlewareMode: true, hmr: false, ws: false },
      appType: 'custom',
      logLevel: 'error',
    });
    const { drawFirstScreen } = await server.ssrLoadModule('/src/app/firstScreen.tsx');
    const drawings = ['en', 'vi'].map((lang, code) => `<template lang="${lang}">${drawFirstScreen(code)}</template>`);
    await server.close();
    return html.replace('<div id="root">', (root) => root + drawings.join(''));
  },
};

/** The app's parts stand in scripts of their own, each asked for when the one before runs: the page asks for all at once. */
const scriptsAhead: Plugin = {
  name: 'scripts-ahead',
  apply: 'build',
  transformIndexHtml: {
    order: 'post',
    handler: (html, { path, bundle = {} }) => {
      if (path !== appPage) return html;
      const chunks = Object.values(bundle).filter((part) => part.type === 'chunk');
      const asked = new Set<string>();
      const ask = (name: string, styleSheets: Record<string, string>, scripts: Record<string, string> = {}) => {
        const part = chunks.find(({ facadeModuleId }) => facadeModuleId?.endsWith(`/src/app/${name}`));
        if (!part) throw new Error(`${name} has no script of its own.`);
        const used = chunks.filter(({ fileName, isEntry }) => !isEntry && [part.fileName, ...part.imports].includes(fileName));
        const files = [
          ...used.map(({ fileName }) => ({ file: fileName, how: { rel: 'modulepreload', ...scripts } })),
          ...used.flatMap(({ viteMetadata }) =>
            [...(viteMetadata?.importedCss ?? [])].map((file) => ({ file, how: styleSheets })),
          ),
        ].filter(({ file }) => !asked.has(file));
        for (const { file } of files) asked.add(file);
        return files.map(
          ({ file, how }) => ({ tag: 'link', attrs: { ...how, crossorigin: true, href: `/${file}` }, injectTo: 'head' }) as const,
        );
      };
      const later = { rel: 'preload', as: 'style' };
      return {
        // The browser waits with its first picture until the first screen is there.
        html: html.replace('<script type="module"', '$& blocking="render"'),
        tags: [
          ...ask('start.tsx', { rel: 'stylesheet' }),
          ...ask('ahead.ts', later, { fetchpriority: 'low' }),
          ...ask('Screens.tsx', later, { fetchpriority: 'low' }),
        ],
      };
    },
  },
};

export const pagePlugins = [policy, firstScreen, scriptsAhead];
