/** Lets runs wait for each other. Two uploads at once, for one, would send the same rows twice. */
export function inTurn<Arguments extends unknown[], Result>(run: (...values: Arguments) => Promise<Result>): typeof run {
  let last: Promise<unknown> = Promise.resolve();
  return (...values) => {
    const start = () => run(...values);
    const next = last.then(start, start);
    last = next;
    return next;
  };
}
