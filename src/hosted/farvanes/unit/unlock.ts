import { passMark, type UnitReview } from '../course/records';

const isPassed = (review?: UnitReview) => (review?.progress ?? 0) >= passMark;

/** The fourth review opens once the first three are passed. */
export const areFirstPassed = (reviews: readonly UnitReview[]): boolean => [0, 1, 2].every((place) => isPassed(reviews[place]));
