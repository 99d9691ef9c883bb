/*
 * Checks which callers may ask, one table row per caller: its title, URL, address and headers,
 * then the answer expected outside and inside a container. The flag is passed each time, so the
 * result does not depend on where the tests run.
 */
import { expect, test } from 'vitest';
import { mayAsk } from './control.ts';

const own = 'http://localhost:8600/control/codes';
const near = '127.0.0.1';
const far = '172.17.0.1';

// Only the far address changes its answer in a container, as the flag waives nothing but the
// address check.
test.each([
  ['a program on this computer', own, near, {}, true, true],
  ['the control page', own, '::1', { 'sec-fetch-site': 'same-origin', origin: 'http://localhost:8600' }, true, true],
  ['a program on another computer, to which a container opens its port', 'http://192.168.1.5:8600/', far, {}, false, true],
  ['a site whose name leads here', 'http://games.example:8600/', near, { 'sec-fetch-site': 'same-origin' }, false, false],
  ['a page of another site', own, near, { 'sec-fetch-site': 'cross-site' }, false, false],
  ['the same in a browser that tells only the origin', own, near, { origin: 'https://games.example' }, false, false],
  ['a page without an origin', own, near, { origin: 'null' }, false, false],
  ['the app', own, near, { origin: 'http://localhost:3000' }, false, false],
])('%s', (_, url, address, headers, outside, inContainer) => {
  expect(mayAsk(url, address, headers, false)).toBe(outside);
  expect(mayAsk(url, address, headers, true)).toBe(inContainer);
});
