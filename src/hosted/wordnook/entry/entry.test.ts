/*
 * Checks how raw pronunciations, help lines and references are turned into what an entry shows.
 */
import { expect, test } from 'vitest';
import { readHelp } from './helpLines';
import { pronunciations } from './pronunciations';
import { readReferences } from './references';

// Blank texts are dropped before the countries are told apart, so "a" is British in the third
// case. In the fourth, the repeated "a" is enough to show one sound without a label.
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

// The pieces of a line are joined, so only the text is compared here; style has its own test
// below.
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

const marksOf = (list: Parameters<typeof readReferences>[0]) => readReferences(list).map(({ mark, text }) => `${mark} ${text}`);

// In the second case "b" and "c" both inherit the hidden type, as the "o" between them has no
// target and is not passed on. In the third, "opinion" inherits the language bank type but shows,
// since only targets with "illustrate" are hidden.
test.each([
  [
    'one without a type takes the one before',
    [{ Type: 'o', Txt: ['a'] }, { Txt: ['b'] }, { Type: ' s ', Txt: 'c' }, { Txt: ['d'] }],
    ['≠ a', '≠ b', '= c', '= d'],
  ],
  [
    'a hidden one hands its type on, one without a target does not',
    [
      { Type: 'avisual vocab', Txt: ['a'] },
      { Txt: ['b'] },
      { Type: 'o', Txt: [' '] },
      { Txt: ['c'] },
      { Type: 'asee also', Txt: ['d', 'e'] },
    ],
    ['➞ d,e'],
  ],
  [
    'language banks with pictures are left out',
    [{ Type: 'alanguage bank at', Txt: ['illustrate'] }, { Txt: ['to illustrate'] }, { Txt: ['opinion'] }],
    ['➞ opinion'],
  ],
])('References: %s', (_, list, shown) => expect(marksOf(list)).toEqual(shown));
