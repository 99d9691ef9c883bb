/*
 * Checks the sandbox in two ways: small functions are called directly, and a running sandbox is
 * asked over HTTP. The second group starts it once for all its tests and doesn't clear its memory
 * in between. Devices 'one' and 'three' each turn up in two tests, which works because those look
 * at different parts of what is remembered. A new test should take a device name of its own.
 */
import { afterAll, beforeAll, describe, expect, it } from 'vitest';
import { readRange } from './files.ts';
import { decodeForm } from './form.ts';
import { startForTest } from './index.ts';
import { readAlongPercent } from './progress.ts';

describe('forms', () => {
  it('puts each value where its name says', () => {
    const form = new URLSearchParams(
      'AccountId=7&Scores[0].IdBook=107&Scores[0].Details[1].IsCorrect=true&Notification.Id=9&ListType[0]=12&ListType[1]=13&Name=L%C3%AA+%26+Con+%3D+100%25%2B',
    );
    // Values stay strings, even numbers and 'true'. An index is a position, so Details[1] without
    // a Details[0] leaves an empty place before it. The escaped &, = and + in the name are decoded
    // by URLSearchParams and must not be taken for separators afterwards.
    expect(decodeForm(form)).toEqual({
      AccountId: '7',
      Scores: [{ IdBook: '107', Details: [undefined, { IsCorrect: 'true' }] }],
      Notification: { Id: '9' },
      ListType: ['12', '13'],
      Name: 'Lê & Con = 100%+',
    });
    expect(
      decodeForm([
        ['[0].IdTheme', '5'],
        ['[1].IdTheme', '6'],
      ]),
    ).toEqual([{ IdTheme: '5' }, { IdTheme: '6' }]);
  });

  it('can’t be used to reach into other objects', () => {
    decodeForm([
      ['__proto__.spoiled', 'yes'],
      ['constructor.prototype.spoiled', 'yes'],
    ]);
    // A fresh object would show the value if either name had reached the prototype that plain
    // objects share.
    expect(({} as { spoiled?: string }).spoiled).toBeUndefined();
  });
});

// Ten bytes are numbered 0 to 9 and both ends are included. -3 means the last three, so 7 to 9,
// and an end past the last byte is cut back to 9. A start past the end is 'outside', while a
// header that makes no sense as a range gives null, like none at all.
it.each([
  ['bytes=0-1', { from: 0, to: 1 }],
  ['bytes=5-', { from: 5, to: 9 }],
  ['bytes=-3', { from: 7, to: 9 }],
  ['bytes=8-99', { from: 8, to: 9 }],
  ['bytes=10-', 'outside'],
  ['bytes=4-2', null],
  ['items=0-1', null],
  [undefined, null],
])('reads the range %s of ten bytes', (header, range) => expect(readRange(header, 10)).toEqual(range));

it('counts the pages of a read-along book for 70 percent, and its questions for 30', () => {
  expect(readAlongPercent({ pages: 20, seen: 7, questions: 5, answered: 3 })).toBe(42.5);
  // A third of the pages is 0.7 / 3 = 0.2333, kept to two decimals.
  expect(readAlongPercent({ pages: 3, seen: 1, questions: 4, answered: 0 })).toBe(23.33);
});

