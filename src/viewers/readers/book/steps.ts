import type { Sentence } from '@/core';
import type { Side } from '@/widgets';

export interface Spoken {
  side: Side;
  /** When each word is said, in milliseconds of the sound. */
  times: number[];
  /** Address of the sound; null if there is none to be had. */
  sound: string | null;
  /** Seconds. */
  length: number;
}

/** A sentence is spoken, its last word stays lit for a moment, and the page's film ends after the last sentence. */
export type Step = { sentence: number } & ({ does: 'speak' } | { does: 'linger' | 'endPage'; wait: number });

/** All that is done to read a spread aloud, in this order. */
export function stepsOf(sentences: readonly Spoken[]): Step[] {
  return sentences.flatMap(({ side }, sentence) => {
    const steps: Step[] = [{ does: 'speak', sentence }];
    if (side === 'right') steps.push({ does: 'linger', sentence, wait: 200 });
    if (sentences[sentence + 1]?.side !== side) steps.push({ does: 'endPage', sentence, wait: 100 });
    return steps;
  });
}

/** The word that is being said, -1 before the first. A word with an earlier time than the one before it comes right after that. */
export function wordAt(times: readonly number[], moment: number): number {
  const next = times.findIndex((time) => time > moment);
  return (next === -1 ? times.length : next) - 1;
}

/** Where in its page's film a sentence begins, in seconds: the film runs beside the sounds. */
export const placeInFilm = (sentences: readonly Spoken[], sentence: number): number =>
  sentences
    .slice(0, sentence)
    .filter(({ side }) => side === sentences[sentence]?.side)
    .reduce((sum, { length }) => sum + length, 0);

/** Names of missing files arrive as texts, too. */
export const hasSound = ({ SoundName }: Sentence): boolean => !['', 'null', 'undefined', undefined, null].includes(SoundName);
