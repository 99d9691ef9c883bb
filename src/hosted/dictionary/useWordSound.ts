import { useEffect, useMemo } from 'react';
import { usePlayback } from '@/widgets';
import { useDictionary } from './DictionaryProvider';
import { getPathSound, readSound } from './entries';

/** Plays the recording of a word, which stands in its entry. Without one there is nothing to hear. */
export function useWordSound(audio: string | null | undefined): { isPlaying: boolean; play(): void } {
  const { edition } = useDictionary();
  const [{ isPlaying }, playback] = usePlayback(undefined, { speed: edition.soundSpeed });
  const bytes = useMemo(() => readSound(audio), [audio]);
  useEffect(() => {
    const address = bytes && getPathSound(bytes);
    playback.load(address);
    return () => {
      playback.stop();
      if (address) URL.revokeObjectURL(address);
    };
  }, [bytes, playback]);
  return { isPlaying, play: () => bytes && playback.play(0) };
}
