/*
 * Plays lessons as a pupil would and checks both what the page shows and what arrives at the
 * server. The games run in an iframe inside main, while the stars and the navigation belong to the
 * page around it, so a step has to pick the right one of the two. Answers go through `play`, and
 * `scoresAt` reads the results back from the requests that the host has recorded. Within a test
 * each step builds on the state left by the one before, so the order matters.
 */
import type { Page } from '@playwright/test';
import { expect, type Host, test } from './host';
import { chooseSeries, openApp, tapInGame } from './steps';

const game = (page: Page) => page.frameLocator('main iframe');
const result = (page: Page) => page.getByRole('dialog', { name: 'Kết quả của bạn' });
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

/** Answers the two questions of a sample game, and waits until the stars are counted. */
async function play(page: Page, answers: [string, string], stars: number) {
  // Without `exact`, 'cat' would also match a button such as 'a cat', and a tap on two matches
  // fails.
  for (const answer of answers) await tapInGame(game(page).getByRole('button', { name: answer, exact: true }));
  await expect(result(page).getByRole('img', { name: `${stars} sao` })).toBeVisible();
}

interface Sent {
  path: string;
  method: string;
  body: { Scores: { IdActivity: string; Right: string; Create_Date: string }[] };
}

/** The results that have reached the server. */
const scoresAt = async (host: Host) =>
  (await host.tell<Sent[]>('requests')).filter(({ path }) => path.endsWith('ruxs/score')).flatMap(({ body }) => body.Scores);

test('stars of games are kept on the device and sent once, also those earned without network', async ({
  page,
  host,
  context,
}) => {
  // A function and not a value, so that `expect.poll` reads the recorded requests anew at each
  // try.
  const sent = () => scoresAt(host);
  await openApp(page, 101);
  await button(page, /My animals/).tap();
  await button(page, /Find the pet/).tap();
  await play(page, ['cat', 'a dog'], 3);
  await result(page).getByRole('button', { name: 'Tiếp theo' }).tap();

  // The second game has to be there before the network goes, since it is played offline.
  await expect(game(page).getByRole('button', { name: 'duck', exact: true })).toBeVisible();
  await context.setOffline(true);
  await page.getByRole('alertdialog').getByRole('button').tap();
  await play(page, ['duck', 'a fish'], 2);
  // Kept for the end of the test: the record must carry the time at which the stars were earned,
  // not the later one at which it was sent.
  const earned = Date.now();
  await expect(result(page).getByRole('button', { name: 'Tiếp theo' })).toBeDisabled();
  // Back closes the stars before it leaves the game.
  await page.keyboard.press('Escape');
  await expect(result(page)).toBeHidden();
  await expect(button(page, /1A/)).toBeHidden();
  await page.keyboard.press('Escape');
  // The 100% already counts the second game, although the server has just one record so far.
  await expect(button(page, /1A.*100%/)).toBeVisible();
  expect(await sent()).toHaveLength(1);

  await context.setOffline(false);
  await button(page, /Find the pet/).tap();
  // Three stars went out as Right '2' and the two stars earned offline as '1'. The length of the
  // array is compared too, so a record sent twice fails here.
  await expect.poll(sent).toMatchObject([
    { IdActivity: '101111', Right: '2' },
    { IdActivity: '101112', Right: '1' },
  ]);
  // A worse result leaves the stars as they are.
  await play(page, ['turtle', 'a cat'], 3);
  // An empty object matches whatever record stands there; the two of them fix the length at three
  // and the place of the new one.
  await expect.poll(sent).toMatchObject([{}, {}, { IdActivity: '101111', Right: '0' }]);
  // The second record is the one earned offline.
  const [, late] = await sent();
  // Splitting at slashes and spaces gives day, month, year and time, which are put together again
  // in ISO order with the offset +07:00. Without a record the date becomes NaN, which is not less
  // than 15,000, so the check fails instead of passing by accident.
  const [day, month, year, time] = (late?.Create_Date ?? '').split(/[/ ]/);
  expect(Math.abs(Date.parse(`${year}-${month}-${day}T${time}+07:00`) - earned)).toBeLessThan(15_000);
});

test('a silent server holds up no game, and gets what it may have lost once more', async ({ page, host }) => {
  await openApp(page, 101);
  await button(page, /My animals/).tap();
  await button(page, /Find the pet/).tap();
  await host.tell('rules', [{ path: 'ruxs/score', delay: 28_000, times: 1 }]);
  await play(page, ['cat', 'a dog'], 3);
  await result(page).getByRole('button', { name: 'Tiếp theo' }).tap();
  await play(page, ['duck', 'a fish'], 2);
  // The host lists a request before it has answered it. The second result has to wait while the
  // first is still open, hence the empty rest.
  const [silent, ...others] = await scoresAt(host);
  expect(others).toEqual([]);

  // Loading the page anew ends the open request, so the app can't know whether its result arrived.
  await page.goto('/');
  await chooseSeries(page);
  await button(page, 'Nội dung của tôi').tap();
  // The very same record: the server can tell that it has it.
  await expect.poll(() => scoresAt(host)).toEqual([silent, silent, expect.objectContaining({ IdActivity: '101112' })]);
});

test('a content app is followed into its games, and back leads out step by step', async ({ page, host, context }) => {
  await openApp(page, 102);
  await button(page, /In the garden/).tap();
  await button(page, /Harvest day/).tap();
  await tapInGame(game(page).getByText('Pick the fruit'));
  await play(page, ['mango', 'an apple'], 3);
  await result(page).getByRole('button', { name: 'Tiếp theo' }).tap();
  await expect(game(page).getByRole('button', { name: 'hat', exact: true })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(game(page).getByText('Pick the fruit')).toBeVisible();

  // After a break nobody knows for a while whether there is network: 'Next' has to wait for that, and Back hasn't.
  await host.tell('rules', [{ path: '/probe', delay: 60_000 }]);
  await context.setOffline(true);
  await context.setOffline(false);
  await button(page, 'Công cụ').tap();
  await button(page, 'Bài sau').tap();
  await page.keyboard.press('Escape');
  // The 8 seconds stay far below the 60 of the held probe, so this passes only if Back didn't wait
  // for the answer.
  await expect(button(page, /Harvest day/)).toBeVisible({ timeout: 8000 });
});

test('a clip watched to its end counts for its lesson and its theme', async ({ page }) => {
  await openApp(page, 103);
  await button(page, /Water/).tap();
  await button(page, /Where does rain come from/).tap();
  // Jumps ahead instead of sitting through the clip; what is left still plays, so that the end
  // comes by itself.
  await game(page)
    .locator('video')
    .evaluate((video: HTMLVideoElement) => {
      video.currentTime = 9;
    });
  await expect
    .poll(() =>
      game(page)
        .locator('video')
        .evaluate((video: HTMLVideoElement) => video.ended),
    )
    .toBe(true);
  await page.keyboard.press('Escape');
  await expect(button(page, /Where does rain come from.*100%/)).toBeVisible();
  await expect(page.getByText('73.3%')).toBeVisible();
});
