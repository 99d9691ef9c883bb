import type { Boxes, Placed } from '../judge';

/** Lays a card into a box, or back beside both (-1). In its own box it keeps its place. */
export function inBox(boxes: Boxes, card: number, box: number): Boxes {
  const change = (each: 0 | 1) => {
    const inside = boxes[each];
    if (each !== box) return inside.filter((other) => other !== card);
    return inside.includes(card) ? inside : [...inside, card];
  };
  return [change(0), change(1)];
}

/** Each card in the box that it belongs to. Cards that belong to neither stay where the pupil laid them. */
export const rightBoxes = (cards: readonly Placed[], own: Boxes): Boxes => {
  const belongs = (box: number) => [
    ...cards.flatMap(({ position }, card) => (position === box ? [card] : [])),
    ...(own[box] ?? []).filter((card) => cards[card]?.position === -1),
  ];
  return [belongs(0), belongs(1)];
};
