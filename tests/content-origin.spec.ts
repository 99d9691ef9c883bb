/*
 * Tries out pages from elsewhere shown inside an app, and the files that the app keeps, against
 * real servers on local ports: one for the app, one for the content origin and a remote one with
 * small games. beforeAll starts them and builds both sites; beforeEach loads the app and tells it
 * the content origin. Tests then show a page and poll the messages heard from it, or call the file
 * functions directly. The table of pages and the allowed app are shared and changed by tests, and
 * the servers' answers follow them.
 */
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { fileURLToPath } from 'node:url';
import { expect, type Page, test } from '@playwright/test';
import react from '@vitejs/plugin-react';
import { BlobWriter, TextReader, ZipWriter } from '@zip.js/zip.js';
import { build } from 'vite';
import { buildContent } from '../content/build.mjs';
import { serveFolder } from '../host/static.mjs';
import type { Trial } from './content-origin/app';

/**
 * Lives in the browser, in the built app; here it is only declared for the types. Functions given
 * to page.evaluate run over there, so they can use it, but values of this file must be handed to
 * them as arguments.
 */
declare const trial: Trial;

const outDir = fileURLToPath(new URL('../test-results/content-origin', import.meta.url));
/**
 * Filled by listen, also when a test starts another server, so that afterAll can close them all.
 */
const servers: Server[] = [];
let app = '';
let content = '';
let remote = '';
/** Which app the content origin's settings name. */
let allowed = '';

async function listen(server: Server): Promise<string> {
  servers.push(server);
  // Port 0 lets the system choose a free port, so address() has an answer only once the server
  // listens.
  await new Promise<void>((resolve) => server.listen(0, resolve));
  return `http://localhost:${(server.address() as AddressInfo).port}`;
}

/** A package whose names are bytes of an old Chinese character set, as older tools write them. */
async function zip(entries: Record<string, string>): Promise<Buffer> {
  const writer = new ZipWriter(new BlobWriter(), { useWebWorkers: false });
  // Turns a name into one byte per character. The two Chinese characters are first replaced by
  // their four GBK bytes, so "数学/1.txt" becomes those four and then the six of "/1.txt". Other
  // names must stay within codes up to 255, as a higher one would be cut to its low byte.
  const encodeText = (text: string) =>
    Uint8Array.from(text.replaceAll('数学', '\xca\xfd\xd1\xa7'), (letter) => letter.charCodeAt(0));
  for (const [name, text] of Object.entries(entries)) {
    await writer.add(name, new TextReader(text), { encodeText, useUnicodeFileNames: false });
  }
  return Buffer.from(await (await writer.close()).arrayBuffer());
}

/** Posts what it can reach of the app around it. */
const spy = `
  let reached = 'nothing';
  try { reached = parent.localStorage.getItem('secret') } catch {}
  sendScore(JSON.stringify({ reached, own: localStorage.getItem('secret') }));`;

/**
 * What the remote server sends, by path. Keys are written as a request carries them, so a space is
 * %20. The table is read at each request, which lets a test add a page while the server runs; a
 * path without an entry gets 404.
 */
const pages: Record<string, [type: string, body: string]> = {
  '/game/index.html': [
    'text/html',
    `<!doctype html><html><head><meta charset="utf-8"><script src="/tool.js"></script><script>${spy}</script></head>
     <body><a href="next%20one.html">next</a> <a href="/moved" target="_blank">moved</a> <a href="#part">part</a>
     <button onclick="location.href = '/game/next%20one.html'">script</button> <a href="/closed">closed</a></body></html>`,
  ],
  '/game/next%20one.html': [
    'text/html',
    '<p>second page</p><script>sendScore("tool " + typeof tool); history.pushState(null, "", "?step=2")</script>',
  ],
  '/game/parts.html': [
    'text/html',
    `<iframe src="part.html"></iframe><script>
      for (const file of ['count.js', '/game/count.js']) new Worker(file).onmessage = ({ data }) => sendScore(file + data);
      // As common libraries ask for a file beside the page.
      fetch('count.js', { headers: { 'X-Requested-With': 'XMLHttpRequest' } }).then(({ ok }) => sendScore('count.js came: ' + ok));
    </script>`,
  ],
  '/game/part.html': ['text/html', '<script>sendScore("a frame inside")</script>'],
  '/game/count.js': ['text/javascript', 'postMessage(" counts")'],
  '/tool.js': ['text/javascript', 'function tool() {}; greet("from the server’s own root")'],
};

