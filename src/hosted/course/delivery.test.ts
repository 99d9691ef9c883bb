/*
 * Tests how work is kept, sent, repeated and dropped, using the app's real store of unsent work
 * and a mocked `post`. Each test scripts the replies, calls `deliver` or `sendWaiting`, and then
 * compares the order of the posts. The delivery object is shared, so its memory of journeys lasts
 * from one test to the next; a fresh account id per test keeps their stored work apart.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import type { ServerReply } from '@/hosted/kit';
import { keyValue, logger } from '@/platform';
import { checkTable, DatabaseService } from '@/services';
import { ApiPaths } from './ApiPaths';
import { makeDelivery } from './delivery';
import { makeCourseApp } from './makeCourseApp';

interface Work {
  lesson: number;
  points: number;
}

const { unsentWork } = makeCourseApp({ name: 'vok', paths: ApiPaths.vok, slices: {} });
const errorHandler = vi.fn();
const post = vi.fn<(work: Work) => Promise<ServerReply | null>>();
/**
 * The lesson is the part, so pieces of one lesson wait for each other and different lessons don't.
 */
const rules = { post, partOf: ({ lesson }: Work) => `${lesson}` };
const { deliver, sendWaiting } = makeDelivery<Work>({ unsentWork, errorHandler }, rules);

const taken: ServerReply = { kind: 'done', body: 'Well done' };
const refused: ServerReply = { kind: 'refused', message: 'No' };
const unclear: ServerReply = { kind: 'unclear', message: 'Busy' };
const work = (lesson: number, points = 0): Work => ({ lesson, points });
/**
 * Lists every attempt in order, such as '1: 10' for lesson 1 with 10 points, whether or not it was
 * answered.
 */
const arrived = () => post.mock.calls.map(([{ lesson, points }]) => `${lesson}: ${points}`);

let pupils = 0;
beforeAll(checkTable);
beforeEach(() => {
  pupils += 1;
  // A new owner for each test, so that work left waiting by an earlier one isn't sent here.
  keyValue.set('IdAccount', `${pupils}`);
  vi.clearAllMocks();
  // The reset also drops one-time replies that an earlier test didn't use up.
  post.mockReset().mockResolvedValue(taken);
});
afterEach(() => {
  vi.restoreAllMocks();
  vi.useRealTimers();
});

test.each([
  ['taken', taken, { kind: 'taken', body: 'Well done' }, [], 1],
  ['refused', refused, { kind: 'refused' }, [['No']], 1],
  ['answered with something else', unclear, { kind: 'kept', isLost: false }, [], 2],
  ['not answered', null, { kind: 'kept', isLost: true }, [], 2],
])('Work that is %s', async (_, reply, outcome, told, times) => {
  // Only the first post gets this reply; later ones are taken.
  post.mockResolvedValueOnce(reply);
  expect(await deliver(work(1))).toEqual(outcome);
  await sendWaiting();
  // The first call sends a kept piece again, which makes two posts. This second call shows that
  // there is no third.
  await sendWaiting();
  expect(post).toHaveBeenCalledTimes(times);
  expect(errorHandler.mock.calls).toEqual(told);
});

test('An answer ends its own piece: what is slow holds up nothing but its own part, and nothing goes twice', async () => {
  // Without an answer the piece with 10 points stays on the device, and is the one `sendWaiting`
  // picks up below.
  post.mockResolvedValueOnce(null);
  await deliver(work(1, 10));
  let answerLate = (_: ServerReply) => {};
  // Holds the second attempt open until the test calls `answerLate`.
  post.mockImplementationOnce(() => new Promise((resolve) => (answerLate = resolve)));
  const rest = sendWaiting();
  await vi.waitFor(() => expect(post).toHaveBeenCalledTimes(2));

  expect(await deliver(work(2, 20))).toMatchObject({ kind: 'taken' });
  // Joins the journey of '1: 10' that is already under way, so its own piece isn't posted before
  // that ends.
  const next = deliver(work(1, 30));
  expect(arrived()).toEqual(['1: 10', '1: 10', '2: 20']);
  answerLate(taken);
  expect(await next).toMatchObject({ kind: 'taken' });
  await rest;
  await sendWaiting();
  expect(arrived()).toEqual(['1: 10', '1: 10', '2: 20', '1: 30']);
});

test('Nobody waits longer than 30 s, and what is answered later arrives once', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  let answerLate = (_: ServerReply) => {};
  post.mockImplementationOnce(() => new Promise((resolve) => (answerLate = resolve)));
  const delivery = deliver(work(1));
  await vi.waitFor(() => expect(post).toHaveBeenCalled());
  // Reaches the limit of `deliver`, which then reports the piece as kept while the post itself is
  // still open.
  await vi.advanceTimersByTimeAsync(30_000);
  expect(await delivery).toEqual({ kind: 'kept', isLost: true });
  answerLate(taken);
  // Finds the journey of the same piece and shares its answer instead of posting again.
  await sendWaiting();
  expect(post).toHaveBeenCalledOnce();
});

