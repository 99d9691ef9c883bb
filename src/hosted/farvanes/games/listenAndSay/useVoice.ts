import { useEffect, useState } from 'react';
import { usePlayback } from '@/widgets';

export interface Voice {
  /** It speaks, or is about to. */
  isBusy: boolean;
  /** To be called in a tap. iPhones let a sound start by itself only on an element that a tap has started before. */
  unlock(): void;
}

/** Milliseconds before a word is heard. */
const pause = 1000;

/** Speaks each new sound once, all on one element. */
export function useVoice(address: string | undefined, isPaused: boolean): Voice {
  const [{ isPlaying }, playback] = usePlayback(undefined, { paused: isPaused });
  const [spoken, setSpoken] = useState<string>();
  useEffect(() => {
    if (!address) return;
    const timer = setTimeout(() => {
      playback.load(address);
      playback.play(0);
      setSpoken(address);
    }, pause);
    return () => {
      clearTimeout(timer);
      playback.stop();
    };
  }, [address, playback]);
  return {
    isBusy: isPlaying || spoken !== address,
    unlock() {
      playback.play();
      playback.stop();
    },
  };
}
