/*
 * Checks the two pure functions behind the pictured words: how groups, words and pictures become
 * pages, and how the header's look follows a series of scroll offsets.
 */
import { expect, test } from 'vitest';
import { fadeHeader, vocabPages, wholeHeader } from './vocabPages';

/**
 * The id can be 0 for all, as vocabPages looks only at category and seq_no.
 */
const word = (category: string, seq_no: number) => ({ id: 0, head_word: `${category} ${seq_no}`, category, seq_no });
const picturesOf = (key: string) => (key === 'V10' ? [] : [`${key}.svg`]);

test('each group is a page, with the pictures of its keys once and their words in order', () => {
  const words = [word('V3', 2), word('V3', 1), word('V10', 1), word('V4', 1), word('V4', 3), word('V4', 2)];
  // Three groups but two titles, so the last falls back to an empty one. V10 lacks pictures and V2
  // lacks words, yet both keep their page.
  const pages = vocabPages({ final: [['V3', 'V4'], ['V10'], ['V2']], title: ['Animals', 'Weather'] }, words, picturesOf);
  expect(pages.map(({ title, images, words }) => [title, images, words.map(({ head_word }) => head_word)])).toEqual([
    ['Animals', ['V3.svg', 'V4.svg'], ['V3 1', 'V3 2', 'V4 1', 'V4 2', 'V4 3']],
    ['Weather', [], ['V10 1']],
    ['', ['V2.svg'], []],
  ]);
});

test('the header follows the steps of the finger, not the place on the page', () => {
  const scrolled = (...offsets: number[]) => offsets.reduce((look, offset) => fadeHeader(look, offset, 100), wholeHeader);
  expect(scrolled(50)).toMatchObject({ opacity: 0.5, lift: 30, isFilled: false });
  // The first step uses up the whole way of 100 but does not fill the header, since 100 is not
  // more than 100. The step to 400 does.
  expect(scrolled(100, 400)).toMatchObject({ opacity: 0, lift: 60, isFilled: true });
  // Going back 50 of 100 gives half the opacity and takes 30 off the lift of 60, though the page
  // is still far down.
  expect(scrolled(400, 350)).toMatchObject({ opacity: 0.5, lift: 30, isFilled: true });
  expect(scrolled(400, 0)).toEqual(wholeHeader);
});
