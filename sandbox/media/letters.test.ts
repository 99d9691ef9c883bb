/*
 * Makes each PNG or SVG content file, collects the texts of those that are SVG, and fails with a
 * list of signs missing from the width table.
 */
import { expect, test } from 'vitest';
import { contentFiles } from '../contentFiles/index.ts';
import widths from './files/letters/widths.json' with { type: 'json' };

test('books print no sign that their letters lack', () => {
  const missing = [...contentFiles()].flatMap(([name, make]) => {
    if (!/\.(png|svg)$/.test(name)) return [];
    const { type, body } = make();
    if (type !== 'image/svg+xml') return [];
    const texts = [...String(body).matchAll(/<text[^>]*>([^<]*)/g)].map(([, text = '']) => text).join('');
    // Escaped signs must be turned back first, or their digits would be checked instead.
    const signs = texts.replace(/&#(\d+);/g, (_, code) => String.fromCharCode(Number(code)));
    return [...new Set(signs)].filter((sign) => !(sign in widths)).map((sign) => `${sign} in ${name}`);
  });
  expect(missing).toEqual([]);
});
