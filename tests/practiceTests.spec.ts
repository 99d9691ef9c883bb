/*
 * Takes the tests of app 622 from the list to the result, and compares the marks on the screen
 * with what is posted to the server. `host.tell('rules', …)` makes the server fail or answer
 * oddly, and each call is relied on to replace the rules set before. `results` reads back the
 * posted bodies. The long test walks through the table of `solve`, whose entries have to stand in
 * the order of the questions.
 */
import type { Page } from '@playwright/test';
import { expect, type Host, test } from './host';
import { drag, openApp, showKeyboard } from './steps';

/**
 * Whole names only: 'the' or 'Next' must not hit a longer name that contains it.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const message = (page: Page) => page.getByRole('alertdialog');
const dialog = (page: Page) => page.getByRole('dialog');
/**
 * Lists the bodies as they were received, whatever the answer was. That is why a result refused
 * with 500 is counted as well.
 */
const results = async (host: Host) =>
  (await host.tell<{ path: string; body: unknown }[]>('requests'))
    .filter(({ path }) => path.endsWith('/academy/result'))
    .map(({ body }) => body);

test('without its questions a test can be left; what finds no server is sent after the next sign-in', async ({ page, host }) => {
  // A list that can't be loaded says so, also once the message about it is closed.
  const lists = ['academy/unittest', 'academy/part'];
  // Each list fails once, so the first 'Try again' for it gets through.
  await host.tell(
    'rules',
    lists.map((path) => ({ path, status: 500, times: 1 })),
  );
  // The message and the notice in the page are two things: an alertdialog that is closed first,
  // and an alert that stays behind it and holds the button.
  const tryAgain = async () => {
    await message(page).getByRole('button', { name: 'Close' }).tap();
    await page.getByRole('alert').getByRole('button', { name: 'Try again' }).tap();
  };
  await openApp(page, 622);
  await tryAgain();
  await button(page, 'Unit 2: Quick check').tap();
  await tryAgain();
  await expect(button(page, 'Take the test')).toBeVisible();
  // After Back the same row opens again, as soon as it is no hasty second press.
  await page.waitForTimeout(700);
  await page.keyboard.press('Escape');
  await button(page, 'Unit 2: Quick check').tap();
  // The request succeeds here but brings no questions, which is another case than a failing
  // server.
  await host.tell('rules', [{ path: 'academy/questions', body: { status: 200 } }]);
  await button(page, 'Take the test').tap();
  await expect(message(page)).toContainText('Unavailable data');
  await message(page).getByRole('button').tap();
  await button(page, 'Submit').tap();
  await button(page, 'Close').tap();

  // Without `times` the failure lasts, so the result can't get through before the rules are
  // cleared. This call also drops the rule for the questions, which is why they load now.
  await host.tell('rules', [{ path: 'academy/result', status: 500 }]);
  await button(page, 'Take the test').tap();
  await expect(button(page, 'Next')).toBeVisible();
  // Back leads out of no test.
  await page.keyboard.press('Escape');
  await button(page, 'Submit').tap();
  // The button in the page only opens the question; the one that confirms has the same name and is
  // therefore looked up inside the dialog.
  await dialog(page).getByRole('button', { name: 'Submit' }).tap();
  await expect(dialog(page).getByText('Total: 0/10')).toBeVisible();
  // One body for two submitted tests: the one without questions has posted nothing.
  await expect.poll(() => results(host)).toHaveLength(1);
  // Nobody is told of what still waits.
  await button(page, 'Close').tap();

  await host.tell('rules', []);
  await openApp(page, 622);
  // The same result twice: once refused with 500, and once sent again after the new sign-in.
  // Nothing was answered, hence 0 points.
  await expect.poll(() => results(host)).toEqual(Array(2).fill({ id: 6222, point: 0 }));
});

