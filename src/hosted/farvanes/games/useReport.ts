import { useEffect, useEffectEvent } from 'react';

/** Reports a question so many milliseconds after it is done, unless its game has been left by then. */
export function useReport(isDone: boolean, delay: number, report: () => void): void {
  const tell = useEffectEvent(report);
  useEffect(() => {
    if (!isDone) return;
    const timer = setTimeout(() => tell(), delay);
    return () => clearTimeout(timer);
  }, [isDone, delay]);
}
