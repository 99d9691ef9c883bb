interface Row {
  offset: number;
  /** Width of a tile with the gap behind it. */
  slot: number;
  /** Where the row settled last. */
  last: number;
}

/** A row that lies this close to the edge of a tile lies on it: browsers keep offsets to a part of a pixel. */
const tolerance = 1;

/**
 * Where a row of tiles comes to rest after it was let go: forward past an edge it goes on to the next tile,
 * backward to the tile under the start of the view. `last` is what the next call wants to know.
 */
export function settleRow({ offset, slot, last }: Row): { target: number; last: number } {
  const passed = Math.floor((offset + tolerance) / slot);
  const isBetween = offset - passed * slot > tolerance;
  const tile = isBetween && offset >= last ? passed + 1 : passed;
  const target = tile * slot;
  return { target, last: tile === 4 ? offset : target };
}
