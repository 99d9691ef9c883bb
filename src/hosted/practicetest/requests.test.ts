/*
 * Runs the requests of the practice tests against a sandbox server and checks what arrives there,
 * what the pupil is told and what the store holds. Replies are set by path before the action that
 * needs them, and popups are gathered in `told`. Checks that something did not happen come after a
 * wait for something that did, or they would pass too early.
 */
import { expect, test, vi } from 'vitest';
import { hearPopups, openForTest } from '@/hosted/course/openForTest';
import { practiceTest, results } from './practiceTest';

const sandbox = openForTest(practiceTest);
const { told } = hearPopups(practiceTest);
const { practiceTest: tests, academy } = practiceTest.actions;

const arrived = async () => (await sandbox.requests()).map(({ body }) => body);
const unavailable = [{ message: 'Unavailable data' }];

test('Results of one test wait beside each other, without a word', async () => {
  await sandbox.answer({ path: 'academy/result', status: 403, body: {} });
  // Two of the three are equal on purpose: neither may replace the other, though all share one
  // test.
  for (const point of [3, 3, 4]) await results.deliver({ id: 6222, point });
  await sandbox.reset();
  await results.sendWaiting();
  // The second round shows that what was taken isn't sent again: three results are still expected,
  // not six.
  await results.sendWaiting();
  expect(await arrived()).toEqual([3, 3, 4].map((point) => ({ id: 6222, point })));
  expect(told).not.toHaveBeenCalled();
});

test.each([
  ['a refusal', { status: 400, message: 'No' }],
  ['an empty answer', 'null'],
])('A result that meets %s is told once, and dropped', async (_, body) => {
  await sandbox.answer({ path: 'academy/result', body });
  tests.sendResult(6222, 3);
  // The server's own "No" doesn't reach the pupil; both cases end in the same message.
  await vi.waitFor(() => expect(told.mock.calls).toEqual([unavailable]));
  await sandbox.reset();
  await results.sendWaiting();
  expect(await arrived()).toEqual([]);
});

test.each([
  ['nothing', 'null'],
  ['no list', { status: 200 }],
  ['a test without questions', [{ name: 'Part 1', list: [] }]],
])('Where %s comes, there is no test', async (_, body) => {
  // All three replies have to fail the `flatten` check in the listener, which leads to the popup
  // in place of the callback.
  await sandbox.answer({ path: 'academy/questions', body });
  const begin = vi.fn();
  tests.getQuestions(6221, begin);
  await vi.waitFor(() => expect(told.mock.calls).toEqual([unavailable]));
  expect(begin).not.toHaveBeenCalled();
});

test('Of two wishes for the tests of a grade only the newer one is answered', async () => {
  const [first, second] = [vi.fn(), vi.fn()];
  tests.getUnitTest(1, first);
  tests.getUnitTest(3, second);
  await vi.waitFor(() => expect(second).toHaveBeenCalledWith(true, [expect.objectContaining({ id: 6221 }), expect.anything()]));
  expect(first).not.toHaveBeenCalled();
});

test('Pages of grades follow each other, until the first is asked for again', () => {
  const list = () => practiceTest.store.getState().academy.gradeList;
  academy.getGradeListSuccess({ list: ['a'], more: true });
  // Asking for 5 keeps what has been loaded, so "b" joins "a"; asking for 0 empties the list at
  // once, before any reply.
  academy.getGradeList(5);
  academy.getGradeListSuccess({ list: ['b'], more: false });
  expect(list()).toEqual({ list: ['a', 'b'], more: false });
  academy.getGradeList(0);
  expect(list()).toBeNull();
});
