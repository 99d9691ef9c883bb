/*
 * Drives `Reading` through two-page spreads without a real device: faked timers stand in for
 * frames and waits, and `Sound` for the browser's audio. `open()` starts a reading, opens the
 * first spread and hands back the one element that speaks. The tests then move two clocks
 * separately: `voice.run` plays the sound on, in seconds, and the timers pass the waits between
 * sentences, in milliseconds. What is lit, which files were loaded and whether the voice is paused
 * show the result.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { Sentence, StoryPage } from '@/core';
import { Media } from '@/platform/fakeMedia';
import { Reading } from './Reading';
import { wordAt } from './steps';

// A word counts from its very moment on: at 300 the first later time is 800, at place 1, so the
// answer is 0. At 5000 no time is later, and the last place is the answer.
test.each([
  [0, -1],
  [300, 0],
  [799, 0],
  [800, 2],
  [5000, 3],
])('after %i ms the word at place %i is said', (moment, place) => {
  // The third word has an earlier time than the second, and comes right after it.
  expect(wordAt([300, 800, 700, 900], moment)).toBe(place);
});

/**
 * Length of a fake sound. It lies beyond the last word at 7000 ms, so `voice.run(seconds)` from
 * the start brings a sentence to its end.
 */
const seconds = 10;
const sentence = (SoundName: string): Sentence =>
  ({ SoundName, ListWord: [1000, 4000, 7000].map((Time) => ({ Time })) }) as unknown as Sentence;
const page = (...sounds: string[]) => ({ IdPage: 1, ListSentence: sounds.map(sentence) }) as unknown as StoryPage;

let elements: Sound[] = [];
class Sound extends Media {
  override duration = seconds;
  constructor() {
    super();
    // Order counts: `start()` makes the voice before a spread is loaded, so it is always the first
    // element.
    elements.push(this);
  }
  removeAttribute(): void {}
  load(): void {}
}

beforeEach(() => {
  elements = [];
  vi.useFakeTimers();
  // A frame becomes a timer of 16 ms, so that advancing the fake clock draws frames too.
  vi.stubGlobal('requestAnimationFrame', (step: () => void) => setTimeout(step, 16));
  vi.stubGlobal('Audio', Sound);
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

/** Opens a spread with two sentences on the left and two on the right, the first of which has lost its sound. */
async function open() {
  const reading = new Reading();
  const leave = reading.start();
  const pages = { p1: page('a.mp3', 'b.mp3'), p2: page('missing.mp3', 'd.mp3') };
  const opening = reading.open({ spread: 1, pages, isLast: false, Path: '', drawn: Promise.resolve() });
  // Awaited after fake time has moved, as no timer fires by itself here.
  await vi.advanceTimersByTimeAsync(20);
  await opening;
  const [voice] = elements as [Sound];
  /** Sentence and word, by their places. */
  const lit = () =>
    [0, 1, 2, 3].flatMap((place) => [0, 1, 2].filter((word) => reading.isLit(1, place, word)).map((word) => `${place}${word}`));
  return { reading, voice, lit, leave };
}

test('words go by the sound’s clock, also after several pauses within one word', async () => {
  const { reading, voice, lit } = await open();
  // 4.5 s lies between the words at 4 and 7 s. Three more halves make 6 s, still the same word,
  // and 1.2 s more reach the third.
  voice.run(4.5);
  expect(lit()).toEqual(['01']);
  for (let pause = 0; pause < 3; pause++) {
    reading.togglePlay();
    vi.advanceTimersByTime(5000);
    expect(lit()).toEqual(['01']);
    reading.togglePlay();
    voice.run(0.5);
  }
  expect(lit()).toEqual(['01']);
  voice.run(1.2);
  expect(lit()).toEqual(['02']);
  reading.toggleLight();
  expect(lit()).toEqual(['00', '01', '02']);
});

test('a sentence without sound keeps its place, and is shown for as long as it takes to read', async () => {
  const { reading, voice, lit } = await open();
  voice.run(seconds);
  voice.run(seconds);
  expect(voice.files).toEqual(['a.mp3', 'b.mp3']);
  // Paused between two pages, it goes on with the next one.
  reading.togglePlay();
  vi.advanceTimersByTime(5000);
  expect(lit()).toEqual([]);
  reading.togglePlay();
  vi.advanceTimersByTime(150);
  expect(lit()).toEqual(['20', '21', '22']);
  // Its last word at 7000, 800 for that word and 200 of lingering make 8000 ms. The wait of 100
  // before it has already passed.
  vi.advanceTimersByTime(8100);
  expect(voice.files.at(-1)).toBe('d.mp3');
  reading.touch(1);
  expect(voice.files.at(-1)).toBe('b.mp3');
});

test('a repeated sentence comes again until another one is touched or repeating ends', async () => {
  const { reading, voice } = await open();
  reading.toggleRepeat();
  voice.run(seconds);
  voice.run(seconds);
  expect(voice.files).toEqual(['a.mp3']);
  reading.touch(3);
  voice.run(seconds);
  // Lingering takes 200 ms and the end of the page 100, so 400 is enough to come round to the
  // sentence again.
  vi.advanceTimersByTime(400);
  expect(voice.paused).toBe(false);
  reading.toggleRepeat();
  voice.run(seconds);
  vi.advanceTimersByTime(400);
  expect(reading.state).toMatchObject({ isOver: true, isPlaying: false });
  expect(voice.files).toEqual(['a.mp3', 'd.mp3']);
});

test('under a message it waits, also what gets ready meanwhile, and only what was read goes on', async () => {
  const { reading, voice } = await open();
  voice.run(4.5);
  reading.cover(true);
  expect(voice.paused).toBe(true);
  reading.cover(false);
  expect([voice.paused, Math.round(voice.currentTime)]).toEqual([false, 4]);

  reading.togglePlay();
  reading.cover(true);
  reading.cover(false);
  expect(voice.paused, 'the pupil has paused it').toBe(true);

  reading.cover(true);
  const pages = { p1: page('e.mp3'), p2: page() };
  void reading.open({ spread: 2, pages, isLast: true, Path: '', drawn: Promise.resolve() });
  await vi.advanceTimersByTimeAsync(20);
  expect(voice.paused).toBe(true);
  reading.cover(false);
  expect([voice.paused, voice.files.at(-1)]).toEqual([false, 'e.mp3']);
});

test('what is left while it gets ready is never read', async () => {
  const { reading, voice, leave } = await open();
  const pages = { p1: page('e.mp3'), p2: page() };
  void reading.open({ spread: 2, pages, isLast: true, Path: '', drawn: Promise.resolve() });
  leave();
  // Longer than the 10 seconds a file is waited for, so nothing can still be pending.
  await vi.advanceTimersByTimeAsync(20_000);
  expect([voice.files, voice.paused]).toEqual([['a.mp3'], true]);
});
