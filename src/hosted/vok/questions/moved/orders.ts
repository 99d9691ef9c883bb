import type { Order } from '../judge';

/** One leaves its place for another; those between close up. */
export function moveTo(order: Order, from: number, to: number): Order {
  const moved = order[from];
  if (moved === undefined) return order;
  return order.toSpliced(from, 1).toSpliced(to, 0, moved);
}
