// npm start: installs what is missing, builds, serves both origins and the sandbox. With --dev the app reloads as its files change.
import { fail } from './fail.mjs';
import { installPackages } from './install.mjs';
import { port, ports } from './ports.mjs';

installPackages();
const dev = process.argv.includes('--dev');
const { readSettings, serveApp, serveContent, startSandbox } = await import('./serve.mjs');

// A broken settings file is told before the time of a build is spent.
readSettings(ports.content);
if (dev) {
  const { buildContent } = await import('../content/build.mjs');
  // Not into dist: that folder holds one whole build, which other runs may be serving.
  await buildContent('dist-dev');
  const contentPort = await serveContent('dist-dev');
  // That build has set this whole process to production.
  process.env.NODE_ENV = 'development';
  const { createServer } = await import('vite');
  const { ownProcess } = await import('./static.mjs');
  const settings = {
    name: 'settings',
    configureServer(server) {
      const { middlewares } = server;
      middlewares.use('/settings.json', (_, response) => response.end(JSON.stringify(readSettings(contentPort))));
      middlewares.use('/gallery.html', (_, response) =>
        response.writeHead(302, { Location: '/tests/gallery/gallery.html' }).end(),
      );
      // Otherwise a build brings it along.
      middlewares.use('/www/data.db', async (_, response) => {
        const { makeCatalogue } = await server.ssrLoadModule('/src/hosted/glimra/data/makeCatalogue.ts');
        response.end(await makeCatalogue());
      });
    },
  };
  const watch = { ignored: ['**/dist*/**', '**/test-results/**', '**/.state/**'] };
  // Pages of the content origin must not read the settings here, nor the sandbox's memory.
  const options = { port, strictPort: true, host: 'localhost', cors: false, watch, headers: ownProcess };
  const server = await createServer({ plugins: [settings], server: options });
  await server.listen().catch(({ message }) => fail(`${message}: choose another one, as in PORT=${port + 100} npm run dev.`));
  await startSandbox({ watch: true });
} else {
  const { buildWhenNeeded } = await import('./build.mjs');
  await buildWhenNeeded();
  const contentPort = await serveContent();
  await Promise.all([serveApp(contentPort), startSandbox()]);
}
console.log(
  `\nPelorin is ready: http://localhost:${port}\nSandbox (sign-in codes, requests, push messages): http://localhost:${ports.control}\n`,
);
