import { useEffect, useRef, useState } from 'react';
import { usePlayback } from '@/widgets';
import { useDictionary } from '../DictionaryProvider';
import { readSounds } from '../data/phonetics';
import { getFileNameExtraSound } from '../entries';
import type { ExtraRecord, PhoneticContent } from '../records';

export interface Symbols {
  consonants: ExtraRecord<PhoneticContent>[];
  vowels: ExtraRecord<PhoneticContent>[];
}

interface SymbolSounds {
  symbols: Symbols | null;
  /** The button whose sound is heard. */
  playing: string | null;
  play(text: string, button: string): void;
}

/** The phonetic symbols once their sounds can be heard, and what plays one of them. A new sound ends the last one. */
export function useSymbolSounds(): SymbolSounds {
  const { actions } = useDictionary();
  const [symbols, setSymbols] = useState<Symbols | null>(null);
  const [{ isPlaying }, playback] = usePlayback();
  const [pressed, setPressed] = useState<string | null>(null);
  /** All are at hand before the first is pressed: a tap starts only what is there already. */
  const addresses = useRef(new Map<string, string>());

  useEffect(() => {
    let isLeft = false;
    actions.extra.getDataPhoneTics(async (consonants, vowels) => {
      const sounds = await readSounds().catch(() => new Map<string, Blob>());
      if (isLeft) return;
      for (const [name, sound] of sounds) addresses.current.set(name, URL.createObjectURL(sound));
      setSymbols({ consonants, vowels });
    });
    const made = addresses.current;
    return () => {
      isLeft = true;
      for (const address of made.values()) URL.revokeObjectURL(address);
      made.clear();
    };
  }, [actions]);

  return {
    symbols,
    playing: isPlaying ? pressed : null,
    play(text, button) {
      playback.stop();
      const address = addresses.current.get(getFileNameExtraSound(text));
      if (!address) return;
      setPressed(button);
      playback.load(address);
      playback.play(0);
    },
  };
}
