/*
 * Drives the busy cards together with the store, the open screens and the Back handling, and reads
 * the result from the store. Each `show` swaps the stack of routes, whose last one is the screen
 * that a new card belongs to. Works outlive a test because the module holds them, so after each
 * one the stack returns to `home` and its cards are cleared.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { addRouteStack } from '@/platform';
import { pressBack } from '@/platform/backButton';
import { busy, uncover, whileBusy } from './busy';
import { hostStore } from './store';

/** What the busy card says; null while there is none. */
const card = () => {
  const { isShow, message } = hostStore.getState().loading;
  return isShow ? message : null;
};
const wait = 'Vui lòng chờ...';
/** What ends leaves the card for a moment to what may follow. */
const later = () => new Promise((resolve) => setTimeout(resolve));

let close = () => {};
const goBack = vi.fn(() => true);
const show = (...routes: string[]) => {
  close();
  close = addRouteStack({ routes, goBack });
};
/** Whether a press of Back reaches the screen. */
const leaves = () => {
  goBack.mockClear();
  pressBack();
  return goBack.mock.calls.length > 0;
};
afterEach(() => {
  show('home');
  uncover();
  vi.useRealTimers();
});

it('covers the screen until the last work has ended, and names the newest', async () => {
  const rest = busy();
  const inner = busy();
  inner.say('SyncData');
  expect(card()).toBe('Đang đồng bộ dữ liệu...');
  inner();
  // Ending a work twice does no harm: it is already out of the list, and the outer work still
  // holds the card.
  inner();
  await later();
  expect(card()).toBe(wait);

  await expect(whileBusy(() => Promise.reject(new Error('broken')))).rejects.toThrow('broken');
  expect(card()).toBe(wait);
  rest();
  expect(card(), 'it would blink').toBe(wait);
  // Ending puts the redraw off to a timer. This work begins before it fires, so the redraw finds
  // something to show.
  const next = busy();
  await later();
  expect(card()).toBe(wait);
  next();
  await later();
  expect(card()).toBeNull();
});

it('covers only the screen that asked for it, and goes with it', async () => {
  show('home');
  const library = busy();
  show('home', 'class');
  expect(card()).toBeNull();
  const homework = whileBusy(() => new Promise(() => {}));
  // Names a screen that lies below the shown one, so the card seen next comes from `homework`
  // alone.
  const store = busy({ screen: 'home' });
  expect(card()).toBe(wait);

  library();
  show('home', 'class', 'lesson');
  expect(card()).toBeNull();
  show('home', 'class');
  expect(card()).toBe(wait);
  show('home');
  // With `class` gone from the stack, its work is given up, which settles the race although the
  // work's own promise never does.
  await expect(homework, 'nobody waits for it any more').resolves.toBeUndefined();
  expect(card()).toBe(wait);
  store();
  await later();
  expect(card()).toBeNull();
});

it('takes a press of Back: at first for nothing, after 2 s to give up what it waits for', async () => {
  vi.useFakeTimers();
  show('home');
  expect(leaves()).toBe(true);
  let isGivenUp = () => false;
  const answer = whileBusy((ask) => {
    isGivenUp = ask;
    return new Promise((resolve) => setTimeout(resolve, 30_000, 'late'));
  });
  vi.advanceTimersByTime(1900);
  // A new card doesn't begin the time anew.
  const other = busy();
  // The card came up at 0 ms. At 1900 Back is swallowed; at 2000 the limit is reached and both
  // works are dropped.
  expect([leaves(), isGivenUp(), card()]).toEqual([false, false, wait]);
  vi.advanceTimersByTime(100);
  expect([leaves(), isGivenUp(), card()]).toEqual([false, true, null]);
  await expect(answer).resolves.toBeUndefined();
  expect(leaves()).toBe(true);

  const next = busy();
  other();
  expect(card(), 'what ends late takes no other card away').toBe(wait);
  next();
});

it('gives up after 2 s of the card, as its arrow shows, whatever has ended and begun below it', async () => {
  vi.useFakeTimers();
  show('home');
  let rest = busy();
  vi.advanceTimersByTime(1500);
  rest();
  rest = busy();
  // The second work began before the redraw, so the time still counts from 0: 1500 + 600 = 2100
  // ms, past the limit. With the card gone the count starts afresh, and the next press comes at
  // only 600.
  vi.advanceTimersByTime(600);
  expect([leaves(), card()]).toEqual([false, null]);
  rest = busy();
  vi.advanceTimersByTime(600);
  expect([leaves(), card()], 'a new card').toEqual([false, wait]);
  rest();
  vi.advanceTimersByTime(1);
});

it('lets Back leave at once where nobody loses by it, unless something else holds the screen', () => {
  show('home', 'book');
  const opening = busy({ passesBack: true });
  expect([leaves(), card()]).toEqual([true, wait]);
  const store = busy();
  expect(leaves()).toBe(false);
  // The work leaves the list at once, and only the redraw waits, so Back passes again without a
  // pause.
  store();
  expect(leaves()).toBe(true);
  opening();
});
