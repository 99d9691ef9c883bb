/*
 * Pins down the exact results of the small helpers for texts, numbers, identifiers, lists and
 * JSON, above all at their edges. Several results differ from what a helper's name suggests, so
 * these expectations are the reference when a helper is changed.
 */
import { expect, test } from 'vitest';
import { formatNumberToMoney, formatPhoneNumberVN, isValidPhoneNumber, nextUUID, parseJson } from './format';
import { addValueAndSortDesc, arrayRemoveElement, chunkArray, findAndRemove, removeElement, replaceAt, shuffle } from './lists';
import * as strings from './strings';

// The helpers run while this table is built, so one that throws stops the whole file and not just
// its row. Replacing overwrites as many letters as the new text has: 'EY' at 1 takes the place of
// 'el', and 'X' only that of the 'w' in 'world'. A '$&' is put in literally, not read as a
// pattern.
test.each([
  [strings.removeWhiteSpace('a b\tc d'), 'ab\tcd'],
  [strings.removeWhiteSpace(' '), ' '],
  [strings.splitSpaceAndUpperCase('a boy'), 'ABOY'],
  [strings.splitSpaceAndUpperCase('a'), 'a'],
  [strings.toLowerCaseFirst('Sky'), 'sky'],
  [strings.toLowerCaseFirst('I'), 'I'],
  [strings.replaceTextAt('hello', 1, 'EY'), 'hEYlo'],
  [strings.findAndReplace('hello world', 'world', 'X'), 'hello Xorld'],
  [strings.replaceAll('abc', '', '-'), 'a-b-c'],
  [strings.replaceAll('a.c', '.', '$&'), 'a$&c'],
  [strings.removeTextAt('hello', 1, 2), 'hlo'],
  [strings.removeVietnamese('Việt Nam, Đà Nẵng, tiếng Ý'), 'Viet Nam, Da Nang, tieng Y'],
  [strings.removeVietnamese('e\u0301'), 'e\u0301'],
])('Texts: %j', (text, expected) => {
  expect(text).toBe(expected);
});

test.each([
  ['a picture between letters', 'a\u{1F600}b', 'ab'],
  ['a sign that is a letter to most', '\u00A9 2', '\u00A9 2'],
  ['the same as a picture', '\u00A9\uFE0F', ''],
  ['a key', '1\uFE0F\u20E3', ''],
  ['a digit', '123', '123'],
  ['a flag', '\u{1F1FB}\u{1F1F3}', ''],
  ['a pair that was joined later', '\u{1F9D1}\u200D\u{1F4BB}', '\u200D'],
  ['a newer picture', '\u{1F971}', '\u{1F971}'],
  ['a hand, and one with a colour', '\u261D\u261D\u{1F3FB}', ''],
])('Emojis: %s', (_, text, rest) => {
  expect(strings.removeEmojis(text)).toBe(rest);
});

test('Answers stand in a text between markers', () => {
  // An underscore inside an answer belongs to it, and '%_%' holds no answer.
  expect(strings.getAnswerWords('I %_am_% a %_boy_%, %_a_b_%, %_%')).toEqual(['am', 'boy', 'a_b']);
});

// The minus sign doesn't count as a digit when thousands are grouped, and a text without a number
// is written as 0.
test.each([
  [9_999_999, '9,999,999'],
  [999, '999'],
  [-5, '-5'],
  [-1500, '-1,500'],
  [1500.5, '1,500,5'],
  ['', '0'],
  ['sky', '0'],
])('Money: %s is written %s', (value, written) => {
  expect(formatNumberToMoney(value)).toBe(written);
  expect(formatNumberToMoney(value, true)).toBe(`${written} VND`);
});

test('Numbers of phones, however they are written', () => {
  expect(['+84 912 345 678', '0912345678', '912345678'].map(formatPhoneNumberVN)).toEqual(Array(3).fill('0912345678'));
  // The digits with the country code pass only with the plus sign in front.
  expect(['+84912345678', '84912345678', ''].map(isValidPhoneNumber)).toEqual([true, false, false]);
});

test('Identifiers have one form, and differ', () => {
  // `Array.from` also hands each call an undefined value and an index, which must not influence
  // the identifier.
  const made = Array.from({ length: 20 }, nextUUID);
  for (const id of made) expect(id).toMatch(/^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/);
  expect(new Set(made).size).toBe(20);
});

test('Lists: what changes them, and what makes new ones', () => {
  // Takes out every occurrence of all the values given, while `findAndRemove` below takes only the
  // first.
  expect(removeElement([1, 2, 1, 3], 1, 3)).toEqual([2]);
  expect(findAndRemove([1, 2, 1], 1)).toEqual([2, 1]);
  expect(arrayRemoveElement(['x', 'y', 'x'], 'x')).toEqual(['y', 'x']);
  expect(arrayRemoveElement([1, 2, 3], -1)).toEqual([1, 2]);
  // With a key and a value all matching entries go, unlike the plain 'x' above, of which the
  // second stays.
  expect(arrayRemoveElement([{ id: 3 }, { id: 3 }, { id: 4 }], { key: 'id', value: 3 })).toEqual([{ id: 4 }]);
  // Index 1 lies behind the only entry, so nothing is replaced or appended.
  expect(replaceAt([1], 1, 2)).toEqual([1]);
  expect(chunkArray([1, 2, 3, 4, 5], 2)).toEqual([[1, 2], [3, 4], [5]]);
  // The result rises, despite the name, and is ordered by number: as texts, 30 would come before
  // 4.
  expect(addValueAndSortDesc([30, 1], 4)).toEqual([1, 4, 30]);
  const list = [1, 2, 3, 4];
  // Sorting undoes the random order, so this checks only that no entry is lost or doubled.
  expect(shuffle(list).sort()).toEqual(list);
  expect(list).toEqual([1, 2, 3, 4]);
});

test('What is no JSON gives nothing, and stops nobody', () => {
  // An empty text gives null but an unreadable one undefined, so callers can tell them apart.
  expect([parseJson(''), parseJson('<html>'), parseJson('[1]')]).toEqual([null, undefined, [1]]);
});
