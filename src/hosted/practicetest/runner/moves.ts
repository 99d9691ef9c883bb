import type { TestSlots } from '../records';

/** Where the pupil is: a part, and the slot in it. */
export interface Place {
  part: number;
  slot: number;
}

/** Leads to the item's middle slot. None where the part has no such slot. */
export function placeOf(test: TestSlots, part: number, slot = 0): Place | null {
  const item = test[part]?.at(slot);
  return item ? { part, slot: item.groupIndex } : null;
}

/** The next item, `step` being 1, or the one before, being -1. Parts without questions are passed over. */
export function moveBy(test: TestSlots, { part, slot }: Place, step: 1 | -1): Place | null {
  const item = test[part]?.[slot];
  const next = !item ? -1 : step > 0 ? item.rightIndex + 1 : item.leftIndex - 1;
  if (next >= 0 && test[part]?.[next]) return placeOf(test, part, next);
  for (let other = part + step; other >= 0 && other < test.length; other += step) {
    const place = placeOf(test, other, step > 0 ? 0 : -1);
    if (place) return place;
  }
  return null;
}

export const firstPlace = (test: TestSlots): Place | null =>
  placeOf(
    test,
    test.findIndex((slots) => slots.length > 0),
  );