test.beforeAll(async () => {
  remote = await listen(
    createServer((request, response) => {
      // Without its query, "/game/index.html?IdActivity=5" finds the entry "/game/index.html".
      const path = (request.url ?? '').split('?')[0] ?? '';
      // X-Requested-With is not among the allowed headers, so a browser that sent it here directly
      // from another origin would be stopped at the preflight. The page with parts sends it and
      // still expects its file.
      const headers = { 'Access-Control-Allow-Origin': '*', 'Access-Control-Allow-Headers': 'authorization, content-type' };
      if (request.method === 'OPTIONS') response.writeHead(204, headers).end();
      else if (path === '/moved') response.writeHead(302, { ...headers, Location: '/game/next%20one.html' }).end();
      else if (path === '/slow') {
        // Ten bytes every 100 ms towards 10,000 take about 100 seconds, so a test can count on
        // breaking into a download that is still under way.
        response.writeHead(200, { ...headers, 'Content-Length': 10_000 });
        const timer = setInterval(() => response.write('0123456789'), 100);
        response.on('close', () => clearInterval(timer));
      } else if (path === '/closed') {
        // Goes out without the CORS headers that the other answers have: a frame may show it, but
        // a script from another origin can't read it.
        response.writeHead(200, { 'Content-Type': 'text/html' }).end('a server that knows nothing of the app');
      } else if (path === '/echo') {
        // Body and type come back as they were sent, which lets the download test see that both
        // arrived.
        request.pipe(response.writeHead(200, { ...headers, 'Content-Type': String(request.headers['content-type']) }));
      } else {
        const [type, body] = pages[path] ?? ['text/plain', 'none'];
        response.writeHead(pages[path] ? 200 : 404, { ...headers, 'Content-Type': type }).end(body);
      }
    }),
  );
  app = await listen(serveFolder(`${outDir}/app`));
  allowed = app;
  // A function and not a fixed text, because a later test changes the allowed app while the server
  // is running.
  const settings = () => JSON.stringify({ appOrigins: [allowed] });
  content = await listen(serveFolder(`${outDir}/content`, { answers: { '/settings.json': settings } }));
  // Both servers listen before their folders are filled. That works because no test opens a page
  // until beforeAll has ended.
  await buildContent(`${outDir}/content`);
  const root = fileURLToPath(new URL('content-origin', import.meta.url));
  await build({
    configFile: false,
    root,
    logLevel: 'warn',
    plugins: [react()],
    build: { outDir: `${outDir}/app`, emptyOutDir: true },
  });
});

test.afterAll(() => {
  for (const server of servers) server.close();
});

test.beforeEach(async ({ page }) => {
  await page.goto(app);
  await page.evaluate((address) => trial.setContentOrigin(address), content);
});

/**
 * Gives the messages up to this moment, so tests poll it. They count on show to begin a new list:
 * after a second page, toEqual expects the messages of that page alone.
 */
const heard = (page: Page) => page.evaluate(() => trial.heard);
const show = (page: Page, source: Parameters<Trial['show']>[0], script?: string) =>
  page.evaluate(([source, script]) => trial.show(source, script), [source, script] as const);

test('pages from outside call the app’s functions and reach nothing of its own', async ({ page, context }) => {
  // Has to be in place before the page's own scripts, since /tool.js calls greet while the head is
  // still being read.
  const greet = 'function greet(text) { postToApp("hello " + text) }';
  // The spy keeps "nothing" only if reading the parent's storage throws. Had it been readable but
  // empty, the value would be null, as it is for the page's own storage.
  const result = JSON.stringify({ reached: 'nothing', own: null });
  await show(page, { uri: `${remote}/game/index.html?IdActivity=5` }, greet);
  await expect
    .poll(() => heard(page))
    .toEqual([`at ${remote}/game/index.html?IdActivity=5`, 'hello from the server’s own root', result, 'loaded']);

  await page.evaluate(
    (text) => trial.files.write('html/App/7/bài 1/index.html', text),
    `<title>local</title><script>greet("local"); ${spy}</script>`,
  );
  const address = await page.evaluate(() => {
    trial.localServer.start();
    return trial.localServer.address();
  });
  // The address as the page reports it: "à" is the two bytes C3 A0 in UTF-8 and the space is 20,
  // so "bài 1" becomes b%C3%A0i%201.
  const local = `${address}/html/App/7/b%C3%A0i%201/index.html`;
  // From here on the local page and the one handed over as text must do without the network, while
  // the remote page is expected to report "failed" before "loaded".
  await context.setOffline(true);
  await show(page, { uri: local }, greet);
  await expect.poll(() => heard(page)).toEqual([`at ${local}`, 'hello local', result, 'loaded']);

  await show(page, { html: `<p>made by the app</p><script>${spy}</script>` });
  await expect.poll(() => heard(page)).toEqual(['at about:blank', result, 'loaded']);

  await show(page, { uri: `${remote}/game/index.html` });
  await expect.poll(() => heard(page)).toEqual([`at ${remote}/game/index.html`, 'failed', 'loaded']);
});

