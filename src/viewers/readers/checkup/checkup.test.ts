/*
 * Checks how answers are judged and then how a check-up is stored, against a sandbox that is
 * opened once for the storing tests. The storing tests read the database directly and look at the
 * requests that the sandbox received.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { network } from '@/platform';
import { DatabaseService } from '@/services';
import { openSandbox } from '@/services/api/testSandbox';
import { type Given, judge, questionsOf } from './questions';
import { storeCheckUp } from './storeCheckUp';

/**
 * Question 1 is a choice and question 2 a game. The answers are mixed on purpose: for question 1
 * only "Stone" and "Paper" remain, so its right answer, 11, is at place 1.
 */
const questions = questionsOf([
  {
    Questions: [
      { Id: 1, TypeQuestion: 1, IdAnswer: 11 },
      { Id: 2, TypeQuestion: 2, IdAnswer: null },
    ],
    Answer: [
      { Id: 10, IdQuestion: 1, Answer: 'Stone' },
      { Id: 20, IdQuestion: 2, Answer: '' },
      { Id: 11, IdQuestion: 1, Answer: 'Paper' },
    ],
  },
]);
const choose = (place: number): Given => ({ Id: questions[0]?.answers[place]?.Id ?? 0, place });

// Half of a game's points is enough, so 1/2 is right. With a total of 0 only points above 0 would
// count, so 0/0 is wrong. A place is kept from 1 on: place 1 becomes 2.
test.each([
  [1, { right: 1, total: 2 }, [2, '1/2'], 2, 3],
  [0, { right: 1, total: 2 }, [1, '1/2'], 1, 2],
  [0, { right: 0, total: 4 }, [1, '0/4'], 0, 0],
  [1, { right: 0, total: 0 }, [2, '0/0'], 1, 2],
])('the answer at place %i and a game with %o', (place, game, answers, right, stars) => {
  const judged = judge(questions, [choose(place), game]);
  expect(judged).toMatchObject({ right, stars });
  expect(judged.results.map(({ answer }) => answer)).toEqual(answers);
});

let sandbox: Awaited<ReturnType<typeof openSandbox>>;
beforeAll(async () => {
  sandbox = await openSandbox();
});
afterAll(() => sandbox.stop());

test('a book keeps its last check-up only, also one that the catalogue doesn’t hold', async () => {
  const isConnected = false;
  network.set?.({ type: 'none', isConnected, isInternetReachable: false });
  const book = { IdBook: 107, IdLevel: 9, pages: 5 };
  await storeCheckUp(book, judge(questions, [choose(0), { right: 0, total: 2 }]), 1000);
  await storeCheckUp(book, judge(questions, [choose(1), { right: 2, total: 2 }]), 4000);
  // Right is a keyword in SQL and must be quoted to be read as a column.
  const rows = 'SELECT IdLevel, Total, "Right" AS n, PlayTimeInApp, IdTheme, IsSend FROM MaterialActivityScore';
  // Of the two check-ups only the second is left, with 2 right and 4000 ms. Level 9 comes from the
  // book itself, as the catalogue has no level for it.
  expect(await DatabaseService.GetDataByQuery(rows)).toEqual([
    { IdLevel: 9, Total: 2, n: 2, PlayTimeInApp: 4000, IdTheme: null, IsSend: 0 },
  ]);
  // Two check-ups of two questions leave two rows here, not four.
  expect(await DatabaseService.GetDataByQuery('SELECT IdQuestion FROM AccountUsageHistory ORDER BY Id')).toEqual([
    { IdQuestion: 1 },
    { IdQuestion: 2 },
  ]);
});

test('a check-up for which the device has no room is sent at once', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  // SQLite now refuses every write, so the transaction fails and the check-up takes the way of the
  // unstored ones.
  await DatabaseService.UpdateDataByQuery('PRAGMA query_only = ON');
  await storeCheckUp({ IdBook: 107, IdLevel: 9, pages: 5 }, judge(questions, [choose(1), { right: 2, total: 2 }]), 4000);
  const sent = async () => (await sandbox.requests()).filter(({ path }) => path.endsWith('ereaders/score'));
  // The sending isn't awaited by storeCheckUp, so the request may arrive later and has to be
  // polled for.
  await expect.poll(sent).toMatchObject([{ body: { Scores: [{ IdBook: '107', RightAnswer: '2', Details: [{}, {}] }] } }]);
});
