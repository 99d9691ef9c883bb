/*
 * Checks shares and average against small sets of votes: none must give zeros rather than NaN, and
 * 3.75 and 4.25 must round up.
 */
import { expect, test } from 'vitest';
import { voteStatistics } from './voteStatistics';

test.each([
  [[], [0, 0, 0, 0, 0], 0],
  [[5, 5, 4, 1], [0.5, 0.25, 0, 0, 0.25], 3.8],
  [[4, 4, 4, 5], [0.25, 0.75, 0, 0, 0], 4.3],
])('the votes %j', (scores, shares, average) => {
  const { evaluedUserRateList, AverageEvaluation } = voteStatistics(scores.map((StarScore) => ({ StarScore })));
  expect(evaluedUserRateList.map(({ percentRate }) => percentRate)).toEqual(shares);
  expect(AverageEvaluation).toBe(average);
});
