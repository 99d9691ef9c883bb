/*
 * Builds an installation into a temporary folder, serves it from two plain servers, and checks
 * that it runs, survives false answers, takes up new files and is built without harm to its
 * neighbours. The tests share the folder, the origins and two switches, isPlain and closed, which
 * the servers read at each request. They therefore depend on their order: a switch stays as a test
 * left it, and edited files stay edited.
 */
import { execFile } from 'node:child_process';
import { mkdirSync, readdirSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { chromium, type Page } from '@playwright/test';
import { serveFolder } from '../host/static.mjs';
import { expect, test } from './host';
import { declineRatings, follow, keptForOffline, linkTo, start } from './steps';

/**
 * The process id keeps workers that run side by side out of each other's folders.
 */
const folder = join(tmpdir(), `pelorin-${process.pid}`);
const servers = [serveFolder(`${folder}/www/app`), serveFolder(`${folder}/www/content`)];
const origins: string[] = [];
/** As a server that was told nothing: browsers take a file as fresh for a tenth of its age then. */
let isPlain = false;
/** As behind a school's filter, or while it is being repaired: this one has the same web page for every path, with status 200. */
let closed: Server | undefined;
/**
 * 60 days of 86,400,000 milliseconds. A tenth of that age is 6 days, so by its own guess a browser
 * would go on using an old file long after these tests.
 */
const twoMonthsAgo = new Date(Date.now() - 60 * 86_400_000).toUTCString();

/**
 * The promise also carries the child process, which the last test needs to stop a build halfway.
 * It rejects when the build fails or is killed.
 */
const build = (target: string) => promisify(execFile)(process.execPath, ['host/build.mjs', `${folder}/school.json`, target]);

/** An installation of its own: a settings file, and both folders on plain servers. `www` leads to a disk with something else on it. */
test.beforeAll(async ({ host }) => {
  mkdirSync(`${folder}/disk/others`, { recursive: true });
  // The target is relative to the place of the link, so it means the disk folder beside it.
  symlinkSync('disk', `${folder}/www`);
  // One after the other, so that origins has the app first and the content second. The ports are
  // known only now, and the build needs them in its settings.
  for (const server of servers) origins.push(await open(server));
  const [appOrigin, contentOrigin] = origins;
  const settings = await (await fetch(`${host.app}/settings.json`)).json();
  writeFileSync(`${folder}/school.json`, JSON.stringify({ ...settings, appOrigin, contentOrigin }));
  await build(`${folder}/www/`);
  // Written after the build, which makes these two folders.
  for (const origin of ['app', 'content']) writeFileSync(`${folder}/www/${origin}/soon.html`, 'We are back soon.');
});
test.afterAll(() => {
  for (const server of servers) server.close();
  rmSync(folder, { recursive: true });
});

// A function, because origins is still empty when this line is read; beforeAll fills it before a
// test asks.
test.use({ baseURL: async ({ host: _ }, use) => use(origins[0]) });

async function open(server: Server): Promise<string> {
  // Has to run before the folder's own listener: that one then reads the changed path and calls
  // the replaced writeHead.
  server.prependListener('request', (request, response) => {
    if (server === closed) request.url = '/soon.html';
    const writeHead = response.writeHead.bind(response);
    Object.assign(response, {
      writeHead(status: number, headers: Record<string, string>) {
        // Takes out the two headers that tell browsers how to keep a file. The names have to be
        // spelled as the file server spells them.
        const { 'Cache-Control': _, ETag, ...others } = headers;
        return writeHead(status, isPlain ? { ...others, 'Last-Modified': twoMonthsAgo } : headers);
      },
    });
  });
  // Port 0 lets the system choose a free one, which can be read once the server listens.
  await new Promise<void>((resolve) => server.listen(0, resolve));
  return `http://localhost:${(server.address() as AddressInfo).port}`;
}

test('a build with settings of its own runs with the headers of the example for hosts', async ({ page }) => {
  const example = readFileSync('host/nginx.conf', 'utf8');
  const { headers } = await fetch(`${origins[0]}/`);
  // Looks for the value in its quotes, as the example has it. A header that isn't sent reads as
  // null and fails here.
  for (const name of ['Cache-Control', 'Origin-Agent-Cluster']) expect(example).toContain(`"${headers.get(name)}"`);
  await start(page);
  await page
    .getByRole('button', { name: /Trò chơi Sunny Road ./ })
    .first()
    .tap();
  await page.getByRole('button', { name: 'Thêm vào ứng dụng' }).tap();
  await page.getByRole('alertdialog').getByRole('button').tap();
  const play = async () => {
    await page.getByRole('button', { name: 'Xem ngay' }).tap();
    await page.getByRole('button', { name: 'My animals' }).tap();
    await page.getByRole('button', { name: 'Find the pet' }).tap();
    await expect(page.frameLocator('iframe[src*="remote"]').getByRole('button', { name: 'cat', exact: true })).toBeVisible();
  };
  await play();
  // What shows the lessons' pages stands on the device by now.
  closed = servers[1];
  await declineRatings(page);
  // Loads the app anew while the content server answers with its web page; the same game has to
  // open from what was kept.
  await follow(page, linkTo(101));
  await play();
  closed = undefined;
});

test('a web page in place of its files closes a hosted app for no longer than it lasts', async ({ page }) => {
  await start(page);
  await keptForOffline(page);
  const unknown = () => page.evaluate(async () => (await fetch('/service/unknown')).status);
  expect(await unknown(), 'a web service beside the app is heard as it answers').toBe(404);
  await follow(page, linkTo(518));
  await page.getByRole('button', { name: 'Thêm vào ứng dụng' }).tap();
  await page.getByRole('alertdialog').getByRole('button').tap();
  const open = page.getByRole('button', { name: 'Xem ngay' });
  // Closed after the course has been added, so that opening it is what meets the wrong files.
  closed = servers[0];
  await open.tap();
  await expect(page.getByText('Ứng dụng mới đã sẵn sàng!')).toBeVisible();
  closed = undefined;
  await page.keyboard.press('Escape');
  // A button takes one press in this time.
  await page.waitForTimeout(700);
  // Opens in the same page without a reload, so the failed try mustn't have been remembered.
  await open.tap();
  await expect(page.getByRole('tab', { name: 'Video Lessons' })).toBeVisible();
});

test('a new build and changed settings count at the next start, whatever the server says of its files', async ({
  baseURL,
  locale,
}) => {
  isPlain = true;
  // The folder keeps the browser's cache and its worker from one visit to the next, as on a real
  // device.
  const profile = test.info().outputPath('profile');
  // A reload wouldn't do: the worker has to start with the page.
  const visit = async (look: (page: Page) => Promise<void>) => {
    // This context doesn't come from the fixtures, so the address and the language are handed over
    // here.
    const context = await chromium.launchPersistentContext(profile, { baseURL, locale });
    // Such a context opens with a page already; a new one is made only if there is none.
    const [page = await context.newPage()] = context.pages();
    await page.goto('/');
    await look(page);
    await context.close();
  };
  const change = (name: string, from: RegExp, to: string) => {
    const file = `${folder}/www/app/${name}`;
    writeFileSync(file, readFileSync(file, 'utf8').replace(from, to));
  };
  await visit(keptForOffline);
  change('index.html', /<title>.*?</, '<title>Newer<');
  // $& stands for the text that was found, so "version":"abc" becomes "version":"newerabc".
  change('files.json', /"version":"/, '$&newer');
  await visit((page) => expect(page).toHaveTitle('Newer'));
  // The list of files isn't touched this time: changed settings have to count by themselves. The
  // message names the entry that is gone.
  change('settings.json', /"publisher"/, '"nobody"');
  await visit((page) => expect(page.getByText(/"publisher"/)).toBeVisible());
});

test('a build touches nothing but the last one, and leaves nothing behind when it is stopped', async () => {
  const disk = () => readdirSync(`${folder}/disk`).sort();
  expect(disk()).toEqual(['app', 'content', 'others']);
  const running = build(`${folder}/www`);
  // A fourth entry shows that the build has begun its work on the disk. Stopped earlier, it would
  // have nothing to clear away.
  await expect.poll(() => disk().length).toBe(4);
  running.child.kill('SIGINT');
  // Also waits for the process to end, so the folder is looked at after the clearing up.
  await expect(running).rejects.toThrow();
  expect(disk()).toEqual(['app', 'content', 'others']);

  mkdirSync(`${folder}/mine/app/drafts`, { recursive: true });
  await expect(build(`${folder}/mine`)).rejects.toThrow('mine/app holds something else');
});
