/**
 * Lets an event pass when the last one, passed or not, is at least `delay` ms old:
 * a hasty row of taps counts once, until the finger has rested.
 */
export function createPressGate() {
  let last: number | undefined;
  return (now: number, delay: number): boolean => {
    const passes = last === undefined || now - last >= delay;
    last = now;
    return passes;
  };
}
