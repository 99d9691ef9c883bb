import type { Locator, Page } from '@playwright/test';
import { expect, test } from './host';
import { carry, drag, openApp, tapTwice } from './steps';

const button = (page: Page | Locator, name: string) => page.getByRole('button', { name, exact: true });
const next = (page: Page) => button(page, 'Next').tap();

/** Opens the course and the lesson of a topic, and starts one of its parts. */
async function startPart(page: Page, topic: string, part: string) {
  await openApp(page, 518);
  await page.getByRole('button', { name: topic }).first().tap();
  await button(page, 'Start').tap();
  await expect(page.getByRole('dialog', { name: 'Start' })).toBeFocused();
  await button(page, part).tap();
}

/** Brings the lines of a list into their order, from the top. */
async function sort(page: Page, lines: string[]) {
  const places = page.locator('[data-target]');
  for (const [index, line] of lines.entries()) {
    const isThere = (await places.nth(index).textContent()) === line;
    if (!isThere) await drag(page, places.filter({ hasText: line }), places.nth(index), true);
    await expect(places.nth(index)).toHaveText(line);
  }
}

/** What the app has told the server of lessons. */
const sent = async (host: { tell<Answer>(call: string): Promise<Answer> }) =>
  (await host.tell<{ path: string; body: object }[]>('requests'))
    .filter(({ path }) => /vok\/(submit|update-progress)/.test(path))
    .map(({ path, body }) => `${path.split('/').at(-1)} ${Object.values(body).sort().join(' ')}`);

test('a pupil learns the words of a lesson, hears at once what is right, and goes on to its grammar', async ({ page, host }) => {
  await page.route('**/video-activity-list?id=11', async (route) => {
    const response = await route.fetch();
    const json = await response.json();
    const questions = json.data[1].data;
    questions.push({ ...questions[0], instruction: { odd: 1 } });
    await route.fulfill({ response, json });
  });
  // What comes up without a movement takes the focus too.
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await startPart(page, 'At the market', 'Learn Vocabulary');
  const cards = page.getByRole('article');
  for (const word of ['market', 'basket', 'sticky rice', 'mango', "don't", 'orange']) {
    await expect(cards.getByRole('heading', { name: word, exact: true })).toBeVisible();
    await next(page);
  }
  await button(page, 'Review').tap();

  await button(page, 'basket').tap();
  await button(page, 'Check').tap();
  await expect(button(page, 'Next')).toBeVisible();
  // Once a question is checked, a tap anywhere on its right half leads on.
  const goOn = () => button(page, 'On to the next question').tap();
  // Before the first question there is nothing: what was said of the answer stays.
  await button(page, 'Back to the question before').tap();
  await expect(button(page, 'Next')).toBeVisible();
  await goOn();
  await button(page, 'Picture 2').tap();
  await button(page, 'Check').tap();
  await goOn();
  await button(page, 'fruit').tap();
  await button(page, 'Check').tap();
  await goOn();
  await button(page, 'market').tap();
  await drag(page, button(page, 'orange'), page.locator('[data-target="slot 3"]'));
  await button(page, 'Check').tap();
  await expect(page.locator('[data-target="slot 1"]')).toHaveText('basket');
  await goOn();
  // A question that can't be drawn says so, and can be passed over.
  await expect(page.getByText('Có lỗi xảy ra')).toBeVisible();
  await button(page, 'Tiếp tục').tap();
  await button(page, 'Grammar').tap();
  await expect(page.getByText('One mango: a mango.')).toBeVisible();
  await expect.poll(() => sent(host)).toEqual(['update-progress 100 11']);
});

test('answers given before, during and after a film are added up, and can be looked at again', async ({ page, host }) => {
  await startPart(page, 'At the market', 'Video');
  await expect(page.getByText('It is market day.')).toBeVisible();
  // A hasty finger passes no question unseen.
  await tapTwice(button(page, 'Next'));
  for (const thing of ['fruit', 'vegetables', 'fish']) await button(page, thing).tap();
  await next(page);
  await expect(page.getByText('now you can see its colours').first()).toBeVisible();
  await next(page);

  // None of the four is right at first: each exchange brings one home, the last one two.
  const row = (index: number) => page.locator(`[data-target="${index}"]`);
  const piece = (text: string) => page.locator('[data-piece]').filter({ hasText: text });
  for (const [index, text] of ['family', 'rice', 'day'].entries()) {
    if (index === 0) await carry(piece(text), index);
    else await drag(page, piece(text), row(index));
    await expect(row(index)).toContainText(text);
  }
  await row(3).getByRole('button').first().tap();
  await next(page);
  await next(page);

  for (const [text, box] of [
    ['mango', 0],
    ['onion', 1],
    ['honey', 0],
    ['salt', 1],
  ] as const) {
    if (text === 'onion') {
      await carry(piece(text), 0);
      await expect(row(0)).toContainText(text);
      const pool = 2;
      await carry(piece(text), pool);
      await expect(row(0)).not.toContainText(text);
      await carry(piece(text), box);
    } else await drag(page, piece(text), row(box), true);
    await expect(row(box)).toContainText(text);
  }
  await next(page);
  await next(page);
  await sort(page, [
    'We get up.',
    'We walk to the market.',
    'We choose the fruit.',
    'We pay and say thank you.',
    'We carry everything home.',
  ]);
  await next(page);
  await next(page);

  await button(page, 'Watch').tap();
  await expect(page.locator('span[aria-current]').filter({ hasText: 'Today is' })).toBeVisible();
  await next(page);
  await button(page, 'Her big basket').tap();
  await next(page);
  for (let question = 2; question <= 10; question++) await next(page);
  await sort(page, [
    'It is market day.',
    'Grandma takes her basket.',
    'They buy mangoes.',
    'They peel an orange.',
    'The family eats together.',
  ]);
  await next(page);
  await next(page);
  await page.getByLabel('Gap 1').fill(' Market ');
  await page.getByLabel('Gap 2').fill('large');
  await next(page);
  await button(page, 'Ready').tap();
  for (let question = 1; question <= 4; question++) {
    await expect(page.locator('span[aria-current]')).toHaveText(`0${question}`);
    // Between two questions the bar takes no press.
    await expect(page.getByRole('status', { name: 'Loading' })).toHaveCount(0);
    await next(page);
  }
  await button(page, 'Continue to result').tap();
  await expect(page.getByText('Your score')).toBeVisible();
  // Three questions with ten points, four that count one.
  expect((await sent(host)).filter((line) => line.startsWith('submit'))).toEqual(['submit 13 34']);

  await button(page, 'Review Quiz').tap();
  await next(page);
  await expect(page.getByText('Correct', { exact: true })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByText('Your score')).toBeVisible();
  await page.keyboard.press('Escape');
  await page.getByRole('dialog').getByRole('button').last().tap();
  await expect(page.getByRole('progressbar', { name: 'Video' })).toHaveAttribute('aria-valuenow', '100');
});

