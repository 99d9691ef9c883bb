/** A short film: a picture for every moment, and what its voice says at which second. */
export interface Film {
  seconds: number;
  width: number;
  height: number;
  voice: [second: number, text: string][];
  /** Seed of the tune beneath; none for a silent film. */
  tune?: number;
  draw(second: number): string;
}

/** How far a movement has come: 0 before it starts, 1 after it ends, soft in between. */
export const along = (second: number, from: number, to: number): number => {
  const share = Math.max(0, Math.min(1, (second - from) / (to - from)));
  return share * share * (3 - 2 * share);
};
export const sway = (second: number, size: number, beat = 1): number => Math.sin((second * Math.PI * 2) / beat) * size;
