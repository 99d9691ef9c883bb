import { useEffect, useState } from 'react';
import { longestWait } from './codeRequest';

/** Counts seconds down. It is over one second after it has shown 0; a phone that slept meanwhile catches up. */
export function useCountdown() {
  const [wait, setWait] = useState({ seconds: longestWait, since: 0 });
  const [elapsed, setElapsed] = useState(0);
  const isOver = elapsed > wait.seconds;

  useEffect(() => {
    if (!wait.since || isOver) return;
    const timer = setInterval(() => setElapsed(Math.round((Date.now() - wait.since) / 1000)), 1000);
    return () => clearInterval(timer);
  }, [wait, isOver]);

  return {
    left: Math.max(0, wait.seconds - elapsed),
    isOver,
    start(seconds = longestWait): void {
      setElapsed(0);
      setWait({ seconds, since: Date.now() });
    },
  };
}
