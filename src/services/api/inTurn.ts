/** Lets the runs of an upload wait for each other: two at once would send the same rows twice. */
export function inTurn<Arguments extends unknown[], Result>(run: (...values: Arguments) => Promise<Result>): typeof run {
  let last: Promise<unknown> = Promise.resolve();
  return (...values) => {
    const start = () => run(...values);
    const next = last.then(start, start);
    last = next;
    return next;
  };
}
