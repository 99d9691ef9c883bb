/*
 * Checks who is taken on, and who is told, when a step has to wait for the network state. Work is
 * started through whileOnline or a Runs object, then given up, overtaken or left behind before the
 * answer arrives. Only the alert is mocked, so the waiting itself runs through the real platform
 * code.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { uncover } from '@/core';
import { addRouteStack, network, showAlert } from '@/platform';
import { Runs } from './Runs';
import { whileOnline } from './requireNetwork';

vi.mock('@/platform', async (original) => ({ ...(await original<object>()), showAlert: vi.fn() }));

const work = vi.fn(async () => 'done');
let close = () => {};
const show = (...routes: string[]) => {
  // The previous stack is removed first, so that a second call replaces the routes instead of
  // adding to them.
  close();
  close = addRouteStack({ routes, goBack: () => true });
};
afterEach(() => {
  network.set(null);
  vi.clearAllMocks();
});

test('with network the work is done, unless it was given up before that was known', async () => {
  expect(await whileOnline(work)).toBe('done');
  const late = whileOnline(work);
  // This runs before the network answer is in, so the second call never reaches the work.
  uncover();
  expect(await late).toBeUndefined();
  // One turn of the timer lets a late start show itself before the calls are counted.
  await new Promise((resolve) => setTimeout(resolve));
  expect(work).toHaveBeenCalledOnce();
});

test('of the steps that wait for the network the newest counts; the others go nowhere, and say nothing', async () => {
  const steps = new Runs();
  const older = steps.beginOnline();
  expect([await steps.beginOnline(), await older]).toEqual([true, false]);
  const elsewhere = new Runs().beginOnline();
  // The newest step also outdates one begun on another Runs object.
  expect([await steps.beginOnline(), await elsewhere]).toEqual([true, false]);
  network.set({ type: 'none', isConnected: false, isInternetReachable: false });
  const dropped = steps.beginOnline();
  steps.drop();
  expect([await dropped, await steps.beginOnline()]).toEqual([false, false]);
  // The dropped step stays silent, so the one alert belongs to the last step.
  expect(showAlert).toHaveBeenCalledOnce();
});

test.each([
  ['who waits hears of it', () => {}, 2],
  ['who has given up hears of it only where he has not', uncover, 1],
  ['who has left the screen hears nothing', () => show('home'), 0],
])('without network %s', async (_, meanwhile, said) => {
  network.set({ type: 'none', isConnected: false, isInternetReachable: false });
  show('home', 'book');
  const answers = [new Runs().beginOnline('Warning', 'Warning_Offline'), whileOnline(work, 'Warning', 'Warning_Offline')];
  meanwhile();
  expect(await Promise.all(answers)).toEqual([false, undefined]);
  const texts = vi.mocked(showAlert).mock.calls.map(([, text]) => text);
  expect(texts).toEqual(Array(said).fill('Bạn đang ngoại tuyến.'));
  expect(work).not.toHaveBeenCalled();
});
