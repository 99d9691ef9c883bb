/*
 * Pins down how texts are folded, sorted and cut into later words, which stored packages and
 * searches have to agree on.
 */
import { expect, test } from 'vitest';
import { foldPlain, inOrder, laterWords, removeVietnameseTones } from './order';

test.each([
  ['Tiếng Việt', 'Tieng Viet'],
  ['Đường', 'Duong'],
  ['xin   chào', 'xin chao'],
  ['a-b', 'a b'],
  ['(ăn)', ' an '],
  // The marks stand as characters of their own: circumflex, breve, horn.
  ['a\u0302 a\u0306 o\u031b', 'a\u0302 a o'],
])('without accents %s is %s', (text, plain) => expect(removeVietnameseTones(text)).toBe(plain));

/**
 * Ids follow the order of the arguments, so texts that tie come back as they were given.
 */
const sorted = (order: Parameters<typeof inOrder>[1], ...texts: string[]) =>
  inOrder(
    texts.map((text, id) => ({ id, text })),
    order,
  ).map(({ text }) => text);

test('results are ordered as a reader expects them', () => {
  // The keys compared are "ice", "ice1cream", "iceberg", "icezage" and "icezcream".
  expect(sorted('English', 'ice cream', 'iceberg', 'ice age', 'ice', 'ice-cream')).toEqual([
    'ice',
    'ice-cream',
    'iceberg',
    'ice age',
    'ice cream',
  ]);
  // Without their raised digits both are "bank", so the lower id goes first.
  expect(sorted('English', 'bank²', 'bank¹')).toEqual(['bank²', 'bank¹']);
  expect(sorted('Plain', 'ấn định', 'bình an', 'ăn')).toEqual(['ăn', 'ấn định', 'bình an']);
});

test('a text is found by what follows each of its blanks', () => {
  expect(laterWords('hand in hand')).toEqual(['in hand', 'hand']);
  // The brackets turn into blanks after the ends were trimmed, hence the blank that stays at the
  // end.
  expect(laterWords(foldPlain('mất (thời gian)'))).toContain('thoi gian ');
});
