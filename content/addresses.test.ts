/*
 * Checks that real addresses and those below /remote/ translate into each other without loss, that
 * anything but a web address gives null, and that a link counts from the server its page came
 * from.
 */
import { expect, test } from 'vitest';
import { frameAddress, meantAddress, realAddress } from './addresses';

/**
 * No slash at the end: the functions compare this with `URL.origin`, which has none.
 */
const here = 'http://content:8585';

test.each([
  ['https://games.vn:81/a%20b/index.html?x=1#part', `${here}/remote/https/games.vn:81/a%20b/index.html?x=1#part`],
  ['http://games.vn/', `${here}/remote/http/games.vn/`],
  [`${here}/html/App/7/index.html`, `${here}/html/App/7/index.html`],
])('%s is shown at %s', (real, shown) => {
  expect(frameAddress(real, here)).toBe(shown);
  expect(realAddress(shown, here)).toBe(real);
});

test.each(['javascript:alert(1)', 'data:text/html,x', 'about:blank', 'no address'])('%s is never opened', (address) => {
  expect(frameAddress(address, here)).toBeNull();
});

/**
 * A browser resolves "/js/x.js" on this page to the content origin, so meantAddress must put
 * games.vn back as the host.
 */
const game = `${here}/remote/http/games.vn/a/index.html`;
test.each([
  ['a root-relative address on another server’s page', `${here}/js/x.js`, game, 'http://games.vn/js/x.js'],
  ['the same on a local page', `${here}/js/x.js`, `${here}/html/App/7/index.html`, `${here}/js/x.js`],
  ['a relative one', `${here}/remote/http/games.vn/a/x.js`, game, 'http://games.vn/a/x.js'],
  ['one of a third server', 'http://else.vn/x.js', game, 'http://else.vn/x.js'],
  ['a page that the app opens', `${here}/html/App/7/index.html`, 'http://app:3000/', `${here}/html/App/7/index.html`],
])('%s means what its author meant', (_, href, page, meant) => {
  expect(meantAddress(href, page, here)).toBe(meant);
});
