import { useEffect, useState } from 'react';

interface Turn {
  /** Another one with each move, also where that leads to the same question. */
  turn: number;
  isMoving: boolean;
  /** Milliseconds between two questions without either: the old one leaves in peace. */
  begin(pause: number): void;
}

export function useTurn(): Turn {
  const [{ turn, pause }, setTurn] = useState({ turn: 0, pause: 0 });
  const [arrived, setArrived] = useState(0);
  useEffect(() => {
    const timer = setTimeout(() => setArrived(turn), pause);
    return () => clearTimeout(timer);
  }, [turn, pause]);
  return {
    turn,
    isMoving: pause > 0 && arrived !== turn,
    begin: (next) => setTurn((last) => ({ turn: last.turn + 1, pause: next })),
  };
}
