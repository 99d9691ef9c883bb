import { useEffect } from 'react';
import { usePlayback } from '@/widgets';
import { useDictionary } from './DictionaryProvider';
import { getPathSound } from './entries';

/** Plays the recording of a word, which stands in its entry. Without one there is nothing to hear. */
export function useWordSound(audio: string | null | undefined): { isPlaying: boolean; play(): void } {
  const { edition } = useDictionary();
  const [{ isPlaying }, playback] = usePlayback(undefined, { speed: edition.soundSpeed });
  useEffect(() => {
    const address = audio ? getPathSound(atob(audio)) : null;
    playback.load(address);
    return () => {
      playback.stop();
      if (address) URL.revokeObjectURL(address);
    };
  }, [audio, playback]);
  return { isPlaying, play: () => audio && playback.play(0) };
}
