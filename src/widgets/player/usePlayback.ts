import { type RefObject, useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { Playback, type PlaybackSettings, type PlaybackState } from '@/platform';
import { hearAlone } from './hearAlone';

/**
 * Plays sound or film without drawing anything of its own. `load` gives it its file, and the next one.
 * A film's element is the caller's; without any, a sound gets one. With null there is none yet: a film that
 * comes and goes takes `playback.attach` as its `ref`.
 */
export function usePlayback(
  film?: RefObject<HTMLMediaElement | null> | null,
  settings: PlaybackSettings = {},
): [state: PlaybackState, playback: Playback] {
  const [playback] = useState(() => new Playback(settings));
  useLayoutEffect(() => playback.setUp({ ...settings, onStart: () => hearAlone(playback) }));
  useLayoutEffect(() => {
    const element = film === undefined ? new Audio() : film?.current;
    return element ? playback.attach(element) : undefined;
  }, [playback, film]);
  const getState = () => playback.state;
  return [useSyncExternalStore(playback.subscribe, getState, getState), playback];
}
