/*
 * Runs the static server on real local ports and asks it over HTTP. Servers put into one shared
 * list are closed after each test, so no port stays taken for the next.
 */
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterEach, expect, test } from 'vitest';
import { listen, serveFolder } from './static.mjs';

const running: Server[] = [];
/**
 * Port 0 lets the system choose a free port, which is known only once the server listens.
 */
const start = async (server: Server) => {
  running.push(server);
  await new Promise<void>((done) => server.listen(0, done));
  return (server.address() as AddressInfo).port;
};
afterEach(() => {
  for (const server of running.splice(0)) server.close();
});

test('a server that may move takes the next free port and answers the one it has', async () => {
  const busy = await start(createServer());
  const server = createServer();
  running.push(server);
  const port = await listen(server, busy, busy + 14);
  expect(port).toBeGreaterThan(busy);
  expect((server.address() as AddressInfo).port).toBe(port);
  // Without a last port there is no room to move, so the taken port is an error.
  await expect(listen(createServer(), busy)).rejects.toMatchObject({ code: 'EADDRINUSE' });
});

test('an address that leads nowhere gets an answer and leaves the server running', async () => {
  const port = await start(serveFolder('host/bench'));
  const ask = async (path: string) => (await fetch(`http://localhost:${port}${path}`)).status;
  expect(await ask('/%zz')).toBe(404);
  // The encoded slash survives URL parsing; decoding then makes it a step out of the folder.
  expect(await ask('/..%2fstatic.mjs')).toBe(404);
  expect(await ask('/react.html')).toBe(200);
});

test('this computer by its number leads to its name, which the other origin knows', async () => {
  const port = await start(serveFolder('host/bench'));
  const { url, status } = await fetch(`http://127.0.0.1:${port}/react.html?link=a`);
  expect({ url, status }).toEqual({ url: `http://localhost:${port}/react.html?link=a`, status: 200 });
});
