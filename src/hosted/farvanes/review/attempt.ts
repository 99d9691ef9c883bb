import type { Detail, Result } from '../games/contract';

/** How far the player is in a review. */
export interface Attempt {
  /** Of the question that is played. */
  index: number;
  /** One for each finished question. */
  answers: Result[];
  answersText: (Detail | undefined)[];
}

export const firstAttempt: Attempt = { index: 0, answers: [], answersText: [] };

export const addAnswer = ({ index, answers, answersText }: Attempt, result: Result, detail?: Detail): Attempt => ({
  index: index + 1,
  answers: [...answers, result],
  answersText: [...answersText, detail],
});

/** The results of a review that is lost: the question that was played and those after it are wrong. */
export const loseRest = ({ answers }: Attempt, count: number): Result[] => [
  ...answers,
  ...Array.from({ length: Math.max(0, count - answers.length) }, () => false),
];
