/*
 * Checks how vocabulary is matched to the words of a line, and how raw paragraphs become one
 * numbered list of lines.
 */
import { expect, test } from 'vitest';
import { linesOf, markWords } from './script';

// In the row with two entries that overlap, "red bus" comes first and takes places 2 and 3, which
// leaves "big red" just place 1.
test.each([
  ['Please look up.', ['look up'], 'look up@1 look up@2'],
  ['Please lookup', ['look up'], ''],
  ['Look up, then look up!', ['Look up'], 'look up@0 look up@1'],
  // Its first occurrence lies inside "Cup".
  ['Cup of tea, up we go', ['up'], ''],
  ['A big red bus', ['red bus', 'big red'], 'big red@1 red bus@2 red bus@3'],
  ["This mango is sweet, but don't eat it yet!", ['mango', "don't", ''], "mango@1 don't@5"],
])('"%s" with %j', (line, vocabulary, marked) => {
  const marks = markWords(line.split(' '), vocabulary);
  expect(marks.flatMap((mark, place) => (mark ? [`${mark}@${place}`] : [])).join(' ')).toBe(marked);
});

test('Lines keep their numbers over paragraphs, also odd ones; times are seconds, whichever way they are written', () => {
  // The empty paragraph and the null drop out before numbering, so "Bye." is in paragraph 1.
  // '0:1:5' is 60 + 5 = 65 seconds.
  const paragraphs = [
    [{ startTime: '0:1:5', endTime: '0:1:9.5', sub: 'Hello,\nLinh!\n' }],
    [],
    [
      { startTime: 70, endTime: 75, sub: 'Bye.' },
      { startTime: '0:01:15,5', endTime: 77, sub: 7 as never },
    ],
    null as never,
  ];
  expect(linesOf(paragraphs)).toEqual([
    { startTime: 65, paragraph: 0, words: ['Hello,', 'Linh!'], isBroken: true },
    { startTime: 70, paragraph: 1, words: ['Bye.'], isBroken: false },
    { startTime: 75.5, paragraph: 1, words: ['7'], isBroken: false },
  ]);
});
