/*
 * Runs vote summaries from no votes, from a list and from ready counts, and checks five shares and
 * one rounded average for each.
 */
import { expect, test } from 'vitest';
import { voteStatistics } from './voteStatistics';

const votes = (...scores: number[]) => ({ Votes: scores.map((StarScore) => ({ StarScore })) });

test.each([
  ['none', {}, [0, 0, 0, 0, 0], 0],
  ['a list', votes(5, 5, 4, 1), [0.5, 0.25, 0, 0, 0.25], 3.8],
  ['a list beside empty counts', { ...votes(5, 5, 4, 1), StarCounts: [] }, [0.5, 0.25, 0, 0, 0.25], 3.8],
  ['a list whose average lies between', votes(4, 4, 4, 5), [0.25, 0.75, 0, 0, 0], 4.3],
  [
    'counts beside a few reviews',
    { ...votes(1), StarCounts: [1, 0, 2, 3, 4], AverageVoteStar: 4.35 },
    [0.4, 0.3, 0.2, 0, 0.1],
    4.4,
  ],
])('votes: %s', (_, app, shares, average) => {
  const { evaluedUserRateList, AverageEvaluation } = voteStatistics(app);
  // Shares run from five stars down but StarCounts from one up: 4 of 10 five-star votes give 0.4
  // first.
  expect(evaluedUserRateList.map(({ percentRate }) => percentRate)).toEqual(shares);
  expect(AverageEvaluation).toBe(average);
});
