import { expect, test } from 'vitest';
import { addressToOpen, webAddress } from './address';

test.each([
  { typed: ' HTTPS://Example.COM/Cho Noi.html?Name=A ', kept: 'https://example.com/Cho Noi.html?Name=A' },
  { typed: 'http://An:Secret@Example.com/A', kept: 'http://An:Secret@example.com/A' },
  { typed: 'example.com/Song', kept: null, opened: 'https://example.com/Song' },
  { typed: 'ftp://example.com', kept: null, opened: 'https://ftp://example.com' },
  { typed: 'http://localhost', kept: null },
  { typed: 'example', kept: null },
  { typed: 'https://', kept: null },
])('$typed', ({ typed, kept, opened = kept }) => {
  expect([webAddress(typed), addressToOpen(typed)]).toEqual([kept, opened]);
});
