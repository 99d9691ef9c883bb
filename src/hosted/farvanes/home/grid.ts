/** How many cards stand side by side on a screen of this width, and how wide each is. */
export function unitGrid(width: number): { columns: number; cardWidth: number } {
  const columns = width <= 476 || width > 1112 ? 2 : width <= 834 ? 3 : 4;
  return { columns, cardWidth: (width - 16) / columns };
}
