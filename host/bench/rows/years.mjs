import { median, once } from '../bench.mjs';
import { libraryTile, notice, openLibrary, timeUntil } from './apps.mjs';

/** The list with copies of its records, each with an id of its own, until it has so many. */
const grow = (list, count, copy) =>
  Array.from({ length: count }, (_, index) => list[index] ?? copy(list[index % list.length], 20_000 + index));

const answer = (path, data) => ({ path, method: 'POST', body: { code: 1, data } });
const answerNotices = (notices, count) =>
  answer(
    '/m/notifications',
    grow(notices, count, (notice, Id) => ({ ...notice, Id, IdNotification: Id })),
  );

/** The server wants none of his results. */
const refusal = { path: '/ruxs/score', delay: 20, body: { code: 0 } };

/** What the servers answer a pupil after three years: 3,000 notices, and 500 apps that he has used. */
const answerOld = ({ library, notices }) => [
  answerNotices(notices, 3000),
  answer('/user/my-app', {
    ...library,
    Materials: grow(library.Materials, 500, (app, Id) => ({ ...app, Id })),
    Modules: grow(library.Modules, 500, (app, IdTheme) => ({ ...app, IdTheme })),
    CategoryDetails: grow(library.CategoryDetails, 500, (place, IdTheme) => ({ ...place, IdTheme })),
  }),
  answer(
    '/theme-logs',
    grow([], 500, (_, IdThemeApp) => ({ IdThemeApp, TimesUseApp: 9, HasVoteStar: true, IsShow: true })),
  ),
  refusal,
];

/** And a new one, whose notices fill the screen as well. */
const answerNew = ({ notices }) => [answerNotices(notices, 25)];

/** `database` is what the first start begins with. */
async function startDevice({ app, openProfile }, answersOf, database) {
  const context = await openProfile();
  if (database) await context.route('**/database.db', (route) => route.fulfill({ body: Buffer.from(database) }));
  const device = await openLibrary(app, context);
  // Else all of its requests would take a detour through this program.
  await context.unroute('**/database.db');

  const { page, press, rest } = device;
  const given = async (path, tab) => {
    const answer = page.waitForResponse((response) => response.url().endsWith(path)).then((response) => response.json());
    await press(tab);
    await rest();
    return (await answer).data;
  };
  const notices = await given('/m/notifications', /Thông báo/);
  const library = await given('/user/my-app', 'Nội dung của tôi');
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  return { ...device, rules: answersOf({ library, notices }) };
}

/** What is done on both devices: `begin` leads there, `run` does it once and answers how long it took. */
const works = {
  library: {
    async run({ page, press, rest }) {
      await press('Kho nội dung');
      await rest();
      return timeUntil(page, 'click', libraryTile, () => press('Nội dung của tôi'));
    },
  },
  notices: {
    async begin({ press, rest }) {
      await press(/Thông báo/);
      await rest();
    },
    async run({ page, press }) {
      const time = await timeUntil(page, 'click', notice, () => press(/Bài tập/));
      await page.keyboard.press('Escape');
      return time;
    },
  },
  game: {
    async begin({ page, press, rest }) {
      await press('Nội dung của tôi');
      await rest();
      for (const name of [/Trò chơi Sunny Road/, /My animals/, /Find the pet/]) await press(name);
      await page.frameLocator('iframe[src*="remote"]').getByText('Where is the cat?').waitFor();
    },
    async run({ page, press, rest }) {
      const game = page.frameLocator('iframe[src*="remote"]').locator('body');
      const time = await timeUntil(page, 'message', '[role=dialog]', () =>
        game.evaluate(() => window.sendScore(JSON.stringify({ total: 2, maxscore: 10, right: 2, score: 10, playtime: 9 }))),
      );
      await press('Đóng');
      await rest();
      return time;
    },
  },
};

/** Does it all on both devices in turns, so that whatever else the machine does slows both. */
const compare = once(async (bench) => {
  const { makeOldDatabase } = await bench.load('/host/bench/oldDevice.ts');
  const setRules = (rules) => bench.control('rules', rules);
  const newDevice = await startDevice(bench, answerNew);
  // From the start, or he would have nothing left that was refused.
  await setRules([refusal]);
  const devices = [newDevice, await startDevice(bench, answerOld, await makeOldDatabase())];

  const times = {};
  for (const [name, { begin, run }] of Object.entries(works)) {
    times[name] = devices.map(() => []);
    for (let round = 0; round < 7; round++) {
      for (const [index, device] of devices.entries()) {
        await setRules(device.rules);
        if (round === 0) await begin?.(device);
        times[name][index].push(await run(device));
      }
    }
  }
  for (const { page } of devices) await page.context().close();
  await setRules([]);
  return times;
});

const row = (name, work, limit) => ({
  name: `After three years, 4 times slowed: ${name}`,
  unit: 'ms',
  limit,
  measure: async (bench) => {
    const [fresh, old] = (await compare(bench))[work].map(median);
    return { value: old, beside: { name: 'on a new device', value: fresh } };
  },
});

export const oldLibrary = row('the library opens', 'library', { more: 400 });
export const oldNotices = row('a category of notices', 'notices', { times: 1.5 });
export const oldGame = row('the end of a game', 'game', { more: 100 });
