import { highest, kept } from './kept.ts';

/** Of the course in short films, by the ids of the lessons' parts. */
export const lessons = {
  /** Percents. */
  lessonProgress: kept<Record<string, number>>(() => ({ 21: 100, 22: 40, 23: 100 }), highest),
  /** Points of the last submission. */
  lessonPoints: kept<Record<string, number>>(() => ({ 23: 31 }), highest),
};