test('a test ends by itself when its time is up, also while the pupil is asked whether he is done', async ({ page, host }) => {
  // The time is in minutes: 0.1 makes 6 seconds, and the timer below is expected to begin at 00:06
  // or 00:05.
  const short = { id: 6222, name: 'A short one', time: 0.1 };
  const noQuestions = { path: 'academy/questions', status: 500, times: 1 };
  await host.tell('rules', [{ path: 'academy/unittest', body: [short] }, noQuestions]);
  await openApp(page, 622);
  await button(page, short.name).tap();
  await button(page, 'Take the test').tap();
  // Questions that couldn't be had cost no time.
  await message(page).getByRole('button').tap();
  // Half of the six seconds. Had the clock been running behind the message, it would show about
  // 00:03 after 'Try again'.
  await page.waitForTimeout(3000);
  await button(page, 'Try again').tap();
  await expect(page.getByRole('timer')).toHaveText(/^00:0[56]/);
  // This opens the question whether to submit, and nobody answers it; the clock has to run out
  // behind it.
  await button(page, 'Submit').tap();
  await expect(page.getByRole('heading', { name: 'Test Complete' })).toBeVisible();
  await button(page, 'View your answers').tap();
  await expect(page.getByText('Incorrect')).toBeVisible();
  await expect(page.getByRole('timer')).toBeHidden();
  await button(page, 'Close').tap();
  await expect(page.getByRole('heading', { name: 'Practice Test' })).toBeVisible();
  // Time running out with the dialog open must not lead to a second sending.
  expect(await results(host)).toHaveLength(1);
});

test('a question that is reached in a break of the network has its picture and its sound after it', async ({ page, context }) => {
  await openApp(page, 622);
  await button(page, 'Unit 1: Our town').tap();
  await button(page, 'Take the test').tap();
  // The pause after each question keeps the following 'Next' from being taken for a hasty second
  // press.
  for (const instruction of ['Where does Nam go?', 'What is in the bag?']) {
    await button(page, 'Next').tap();
    await expect(page.getByText(instruction)).toBeVisible();
    await page.waitForTimeout(700);
  }
  // Listening starts before the network goes, so the failure can't be missed. Waiting for it makes
  // sure that the picture was really asked for during the break.
  const failed = page.waitForEvent('requestfailed', (request) => request.url().endsWith('map.svg'));
  await context.setOffline(true);
  await button(page, 'Next').tap();
  await failed;
  await context.setOffline(false);
  // An img element is there even if its file never came; its `naturalWidth` stays 0 until a
  // picture has loaded.
  await expect
    .poll(() => page.locator('img[src$="map.svg"]').evaluate((map: HTMLImageElement) => map.naturalWidth))
    .toBeGreaterThan(0);
  // It tells its length.
  await expect(button(page, 'Play')).toHaveText(/\d/);
  await button(page, 'Play').tap();
  await expect(button(page, 'Pause')).toBeVisible();
});

