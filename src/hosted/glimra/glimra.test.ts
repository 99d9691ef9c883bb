/*
 * Runs the catalogue, the scores, the page messages and the requests against a sandbox server,
 * with a real catalogue file behind the database. The tests share one device: its rows and stored
 * flags live on from test to test, and only the server and the network are put back in between.
 * Their order therefore matters. The first test needs the untouched first catalogue, and those
 * after it count on the lists which it has brought in.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { device, keyValue, logger, network } from '@/platform';
import { openSandbox } from '@/services/api/testSandbox';
import { apis, type GameRecord } from './apis';
import { readWord } from './bridge';
import { baseQuery } from './data/baseQuery';
import { makeCatalogue } from './data/makeCatalogue';
import { databaseServices } from './databaseServices';
import { parseJson, replaceFirstSpace } from './functions';
import { Network } from './Network';
import { readNumber, sendScore, sendWaiting } from './scores';
import { makeScales } from './sizes';

let sandbox: Awaited<ReturnType<typeof openSandbox>>;
/**
 * The type alone decides here: sendWaiting gives up on 'none' before it makes a request.
 */
const offline = { type: 'none', isConnected: false, isInternetReachable: false } as const;

beforeAll(async () => {
  sandbox = await openSandbox();
  const shipped = await makeCatalogue();
  // Taken before the stub is in place, because the stub calls it. Looked up later, fetch would be
  // the stub itself and would call itself without end.
  const ask = fetch;
  let isReachable = false;
  vi.stubGlobal('fetch', async (address: string, request?: RequestInit) => {
    // Only the catalogue file is answered here; requests to the sandbox go through as they are.
    if (address !== '/www/data.db') return ask(address, request);
    // The first copy doesn't come: nothing may stand in its place.
    if (isReachable) return new Response(shipped.slice());
    // Set before the refusal goes out, so exactly one request for the file fails.
    isReachable = true;
    return new Response('Gone', { status: 503 });
  });
  // Several tests bring about failures that the code logs and survives.
  vi.spyOn(logger, 'error').mockImplementation(() => {});
  vi.spyOn(logger, 'warn').mockImplementation(() => {});
  // Uses up the one refusal, so that the first test gets the file. It also shows that a failed
  // opening is not kept, since later reads go through the same baseQuery.
  await expect(baseQuery.getAllGame()).rejects.toThrow('503');
});
afterAll(() => {
  vi.unstubAllGlobals();
  return sandbox.stop();
});
// The device keeps its rows and key values here; a test that needs stale lists calls ageLists
// itself.
beforeEach(async () => {
  await sandbox.reset();
  network.set(null);
});

/** What the app has asked the web API for. */
const asked = async () =>
  (await sandbox.requests()).flatMap(({ path }) => (path.includes('/glimra/api/') ? [path.split('/')[3]] : []));
const names = (rows: { Name: string }[]) => rows.map(({ Name }) => Name);
/** The server's lists count as new again, though nothing in them has changed. */
const ageLists = () => baseQuery.updateVersionIndentities(1, 1);
/**
 * Undefined when the level has no row yet.
 */
const scoreOf = async (game: number, level: number) => (await baseQuery.getHighScore(game, level))[0]?.Score;

// The device starts with books 11, 12 and 14 and six games. The server has renamed 12, withdrawn
// 14, and added one book and game 7, so inserting, updating and removing are all seen in one run.
test('A first start brings the lists up to the server; the next one asks for the version only', async () => {
  expect(await databaseServices.addDB()).toBe(true);
  // Sets the flag that addDB reads. Without this step the second start would answer true again,
  // although its version is already stored.
  await databaseServices.acknowledge();
  expect(names(await baseQuery.getAllDictionary())).toEqual([" Tom's farm", 'At the market', 'Under the sea']);
  expect(names(await baseQuery.getAllGame())).toHaveLength(7);
  expect(await baseQuery.getUrl('Game', 7)).toBe('GameData/7/index.html');
  await expect(baseQuery.getUrl('Dictionary', 14)).rejects.toThrow();

  await sandbox.reset();
  expect(await databaseServices.addDB()).toBe(false);
  // Equal versions skip the lists, and with no score waiting nothing else is sent.
  expect(await asked()).toEqual(['GetVersion']);
});

// The version is stored only after all lists have come, so each refusal must leave the old one in
// place. A missing game list is no error but still holds the version back; the other two make
// synchronise throw.
test.each([
  ['GetGame', 'goes on without the games'],
  ['GetDictionary', 'fails'],
  ['GetImages', 'fails'],
])('%s is refused: the start %s, and the next one asks again', async (path, outcome) => {
  // The rows stay equal to the server's, so takeRecord returns early and the flag stays true. That
  // is why the starts below answer false even though they fetch the lists.
  await ageLists();
  await sandbox.answer({ path, status: 500 });
  if (outcome === 'fails') await expect(databaseServices.addDB()).rejects.toThrow();
  // A second try opens what the device has, without asking for Wi-Fi.
  expect(await databaseServices.addDB({ isSecondTry: true })).toBe(false);
  expect(names(await baseQuery.getAllDictionary())).toHaveLength(3);

  // Also lifts the refusal. The next start completes the lists and stores the version, which
  // leaves the last one with a single request.
  await sandbox.reset();
  expect(await databaseServices.addDB()).toBe(false);
  expect(await asked()).toContain('GetDictionary');
  await sandbox.reset();
  await databaseServices.addDB();
  expect(await asked()).toEqual(['GetVersion']);
});

