/*
 * Checks the figures of the rating box and the filtering and sorting of reviews, using plain data
 * without a server.
 */
import { expect, test } from 'vitest';
import type { Vote } from '@/core';
import { type ReviewOrder, rate, sortReviews, titled } from './reviews';

// Counts run from one star to five, shares from five to one: 4 of 10 votes gives the leading 0.4.
// Without counts the shares are zero even if there are votes. The 4.35 guards the rounding, as its
// stored value lies just below and toFixed(1) would give 4.3.
test.each([
  { counts: [1, 0, 2, 3, 4], total: 10, average: 4.25, shares: [0.4, 0.3, 0.2, 0, 0.1], shown: 4.3 },
  { counts: [0, 0, 0, 0, 0], total: 0, average: undefined, shares: [0, 0, 0, 0, 0], shown: 0 },
  { counts: undefined, total: 2, average: 3.04, shares: [0, 0, 0, 0, 0], shown: 3 },
  { counts: [0, 0, 0, 0, 1], total: 1, average: 4.35, shares: [1, 0, 0, 0, 0], shown: 4.4 },
])('votes $counts give $shares and $shown', ({ counts, total, average, shares, shown }) => {
  const { evaluedUserRateList, AverageEvaluation } = rate({ StarCounts: counts, TotalVote: total, AverageVoteStar: average });
  expect(evaluedUserRateList.map(({ percentRate }) => percentRate)).toEqual(shares);
  expect(AverageEvaluation).toBe(shown);
});

/**
 * The title defaults to the name only when it is omitted; an explicit null stays null.
 */
const vote = (Name: string, StarScore: number, Created_Date: string, Title: string | null = Name): Vote => ({
  Name,
  StarScore,
  Created_Date,
  Title,
});
/**
 * The untitled vote has five stars and the newest date, so it would lead two of the orders if
 * titled let it through.
 */
const votes = [
  vote('fair', 3, '2026-01-03T10:00:00'),
  vote('untitled', 5, '2026-01-09T10:00:00', ''),
  vote('early', 5, '2026-01-01T10:00:00'),
  vote('late', 5, '2026-01-02T10:00:00'),
  vote('poor', 1, '2026-01-04T10:00:00'),
  vote('nameless', 4, '2026-01-04T10:00:00', null),
];

// The last case sorts twice: by date, late comes before early, and sorting by stars must keep that
// for their equal fives.
test.each<[ReviewOrder[], string]>([
  [['MostLike'], 'early late fair poor'],
  [['MostCritical'], 'poor fair early late'],
  [['MostRecent'], 'poor fair late early'],
  [['MostRecent', 'MostLike'], 'late early fair poor'],
])('reviews sorted by %j', (orders, names) => {
  const sorted = orders.reduce((list, order) => sortReviews(list, order), titled(votes));
  expect(sorted.map(({ Name }) => Name).join(' ')).toBe(names);
});

// Date.parse gives NaN for "yesterday", and the comparison turns the NaN difference into 0, which
// counts as equal.
test('reviews with an unreadable date stay where they are', () => {
  const list = [vote('a', 1, 'yesterday'), vote('b', 1, '2026-01-01T10:00:00')];
  expect(sortReviews(list, 'MostRecent')).toEqual(list);
});