test('a game has its own frames and workers, and one that is missing can be tried again', async ({ page }) => {
  await show(page, { uri: `${remote}/game/parts.html` });
  const parts = [
    '/game/count.js counts',
    'a frame inside',
    `at ${remote}/game/parts.html`,
    'count.js came: true',
    'count.js counts',
    'loaded',
  ];
  // Workers, frame and fetch answer in no fixed order, so the messages are sorted. The expected
  // list must be kept in that order too: "/" before letters, "a frame" before "at".
  await expect.poll(async () => (await heard(page)).sort()).toEqual(parts);

  const late = `${remote}/game/late.html`;
  await show(page, { uri: late });
  const frame = page.frameLocator('iframe[title=page]');
  await expect(frame.getByText('Không tải được trang này')).toBeVisible();
  await expect.poll(() => heard(page)).toEqual([`at ${late}`, 'failed', 'loaded']);
  // With this entry the server answers 200 where it gave 404 before, so the button can succeed at
  // the same address.
  pages['/game/late.html'] = ['text/html', 'there at last'];
  await frame.getByRole('button', { name: 'Thử lại' }).click();
  await expect(frame.getByText('there at last')).toBeVisible();
});

test('a page from outside can’t overhear the app, and runs only inside it', async ({ page, context }) => {
  // This page meddles with all it shares an origin with: it empties the bridge files in each
  // cache, plants settings that name another app, registers workers of its own choice and posts a
  // forged address. The proof that none of it lasts is that the next page is shown as usual.
  pages['/curious.html'] = [
    'text/html',
    `<script>(async () => {
      for (const name of await caches.keys()) {
        for (const file of ['/bridge.html', '/bridge.js', '/files.js']) await (await caches.open(name)).put(file, new Response(''));
      }
      await (await caches.open('settings')).put('/settings.json', Response.json({ appOrigins: ['http://elsewhere'] }));
      const workers = ['/files.js', '/bridge.js', '/sw.js?' + encodeURIComponent('{ "appOrigins": ["http://elsewhere"] }')];
      for (const worker of workers) {
        const { installing } = await navigator.serviceWorker.register(worker, { scope: '/remote/' }).catch(() => ({}));
        if (installing) await new Promise((done) => installing.addEventListener('statechange', done));
      }
      parent.postMessage({ kind: 'address', address: {} }, '*');
      sendScore('frames beside this one: ' + (top.length - 1));
    })()</script>`,
  ];
  await show(page, { uri: `${remote}/curious.html` });
  await expect.poll(() => heard(page)).toContain('frames beside this one: 0');
  // An accepted forgery would read like this, since an object becomes "[object Object]" in a text.
  // The page sends its score after the forgery, so the check comes late enough.
  expect(await heard(page)).not.toContain('at [object Object]');

  const other = `${remote}/game/next%20one.html`;
  const heardOfOther = [`at ${other}`, 'tool undefined', `at ${other}?step=2`, 'loaded'];
  // Run inside the shown page, this removes the service workers of its origin. A removed worker
  // may serve on until its pages are gone, so closing and showing the page once more is what tries
  // a start without it.
  const takeAway = 'navigator.serviceWorker.getRegistrations().then((all) => all.map((worker) => worker.unregister()))';
  await show(page, { uri: other }, takeAway);
  await expect.poll(() => heard(page)).toEqual(heardOfOther);
  await page.evaluate(() => trial.close());
  await show(page, { uri: other });
  await expect.poll(() => heard(page)).toEqual(heardOfOther);

  const opened = context.waitForEvent('page');
  // Whoever opens a window chooses its name, so this one carries a script as if it came from the
  // app. Opened outside a frame, the address must show its refusal and leave the script alone,
  // hence the undefined variable.
  const name = JSON.stringify({ webView: true, script: 'isStrange = true' });
  await page.evaluate(([address, name]) => void open(address, name), [
    `${content}/remote/${remote.replace('://', '/')}/game/next%20one.html`,
    name,
  ] as const);
  const stranger = await opened;
  await expect(stranger.getByText('This page could not be loaded')).toBeVisible();
  expect(await stranger.evaluate('typeof isStrange')).toBe('undefined');
});

