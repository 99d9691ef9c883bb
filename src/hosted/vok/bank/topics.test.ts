/*
 * Checks which topics chooseTopics keeps, and in which order.
 */
import { expect, test } from 'vitest';
import { chooseTopics } from './topics';

test('A lesson chooses its topics among all; one that names no extras leaves all', () => {
  const topics = [{ id: 7 }, { id: 5 }, { id: 3 }];
  const choose = (extras?: Parameters<typeof chooseTopics>[1]) => chooseTopics(topics, extras).map(({ id }) => id);
  // The order of the topics wins over that of the ids: '3', '7' gives 7, then 3. Numeric ids are
  // matched as strings.
  expect(choose([[{ type: 3 }, { type: 2, listExtra: ['3', '7'] }]])).toEqual([7, 3]);
  expect(choose([[{ type: 3 }]])).toEqual([]);
  expect(choose([])).toEqual([]);
  expect(choose()).toEqual([7, 5, 3]);
});
