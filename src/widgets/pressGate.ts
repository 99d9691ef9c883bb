/**
 * Lets an event pass when the last one, passed or not, is at least `delay` ms old: a hasty row of taps counts once, until the
 * finger has rested. A steady gate counts from the last one that passed: of such a row it takes one each `delay`.
 */
export function createPressGate(isSteady = false) {
  let last: number | undefined;
  return (now: number, delay: number): boolean => {
    const passes = last === undefined || now - last >= delay;
    if (passes || !isSteady) last = now;
    return passes;
  };
}
