import { useEffect, useState } from 'react';

/** Does something after so many milliseconds, unless its game has been left by then. */
export function useAfter(): (time: number, action: () => void) => void {
  const [timers] = useState(() => new Set<ReturnType<typeof setTimeout>>());
  useEffect(() => () => timers.forEach(clearTimeout), [timers]);
  return (time, action) => {
    const timer = setTimeout(() => {
      timers.delete(timer);
      action();
    }, time);
    timers.add(timer);
  };
}
