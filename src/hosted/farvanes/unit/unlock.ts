import { isPassed, type UnitReview } from '../server/records';

/** The fourth review opens once the first three are passed. */
export const areFirstPassed = (reviews: readonly UnitReview[]): boolean =>
  [0, 1, 2].every((place) => isPassed(reviews[place]?.progress));