test('Without a server the rest waits too; a server in trouble with one piece gets the next', async () => {
  post.mockResolvedValue(null);
  for (const lesson of [1, 2, 3]) await deliver(work(lesson));
  post.mockClear();
  await sendWaiting();
  // The first missing answer ends the round, so lessons 2 and 3 aren't tried.
  expect(arrived()).toEqual(['1: 0']);
  post.mockResolvedValueOnce(unclear).mockResolvedValue(taken);
  await sendWaiting();
  await sendWaiting();
  // After the lone attempt from before, the first round gets an unclear reply for lesson 1 and
  // goes on to 2 and 3. The second round has only lesson 1 left.
  expect(arrived()).toEqual(['1: 0', '1: 0', '2: 0', '3: 0', '1: 0']);
});

test('A piece that can not be read holds up no other', async () => {
  post.mockResolvedValue(null);
  for (const lesson of [1, 2]) await deliver(work(lesson));
  // Leaves broken JSON in the stored row of lesson 1.
  await DatabaseService.UpdateDataByQuery("UPDATE UnsentWork SET Work = '{' WHERE IdAccount = ? AND Part = '1'", [`${pupils}`]);
  post.mockClear().mockResolvedValue(taken);
  expect(await deliver(work(1, 5))).toMatchObject({ kind: 'taken' });
  await sendWaiting();
  expect(arrived()).toEqual(['1: 5', '2: 0']);
});

test('What a full device can not keep is sent all the same, after what waits on its part; only what is gone is told', async () => {
  post.mockResolvedValueOnce(null);
  await deliver(work(1, 60));
  vi.spyOn(unsentWork, 'keep').mockRejectedValue(new Error('The device is full.'));
  expect(await deliver(work(1, 80))).toMatchObject({ kind: 'taken' });
  // The first '1: 60' went unanswered. It is sent again ahead of the 80 points, which would
  // otherwise be overtaken by older work.
  expect(arrived()).toEqual(['1: 60', '1: 60', '1: 80']);
  expect(errorHandler).not.toHaveBeenCalled();
  post.mockResolvedValueOnce(null);
  // Neither kept nor answered, so this piece is lost and the pupil is told.
  expect(await deliver(work(2))).toEqual({ kind: 'gone' });
  expect(errorHandler).toHaveBeenCalledOnce();
});

test('What a full device can not forget is sent once', async () => {
  vi.spyOn(logger, 'error').mockImplementation(() => {});
  // The row stays in the table, so only the remembered journey prevents a second post.
  vi.spyOn(unsentWork, 'remove').mockRejectedValue(new Error('The device is full.'));
  expect(await deliver(work(1))).toMatchObject({ kind: 'taken' });
  await sendWaiting();
  expect(post).toHaveBeenCalledOnce();
});

test('Work is sent in the name of its owner only: what the next one has left waits until the app is opened for him', async () => {
  post.mockResolvedValueOnce(null);
  await deliver(work(1));
  keyValue.set('IdAccount', 'next');
  post.mockResolvedValueOnce(null);
  await deliver(work(2));
  keyValue.set('IdAccount', `${pupils}`);
  // The owner changes while the post is under way, so both rounds are over before they reach
  // lesson 2.
  post.mockClear().mockImplementationOnce(async () => {
    keyValue.set('IdAccount', 'next');
    return taken;
  });
  await Promise.all([sendWaiting(), sendWaiting()]);
  expect(arrived()).toEqual(['1: 0']);
  // This round starts under the new owner and finds his piece.
  await sendWaiting();
  expect(arrived()).toEqual(['1: 0', '2: 0']);
});

test('Where only one piece of a part waits, it is the one that was chosen', async () => {
  const choice = {
    // On equal points the newer piece wins.
    choose: (waiting: Work, next: Work) => (waiting.points > next.points ? waiting : next),
    worth: ({ points }: Work) => points,
  };
  const best = makeDelivery<Work>({ unsentWork, errorHandler }, { ...rules, choice });
  post.mockResolvedValue(null);
  for (const points of [60, 100, 30]) await best.deliver(work(1, points));
  await best.deliver(work(2, 5));
  post.mockClear().mockResolvedValue(taken);
  await best.sendWaiting();
  // Of 60, 100 and 30 the 100 remains: it replaces 60, and 30 doesn't replace it. Lesson 2 is a
  // part of its own and isn't compared.
  expect(arrived()).toEqual(['1: 100', '2: 5']);
});
