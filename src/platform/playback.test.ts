import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { fractionOf, Playback, type PlaybackSettings } from './playback';

test.each([
  [12, 48, 0.25],
  [5, 0, 0],
  [5, Number.NaN, 0],
  [50, 48, 1],
])('%d s of %d s are the share %d', (seconds, duration, share) => {
  expect(fractionOf(seconds, duration)).toBe(share);
});

/** An element that tells what happens to it as late as a browser's does. */
class Media extends EventTarget {
  paused = true;
  ended = false;
  seeking = false;
  readyState = 4;
  duration = 40;
  playbackRate = 1;
  defaultPlaybackRate = 1;
  error = null;
  isRefused = false;
  files: string[] = [];
  private place = 0;

  private tell(...events: string[]): void {
    setTimeout(() => {
      this.seeking = false;
      for (const event of events) this.dispatchEvent(new Event(event));
    }, 5);
  }
  set src(address: string) {
    this.files.push(address);
    this.paused = true;
    this.place = 0;
    this.tell('loadedmetadata');
  }
  get currentTime(): number {
    return this.place;
  }
  set currentTime(seconds: number) {
    this.place = seconds;
    this.ended = false;
    this.seeking = true;
    this.tell('timeupdate', 'seeked');
  }
  async play(): Promise<void> {
    this.paused = false;
    this.tell('play');
    if (this.isRefused) throw new DOMException('', 'NotAllowedError');
  }
  pause(): void {
    this.paused = true;
    this.tell('timeupdate', 'pause');
  }
  /** The clock moves on; the element reports four times a second. */
  run(seconds: number): void {
    for (let step = 0; step < seconds * 20 && !this.paused && !this.ended; step++) {
      this.place = Math.min(this.duration, this.place + 0.05);
      if (step % 5 === 4) this.dispatchEvent(new Event('timeupdate'));
      if (this.place >= this.duration) this.finish();
      vi.advanceTimersByTime(50);
    }
  }
  private finish(): void {
    this.ended = true;
    this.paused = true;
    for (const event of ['timeupdate', 'pause', 'ended']) this.dispatchEvent(new Event(event));
  }
}

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal('requestAnimationFrame', (step: () => void) => setTimeout(step, 16));
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

function open(settings: PlaybackSettings = {}) {
  const media = new Media();
  const told: (string | number)[] = [];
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
  playback.letGo();
  expect(media.paused).toBe(false);
  vi.advanceTimersByTime(10);
  expect(told).toEqual([12]);
  expect(playback.state).toMatchObject({ currentTime: 20, progress: 0.5, isPlaying: true });
  media.run(0.25);
  expect(told.at(-1)).toBeCloseTo(20.25);
});

test('one element plays file after file, the next one from within the end of the last', () => {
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
  expect(playback.state).toMatchObject({ isPlaying: false, progress: 1, currentTime: 40 });
  playback.play();
  expect([media.paused, media.currentTime]).toEqual([false, 0]);
});

test('a part ends at its second, not at the next report', () => {
  const { media, playback, told } = open();
  playback.play(5, 6.1);
  media.run(3);
  expect(told.filter((event) => event === 'end')).toHaveLength(1);
  expect(media.currentTime).toBeCloseTo(6.15);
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
  media.pause();
  vi.advanceTimersByTime(10);
  expect([playback.state.isPlaying, media.paused]).toEqual([false, true]);
});

test('a start that the browser refuses leaves the play button waiting', async () => {
  const { media, playback } = open();
  media.isRefused = true;
  playback.play();
  await Promise.resolve();
  expect(playback.state.isPlaying).toBe(false);
  expect(media.paused).toBe(true);
});
