/*
 * Two players share one `hearAlone`, called by each as it starts, and `isPlaying` of both shows
 * which one was paused.
 */
import { expect, test, vi } from 'vitest';
import { Playback } from '@/platform';
import { Media } from '@/platform/fakeMedia';
import { hearAlone } from './hearAlone';

test('What starts pauses what plays; what was only held still goes on afterwards', () => {
  vi.useFakeTimers();
  const open = () => {
    const player: Playback = new Playback({ onStart: () => hearAlone(player) });
    player.attach(new Media() as unknown as HTMLMediaElement);
    player.load('one.mp3');
    return player;
  };
  const [film, sound] = [open(), open()];
  const play = (player: Playback) => {
    player.play();
    vi.advanceTimersByTime(10);
  };
  play(film);
  play(sound);
  expect([film, sound].map(({ state }) => state.isPlaying)).toEqual([false, true]);

  play(film);
  // Holding still leaves `isPlaying` true but the film is no longer heard, so the sound that
  // starts next doesn't pause it: both end as true.
  film.setUp({ paused: true });
  play(sound);
  expect([film, sound].map(({ state }) => state.isPlaying)).toEqual([true, true]);
  vi.useRealTimers();
});
