import { useState } from 'react';
import { useTurn } from '@/hosted/questions';

interface WalkSettings {
  count: number;
  /** Milliseconds between two questions without either: the old one leaves in peace. */
  pause?: number;
  onEnd(): void;
}

export interface Walk {
  index: number;
  /** Another one with each move, also where that leads to the same question. */
  turn: number;
  isMoving: boolean;
  isLast: boolean;
  back(): void;
  /** From the last question, or without any, it leads to the end. */
  next(): void;
}

/** Goes through the questions of a stage, one at a time. */
export function useWalk({ count, pause = 0, onEnd }: WalkSettings): Walk {
  const [index, setIndex] = useState(0);
  const { turn, isMoving, begin } = useTurn();
  const isLast = index >= count - 1;
  const goTo = (next: number) => {
    if (isMoving) return;
    setIndex(next);
    begin(pause);
  };
  return {
    index,
    turn,
    isMoving,
    isLast,
    back: () => goTo(Math.max(0, index - 1)),
    next: () => (isLast ? onEnd() : goTo(index + 1)),
  };
}
