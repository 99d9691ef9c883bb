/*
 * Starts one whole sandbox and talks to its class service over HTTP, as an app would. The tests
 * share that sandbox and its memory, so what one writes is still there for the next. Each
 * therefore compares with a state it has read or made itself.
 */
import { afterAll, beforeAll, expect, it } from 'vitest';
import { startForTest } from './index.ts';

let running: Awaited<ReturnType<typeof startForTest>>;
beforeAll(async () => {
  running = await startForTest();
});
afterAll(() => running.stop());

/**
 * Giving fields makes the request a form sent by POST; without them it is a GET. Numbers become
 * text because a form holds nothing else.
 */
const send = async (path: string, fields?: Record<string, string | number>, method = fields ? 'POST' : 'GET') => {
  const body = fields && new URLSearchParams(Object.entries(fields).map(([name, value]) => [name, String(value)]));
  // The class service listens at a fixed distance from the base port that the test start was
  // given.
  return (await fetch(`http://localhost:${running.port + 5602}/api/${path}`, { method, body })).json();
};
const lms = (path: string, fields?: Record<string, string | number>) => send(`LMSOnlineCourse/${path}`, fields);
const post = async () => (await lms('infopost/6006/1003/116')).data;
const minhAnh = { AccountId: 1001, IdCourseTheme: 116 };

it('lets members in, and nobody else', async () => {
  // One pupil in the right class, the same pupil in another class, a missing account sent as the
  // text "null", and an account that is no pupil here. Code 1 means let in, 0 refused.
  const codes = await Promise.all(
    [
      minhAnh,
      { AccountId: 1001, IdCourseTheme: 117 },
      { AccountId: 'null', IdCourseTheme: 116 },
      { AccountId: 1003, IdCourseTheme: 116 },
    ].map(async (who) => (await lms('infocourse', who)).code),
  );
  expect(codes).toEqual([1, 0, 0, 0]);
  expect((await lms('addcomment', { AccountId: 77, IdPost: 6006, Content: 'Hi' })).code).toBe(0);
});

it('shows everybody what one member writes and likes, once', async () => {
  const mine = { AccountId: 1004, IdPost: 6006 };
  await lms('addcomment', { ...mine, Content: 'A & B = 100 %' });
  // The newest comment comes first in the list, so index 0 is the one just written.
  const written = (await post()).PostComments[0];
  expect(written).toMatchObject({ Content: 'A & B = 100 %', UserComment: { AccountId: '1004', Name: 'Trần Gia Bảo' } });
  // With the id of a comment, the same call rewrites that comment instead of adding one. Another
  // account gets code 0 for it, and the text stays "Dogs!".
  await lms('addcomment', { ...mine, Content: 'Dogs!', IdPostComment: written.Id });
  expect((await lms('addcomment', { ...mine, AccountId: 1001, Content: 'Cats!', IdPostComment: written.Id })).code).toBe(0);
  expect((await post()).PostComments[0].Content).toBe('Dogs!');

  // Picks the reactions of account 1004, so those of others on the same post don't disturb the
  // count.
  const kindsOf = (list: { IdReaction: number; UserReaction: { AccountId: string } }[]) =>
    list.filter(({ UserReaction }) => UserReaction.AccountId === '1004').map(({ IdReaction }) => IdReaction);
  await lms('updateReaction', { ...mine, IdReaction: 2 });
  expect(kindsOf((await post()).ReactionsPost)).toEqual([2]);
  // A comment id moves the reaction from the post to that comment; the two lists are kept apart.
  await lms('updateReaction', { ...mine, IdReaction: 7, IdPostComment: written.Id });
  expect(kindsOf((await post()).PostComments[0].ReactionsComment)).toEqual([7]);
  // Deleted: -1 takes the reaction back.
  await lms('updateReaction', { ...mine, IdReaction: 2, Deleted: -1 });
  expect(kindsOf((await post()).ReactionsPost)).toEqual([]);
});

it('counts homework by what was right in its lesson, and tells it in the report', async () => {
  // Maps each homework id to its percentage, so single ones can be checked by id.
  const progress = async () =>
    Object.fromEntries(
      (await lms('homework', minhAnh)).data.map((each: { Id: number; Progress: number }) => [each.Id, each.Progress]),
    );
  expect(await progress()).toMatchObject({ 5001: 0, 5004: 50, 5013: 100, 5014: 100 });
  const before = (await lms('reports', { ...minhAnh, IdCourseLMS: 3116 })).data;
  expect(before.missionSchedule).toEqual({ workQuantity: 14, doneWork: 2, expiredWork: 1 });
  expect(before.rating.Ranking.map(({ TotalStar }: { TotalStar: number }) => TotalStar)).toEqual([42, 36, 31, 24, 18, 9]);

  // The second game of the half-done lesson, two minutes long, today.
  const today = new Date().toLocaleDateString('en-GB');
  // Two of two right in the second game lifts homework 5004 from 50 to 100 percent, which also
  // makes it the third done one.
  const score = { IdApplicationMg: 102, IdLevel: 102, IdTheme: 1021, IdLesson: 10211, IdActivity: 102112, Total: 2, Right: 2 };
  const entries = Object.entries({ ...score, TimePlay: 120_000, Create_Date: `${today} 09:00:00` });
  // Builds form names such as "Scores[0].IdLevel", the way a list of records is written in a form.
  const fields = { IdAccount: 1001, ...Object.fromEntries(entries.map(([name, value]) => [`Scores[0].${name}`, value])) };
  await send('apiscore/ruxs/score', fields, 'PUT');
  expect(await progress()).toMatchObject({ 5001: 0, 5004: 100 });
  const after = (await lms('reports', { ...minhAnh, IdCourseLMS: 3116 })).data;
  expect(after.missionSchedule.doneWork).toBe(3);
  // 120,000 ms are two minutes, and the full marks bring three stars.
  expect(after.usedTime.thisWeek.timeTotal).toBe(before.usedTime.thisWeek.timeTotal + 2);
  expect(after.rating.score).toBe(before.rating.score + 3);
});
