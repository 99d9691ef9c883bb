import { useState } from 'react';
import { createPressGate } from '@/widgets';

/** Calls the handler at the first of a row of hasty taps; the next one counts when the finger has rested so many milliseconds. */
export function usePressGuard<Args extends unknown[]>(handler: (...args: Args) => void, interval = 500) {
  const [gate] = useState(createPressGate);
  return (...args: Args): void => {
    if (gate(performance.now(), interval)) handler(...args);
  };
}