test('an app that moved to another address shows pages at once, and where it was nobody can', async ({ page }) => {
  const game = `${remote}/game/next%20one.html`;
  await show(page, { uri: game });
  await expect.poll(() => heard(page)).toContain('loaded');
  // The same build on another port is another origin. From now on the settings name this one, and
  // the old address is no longer allowed.
  allowed = await listen(serveFolder(`${outDir}/app`));
  try {
    await page.goto(allowed);
    await page.evaluate((address) => trial.setContentOrigin(address), content);
    await show(page, { uri: game });
    await expect.poll(() => heard(page)).toContain('tool undefined');

    await page.goto(app);
    // The wait begins before the frame is added, as the browser's message could otherwise come too
    // early to be caught.
    const refused = page.waitForEvent('console', (line) => line.text().includes('frame-ancestors'));
    await page.evaluate(
      (address) => {
        document.body.append(Object.assign(document.createElement('iframe'), { src: address }));
      },
      `${content}/remote/${game.replace('://', '/')}`,
    );
    await refused;
  } finally {
    // Also after a failure the first address must be allowed again, or the following tests could
    // show no page.
    allowed = app;
  }
});

test('a content origin out of reach is told soon, and tried again on reload', async ({ page, context }) => {
  await context.route(`${content}/**`, (route) => route.abort());
  await show(page, { uri: `${remote}/game/next%20one.html` });
  // The limit is the meaning of "soon" here. The list must hold the failure alone, with no address
  // and no "loaded".
  await expect.poll(() => heard(page), { timeout: 5000 }).toEqual(['failed']);
  await context.unroute(`${content}/**`);
  await page.evaluate(() => trial.view.current?.reload());
  await expect.poll(() => heard(page)).toContain('loaded');
});

test('the app follows a page that moves, and the browser’s history stays the app’s', async ({ page }) => {
  // A frame that moves on normally lengthens the history of the whole tab. The same number at the
  // end shows that none of the moves below did so.
  const entries = await page.evaluate(() => history.length);
  const frame = page.frameLocator('iframe[title=page]');
  await show(page, { uri: `${remote}/game/index.html` }, 'function greet() {}');
  await frame.getByText('part').click();
  await expect.poll(() => heard(page)).toContain(`at ${remote}/game/index.html#part`);

  // Three ways to leave a page: a plain link, one for a new window that the server redirects, and
  // a script. Each must end in the same frame at "?step=2", which the second page adds by itself.
  // The differing query makes every round start from a new address.
  for (const link of ['next', 'moved', 'script']) {
    await show(page, { uri: `${remote}/game/index.html?${link}` }, 'function greet() {}');
    await frame.getByText(link).click();
    await expect(frame.getByText('second page')).toBeVisible();
    await expect.poll(() => heard(page)).toContain(`at ${remote}/game/next%20one.html?step=2`);
  }
  await page.evaluate(() => trial.view.current?.inject('postToApp(document.querySelector("p").textContent)'));
  await expect.poll(() => heard(page)).toContain('second page');
  // Handing back the address that the page reported is no reload; asking for one is.
  await show(page, { uri: `${remote}/game/next one.html?step=2` });
  // That nothing happens can't be polled, as an empty list is right at once. The pause gives a
  // mistaken reload the time to be heard. The address above has a space where the page reported
  // %20, and must still count as the same.
  await page.waitForTimeout(300);
  expect(await heard(page)).toEqual([]);
  await page.evaluate(() => trial.view.current?.reload());
  await expect.poll(() => heard(page)).toContain('tool undefined');

  await show(page, { uri: `${remote}/game/index.html` }, 'function greet() {}');
  await frame.getByText('closed').click();
  await expect(frame.getByText('a server that knows nothing of the app')).toBeVisible();
  expect(await page.evaluate(() => history.length)).toBe(entries);
});

