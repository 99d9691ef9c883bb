import type { Labelled } from '../judge';

/** Below each picture the number of its word, or null. */
export type Slots = readonly (number | null)[];

/** Words come back to their slots by their texts, each only once. */
export function slotsOf(pairs: readonly Labelled[], texts: readonly (string | null)[] = []): Slots {
  const used = new Set<number>();
  return pairs.map((_, slot) => {
    const word = pairs.findIndex(({ text }, index) => text === texts[slot] && !used.has(index));
    if (word < 0) return null;
    used.add(word);
    return word;
  });
}

const put = (slots: Slots, slot: number, word: number | null): Slots => slots.map((old, each) => (each === slot ? word : old));

const without = (slots: Slots, word: number): Slots => slots.map((old) => (old === word ? null : old));

/** A word goes to the first free slot, or home from its slot. */
export function tapWord(slots: Slots, word: number): Slots {
  if (slots.includes(word)) return without(slots, word);
  const free = slots.indexOf(null);
  return free < 0 ? slots : put(slots, free, word);
}

/** A target is a slot, or the picture above it with it: "slot 2", "picture 2". */
const placeOf = (target: string | undefined): [kind?: string, slot?: number] => {
  const [kind, slot] = target?.split(' ') ?? [];
  return kind === undefined ? [] : [kind, Number(slot)];
};

/** A word that is carried from its slot over another one's word changes places with it. */
export function exchangeWords(slots: Slots, word: number, target: string | undefined): Slots {
  const [kind, slot = -1] = placeOf(target);
  const from = slots.indexOf(word);
  const other = slots[slot] ?? null;
  if (kind !== 'slot' || from < 0 || other === null || other === word) return slots;
  return put(put(slots, from, other), slot, word);
}

/** A free slot takes the word. Over a taken one it goes back to where it came from, beside all of them home. */
export function dropWord(slots: Slots, word: number, target: string | undefined): Slots {
  const [, slot] = placeOf(target);
  if (slot === undefined) return without(slots, word);
  return slots[slot] === null ? put(without(slots, word), slot, word) : slots;
}
