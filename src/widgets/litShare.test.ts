import { expect, test } from 'vitest';
import { litShare } from './litShare';

// On a row of 600 the stars are 100 wide and begin at 0, 125, 250, 375 and 500.
test.each([
  { rating: 0, edge: 0 },
  { rating: 2.25, edge: 275 },
  { rating: 4.5, edge: 550 },
  { rating: 5, edge: 600 },
])('$rating stars', ({ rating, edge }) => {
  expect(litShare(rating) * 600).toBeCloseTo(edge);
});
