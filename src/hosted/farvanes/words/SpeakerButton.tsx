/*
 * Plays a word's recording from the start at each press.
 */
import { Volume2 } from 'lucide-react';
import { useEffect } from 'react';
import { usePlayback } from '@/widgets';
import { inLanguage } from '../farvanes';
import type { UnitVocab } from '../server/records';
import { contentOf } from '../server/server';

/** Says the word. */
export function SpeakerButton({ word: { word, audio_url }, className }: { word: UnitVocab; className?: string }) {
  const [, playback] = usePlayback();
  // Stops the sound when the button goes away, for instance when its card is taken down.
  useEffect(() => () => playback.stop(), [playback]);
  const speak = () => {
    // Loaded only on a press, so cards that are merely drawn load no sound from here. A word
    // without a recording hands over null.
    playback.load(contentOf(audio_url) ?? null);
    playback.play(0);
  };
  return (
    <button type="button" className={className} aria-label={inLanguage(`Listen: ${word}`, `Nghe: ${word}`)} onClick={speak}>
      <Volume2 />
    </button>
  );
}
