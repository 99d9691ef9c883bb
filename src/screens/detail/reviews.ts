import type { DataApp, Vote } from '@/core';
import { voteBars, voteStatistics } from '@/services';

export interface Review extends Vote {
  Title: string;
}

/** The figures of the rating box; an app without an average has none yet. */
export const rate = (app: Partial<DataApp>) => voteStatistics({ ...app, AverageVoteStar: app.AverageVoteStar ?? 0 });

/** Only reviews with a title are worth a card. */
export const titled = (votes: readonly Vote[] | null | undefined): Review[] =>
  (votes ?? []).filter((vote): vote is Review => Boolean(vote.Title));

export const scoreColor = (score: number): string => voteBars.find(({ starNumber }) => starNumber === score)?.color ?? '#fbb611';

/** The orders of the review list, as the user chooses them. */
export const reviewOrders = ['MostLike', 'MostRecent', 'MostCritical'] as const;
export type ReviewOrder = (typeof reviewOrders)[number];

const compare: Record<ReviewOrder, (a: Vote, b: Vote) => number> = {
  MostLike: (a, b) => b.StarScore - a.StarScore,
  // A date that nobody can read is as old as any other.
  MostRecent: (a, b) => Date.parse(b.Created_Date) - Date.parse(a.Created_Date) || 0,
  MostCritical: (a, b) => a.StarScore - b.StarScore,
};

/** Reviews that are equal keep the order that they had. */
export const sortReviews = <Item extends Vote>(reviews: readonly Item[], order: ReviewOrder): Item[] =>
  reviews.toSorted(compare[order]);
