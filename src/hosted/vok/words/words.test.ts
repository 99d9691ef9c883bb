/*
 * Checks what a word's record yields in each place it is shown, how a sentence is cut around the
 * word, and which words a search finds. The same record goes through all three forms, so their
 * differences can be read side by side.
 */
import { expect, test } from 'vitest';
import { removeWhiteSpace } from '@/hosted/kit';
import type { WordRecord } from '../records';
import { findWords, meaningsOf, splitAtWord } from './meanings';

/**
 * The third meaning has an empty label and no sentences, to try what fills the gaps.
 */
const orange: WordRecord = {
  id: 1,
  word: 'orange',
  content: [
    {
      vn: [
        { translate: 'quả cam', typeLabel: 'noun', sentences: ['An orange, please.'] },
        { translate: 'màu cam', typeLabel: 'adjective', sentences: ['It is orange.'] },
        { translate: 'cây cam', typeLabel: '' },
      ],
      grammar: { pronunciation: ['one', 'two'], plural: 'oranges' },
    },
  ],
};

test('A flashcard tells each meaning, the detail one with all examples, the card over a film only the first', () => {
  // A dash stands for a label or plural that is undefined.
  const tell = (form: 'flashcard' | 'detail' | 'film') =>
    meaningsOf(orange, form).map(({ translate, pronunciations, typeLabel = '-', plural = '-', sentences }) =>
      [translate, pronunciations.join('/'), typeLabel, plural, sentences.length].join(' '),
    );
  // The adjective differs from the first label and so gets no plural; the empty label takes over
  // "noun" and its plural with it.
  expect(tell('flashcard')).toEqual([
    'quả cam one/two noun oranges 1',
    'màu cam one/two adjective - 1',
    'cây cam one/two noun oranges 0',
  ]);
  // The examples of all meanings are added up: 1 + 1 + 0 = 2.
  expect(tell('detail')).toEqual(['quả cam one     two noun oranges 2']);
  expect(tell('film')).toEqual(['quả cam one     two - oranges 1']);
  expect(meaningsOf({ id: 2, word: 'new' }, 'detail')).toEqual([]);
});

// Only the first letter may change its case, so "APPLE" isn't cut at "apple". The dot in "3.5" is
// taken literally, or "325" would match too.
test.each([
  ['Apples grow. I like apples', 'apple', ['', 'Apple', 's grow. I like ', 'apple', 's']],
  ['APPLE', 'apple', ['APPLE']],
  ['Is it 3.5? No, 325.', '3.5', ['Is it ', '3.5', '? No, 325.']],
  ['plain', undefined, ['plain']],
])('%j is split at %j', (sentence, word, pieces) => {
  expect(splitAtWord(sentence, word)).toEqual(pieces);
});

test('Words are found without blanks and in any case; an odd one keeps no other from being found', () => {
  const words = [{ id: 1, word: 'Apple pie' }, { id: 2, word: 'pear' }, { id: 3 }, { id: 4, word: 4 as never }];
  const find = (search: string) => findWords(words, search, removeWhiteSpace).map(({ id }) => id);
  // Two blanks count as a search for nothing, a single one finds no word. Record 3 has no word and
  // is left out even then; the number 4 is compared as text.
  expect([find('  Ap ple'), find(''), find(' '), find('  '), find('x')]).toEqual([[1], [1, 2, 4], [], [1, 2, 4], []]);
});
