import type { DataApp, Vote } from '@/app/types';

/** The bars of the vote summary, from five stars to one. */
export const voteBars = [
  { id: 1, starNumber: 5, color: '#fadd00' },
  { id: 2, starNumber: 4, color: '#fbb611' },
  { id: 3, starNumber: 3, color: '#fd9021' },
  { id: 4, starNumber: 2, color: '#fe6932' },
  { id: 5, starNumber: 1, color: '#ff4242' },
] as const;

/** The share of every score among the votes, and their average with one decimal. */
export function voteStatistics(votes: readonly Pick<Vote, 'StarScore'>[]) {
  const total = votes.length || 1;
  const evaluedUserRateList = voteBars.map((bar) => ({
    ...bar,
    percentRate: votes.filter(({ StarScore }) => StarScore === bar.starNumber).length / total,
  }));
  const sum = votes.reduce((stars, { StarScore }) => stars + StarScore, 0);
  return { evaluedUserRateList, AverageEvaluation: Math.round((sum / total) * 10) / 10 } satisfies Partial<DataApp>;
}
