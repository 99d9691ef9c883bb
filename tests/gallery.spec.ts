/*
 * Drives the gallery page by tapping buttons and pressing Escape for Back, and checks which popup,
 * sheet or overlay is on top, what stays below it and what the output element says. Each test is
 * one continuous walk: a step starts on the screen where the one before ended. A screen that is
 * opened therefore has to be left again, from the innermost outwards, before its neighbour can be
 * chosen.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './host';
import { fingerOn } from './steps';

/**
 * The whole name has to match, and a tap fails if two buttons bear it, so a wrong screen shows up
 * here and not some steps later.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).tap();
const pressBack = (page: Page) => page.keyboard.press('Escape');
const told = (page: Page) => page.locator('output');

/**
 * Waiting for the level 1 heading makes sure that the next tap meets the new screen and not the
 * list that led to it.
 */
async function open(page: Page, subject: string): Promise<void> {
  await press(page, subject);
  await expect(page.getByRole('heading', { name: subject, level: 1 })).toBeVisible();
}

/**
 * One Back has to be enough. The proof is the button that opened the subject, so this works only
 * if the screen below holds a button of that name.
 */
async function leave(page: Page, subject: string): Promise<void> {
  await pressBack(page);
  await expect(page.getByRole('button', { name: subject, exact: true })).toBeVisible();
  // A screen that was just gone back to takes no tap for a moment.
  await page.waitForTimeout(400);
}

