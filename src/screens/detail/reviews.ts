import type { DataApp, Vote } from '@/app/types';
import { voteBars } from '@/screens/home/rating';

export interface Review extends Vote {
  Title: string;
}

/** The figures of the rating box: the share of every score, and the average with one decimal. */
export function rate({ StarCounts = [], TotalVote = 0, AverageVoteStar = 0 }: Partial<DataApp>) {
  return {
    evaluedUserRateList: voteBars.map((bar) => ({
      ...bar,
      percentRate: TotalVote > 0 ? (StarCounts[bar.starNumber - 1] ?? 0) / TotalVote : 0,
    })),
    // 4.35 * 10 is a little less than 43.5.
    AverageEvaluation: Math.round(Number((AverageVoteStar * 10).toFixed(6))) / 10,
  } satisfies Partial<DataApp>;
}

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
