/*
 * Draws, saves and opens again, to check what `DrawingHistory` keeps in the PenToolHistory table,
 * and drives a `SaveQueue` by hand in the last test. Rows stay in the table from test to test, so
 * each database test has a book number of its own. Opening a second history for the same owner is
 * how a test sees what was stored. Timers are faked and run on by themselves, except where a test
 * stops the clock.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { checkTable, DatabaseService } from '@/services';
import { addStroke, emptyDrawing, redo, undo } from './drawing';
import { DrawingHistory, type DrawingOwner } from './history';
import { SaveQueue } from './saveQueue';
import type { PenDrawing } from './types';

const drawn = (name: string, before = emptyDrawing) =>
  addStroke(before, { type: 'pen', color: name, alpha: 'FF', width: 4, path: { data: ['1,1'] } });
const look = ({ listLine }: PenDrawing) => listLine.map(({ color }) => color).join(' ');

const single = (index: number) => ({ list: 'LinesSinglePage', index }) as const;
const spread = (index: number) => ({ list: 'LinesDoublePage', index }) as const;
const activity = { list: 'LinesActivity', index: 0 } as const;
const slide = (IdBook: number, IdActivity: number) => ({ IdBook, IdTheme: 4, IdLesson: 5, IdActivity });

/**
 * The lists given here decide which columns are read. They have to hold `emptyDrawing` itself,
 * since the history compares by identity to tell whether something was drawn. `read` also ends
 * normally when its first try fails.
 */
async function open(owner: DrawingOwner, pages = 3) {
  const list = Array.from({ length: pages }, () => emptyDrawing);
  const lists = 'IdActivity' in owner ? { LinesActivity: [emptyDrawing] } : { LinesSinglePage: list, LinesDoublePage: list };
  const history = new DrawingHistory(owner, lists, () => {});
  await history.read();
  return history;
}

function save(history: DrawingHistory, ...change: Parameters<DrawingHistory['put']>) {
  history.put(...change);
  return history.save();
}

const rowsOf = (IdBook: number) =>
  DatabaseService.GetDataByQuery<Record<string, string | null>>('SELECT * FROM PenToolHistory WHERE IdBook = ? ORDER BY Id', [
    IdBook,
  ]);

beforeAll(checkTable);
// The pause after each write is over at once.
beforeAll(() => void vi.useFakeTimers({ toFake: ['setTimeout'] }).setTimerTickMode('nextTimerAsync'));

test('pages, spreads and slides of one book keep drawings of their own, with what can be redone', async () => {
  const first = await open(slide(1, 7));
  await save(first, activity, drawn('slide'));
  const book = await open({ IdBook: 1 });
  // The undo leaves 'page' on show and 'gone' in the redo list.
  await save(book, single(2), undo(drawn('gone', drawn('page'))));
  await save(book, spread(2), drawn('spread'));

  const again = await open({ IdBook: 1 });
  expect([single(2), spread(2), single(0)].map((place) => look(again.at(place)))).toEqual(['page', 'spread', '']);
  expect(again.at(single(2)).listActionRedo).toHaveLength(1);
  expect(look((await open(slide(1, 7))).at(activity))).toBe('slide');
  expect(look((await open(slide(1, 8))).at(activity))).toBe('');
  // The condition for a book names IdBook alone, so it also matches the slide's row: the update
  // fills the page columns there, and the insert finds a row and adds none.
  expect(await rowsOf(1)).toHaveLength(1);
});

test('a page that the book gained since can be drawn on, and its neighbours stay as they are', async () => {
  await save(await open({ IdBook: 2 }, 2), single(1), drawn('old'));
  const grown = await open({ IdBook: 2 }, 9);
  // The stored list keeps its length of 2 although 9 pages were given. `put` fills indexes 2 and 3
  // with empty drawings before it sets 4, and index 5 falls back to `emptyDrawing` in `at`.
  await save(grown, single(4), drawn('new'));
  const again = await open({ IdBook: 2 }, 9);
  expect([0, 1, 2, 3, 4, 5].map((index) => look(again.at(single(index))))).toEqual(['', 'old', '', '', 'new', '']);
});

test('what a homework draws in a book shows in the same book below it, and stays when that is drawn on', async () => {
  const below = await open({ IdBook: 8 });
  await save(below, single(0), drawn('book'));
  const above = await open({ IdBook: 8 });
  await save(above, single(1), undo(drawn('gone', drawn('homework'))));
  above.close();
  // `below` has not read again: the save of `above` handed its lists over, with 'gone' still there
  // to redo.
  expect(look(below.at(single(1)))).toBe('homework');
  await save(below, single(1), redo(below.at(single(1))));
  await save(below, single(0), drawn('more', below.at(single(0))));

  const again = await open({ IdBook: 8 });
  expect([single(0), single(1)].map((place) => look(again.at(place)))).toEqual(['book more', 'homework gone']);
});

