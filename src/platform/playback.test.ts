/*
 * Runs `Playback` against a fake media element and fake timers, so that minutes of playing or
 * waiting pass at once. `open` gives a test a player with its first file loaded and `told`, the
 * log of what was reported. A test then acts on the player, or on the element as a device would,
 * and lets time pass. Afterwards it compares the player's state, the element and the log, which
 * may differ for a moment.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Media } from './fakeMedia';
import { fractionOf, Playback, type PlaybackSettings } from './playback';

// Lengths of 0 and NaN both fail `duration > 0` and give 0; 50 of 48 s is cut to 1.
test.each([
  [12, 48, 0.25],
  [5, 0, 0],
  [5, Number.NaN, 0],
  [50, 48, 1],
])('%d s of %d s are the share %d', (seconds, duration, share) => {
  expect(fractionOf(seconds, duration)).toBe(share);
});

beforeEach(() => {
  vi.useFakeTimers();
  // Frames come only when a test advances the timers.
  vi.stubGlobal('requestAnimationFrame', (step: () => void) => setTimeout(step, 16));
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

function open(settings: PlaybackSettings = {}) {
  const media = new Media();
  const told: (string | number)[] = [];
  // The settings come last: a test's own `onEnd` replaces the one that logs.
  const playback = new Playback({ onProgress: (at) => told.push(at), onEnd: () => told.push('end'), ...settings });
  playback.attach(media as unknown as HTMLMediaElement);
  playback.load('one.mp3');
  vi.advanceTimersByTime(10);
  return { media, playback, told };
}

test('a position set while it stands still is reported, one from a dragged knob is not', () => {
  const { media, playback, told } = open();
  playback.seek(12);
  vi.advanceTimersByTime(10);
  expect(told).toEqual([12]);

  playback.play();
  playback.hold();
  expect(media.paused).toBe(true);
  playback.dragTo(0.5);
  // Let go before the element tells of the move, so `isSeeking` is false again; `isMovedUnheard`
  // alone keeps 20 out of the log.
  playback.letGo();
  expect(media.paused).toBe(false);
  vi.advanceTimersByTime(10);
  expect(told).toEqual([12]);
  expect(playback.state).toMatchObject({ currentTime: 20, progress: 0.5, isPlaying: true });
  media.run(0.25);
  expect(told.at(-1)).toBeCloseTo(20.25);
});

test('one element plays file after file, the next one from within the end of the last', () => {
  // `load` returns undefined, so `play` runs too. It holds because `end` sets `isPlaying` to false
  // before it calls `onEnd`.
  const { media, playback } = open({ onEnd: () => playback.load('two.mp3') ?? playback.play() });
  playback.play(39);
  media.run(2);
  expect(media.files).toEqual(['one.mp3', 'two.mp3']);
  expect(media.paused).toBe(false);
  expect(playback.position).toBeLessThan(2);
});

test('at the end it shows the whole length, and plays from the start again', () => {
  const { media, playback, told } = open();
  playback.play(39.9);
  media.run(1);
  vi.advanceTimersByTime(10);
  expect(told.at(-1)).toBe('end');
  // The element is back at 0 already; its unheard move leaves 40 and 1 standing.
  expect(playback.state).toMatchObject({ isPlaying: false, progress: 1, currentTime: 40 });
  playback.play();
  expect([media.paused, media.currentTime]).toEqual([false, 0]);
});

test('a film that rests at its end keeps its last picture', () => {
  const { media, playback } = open({ restsAtEnd: true });
  playback.play(39.9);
  media.run(1);
  vi.advanceTimersByTime(10);
  expect(media.currentTime).toBe(40);
  expect(playback.state).toMatchObject({ isPlaying: false, progress: 1, currentTime: 40 });
});

test('a part ends at its second, not at the next report', () => {
  const { media, playback, told } = open();
  playback.play(5, 6.1);
  media.run(3);
  expect(told.filter((event) => event === 'end')).toHaveLength(1);
  expect(media.currentTime).toBeCloseTo(6.15);
  // Ending the part cleared `until`; with 6.1 kept, this would stop again at once.
  playback.play();
  media.run(3);
  expect(media.paused).toBe(false);
});

test("a pause by the device, or by the browser's own controls, is kept", () => {
  const { media, playback } = open();
  // A view draws itself anew at each change, between two events of the element.
  playback.subscribe(() => playback.setUp({}));
  playback.play();
  media.run(1);
  // Until `follow` hears of the pause, the state still says playing. An `apply` from `setUp` in
  // that gap would start the element again.
  media.pause();
  vi.advanceTimersByTime(10);
  expect([playback.state.isPlaying, media.paused]).toEqual([false, true]);
});

test('a start that the browser refuses leaves the play button waiting', async () => {
  const { media, playback } = open();
  media.isRefused = true;
  playback.play();
  // The refusal is a rejected promise, which timers don't move.
  await Promise.resolve();
  expect(playback.state.isPlaying).toBe(false);
  expect(media.paused).toBe(true);
});

test('a silent server is given up after 30 s; the next try asks anew, and takes what has come by then', () => {
  const failures: boolean[] = [];
  const { media, playback } = open({ onError: (_error, wasPlaying) => failures.push(wasPlaying) });
  playback.load('silent.mp3');
  playback.play();
  vi.advanceTimersByTime(29_000);
  expect(playback.state).toMatchObject({ isPlaying: true, isWaiting: true });
  expect(failures).toEqual([]);
  vi.advanceTimersByTime(2000);
  expect(failures).toEqual([true]);
  expect(playback.state).toMatchObject({ isPlaying: false, isWaiting: false });

  playback.play();
  expect(media.files).toEqual(['one.mp3', 'silent.mp3', 'silent.mp3']);

  vi.advanceTimersByTime(31_000);
  // The length clears `isGivenUp`, so this `play` doesn't load a fourth time, and no new patience
  // begins.
  media.dispatchEvent(new Event('loadedmetadata'));
  playback.play();
  expect(media.files).toHaveLength(3);
  vi.advanceTimersByTime(31_000);
  expect(failures).toEqual([true, true]);
});
