/*
 * Feeds soundRecords broken answers and compares what is left of them.
 */
import { expect, test } from 'vitest';
import { soundBy } from './soundRecords';

/**
 * Themes are cleaned as records with an Id, Labels and Grades as plain lists.
 */
const { soundRecords } = soundBy(['Themes'], ['Labels', 'Grades']);

test('broken records are left out, with what is no list or text in the others', () => {
  const app = { Id: 1, Name: 'Atlas', Labels: [{ Id: 1, Name: 'New' }], Grades: ['Lớp 3'] };
  // Null, the record without an Id and the one whose Id is an object are dropped. Id 2 stays, with
  // its wrong Labels emptied.
  const categories = [
    { Id: 5, Name: 'Games', Themes: [app, null, { Name: 'Nobody' }, { Id: {} }, { Id: 2, Labels: '', Grades: [null] }] },
  ];
  const labelled = { Id: 4, Labels: [{ Name: { vi: 'Mới' } }] };
  expect(soundRecords([labelled])).toEqual([{ Id: 4, Labels: [{ Name: null }] }]);
  expect(soundRecords(categories)).toEqual([{ Id: 5, Name: 'Games', Themes: [app, { Id: 2, Labels: [], Grades: [] }] }]);
  const odd = { Id: 3, Name: 2026, Series: { Title: { vi: 'Tên' }, IdSeries: 31 } };
  expect(soundRecords([odd])).toEqual([{ Id: 3, Name: '2026', Series: { Title: null, IdSeries: 31 } }]);
  expect(soundRecords('' as never)).toEqual([]);
  expect(soundRecords([{ Id: 5, Themes: { Id: 1 } }])).toEqual([{ Id: 5, Themes: [] }]);
});