test('after a failed read nothing is overwritten: the next stroke joins the stored drawing', async () => {
  await save(await open({ IdBook: 3 }), spread(1), drawn('kept'));
  // The first query alone fails. That is the one for the single pages, so the spreads are not
  // asked for and the history stays unread.
  const failing = vi.spyOn(DatabaseService, 'GetDataByQuery').mockRejectedValueOnce(new Error('busy'));
  const book = await open({ IdBook: 3 });
  expect(look(book.at(spread(1)))).toBe('');
  failing.mockRestore();

  // Nothing is awaited between opening and this `put`, so the retry that is already scheduled
  // can't read first. 'new' starts from an empty drawing and would then replace 'kept' instead of
  // joining it.
  await save(book, spread(1), drawn('new'));
  expect(look(book.at(spread(1)))).toBe('kept new');
  // The read that joined the two doesn't wait for its own write. A history opened meanwhile
  // prefers the newest state in the queue to the row it has read.
  expect(look((await open({ IdBook: 3 })).at(spread(1)))).toBe('kept new');
});

// The first text fails in `JSON.parse`, the second when null is taken apart, the third because an
// object has no `every`.
test.each(['[{"listLine":', '[null]', '{}'])('a text that cannot be read is set aside: %s', async (text) => {
  // The three cases share book 5, and its texts are set aside under -1 - 5 = -6.
  await DatabaseService.UpdateDataByQuery('DELETE FROM PenToolHistory WHERE IdBook IN (5, -6)');
  const whole = JSON.stringify([drawn('whole')]);
  await DatabaseService.UpdateDataByQuery(
    'INSERT INTO PenToolHistory (IdBook, LinesSinglePage, LinesDoublePage) VALUES (5, ?, ?)',
    [text, whole],
  );
  const book = await open({ IdBook: 5 });
  await save(book, single(0), drawn('new'));
  expect([look(book.at(single(0))), look(book.at(spread(0)))]).toEqual(['new', 'whole']);
  expect((await rowsOf(-6)).map(({ LinesSinglePage }) => LinesSinglePage)).toEqual([text]);
});

test('of several rows with the pages of a book, one that can be read still counts', async () => {
  // Rows are read in the order of their Id, so the broken one is met first, set aside, and the
  // read starts over.
  for (const text of ['[{"listLine":', JSON.stringify([drawn('whole')])]) {
    await DatabaseService.UpdateDataByQuery('INSERT INTO PenToolHistory (IdBook, LinesSinglePage) VALUES (6, ?)', [text]);
  }
  expect(look((await open({ IdBook: 6 })).at(single(0)))).toBe('whole');
});

test('of quick strokes only the last of each second is written', async () => {
  const book = await open({ IdBook: 7 });
  // The clock stands still now. 'first' is written at once; at 900 ms its pause of 1000 still
  // holds the others back, and at 1100 'third' has gone out in the second write.
  vi.setTimerTickMode('manual');
  const write = vi.spyOn(DatabaseService, 'transaction');
  const strokes = ['first', 'second', 'third'].map((name) => save(book, single(0), drawn(name)));
  await vi.advanceTimersByTimeAsync(900);
  expect(write).toHaveBeenCalledTimes(1);
  await vi.advanceTimersByTimeAsync(200);
  expect(write).toHaveBeenCalledTimes(2);
  write.mockRestore();
  // The clock has to run again before the strokes are awaited, since a write ends only after its
  // pause.
  vi.setTimerTickMode('nextTimerAsync');
  await Promise.all(strokes);
  expect(look((await open({ IdBook: 7 })).at(single(0)))).toBe('third');
});

test('many changes of a row become one more write, in order; a failed one is written with the next', async () => {
  const written: string[] = [];
  const releases: (() => void)[] = [];
  const errors: unknown[] = [];
  const queue = new SaveQueue<string>(
    async (state) => {
      written.push(state);
      // Holds each write open until the test calls its entry in `releases`, which are in the order
      // of the writes; for 'bad' that call makes it fail.
      await new Promise<void>((resolve, reject) => releases.push(state === 'bad' ? () => reject(new Error(state)) : resolve));
    },
    (error) => errors.push(error),
  );
  const saving = queue.save('page', 'a');
  for (const state of ['b', 'c']) void queue.save('page', state);
  void queue.save('other', 'x');
  // Another key doesn't wait for 'page', and both writes have begun before `save` returns.
  expect(written).toEqual(['a', 'x']);
  expect(queue.newest('page')).toBe('c');
  releases[0]?.();
  await vi.waitFor(() => expect(written).toEqual(['a', 'x', 'c']));
  void queue.save('page', 'd');
  // The page is about to close: nothing may wait for an earlier write.
  queue.flush();
  expect(written).toEqual(['a', 'x', 'c', 'd']);
  // Releasing 'a' a second time does nothing, as a settled promise stays settled.
  for (const release of releases) release();
  await saving;
  expect(queue.newest('page')).toBeUndefined();

  const failing = queue.save('page', 'bad');
  releases.at(-1)?.();
  await failing;
  // A failed write doesn't reject the promise of `save`: the error goes to the callback, and the
  // state stays the newest, so it isn't lost.
  expect([errors.length, queue.newest('page')]).toEqual([1, 'bad']);
  const last = queue.save('page', 'good');
  releases.at(-1)?.();
  await last;
  expect(written.at(-1)).toBe('good');
});
