import type { Result } from '../games/contract';
import { GAME_LIST } from '../server/records';

/** Percent of the right answers, rounded down. A question with several parts counts as many. */
export function scoreOf(answers: readonly Result[] = []): number {
  const flags = answers.flat();
  return flags.length > 0 ? Math.floor((100 * flags.filter(Boolean).length) / flags.length) : 0;
}

/** Hangman ends when no life is left; any word that is missing then says so. */
export const isOutOfLives = (gameId: number, score: number): boolean => gameId === GAME_LIST.HANG_MAN && score < 100;
