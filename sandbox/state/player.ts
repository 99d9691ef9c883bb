import { kept } from './kept.ts';

export interface Player {
  diamond: number;
  point: number;
  /** What he has told of himself. */
  profile: Record<string, string>;
  picture?: { type: string; content: string; changed: number };
  /** Items of the shop, the newest last. */
  inventory: { id: number; item: number }[];
  unlocked: string[];
  /** Days whose reward he has, as dates. */
  claimed: string[];
  reports: Record<string, unknown>[];
}

/** In the games of the hosted apps. */
export const player = {
  player: kept<Player>(
    () => ({
      diamond: 80,
      point: 10,
      profile: { firstName: 'Minh' },
      inventory: [],
      unlocked: [],
      claimed: [],
      reports: [],
    }),
    (own) => own,
  ),
};
