/**
 * Work that may be started again before it has ended: each start takes a turn and is told, when it asks,
 * whether a newer one has made it idle.
 */
export function turns() {
  let newest = 0;
  return () => {
    const turn = ++newest;
    return () => turn !== newest;
  };
}