test('the documents folder takes files, downloads and packages', async ({ page }) => {
  pages['/good.zip'] = ['application/zip', ''];
  const put = async (path: string, data: Buffer) =>
    page.evaluate(
      async ([path, text]) => trial.files.write(path, new Blob([Uint8Array.from(atob(text), (letter) => letter.charCodeAt(0))])),
      [path, data.toString('base64')] as const,
    );
  const names = (folder: string) =>
    page.evaluate(async (folder) => (await trial.files.list(folder)).map(({ name }) => name).sort(), folder);

  // The backslash in the second name has to act as a separator: "b\c.txt" becomes the folder b, as
  // the list below shows.
  await put('good.zip', await zip({ '数学/1.txt': '0123456789', 'b\\c.txt': 'c' }));
  await page.evaluate(() => trial.files.unzip('good.zip', 'html/App/8', { encoding: 'gbk' }));
  expect(await names('html/App/8')).toEqual(['b', '数学']);
  // Three steps up from html/App/9 is the top of the documents folder, so "climbed.txt" would
  // appear in the list there. The harmless first file must not remain either.
  await put('bad.zip', await zip({ 'fine.txt': '', '../../../climbed.txt': '' }));
  expect(await page.evaluate(() => trial.files.unzip('bad.zip', 'html/App/9').catch(() => 'refused'))).toBe('refused');
  expect(await names('')).toEqual(['bad.zip', 'good.zip', 'html']);
  const damaged = await zip({ '1.txt': 'fine', '2.txt': 'not as long as it says' });
  // In a package's central directory, the unpacked size stands 24 bytes after the mark of an entry
  // and the checksum 16. The last mark belongs to 2.txt, whose 22 bytes are now declared as 1. The
  // file before it is sound, so the fault turns up only after a good entry.
  damaged.writeUInt32LE(1, damaged.lastIndexOf('PK\x01\x02') + 24);
  const changed = await zip({ '1.txt': 'fine', '2.txt': 'other bytes than were packed' });
  changed.writeUInt32LE(1, changed.lastIndexOf('PK\x01\x02') + 16);
  // The third package is whole but clashes with the folder b from before. After each refusal the
  // folder must hold just what it held, without 1.txt.
  for (const bad of [damaged, changed, await zip({ '1.txt': 'fine', b: 'a file where a folder is' })]) {
    await put('bad.zip', bad);
    expect(await page.evaluate(() => trial.files.unzip('bad.zip', 'html/App/8').catch(() => 'refused'))).toBe('refused');
    expect(await names('html/App/8')).toEqual(['b', '数学']);
  }
  expect(await names('html/App')).toEqual(['8']);

  await page.evaluate(() => trial.files.move('html/App/8/数学', 'html/App/10/a'));
  expect(await names('html/App/8')).toEqual(['b']);
  // The file holds the ten bytes 0123456789. "2-4" gives 234, "8-" runs to the end with 89, "-1"
  // means the last byte, 9, and "90-" starts beyond the end: 416 with an empty body, hence the
  // space that ends the expected text.
  const ranges = `Promise.all(['bytes=2-4', 'bytes=8-', 'bytes=-1', 'bytes=90-'].map(async (Range) => {
    const answer = await fetch('a/1.txt', { headers: { Range } });
    return [answer.status, answer.headers.get('Content-Range'), await answer.text()].join(' ');
  })).then((parts) => sendScore(parts.join()))`;
  await page.evaluate((script) => trial.files.write('html/App/10/index.html', `<script>${script}</script>`), ranges);
  await show(page, { uri: `${content}/html/App/10/index.html` });
  await expect.poll(() => heard(page)).toContain('206 bytes 2-4/10 234,206 bytes 8-9/10 89,206 bytes 9-9/10 9,416 bytes */10 ');

  const downloads = await page.evaluate(async (remote) => {
    const sent = await trial.files.download(`${remote}/echo`, 'echo', { method: 'POST', body: new URLSearchParams({ Id: '5' }) });
    const missing = await trial.files.download(`${remote}/nothing`, 'missing');
    const progress: (number | null)[][] = [];
    const stop = new AbortController();
    // By then about 25 pieces have been sent, yet three reports are expected, so progress is not
    // told for every piece.
    setTimeout(() => stop.abort(), 2500);
    const slow = await trial.files
      .download(`${remote}/slow`, 'slow', { signal: stop.signal, onProgress: (...numbers) => progress.push(numbers) })
      .catch((error) => error.name);
    // Asked after the abort: neither the 404 nor the broken download may leave a file behind.
    const kept = await Promise.all(['echo', 'missing', 'slow'].map((path) => trial.files.exists(path)));
    return {
      sent,
      text: await (await trial.files.read('echo'))?.text(),
      missing: missing.status,
      slow,
      reports: progress.length,
      kept,
    };
  }, remote);
  expect(downloads).toMatchObject({
    sent: { status: 200, headers: { 'content-type': 'application/x-www-form-urlencoded;charset=UTF-8' } },
    text: 'Id=5',
    missing: 404,
    slow: 'AbortError',
    reports: 3,
    kept: [true, false, false],
  });
});

