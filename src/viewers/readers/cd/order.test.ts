/*
 * Checks the order of tracks on a made-up CD of five, for searching, for the end of a track and
 * for the buttons.
 */
import { expect, test } from 'vitest';
import type { ClassCDTrack } from '@/core';
import { afterEnd, search, step } from './order';

/**
 * The ids run from 1 to 5, so the search for "song" below leaves 2, 4 and 5.
 */
const tracks = ['Hello', 'The bus song', 'Rain', 'The frog SONG', 'The bus song'].map(
  (NameAudio, index) => ({ IdClassCD: index + 1, NameAudio }) as ClassCDTrack,
);
const songs = search(tracks, 'song');
const ids = (list: ClassCDTrack[]) => list.map(({ IdClassCD }) => IdClassCD);
/**
 * In place of Math.random this picks the last candidate: of four others, floor(0.99 * 4) is 3.
 */
const last = () => 0.99;

test('a search finds names in any letters, in the order of the CD', () => {
  expect(search([{ NameAudio: null } as ClassCDTrack], 'song')).toEqual([]);
  expect([ids(songs), ids(search(tracks, '')), ids(search(tracks, 'x'))]).toEqual([[2, 4, 5], [1, 2, 3, 4, 5], []]);
});

// Each row holds mode, shown list, ended track and expected id. Track 1 isn't among the songs, so
// its position -1 leads to index 0, which is track 2.
test.each([
  ['list', tracks, 5, 1],
  ['list', songs, 2, 4],
  ['list', songs, 5, 2],
  ['list', songs, 1, 2],
  ['list', [], 1, undefined],
  ['one', songs, 1, 1],
  ['one', [], 3, 3],
  ['shuffle', songs, 5, 4],
  ['shuffle', songs.slice(0, 1), 2, 2],
] as const)('%s: after the end of a track', (mode, shown, current, next) => {
  expect(afterEnd(tracks, shown, current, mode, last)?.IdClassCD).toBe(next);
});

test.each([
  [1, 'list', 2, 3],
  [1, 'one', 5, 1],
  [1, 'shuffle', 5, 1],
  [1, 'shuffle', 1, 5],
  [-1, 'list', 3, 2],
  [-1, 'list', 1, undefined],
  [-1, 'shuffle', 1, 5],
] as const)('a step of %i in mode %s', (by, mode, current, next) => {
  expect(step(tracks, current, by, mode, last)?.IdClassCD).toBe(next);
});