test('popups, sheets and overlays of the hosted apps: one at a time, Back closes the newest, and what lies below rests', async ({
  page,
}) => {
  await page.goto('/gallery.html');

  await test.step('in the course', async () => {
    await open(page, 'Course');

    await open(page, 'Popups');
    await press(page, 'Error');
    const message = page.getByRole('alertdialog', { name: 'Warning!' });
    await expect(message).toContainText('The list can’t be read.');
    await expect(page.locator('[inert]').getByRole('button', { name: 'Success' }), 'the list rests').toBeVisible();
    await pressBack(page);
    await expect(message, 'an error waits for its button').toBeVisible();
    await press(page, 'Close');
    await expect(message).toBeHidden();

    await press(page, 'Three in a row');
    // The urgent one comes first, and each Back uncovers the next. The count of 1 shows that those
    // still waiting are not in the page yet, rather than merely covered.
    for (const name of ['Urgent', 'First', 'Second']) {
      await expect(page.getByRole('dialog', { name })).toBeVisible();
      await expect(page.getByRole('dialog')).toHaveCount(1);
      await pressBack(page);
    }
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await leave(page, 'Popups');

    await open(page, 'LoadingScreen');
    await press(page, 'Refused');
    await press(page, 'Try again');
    await expect(page.getByRole('alertdialog')).toBeHidden();
    // The new start shows the list of subjects without any Back, which is why LoadingScreen is
    // opened but never left.
    await expect(page.getByRole('button', { name: 'Waiting' }), 'the app starts again').toBeVisible();

    await open(page, 'Waiting');
    const spinner = page.getByRole('dialog', { name: 'Loading' });
    await press(page, 'Over before it came');
    await expect(spinner).toBeVisible();
    // Back must not take the spinner away. It is still there right after the key, and the check
    // that follows waits for it to go by itself.
    await pressBack(page);
    await expect(spinner).toBeVisible();
    await expect(spinner).toBeHidden();
    await press(page, 'Cleared, then again');
    // A check for visibility passes at first sight. After a whole second it tells of the spinner
    // that came again, not of the one at the start.
    await page.waitForTimeout(1000);
    await expect(spinner).toBeVisible();
    await expect(spinner).toBeHidden();
    await leave(page, 'Waiting');

    await open(page, 'Overlays');
    await press(page, 'Hidden on its way in');
    await expect(told(page)).toHaveText('panel gone early');
    await press(page, 'In the middle');
    await page.waitForTimeout(500);
    await press(page, 'Listen');
    // The popup lies over the word: its own button closes it and leaves the word standing, and
    // only the Back after that takes the word away.
    await page.getByRole('alertdialog').getByRole('button', { name: 'Close' }).tap();
    await expect(page.getByText('meadow')).toBeVisible();
    await pressBack(page);
    await expect(told(page)).toHaveText('word gone');
    const speed = page.getByRole('textbox', { name: 'Speed' });
    await expect(speed).toBeHidden();
    await press(page, 'Panel of the screen');
    await speed.fill('fast');
    // Filling the field has focused it, so two Backs are needed here. After the second opening
    // nothing focuses it, and one Back lowers the panel.
    await pressBack(page);
    await expect(speed, 'the first Back only leaves the field').not.toBeFocused();
    await pressBack(page);
    await expect(speed).toBeHidden();
    await press(page, 'Panel of the screen');
    await expect(speed, 'a lowered panel keeps its content').toHaveValue('fast');
    await pressBack(page);
    await expect(speed).toBeHidden();
    await leave(page, 'Overlays');

    await open(page, 'Widgets');
    await press(page, 'Neighbour');
    await expect(told(page), 'a wide margin leaves its neighbours their taps').toHaveText('Pressed: neighbour');
    const { x, y } = (await page.getByRole('button', { name: 'Hold me' }).boundingBox()) ?? { x: 0, y: 0 };
    const touch = await fingerOn(page);
    await touch('touchStart', { x: x + 5, y: y + 5 });
    // The finger lands 5 pixels inside the left edge and slides to 15, 25 and 35 at the same
    // height, so it has to end within the button still.
    for (const way of [10, 20, 30]) await touch('touchMove', { x: x + 5 + way, y: y + 5 });
    await touch('touchEnd');
    await expect(told(page), 'a press may slide inside its button').toHaveText('Pressed: slop');
    await press(page, 'Web page');
    const text = page.frameLocator('iframe').getByText('We were watching');
    // The text has to be seen first, since a header in a page that has not loaded yet would count
    // as hidden too.
    await expect(text).toBeVisible();
    await expect(page.frameLocator('iframe').getByText('Header of the page')).toBeHidden();
    await leave(page, 'Web page');
    await leave(page, 'Widgets');
    await leave(page, 'Course');
  });

  await test.step('in the dictionary', async () => {
    await open(page, 'Dictionary');
    await open(page, 'Sheets');
    await press(page, 'New folder');
    const sheet = page.getByRole('dialog', { name: 'New folder' });
    // The same point is tapped twice: the sheet ignores it at first and closes on it after Taller,
    // so the point has to lie outside the sheet at both heights.
    const beside = () => page.touchscreen.tap(200, 200);
    await beside();
    await expect(sheet, 'its content alone says when it closes').toBeVisible();
    await page.getByRole('textbox').fill('Animals');
    await press(page, 'Taller');
    // The box is read once for each call, so polling goes on until the sheet has reached its full
    // 420 pixels.
    await expect.poll(async () => (await sheet.boundingBox())?.height).toBe(420);
    await beside();
    await expect(sheet).toBeHidden();
    await expect(told(page)).toHaveText('closed, closing');
    await press(page, 'New folder');
    await pressBack(page);
    await expect(sheet).toBeHidden();
    await leave(page, 'Sheets');

    await open(page, 'Language');
    await press(page, 'Vietnamese');
    await expect(page.getByRole('heading', { name: 'Chọn ngôn ngữ' })).toBeVisible();
    // The way through the screens is not kept over a reload, so the walk starts again at the list
    // of apps.
    await page.reload();
    await press(page, 'Dictionary');
    await open(page, 'Language');
    await expect(page.getByRole('heading', { name: 'Chọn ngôn ngữ' })).toBeVisible();
    // English is chosen by its Vietnamese name, as the list is translated by now. The steps after
    // this look for English texts.
    await press(page, 'Tiếng Anh');
    await leave(page, 'Language');

    await open(page, 'Popups');
    await press(page, 'No connection, twice');
    const lost = page.getByRole('alertdialog');
    await press(page, 'Try again');
    // The first one was sent again, which led back to the list; the second one still waits for its own button.
    await expect(page.getByRole('heading', { name: 'Dictionary', includeHidden: true })).toBeVisible();
    await expect(lost).toBeVisible();
    await press(page, 'Try again');
    await expect(lost).toBeHidden();
    // The popups' screen needs no leaving of its own, because the first Try again already led back
    // to the list.
    await leave(page, 'Dictionary');
  });
});

test('learning lists of the dictionaries: a subject leads to the search, a topic to its texts', async ({ page }) => {
  await page.goto('/gallery.html');
  await press(page, 'Dictionary');
  await open(page, 'Learning lists');
  await press(page, 'LearningVocab');
  await page.getByRole('button', { name: /^Social studies/ }).tap();
  await expect(page.getByText('"type": "subject"')).toBeVisible();
  await pressBack(page);
  await expect(page.getByRole('heading', { name: 'Learn Vocabulary' })).toBeVisible();
  await pressBack(page);
  // The same pause as in leave, which can't be used here because the heading is what proves the
  // way back.
  await page.waitForTimeout(400);
  await press(page, 'StudySkills');
  await page.getByRole('button', { name: /^Listening/ }).tap();
  await expect(page.getByRole('heading', { name: 'Listening' })).toBeVisible();
  await expect(page.getByRole('button', { name: /^Write each word/ })).toBeDisabled();
});
