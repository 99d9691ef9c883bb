import type { Game } from './game';

/** The games by their number in `GAME_LIST`. */
export const games: Partial<Record<number, Game>> = {};