test('Scores are kept first, and wait until the server has accepted them', async () => {
  network.set(offline);
  // Both scores join the queue, but only 67 becomes the best: the changes run one after the other,
  // so 33 is compared with the 67 already stored. The level comes once as text and once as a
  // number, and both must reach the same row.
  await Promise.all([sendScore(1, '2', 67), sendScore(1, 2, '33')]);
  expect(await scoreOf(1, 2)).toBe(67);
  expect(keyValue.get('1-2')).toBe('67');
  expect(await asked()).toEqual([]);

  network.set(null);
  await ageLists();
  await databaseServices.addDB();
  // Two sendings, not four, though addDB starts sendWaiting and takeHighScores calls it again: the
  // second run finds the queue empty. The high scores are asked for last, so that they already
  // contain what was waiting.
  expect((await asked()).filter((name) => /Score/.test(name ?? ''))).toEqual(['SendScore', 'SendScore', 'GetHighScore']);
  expect(await apis.getHighScore()).toEqual([{ IdGame: 1, IdLevel: 2, Score: 67 }]);
  expect(await baseQuery.getSendScores()).toEqual([]);
});

// Both games have 40 on the server and 90 on the device. Game 3 has nothing in the queue, so it
// drops to 40. Game 4 still waits to be sent, which makes isAhead true, and as 90 is not below 40
// it stays.
test("The server's score takes the place of a better one, unless that is still to be sent", async () => {
  // Goes round sendScore, so that neither the queue nor the device's table learns of the 40.
  for (const game of [3, 4]) await apis.sendScoreApi(`idgame=${game}&IdDevice=${device.uniqueId}&idlevel=1&score=40`);
  await baseQuery.addHighScore(3, 1, 90);
  // An answer that doesn't come from the web API counts as neither done nor refused, so the row
  // stays in the queue.
  await sandbox.answer({ path: 'SendScore', body: '<html>Sign in to the Wi-Fi</html>' });
  await sendScore(4, 1, 90);
  await ageLists();
  await databaseServices.addDB();
  // takeHighScores doesn't wait for takeScore, so the new score may arrive after addDB has ended.
  await vi.waitFor(async () => expect(await scoreOf(3, 1)).toBe(40));
  expect(await scoreOf(4, 1)).toBe(90);
  await sandbox.answer();
  await sendWaiting();
  expect(await baseQuery.getSendScores()).toEqual([]);
});

test('A page can pass nothing but numbers', async () => {
  // An empty text would turn into 0, [5] into 5 and true into 1 if Number were applied to
  // everything. Only a text that isn't blank is converted, and '1&idgame=9' becomes NaN and so
  // null.
  expect([3, '3', ' 40 ', '', '1&idgame=9', null, undefined, Number.NaN, [5], true].map(readNumber)).toEqual([
    3,
    3,
    40,
    ...Array(7).fill(null),
  ]);
  expect(['{"action":"BackToGame"}', '{"action":"eval"}', 'null', 'no JSON'].map(readWord)).toEqual([
    { action: 'BackToGame' },
    null,
    null,
    null,
  ]);
});

test('Requests carry the name and the password, and never fail', async () => {
  // The slash must be encoded, or the name would become two parts of the path.
  await apis.getHighScore('a/b');
  const [request] = await sandbox.requests();
  expect(request).toMatchObject({ method: 'GET', path: '/glimra/api/GetHighScore/a%2Fb', body: null });
  expect(request?.headers).toMatchObject({
    authorization: `basic ${btoa('sandbox:280641')}`,
    'content-type': 'application/json',
  });

  // A refusal comes back as a status and a body, a server out of reach as undefined. sendWaiting
  // tells the two apart: it goes on to the next score after the first and stops at the second.
  await sandbox.answer({ path: 'GetVersion', status: 500, body: 'Oh' });
  expect(await apis.getVersion()).toEqual({ status: 500, body: 'Oh' });
  const nowhere = Network.getInstance().authorizedRequest('x', 'GET', undefined, undefined, undefined, 'http://localhost:1/');
  expect(await nowhere).toBeUndefined();
  expect(() => new Network()).toThrow('Instantiation failed');
});

test('The catalogue takes what the server sends', async () => {
  const game: GameRecord = {
    ...{ Id: 20, Name: 'Anna\'s "day"', FolderName: '20', Url: 'a.html', ImgName: 'a.svg' },
    ...{ Version: 1, SizeFolder: 1, Deleted: 0 },
  };
  await baseQuery.insertGames(game);
  // A second insert with the same Id neither fails nor overwrites: the first name is still found
  // below.
  await baseQuery.insertGames({ ...game, Name: 'Other' });
  expect(names(await baseQuery.getAllGame())).toContain('Anna\'s "day"');
  await baseQuery.updateGames({ ...game, Name: null, Deleted: 1 });
  expect(await baseQuery.getStatusDown(20, 'Game')).toBe(true);
  // Deleted 1 is enough to withhold the address; nothing has called deleted for this row.
  await expect(baseQuery.getUrl('Game', 20)).rejects.toThrow();
});

test('Small rules', () => {
  const { scale, scaleWidth } = makeScales({ long: 1280, short: 720 });
  expect([scale(60), scale(92.44), scaleWidth(1015.74)]).toEqual([57, 87, 952]);
  // An absent flag must stay distinct from a stored false: the home screen switches the music on
  // only for the first.
  expect([parseJson(undefined), parseJson('false')]).toEqual([null, false]);
  expect([' a', '  a', 'a', undefined].map(replaceFirstSpace)).toEqual(['a', ' a', 'a', undefined]);
});