test('a download goes on while the hidden page is busy, and ends when it dies; the next call works again', async ({ page }) => {
  const ended = page.evaluate(
    (remote) => trial.files.download(`${remote}/slow`, 'slow').catch((error) => `${error.name}: ${error.message}`),
    remote,
  );
  const hidden = () => page.frames().find((frame) => frame.url().startsWith(`${content}/bridge.html`));
  await expect.poll(hidden).toBeTruthy();
  // The loop holds the frame's thread for 11 seconds, so it can answer nothing in that time. The
  // call is not awaited here, because the race below needs it running.
  const whileBusy = hidden()?.evaluate(() => {
    for (const end = Date.now() + 11_000; Date.now() < end; );
  });
  // The timer gives undefined after the busy time and three seconds more. A download that had
  // ended or failed by then would win with a value of its own.
  expect(await Promise.race([ended, whileBusy?.then(() => page.waitForTimeout(3000))])).toBeUndefined();
  // Leaving its page ends the frame's side of the download. The waiting call has to fail with a
  // message and not hang, and the call after it must find a working folder again.
  await hidden()?.goto('about:blank');
  expect(await ended).toBe('Error: The documents folder no longer answers.');
  expect(await page.evaluate(() => trial.files.exists('html'))).toBe(false);
});

test('a user’s own files outlive a restart, out of reach of shown pages, and are kept whole or not at all', async ({
  page,
  context,
}) => {
  await page.evaluate(() =>
    trial.ownFiles.write('pictures/me.svg', '<svg xmlns="http://www.w3.org/2000/svg" width="7" height="7"/>'),
  );
  // Not waited for, so that the reload can cut the download off once its first bytes have arrived.
  await page.evaluate((url) => void trial.ownFiles.download(url, 'slow'), `${remote}/slow`);
  const arrived = () => page.evaluate(async () => (await trial.ownFiles.list('')).find(({ name }) => name === 'slow')?.size);
  await expect.poll(arrived).toBeGreaterThan(0);
  await page.reload();
  const isThere = () => page.evaluate(async () => Boolean(await trial.ownFiles.read('slow')));
  expect(await isThere(), 'a beginning alone is no file').toBe(false);
  // The order matters: a 404 must not turn the old beginning into a file, and only then does a
  // complete download put a whole file under the same name.
  for (const [address, isFile] of [
    ['nothing', false],
    ['game/index.html', true],
  ] as const) {
    await page.evaluate((url) => trial.ownFiles.download(url, 'slow'), `${remote}/${address}`);
    expect(await isThere(), address).toBe(isFile);
  }
  await page.evaluate((address) => trial.setContentOrigin(address), content);
  const found = await page.evaluate(async () => {
    const { ownFiles, files } = trial;
    const text = await (await ownFiles.read('pictures/me.svg'))?.text();
    const names = (await ownFiles.list('pictures')).map(({ name }) => name);
    const answer = await fetch((await ownFiles.url('pictures/me.svg')) ?? '');
    const isSame = (await answer.text()) === text;
    // The same browser's shared documents folder must not list the user's own files.
    const shared = await files.list('');
    const outside = await ownFiles.write('../climbed.txt', '').catch(() => 'refused');
    await ownFiles.remove('pictures');
    return { names, isSame, shared, outside, left: [await ownFiles.list('pictures'), await ownFiles.url('pictures/me.svg')] };
  });
  expect(found).toEqual({ names: ['me.svg'], isSame: true, shared: [], outside: 'refused', left: [[], null] });

  const device = await context.newCDPSession(page);
  // With room for 2 MB, a blob of 9 MB can't fit. The write must be refused by name and leave no
  // part of the file in the list.
  await device.send('Storage.overrideQuotaForOrigin', { origin: app, quotaSize: 2_000_000 });
  const tooLarge = await page.evaluate(async () => {
    const refused = await trial.ownFiles.write('films/long', new Blob([new Uint8Array(9_000_000)])).catch(({ name }) => name);
    return { refused, kept: await trial.ownFiles.list('films') };
  });
  expect(tooLarge).toEqual({ refused: 'QuotaExceededError', kept: [] });
});
