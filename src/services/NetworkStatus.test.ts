/*
 * Checks, on fake timers, when `NetworkStatus` tells its listeners of a change and which
 * connections it asks before a request. The last known state lives in the module and outlasts a
 * single test, so both tests set it through `getNetInfo` before they rely on it. The expected
 * orders are those for a device that isn't iOS.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type NetworkState, network } from '@/platform';
import { NetworkStatus } from './NetworkStatus';

const wifi: NetworkState = { type: 'wifi', isConnected: true, isInternetReachable: true };
const cellular: NetworkState = { ...wifi, type: 'cellular' };
const none: NetworkState = { type: 'none', isConnected: false, isInternetReachable: false };

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.restoreAllMocks();
  vi.useRealTimers();
});

test('listeners hear of changed reachability only, and of the newest state', async () => {
  const heard: NetworkState[] = [];
  const listener = (state: NetworkState) => heard.push(state);
  NetworkStatus.addEventListener(listener);
  // Longer than the 5000 ms for which a change is compared again, so nothing can still be pending.
  vi.advanceTimersByTime(6000);
  expect(heard).toEqual([]);

  await NetworkStatus.getNetInfo();
  network.set(cellular);
  vi.advanceTimersByTime(6000);
  expect(heard, 'still reachable').toEqual([]);

  // Each change cancels the check of the one before, so after one step of 100 ms only the last is
  // reported.
  network.set(none);
  network.set(cellular);
  network.set(none);
  vi.advanceTimersByTime(100);
  expect(heard).toEqual([none]);

  network.set(wifi);
  vi.advanceTimersByTime(100);
  NetworkStatus.removeEventListener(listener);
  network.set(none);
  vi.advanceTimersByTime(6000);
  expect(heard).toEqual([none, wifi]);
});

test.each([
  { known: wifi, wifi: { ...wifi, isInternetReachable: false }, cellular, asked: ['wifi', 'cellular'], answer: cellular },
  { known: cellular, wifi, cellular: none, asked: ['cellular'], answer: none },
  { known: none, wifi: none, cellular, asked: [undefined, 'wifi', 'cellular'], answer: cellular },
])('the state before a request, known as $known.type: asks $asked', async ({ known, asked, answer, ...answers }) => {
  const fetch = vi.spyOn(network, 'fetch').mockResolvedValueOnce(known);
  await NetworkStatus.getNetInfo();
  // Resetting also forgets the query that set the known state, so `asked` lists only those of
  // `getNetInfoCustom`.
  fetch.mockReset().mockImplementation(async (type) => (type ? answers[type] : known));
  expect(await NetworkStatus.getNetInfoCustom()).toEqual(answer);
  expect(fetch.mock.calls.map(([type]) => type)).toEqual(asked);
});
