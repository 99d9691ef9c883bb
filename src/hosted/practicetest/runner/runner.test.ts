/*
 * Checks the way from a nested reply to slots, places and sums without rendering anything. Small
 * activities are built by count and passed through the real flatten, so the moves and sums are
 * tested on the same structure that the runner uses. The last test does this with the sandbox's
 * own data.
 */
import { expect, test } from 'vitest';
import { unitTests } from '../../../../sandbox/data/practiceTests/unitTests';
import type { TestActivity } from '../records';
import { flatten } from './flatten';
import { moveBy, placeOf } from './moves';
import { sumUp } from './sums';

/** An activity of `contents` elements with `questions` questions. */
const activity = (contents: number, questions?: number, skill = 4): TestActivity => ({
  activityType: 1,
  totalQuestion: questions,
  skill,
  listContent: Array.from({ length: contents }, () => ({})),
});

/**
 * Each argument is one part with a single section, worth 0.1 points a question.
 */
const testOf = (...parts: TestActivity[][]) =>
  flatten(parts.map((list) => ({ name: '', list: [{ pointOnceQuestion: 0.1, list }] }))) ?? [];

test('An element with several questions takes as many slots; others take one, whatever their number', () => {
  // The two elements of activity(2, 2) match its count and take slots 4 and 5. The last two
  // activities have a count of 0 and leave no slot.
  const [slots = []] = testOf([activity(1, 1), activity(1, 3), activity(2, 2), activity(1, 0), activity(1)]);
  expect(slots.map(({ leftIndex, groupIndex, rightIndex }) => [leftIndex, groupIndex, rightIndex])).toEqual([
    [0, 0, 0],
    ...[1, 2, 3].map(() => [1, 2, 3]),
    [4, 4, 4],
    [5, 5, 5],
  ]);
  expect(slots.map(({ totalQuestion }) => totalQuestion)).toEqual([1, 3, 3, 3, 1, 1]);
});

test('An activity speaks for its elements, but leaves them what is their own', () => {
  // The activity's own id and question must not reach the item, while its instruction replaces the
  // element's.
  const wide = {
    ...activity(1, 1),
    instruction: 'Choose.',
    id: 7,
    question: 'of nothing',
    listContent: [{ id: 1, question: 'Who?', instruction: '' }],
  };
  expect(testOf([wide])[0]?.[0]).toMatchObject({ id: 1, question: 'Who?', instruction: 'Choose.', skill: 4 });
});

test.each([null, 'Sorry', { status: 200 }, [], [{}, null], [{ list: [{ list: [{ listContent: null }] }] }]])(
  'There is no test in %j',
  (reply) => expect(flatten(reply)).toBeNull(),
);

test('Moves lead to the middle of an item, over its other slots and over parts without questions', () => {
  // Parts 0 and 2 are empty. Part 1 has items on slots 0, 1 to 3 and 4; the item of part 3 lies on
  // 0 and 1, with its middle at 0.
  const test = testOf([], [activity(1, 1), activity(1, 3), activity(1, 1)], [], [activity(1, 2)]);
  const way = (step: 1 | -1, part: number, slot: number) => {
    const places: string[] = [];
    for (let place = placeOf(test, part, slot); place; place = moveBy(test, place, step))
      places.push(`${place.part}.${place.slot}`);
    return places;
  };
  expect(way(1, 1, 0)).toEqual(['1.0', '1.2', '1.4', '3.0']);
  expect(way(-1, 3, 1)).toEqual(['3.0', '1.4', '1.2', '1.0']);
  expect(placeOf(test, 0)).toBeNull();
});

test('Points are added up by skill, as on paper; the server counts slots with a score', () => {
  const test = testOf([activity(10, 10)], [activity(1, 3, 6), activity(1, 1, 9)]);
  // Ten slots score 1 each, which makes 10 × 0.1 = 1; the 3 in the second activity adds 0.3. The
  // item of skill 9 has no scores but still counts as available, hence 1.4. Eleven slots have a
  // score, however high.
  const { total, skills, point } = sumUp(test, ({ skill }) => (skill === 6 ? [0, 3, 0] : skill === 9 ? [] : [1]));
  expect(total).toEqual({ points: 1.3, available: 1.4 });
  expect([skills.listening, skills.vocabulary, skills.reading]).toEqual([
    { points: 1, available: 1 },
    { points: 0.3, available: 0.3 },
    { points: 0, available: 0 },
  ]);
  expect(point).toBe(11);
});

test.each(unitTests)('The sandbox has ten points for $name', ({ parts }) => {
  const { total } = sumUp(flatten(parts) ?? [], ({ totalQuestion }) => Array(totalQuestion).fill(1));
  expect(total).toEqual({ points: 10, available: 10 });
});
