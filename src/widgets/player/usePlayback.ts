import { type RefObject, useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { Playback, type PlaybackSettings, type PlaybackState } from '@/platform';

/**
 * Plays sound or film without drawing anything of its own: the film's element is the caller's, a sound needs none.
 * `load` gives it its file, and the next one.
 */
export function usePlayback(
  film?: RefObject<HTMLMediaElement | null> | null,
  settings: PlaybackSettings = {},
): [state: PlaybackState, playback: Playback] {
  const [playback] = useState(() => new Playback(settings));
  useLayoutEffect(() => playback.setUp(settings));
  useLayoutEffect(() => playback.attach(film?.current ?? new Audio()), [playback, film]);
  const getState = () => playback.state;
  return [useSyncExternalStore(playback.subscribe, getState, getState), playback];
}
