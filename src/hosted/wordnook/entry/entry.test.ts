import { expect, test } from 'vitest';
import { readHelp } from './helpLines';
import { pronunciations } from './pronunciations';

test.each([
  [['a', 'a'], ['a']],
  [['a'], ['a']],
  [
    ['', 'a', 'b', 'c'],
    ['(BrE) a', '(NAmE) b'],
  ],
  [['a', 'b', 'a'], ['a']],
  [['', ' '], []],
  [undefined, []],
])('Pronunciations of %j', (phonetic, shown) =>
  expect(pronunciations(phonetic).map(({ label, sound }) => (label ? `${label} ${sound}` : sound))).toEqual(shown),
);

test.each([
  [
    ['♦', ' ', 'fm_z_plural', 'next'],
    ['‣ plural', 'next'],
  ],
  [['♦', '♦', 'a', '♦'], ['‣ ‣ a']],
  [['♦ b', 'symbol_', '#whitespace_ '], []],
  [
    ['wx_mouses', 'x_mice'],
    ['mouses', 'mice'],
  ],
])('Help lines %j', (help, shown) =>
  expect(readHelp(help).map((pieces) => pieces.map(([text]) => text).join(''))).toEqual(shown),
);

test('A wrong form is struck through', () => {
  const [wrong, right] = readHelp(['wx_mouses', 'x_mice']).map(([piece]) => piece?.[1]?.textDecoration);
  expect([wrong, right]).toEqual(['line-through', undefined]);
});