test('a result that finds no connection arrives when the course is opened again', async ({ page, host }) => {
  await startPart(page, 'The Journey Home', 'Video');
  await next(page);
  await button(page, 'Watch').tap();
  await next(page);
  await button(page, 'The wind').tap();
  await host.tell('rules', [{ path: 'external/vok', status: 500, times: 9 }]);
  await next(page);
  await next(page);
  // How far he is goes behind the pupil, who is told only that there is no report.
  await button(page, 'Ready').tap();
  await next(page);
  await button(page, 'Continue to result').tap();
  await button(page, 'Close').tap();
  await host.tell('rules', [{ path: 'external/vok', status: 429, body: {} }]);
  await button(page, 'Try again').tap();
  await expect(page.getByText('It is saved on this device')).toBeVisible();
  await page.keyboard.press('Escape');
  const question = page.getByRole('dialog');
  await expect(question).toContainText('Do you want to go back');
  await expect(question).not.toContainText('will not be saved');

  // The topic knows how far he has come, though its server doesn't tell; done once more, the film begins no lower.
  await host.tell('rules', [{ path: 'vok/videos', status: 500 }]);
  await question.getByRole('button').last().tap();
  await button(page, 'Close').tap();
  await expect(page.getByRole('progressbar', { name: 'Video' })).toHaveAttribute('aria-valuenow', '100');
  await button(page, 'Start').tap();
  await button(page, 'Video').tap();
  await next(page);
  await button(page, 'Watch').tap();
  await next(page);
  await expect(button(page, 'The wind')).toBeVisible();
  expect((await sent(host)).filter((line) => line === 'update-progress 30 33')).toHaveLength(1);

  await host.tell('reset');
  await openApp(page, 518);
  await expect.poll(() => sent(host)).toEqual(expect.arrayContaining(['submit 10 33', 'update-progress 100 33']));

  // Nobody waits for a lesson that the server doesn't have.
  await host.tell('rules', [{ path: 'external/vok/videos', body: [] }]);
  await page.getByRole('button', { name: 'The Journey Home' }).first().tap();
  await expect(page.getByRole('alert')).toContainText('This could not be loaded.');
  await host.tell('rules', []);
  await button(page, 'Try again').tap();
  await expect(button(page, 'Start')).toBeVisible();
});

test('every word of the course can be looked up, and every page of its grammar', async ({ page, host }) => {
  await openApp(page, 518);
  await page.getByRole('tab', { name: 'Vocabulary Bank' }).tap();
  // Looked for while the pages slide, the button would pull them on to the next one.
  await expect(page.getByRole('region', { name: 'Vocabulary Bank' })).toBeInViewport({ ratio: 1 });
  await button(page, 'Search').tap();
  const search = page.getByRole('dialog', { name: 'Search' });
  await search.getByRole('textbox').fill('  Ap ple');
  await search.getByRole('button', { name: 'apple pie' }).tap();
  await expect(search.getByText('bánh táo').last()).toBeVisible();
  await page.keyboard.press('Escape');
  await page.keyboard.press('Escape');
  await expect(search).toBeHidden();

  await page.getByRole('tab', { name: 'Grammar Bank' }).tap();
  // Whoever goes back while a slow server keeps him waiting stays where he is.
  await host.tell('rules', [{ path: 'ex-activity', delay: 4000, times: 1 }]);
  const late = page.waitForResponse(/ex-activity/);
  await page.getByRole('button', { name: 'A, an or some?' }).tap();
  const waiting = page.getByRole('dialog', { name: 'Loading' });
  await expect(waiting).toBeVisible();
  await expect(async () => {
    await page.keyboard.press('Escape');
    await expect(waiting).toBeHidden({ timeout: 100 });
  }).toPass({ timeout: 3500 });
  await late;
  await page.getByRole('button', { name: 'Asking questions' }).tap();
  await page.getByRole('button', { name: 'Questions with do' }).tap();
  await expect(page.frameLocator('iframe').last().getByText('Other verbs need a helper')).toBeVisible();
});
