/** The numbers behind the drawings of the report. */

/** The whole of nothing is 1: a share of it can be drawn all the same. */
const whole = (value: number): number => (value > 0 ? value : 1);

const decimals = (value: number, count: number): number => Math.round(value * 10 ** count) / 10 ** count;

/** How much of the week's minutes is used, 0 to 1. */
export const usedShare = (used: number, target: number): number => (target > 0 && used ? Math.min(used / target, 1) : 0);

/** How much of the homework it is; more than all of it stays more. */
export const homeworkShare = (count: number, all: number): number => decimals(count / whole(all), 3);

/** The minutes at the seven lines of the week's chart, from the top. A day is measured against the whole week's target. */
export function scaleOf(target: number): number[] {
  const top = target || 1;
  return [6, 5, 4, 3, 2, 1, 0].map((part) => (part === 6 ? top : Math.round((part * top) / 6)));
}

/** How high a day's column stands, 0 to 1. */
export const dayShare = (minutes: number, target: number): number => Math.min(minutes / (target || 1), 1);

/** How long a pupil's bar is beside that of the best one, 0 to 1. */
export const starShare = (stars: number, most: number | undefined): number => Math.min(stars / (most || 1), 1);
