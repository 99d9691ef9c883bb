import type { DataApp } from '@/core';

/** The bars of the vote summary, from five stars to one. */
export const voteBars = [
  { id: 1, starNumber: 5, color: '#fadd00' },
  { id: 2, starNumber: 4, color: '#fbb611' },
  { id: 3, starNumber: 3, color: '#fd9021' },
  { id: 4, starNumber: 2, color: '#fe6932' },
  { id: 5, starNumber: 1, color: '#ff4242' },
] as const;

type Voted = Pick<DataApp, 'StarCounts' | 'TotalVote' | 'AverageVoteStar'> & { Votes?: { StarScore: number }[] | null };

/**
 * The share of every score among the votes, and their average with one decimal. The server's own figures count,
 * where it gives any: its list of votes may hold only the written reviews.
 */
export function voteStatistics({ Votes, StarCounts, TotalVote, AverageVoteStar }: Voted) {
  const counts = StarCounts?.length
    ? StarCounts
    : [1, 2, 3, 4, 5].map((stars) => (Votes ?? []).filter(({ StarScore }) => StarScore === stars).length);
  const total = TotalVote ?? counts.reduce((sum, count) => sum + count, 0);
  const share = (count = 0) => (total > 0 ? count / total : 0);
  const average = AverageVoteStar ?? share(counts.reduce((sum, count, index) => sum + count * (index + 1), 0));
  return {
    evaluedUserRateList: voteBars.map((bar) => ({ ...bar, percentRate: share(counts[bar.starNumber - 1]) })),
    // 4.35 * 10 is a little less than 43.5.
    AverageEvaluation: Math.round(Number((average * 10).toFixed(6))) / 10,
  } satisfies Partial<DataApp>;
}
