/*
 * Checks the game shortcuts against recorders in place of navigation and popups: each call is
 * pushed to one list, and the tests compare that list with the calls they expect, order included.
 * The balances are read from user at the time of a check, so a test sets it before calling.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { makeGameShortcuts } from './shortcuts';

const done: unknown[][] = [];
/**
 * Makes a function that records its name and arguments as one entry: note('pop') called with
 * nothing adds ['pop'].
 */
const note =
  (name: string) =>
  (...args: unknown[]) =>
    void done.push([name, ...args]);
const answer = vi.fn();

let user: { diamond?: number; point?: number } | null = null;
const game = { shop: true, dailyReward: true, longResults: true };
const { isAvailableToPurchase, isAvailableFeature, showPopupResultGame } = makeGameShortcuts(
  { player: { read: () => user }, game, OrvoRootNavigation: { pop: note('pop'), replace: note('replace') } } as never,
  {
    // Runs the follow-up at once, so "clear" is listed before whatever opens after it.
    clearPopup: (after?: () => void) => {
      done.push(['clear']);
      after?.();
    },
    // Keeps the callback of the popup, so that a test can answer in the player's place by calling
    // answer.
    showEmptyPopup: (name, data = '', callback) => {
      done.push([name, JSON.parse(data)]);
      answer.mockImplementation(callback ?? (() => {}));
    },
    showBottomSheetEnoughCoin: note('enough'),
    showPopupCommingSoon: note('soon'),
  },
  note('error'),
);
beforeEach(() => {
  done.length = 0;
});

// After the balances come price, currency (1 for diamonds, 0 for points), the expected answer and
// the expected calls. A balance equal to the price is enough; 99 diamonds don't cover 100, even
// with 500 points beside them.
test.each([
  ['just enough diamonds', { diamond: 100 }, 100, 1, true, []],
  ['too few diamonds', { diamond: 99, point: 500 }, 100, 1, false, [['clear'], ['enough', 3]]],
  ['points', { diamond: 0, point: 5 }, 5, 0, true, []],
  ['no balance', {}, 1, 0, false, [['clear'], ['enough', 3]]],
  ['nobody signed in', null, 1, 1, false, [['clear'], ['enough', 3]]],
  ['an unknown currency', { diamond: 100 }, 1, 2, false, [['error', 'Invalid input type']]],
  ['a price that is no number', { diamond: 100 }, '5', 1, false, [['error', 'Invalid input type']]],
])('A purchase with %s', (_, balances, price, currency, isAvailable, shown) => {
  user = balances;
  expect(isAvailableToPurchase(3, price, currency)).toBe(isAvailable);
  expect(done).toEqual(shown);
  // The same question with showError off must give the same answer and open nothing.
  done.length = 0;
  expect(isAvailableToPurchase(3, price, currency, false)).toBe(isAvailable);
  expect(done).toEqual([]);
});

test('Features that will come are announced by their names', () => {
  expect([isAvailableFeature?.('Profile'), isAvailableFeature?.(), isAvailableFeature?.('Book_Store')]).toEqual([
    true,
    true,
    false,
  ]);
  expect(done).toEqual([['soon', 'Book Store']]);
});

test('After the result the game is left, or begins again', () => {
  const screenData = { screenName: 'VocabGame', defaultProps: { level: 2 } };
  showPopupResultGame?.({ type: 'TYPE_SKILL', scoreQuestionCorrect: 8, totalPointUserReceive: 30, screenData });
  expect(done).toMatchObject([['clear'], ['GameResult', { type: 'TYPE_SKILL', score: 8, medal: '2', point: 30 }]]);
  answer('confirm');
  answer('retry');
  // The first two entries, the clearing and the popup, were compared above.
  expect(done.slice(2)).toEqual([['pop'], ['replace', 'VocabGame', { level: 2 }]]);
  const told = vi.fn();
  showPopupResultGame?.({ type: 'TYPE_SKILL', scoreQuestionCorrect: 8 }, told);
  answer('confirm');
  expect(told).toHaveBeenCalledWith('confirm');
  done.length = 0;
  // Without a result not even the open popups are cleared.
  showPopupResultGame?.(null);
  expect(done).toEqual([]);
});
