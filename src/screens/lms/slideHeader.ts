/** Where a list stands, and how far its header has left upwards: 0 is whole, never above that. */
export interface Slide {
  shift: number;
  offset: number;
}

/** The header leaves as fast as the list goes up, comes back as fast as it comes down, and is whole at the list's top. */
export function slideHeader({ shift, offset }: Slide, next: number, height: number): Slide {
  const moved = Math.min(0, Math.max(-height, shift + offset - next));
  return { shift: next <= 0 ? 0 : moved, offset: next };
}
