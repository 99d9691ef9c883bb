/*
 * Checks the plain helpers of the dictionaries by lists of inputs and results: stored choices,
 * touches on a scale, entry data and names. The tests for size and language first expect the
 * untouched state, so they rely on nothing having been stored before them.
 */
import { expect, test } from 'vitest';
import { getFileNameExtraSound, getSubject, getSubjectV, parseContent, readSound, textsOf } from './entries';
import { storedLanguage, storeLanguage } from './language';
import { sizeAt } from './settings/TextSizeSetting';
import { getTextSize, getTextSizeValue, setTextSize } from './textSize';

test('A chosen text size moves every size, and outlives the app', () => {
  expect(getTextSize()).toBeNull();
  setTextSize('Large');
  // A name that is no size, such as "Huge", leaves the 14 as it is; the last name is the one just
  // stored.
  expect(['Large', 'Small', 'Huge', getTextSize()].map((name) => getTextSizeValue(14, name))).toEqual([18, 10, 14, 18]);
});

test('A touch between two text sizes means the nearer one', () => {
  // The borders go outwards: 25 still means Small and 75 already Large. Touches beyond the ends,
  // -5 and 110, count as the ends.
  expect([-5, 25, 26, 74, 75, 110].map(sizeAt)).toEqual(['Small', 'Small', 'Medium', 'Medium', 'Large', 'Large']);
});

test('The language chosen in one dictionary is that of both', () => {
  expect(storedLanguage()).toBe('en');
  storeLanguage('vi');
  expect(storedLanguage()).toBe('vi');
});

test('What is odd in an entry costs no more than itself', () => {
  expect(parseContent('{ "Help": ["a", null, "b"], "Subject": null, "Meanings": [{ "Geo": [null] }] }')).toEqual({
    Help: ['a', 'b'],
    Meanings: [{ Geo: [] }],
  });
  expect([['a', '', 5, ['b'], { c: 'd' }], 'a', undefined].map(textsOf)).toEqual([['a'], ['a'], []]);
  // "YQ==" is Base64 for "a"; `atob` throws on "<sound>", which `readSound` turns into null.
  expect(['YQ==', '<sound>', null].map(readSound)).toEqual(['a', null, null]);
});

test('Parts of names', () => {
  expect([getSubject('Art Nghệ thuật'), getSubjectV('Art Nghệ'), getSubjectV('Art')]).toEqual(['Art', 'Nghệ', null]);
  expect(getFileNameExtraSound('iː')).toBe('i...wav');
});
