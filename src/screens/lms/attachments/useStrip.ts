import { useEffect, useRef, useState } from 'react';

/** A strip of thumbnails that comes when it is wanted, and leaves by itself while `mayLeave` agrees. */
export function useStrip(time: number, mayLeave: () => boolean = () => true) {
  const [isShown, setShown] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const turn = (on: boolean) => {
    clearTimeout(timer.current);
    setShown(on);
  };
  return {
    isShown,
    turn,
    showForAWhile(): void {
      turn(true);
      timer.current = setTimeout(() => mayLeave() && setShown(false), time);
    },
  };
}