/** Everything that is right in "Our town", in its order: the instruction, then what is done there. */
const solve = (page: Page): [instruction: string, work: () => Promise<void>][] => {
  // Like the other helpers it returns a function instead of acting at once: the table is built
  // before the first question shows, and each work runs when its question is on the screen.
  const tap =
    (...names: string[]) =>
    async () => {
      for (const name of names) await button(page, name).tap();
    };
  // Only the true statements are switched. The others keep the state they start in, which has to
  // count as 'false' for full marks.
  const judge =
    (...statements: string[]) =>
    async () => {
      for (const name of statements) await page.getByRole('switch', { name }).tap();
    };
  // Words go in by position, the first into the first text box of the section.
  const write =
    (...words: string[]) =>
    async () => {
      for (const [gap, word] of words.entries()) await page.locator('section').getByRole('textbox').nth(gap).fill(word);
    };
  /** The sound stays in reach above an on-screen keyboard; once that is closed, also by Back, nothing is typed into. */
  const writeWhileListening =
    (...words: string[]) =>
    async () => {
      const gap = page.locator('section').getByRole('textbox').first();
      await gap.tap();
      // At 500 the keyboard counts as open and at 892 as closed. While it is open, the top of the
      // sound button has to lie above 460, within what is left of the screen.
      await showKeyboard(page, 500);
      await button(page, 'Play').tap();
      await expect.poll(async () => (await button(page, 'Pause').boundingBox())?.y).toBeLessThan(460);
      // Playing the sound must not take the focus from the gap, or the pupil would lose the
      // keyboard with each tap on it.
      await expect(gap).toBeFocused();
      await showKeyboard(page, 892);
      await expect(gap).not.toBeFocused();
      // `write` only prepares the work; the second pair of brackets runs it.
      await write(...words)();
    };
  // The buttons count from one and `entries` from zero: choose('lake', 'park') opens 'Gap 1:' or
  // 'Answer 1:' for lake, then number 2 for park. The pattern ends at the colon because what
  // follows in the name may vary.
  const choose =
    (...options: string[]) =>
    async () => {
      for (const [gap, option] of options.entries()) {
        await page.getByRole('button', { name: new RegExp(`^(Gap|Answer) ${gap + 1}:`) }).tap();
        await dialog(page).getByRole('button', { name: option, exact: true }).tap();
        // The list has to be gone before the next gap is opened, or the next option would be
        // looked for in the old one.
        await expect(dialog(page)).toBeHidden();
      }
    };
  // Three places are dragged to the row that contains the matching word. The last one is only
  // tapped, and has to find its row that way.
  const join = async () => {
    const row = (left: string) => page.getByRole('listitem').filter({ hasText: left });
    await drag(page, button(page, 'library'), row('borrow'));
    await drag(page, button(page, 'bakery'), row('bread'));
    await drag(page, button(page, 'pool'), row('swim'));
    await button(page, 'museum').tap();
  };
  // The taps build "On Sunday baker sings by the lake." The other "the" is then dragged to the
  // target at index 1, before "baker", which gives "On Sunday the baker sings by the lake." As the
  // word occurs twice, `last()` has to be the one not yet placed when the drag begins.
  const order = async () => {
    for (const word of ['On Sunday', 'baker', 'sings', 'by']) await button(page, word).tap();
    await button(page, 'the').last().tap();
    await button(page, 'lake.').tap();
    // The next tap, on Next, follows at once.
    // Onto the first half of "baker": in its middle nobody could say on which side it belongs.
    await drag(page, button(page, 'the').last(), page.locator('[data-target^=before]').nth(1));
  };
  return [
    ['Listen. True or false?', judge('The bridge is red.')],
    ['Where does Nam go?', tap('library', 'pool', 'bakery')],
    ['What is in the bag?', tap('An umbrella', 'Two library books')],
    ['Listen to Ms Hoa', write('Lake', 'park')],
    ['fill in the poster', writeWhileListening('6', 'friday')],
    ['Listen to Nam', tap('4', 'He sings.')],
    ['Where are they?', choose('lake', 'park')],
    ['Look at the timetable', tap('At 7:15')],
    ['Look at the timetable', tap('Number 4')],
    ['Read the story', tap('eggs')],
    ['Read the letter. True', judge('Thảo lives in Huế now.', 'The new bridge has lamps.')],
    ['Read the letter again', tap('In the summer', 'island')],
    ['Read about the museum', choose('key', 'cup', 'letter')],
    ['Choose the right words', choose('at', 'always', 'were')],
    ['Say the words', tap('slow')],
    ['Say the words', tap('bread')],
    ['Put the places', join],
    ['What can you buy', write('bread', 'flower', 'books')],
    ['Choose the right word.', choose('smaller')],
    ['Which colour', write('gray')],
    ['Complete the note', write('are', 'by')],
    ['Put the words', order],
    ['Write the sentence again', write('There is a very old key in the museum')],
  ];
};

test('a whole test, with every kind of question', async ({ page, host }) => {
  await openApp(page, 622);
  await button(page, 'Unit 1: Our town').tap();
  await button(page, 'Take the test').tap();
  // The first question is open already, so 'Next' is pressed only from the second one on.
  for (const [index, [instruction, work]] of solve(page).entries()) {
    if (index > 0) await button(page, 'Next').tap();
    await expect(page.getByText(instruction)).toBeVisible();
    await work();
  }
  await button(page, 'Submit').tap();
  await dialog(page).getByRole('button', { name: 'Submit' }).tap();
  await expect(dialog(page).getByText('Total: 10/10')).toBeVisible();
  // The five parts add up to the total: 1.6 + 0.4 + 3 + 1 + 4 = 10. The server gets points on
  // another scale, 43 for this full score.
  await expect(dialog(page).getByRole('definition')).toHaveText(['1.6/1.6', '0.4/0.4', '3/3', '1/1', '4/4']);
  await expect.poll(() => results(host)).toEqual([{ id: 6221, point: 43 }]);

  await button(page, 'View your answers').tap();
  // Text is matched by parts and without regard to case, so 'Correct' would be found in
  // 'Incorrect' too if it weren't exact.
  await expect(page.getByText('Correct', { exact: true })).toBeVisible();
  // Colours alone don't tell everybody what was right.
  await expect(page.getByRole('img', { name: 'Right' })).toHaveCount(3);
  await button(page, 'Next').tap();
  await expect(page.getByRole('button', { name: 'library Right', pressed: true })).toBeVisible();
});
