import { useState } from 'react';
import { useTurn } from '@/hosted/questions';
import type { TestSlots } from '../records';
import { firstPlace, type Place } from './moves';

/** Where the pupil is, from the first question on. During a move he sees none. */
export function usePlace(test: TestSlots) {
  const [chosen, setChosen] = useState<Place | null>(null);
  const { begin, ...walk } = useTurn();
  return {
    ...walk,
    place: chosen ?? firstPlace(test),
    /** `pause` in milliseconds. Without a target nothing moves. */
    goTo(next: Place | null, pause = 100): void {
      if (!next) return;
      setChosen(next);
      begin(pause);
    },
  };
}
