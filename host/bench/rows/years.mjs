import { median, once } from '../bench.mjs';
import { pageOf } from './apps.mjs';

/** Milliseconds from the first such event of `act` until the element has been painted, with nothing busy above it. */
async function timeOf(page, event, element, act) {
  const time = page.evaluate(
    ([name, selector]) =>
      new Promise((resolve) => {
        let start = 0;
        let end = 0;
        let frames = 0;
        const begin = ({ timeStamp }) => {
          start = timeStamp;
        };
        addEventListener(name, begin, { capture: true, once: true });
        const look = (now) => {
          const isThere = start && document.querySelector(selector) && !document.querySelector('[role=status]');
          frames = isThere ? frames + 1 : 0;
          // What is there in one frame has been painted by the next.
          if (frames === 2) end = now;
          // A card may still come up after it.
          if (frames > 2 && now - end > 1000) resolve(end - start);
          else requestAnimationFrame(look);
        };
        requestAnimationFrame(look);
      }),
    [event, element],
  );
  await act();
  return time;
}

/** The list with copies of its records, each with an id of its own, until it has so many. */
const grow = (list, count, copy) =>
  Array.from({ length: count }, (_, index) => list[index] ?? copy(list[index % list.length], 20_000 + index));

const answer = (path, data) => ({ path, method: 'POST', body: { code: 1, data } });
const answerNotices = (notices, count) =>
  answer(
    '/m/notifications',
    grow(notices, count, (notice, Id) => ({ ...notice, Id, IdNotification: Id })),
  );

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
  { path: '/ruxs/score', delay: 20, body: { code: 0 } },
];

/** And a new one, whose notices fill the screen as well. */
const answerNew = ({ notices }) => [answerNotices(notices, 25)];

/** Starts the app with a game in the library, and answers how it is used. `database` is what the first start begins with. */
async function startDevice(bench, answersOf, database) {
  const context = await bench.openProfile();
  const page = await context.newPage();
  const press = (name) => page.getByRole('button', { name }).first().tap();
  const rest = async () => {
    await page.waitForTimeout(700);
    await page.getByRole('status').waitFor({ state: 'hidden' });
  };
  const dataOf = async (path) => (await (await page.waitForResponse((response) => response.url().endsWith(path))).json()).data;
  if (database) await context.route('**/database.db', (route) => route.fulfill({ body: Buffer.from(database) }));

  await page.goto(pageOf(bench.app, 101));
  for (const name of ['Thêm vào ứng dụng', 'OK']) await press(name);
  await page.goto(bench.app);
  await page.getByRole('tab', { name: 'Lớp 3' }).tap();
  const given = Promise.all([dataOf('/user/my-app'), dataOf('/m/notifications')]);
  for (const name of ['Sunny Road', 'Nội dung của tôi', 'Sunny Road']) await press(name);
  await rest();
  await press(/Thông báo/);
  const [library, notices] = await given;
  await rest();
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  return { page, press, rest, rules: answersOf({ library, notices }) };
}

/** What is done on both devices: `begin` leads there, `run` does it once and answers how long it took. */
const works = {
  library: {
    async run({ page, press, rest }) {
      await press('Kho nội dung');
      await rest();
      return timeOf(page, 'click', '[class*=_shine_]', () => press('Nội dung của tôi'));
    },
  },
  notices: {
    async begin({ press, rest }) {
      await press(/Thông báo/);
      await rest();
    },
    async run({ page, press }) {
      const time = await timeOf(page, 'click', 'main li [class*=_text_]', () => press(/Bài tập/));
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
      const time = await timeOf(page, 'message', '[role=dialog]', () =>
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
  const control = new URL('/control/rules', bench.app);
  control.port = String(Number(control.port) + 5600);
  const setRules = (rules) =>
    fetch(control, { method: 'POST', headers: { 'Content-Type': 'application/json' }, body: JSON.stringify(rules) });
  const { makeOldDatabase } = await bench.load('/host/bench/oldDevice.ts');
  const devices = [await startDevice(bench, answerNew), await startDevice(bench, answerOld, await makeOldDatabase())];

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

const row = (name, work) => ({
  name: `After three years, 4 times slowed: ${name}`,
  unit: 'ms',
  limit: { times: 1.5 },
  measure: async (bench) => {
    const [fresh, old] = (await compare(bench))[work].map(median);
    return { value: old, beside: { name: 'on a new device', value: fresh } };
  },
});

export const oldLibrary = row('the library opens', 'library');
export const oldNotices = row('a category of notices', 'notices');
export const oldGame = row('the end of a game', 'game');
