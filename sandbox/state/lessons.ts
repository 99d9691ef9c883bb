import { kept } from './kept.ts';

const highest = (own: Record<string, number>, gathered: Record<string, number>) => {
  const joined = { ...own };
  for (const [part, value] of Object.entries(gathered)) joined[part] = Math.max(value, own[part] ?? 0);
  return joined;
};

/** Of the course in short films, by the ids of the lessons' parts. */
export const lessons = {
  /** Percents. */
  lessonProgress: kept<Record<string, number>>(() => ({ 21: 100, 22: 40, 23: 100 }), highest),
  /** Points of the last submission. */
  lessonPoints: kept<Record<string, number>>(() => ({ 23: 31 }), highest),
};
