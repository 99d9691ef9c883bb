import { useEffect, useId, useRef, useState } from 'react';
import { getPathSound, readSound, useDictionary, type WordName } from '@/hosted/dictionary';
import { usePlayback } from '@/widgets';

interface RowSounds {
  /** The row whose speaker is lit. */
  playing: string | number | null;
  /** Rows that have no sound of their own get that of their entry. */
  play(row: string | number, word: WordName & { audio?: string | null }): void;
  /** Also keeps one silent that is still being looked up. */
  stop(): void;
}

/** What the speakers of a list's rows play, one at a time. */
export function useRowSounds(): RowSounds {
  const { actions } = useDictionary();
  const asker = useId();
  const [{ isPlaying }, playback] = usePlayback();
  const [pressed, setPressed] = useState<{ row: string | number; isComing: boolean } | null>(null);
  const address = useRef<string>(undefined);
  const newest = useRef(0);

  useEffect(
    () => () => {
      newest.current++;
      if (address.current) URL.revokeObjectURL(address.current);
    },
    [],
  );

  const stop = (): number => {
    playback.stop();
    return ++newest.current;
  };
  return {
    playing: pressed && (pressed.isComing || isPlaying) ? pressed.row : null,
    play(row, word) {
      const number = stop();
      const start = (audio: string | null | undefined) => {
        if (newest.current !== number) return;
        // Before anything can go wrong with the sound, or the speaker would stay lit.
        setPressed({ row, isComing: false });
        if (address.current) URL.revokeObjectURL(address.current);
        const bytes = readSound(audio);
        address.current = bytes ? getPathSound(bytes) : undefined;
        if (address.current) {
          playback.load(address.current);
          playback.play(0);
        }
      };
      if (word.audio) start(word.audio);
      else {
        setPressed({ row, isComing: true });
        actions.word.getWordDetail(word, (entry) => start(entry?.audio), asker);
      }
    },
    stop() {
      stop();
      setPressed(null);
    },
  };
}