describe('what the services remember', () => {
  let running: Awaited<ReturnType<typeof startForTest>>;
  const send = async (method: string, path: string, body: string, server = 8602) => {
    const headers = { 'Content-Type': 'application/x-www-form-urlencoded' };
    // Servers are named by the port they have when the app runs on 3000, and move along with it:
    // with the app on 3100, 8602 becomes 8702.
    return (await fetch(`http://localhost:${server - 3000 + running.port}/${path}`, { method, headers, body })).json();
  };
  beforeAll(async () => {
    running = await startForTest();
  });
  afterAll(() => running.stop());

  it('shows codes and requests to no other page in the browser', async () => {
    const ask = async (asker: string) =>
      (await fetch(`http://localhost:${5600 + running.port}/control/codes`, { headers: { 'Sec-Fetch-Site': asker } })).status;
    // Browsers call another port of the same host same-site, so a page served from there is
    // refused as well.
    expect(await Promise.all(['same-origin', 'same-site', 'cross-site'].map(ask))).toEqual([200, 403, 403]);
  });

  it('lets an answer through as slowly as it is told, whole', async () => {
    const rules = [
      { path: 'slides', speed: 40, body: 'a'.repeat(8192) },
      { path: 'Content/Audios', speed: 400 },
    ];
    await fetch(`http://localhost:${5600 + running.port}/control/rules`, { method: 'POST', body: JSON.stringify(rules) });
    const get = async (path: string) => {
      const begin = performance.now();
      const answer = await fetch(`http://localhost:${5602 + running.port}/${path}`);
      const bytes = (await answer.arrayBuffer()).byteLength;
      return { bytes, length: Number(answer.headers.get('content-length')), time: performance.now() - begin };
    };
    const [told, file] = await Promise.all([get('slides'), get('Content/Audios/star.mp3')]);
    expect(told.bytes).toBe(8192);
    // 8192 bytes are 8 KiB, which at 40 KiB a second take 200 ms. The bound of 150 leaves room for
    // inexact timers.
    expect(told.time).toBeGreaterThan(150);
    expect(file.bytes).toBe(file.length);
    // Size / 400 / 1024 is the time in seconds; times 900 instead of 1000 asks for nine tenths of
    // it in milliseconds.
    expect(file.time).toBeGreaterThan((file.bytes / 400 / 1024) * 900);
  });

  it('gives back the best result of each activity, to its owner only', async () => {
    const result = (device: string, right: number, activity = 101111) =>
      send(
        'PUT',
        'api/apiscore/ruxs/score',
        `IdDevice=${device}&Scores[0].IdApplicationMg=101&Scores[0].IdLevel=101&Scores[0].IdTheme=1011&Scores[0].IdLesson=10111&Scores[0].IdActivity=${activity}&Scores[0].Total=2&Scores[0].Right=${right}`,
      );
    // The best result is sent in the middle, so that keeping simply the first or the last would
    // fail. Each is awaited, or the order would be left to chance.
    for (const right of [1, 2, 0]) await result('one', right);
    await result('three', 0, 101112);
    const progress = async (device: string) =>
      (await send('POST', 'api/apiscore/listbookprocess', `IdDevice=${device}&ListId[0].Id=101`)).data;
    expect(await progress('one')).toEqual([{ IdBook: 101, Process: 14.29, StarPoint: 3 }]);
    expect(await progress('three'), 'nothing right counts as not played').toMatchObject([{ Process: 0, StarPoint: 0 }]);
    const history = (device: string) => send('POST', 'api/apiscore/books/history', `IdDevice=${device}&ListId[0].Id=101`);
    // Three results went in, and a single one comes back. It was sent as Right and returns as
    // RightAnswer.
    expect((await history('one')).data.HomeworkScores).toMatchObject([{ IdActivity: 101111, RightAnswer: 2, Total: 2 }]);
    expect((await history('two')).data.HomeworkScores).toEqual([]);
  });

  it('takes a result or a check-up that is sent again for the one it has', async () => {
    const games = (name: string) =>
      `IdDevice=four&Scores[0].IdApplicationMg=101&Scores[0].IdLevel=101&Scores[0].IdTheme=1011&Scores[0].IdLesson=10111&Scores[0].IdActivity=101111&Scores[0].ActivityName=${name}&Scores[0].Total=2&Scores[0].Right=2&Scores[0].Create_Date=05/03/2026+09:07:02`;
    const checkUp = (answer: number) =>
      `IdDevice=four&Scores[0].IdBook=107&Scores[0].IdLevel=107&Scores[0].Total=1&Scores[0].RightAnswer=1&Scores[0].Create_Date=05/03/2026+09:07:02&Scores[0].Details[0].IdQuestion=107901&Scores[0].Details[0].IdAnswer=${answer}&Scores[0].Details[0].IsCorrect=true`;
    const answers = [];
    // All three carry the same second and score. The second is an exact repeat, the third differs
    // in its name alone.
    for (const name of ['Pets', 'Pets', 'Toys']) answers.push(await send('PUT', 'api/apiscore/ruxs/score', games(name)));
    // Here the only difference lies deep inside, in the answer to one question, so a comparison of
    // the outer fields would not be enough.
    for (const answer of [1, 1, 2]) answers.push(await send('PUT', 'api/apiscore/ereaders/score', checkUp(answer)));
    // A repeat gets the very same reply as the first, so the sender can't tell them apart and has
    // no reason to try again.
    expect(new Set(answers.map((answer) => JSON.stringify(answer))).size).toBe(1);
    // Two of one second are two, where anything else differs.
    const owner = running.memory.data.owners['device four'];
    expect([owner?.activityScores.length, owner?.checkUps.length]).toEqual([2, 2]);
  });

  it('completes a video theme clip by clip', async () => {
    const progress = async () => (await send('POST', 'api/v2/user/themes/103/themes', 'DeviceId=one')).data[0].Progress;
    // The duration is far longer than a clip, so that one call counts as watching it to the end.
    const watch = (video: number) => send('PUT', `api/v2/user/lesson-videos/${video}/progress`, 'DeviceId=one&Duration=10000');
    expect(await progress()).toBe(40);
    await watch(103110);
    // The theme starts at 40 and each of its three clips adds 33.33.
    expect(await progress()).toBe(73.33);
    await watch(103120);
    expect(await progress(), 'one clip is left').toBe(99);
    await watch(103130);
    expect(await progress()).toBe(100);
  });

  it('joins what a device gathered to the account that signs in on it', async () => {
    const phone = '0912345678';
    await send('PUT', 'api/devices/modules', 'DeviceId=three&GradeId=3&SubjectId=1&SeriesId=31&ThemeId=104');
    await send('POST', 'api/devices/m/UpdateLoadedNotifications', 'DeviceId=three&Platforms[0]=3&ListType[0]=3&ListType[1]=5');
    const { Obj: sent } = await send('PUT', 'api/sendmessage/', `phone=${phone}`, 8603);
    // The control address hands out the code that was sent to the phone, so the test can sign in
    // without a real message.
    const { code } = await (await fetch(`http://localhost:${5600 + running.port}/control/codes?phone=${phone}`)).json();
    const checked = await send(
      'POST',
      'api/checkotpdevice',
      `Phone=${phone}&OTP=${code}&Transactionid=${sent.TransactionId}`,
      8603,
    );
    const { access_token, token_type, IdAccount } = checked.Obj.Obj;
    // The plus sign is a space in a form, so the token arrives as type and value with a space
    // between. Only this call brings the device's things to the account; the requests below ask by
    // account alone.
    await send('POST', 'api/apiaccount/syncdata', `Token=${token_type}+${access_token}&IdDevice=three`);
    const library = (await send('POST', 'api/v2/user/my-app', `AccountId=${IdAccount}`)).data.Modules;
    // The order counts too: 104, which the device had put in, stands behind 116, which this test
    // doesn't send.
    expect(library.map((entry: { IdTheme: number }) => entry.IdTheme)).toEqual([116, 104]);
    expect((await send('POST', 'api/apiaccount/unloaded-notifications/count', `AccountId=${IdAccount}`)).data).toBe(5);
  });
});
