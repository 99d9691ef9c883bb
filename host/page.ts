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

/** The app and its screens stand in scripts of their own, each asked for when the one before runs: the page asks for all at once. */
const scriptsAhead: Plugin = {
  name: 'scripts-ahead',
  apply: 'build',
  transformIndexHtml: {
    order: 'post',
    handler: (html, { path, bundle = {} }) => {
      if (path !== appPage) return html;
      const chunks = Object.values(bundle).filter((part) => part.type === 'chunk');
      const asked = new Set(chunks.filter(({ isEntry }) => isEntry).map(({ fileName }) => fileName));
      const ask = (name: string, styleSheets: Record<string, string>, scripts: Record<string, string> = {}) => {
        const part = chunks.find(({ facadeModuleId }) => facadeModuleId?.endsWith(`/src/app/${name}.tsx`));
        if (!part) throw new Error(`${name}.tsx has no script of its own.`);
        const link = (file: string, how: Record<string, string>) =>
          ({ tag: 'link', attrs: { ...how, crossorigin: true, href: `/${file}` }, injectTo: 'head' }) as const;
        const files = [part.fileName, ...part.imports].filter((file) => !asked.has(file));
        for (const file of files) asked.add(file);
        return [
          ...files.map((file) => link(file, { rel: 'modulepreload', ...scripts })),
          ...[...(part.viteMetadata?.importedCss ?? [])].map((file) => link(file, styleSheets)),
        ];
      };
      return {
        // The browser waits with its first picture until the first screen is there.
        html: html.replace('<script type="module"', '$& blocking="render"'),
        tags: [
          ...ask('start', { rel: 'stylesheet' }),
          ...ask('Screens', { rel: 'preload', as: 'style' }, { fetchpriority: 'low' }),
        ],
      };
    },
  },
};

export const pagePlugins = [policy, firstScreen, scriptsAhead];
