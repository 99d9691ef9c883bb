/*
 * Walks through a dictionary app: looking words up, the recent ones, folders of saved ones, and
 * use without network. Each test begins with the app open on its search page. Searching hands back
 * a live locator rather than finished results, so a caller waits for the row it expects. A row's
 * actions have to be pulled in before they can be pressed. Within a test the order counts, as
 * later lists show what earlier steps opened, saved or renamed.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from './host';
import { damageDatabase, openApp, start, tapTwice } from './steps';

/**
 * A string has to be the whole name, a pattern may match a part of it. Of several matches the
 * first is taken, since Playwright refuses to tap when a locator fits more than one element.
 */
const press = (on: Page | Locator, name: string | RegExp) =>
  on
    .getByRole('button', { name, exact: typeof name === 'string' })
    .first()
    .tap();

/** The old tab stays until the bar has moved, and for a moment nothing can be touched. */
async function openTab(page: Page, name: string): Promise<void> {
  await press(page.getByRole('navigation'), name);
  await expect(page.getByRole('heading', { name, level: 1 })).toBeVisible();
  // This passes too if no such dialog ever came up, so the heading has to be awaited first.
  await expect(page.getByRole('dialog', { name: 'Loading' })).toBeHidden();
}

/**
 * Returns before the results are in. The rows are looked up anew at each use, so expect something
 * of them before relying on their order.
 */
async function search(page: Page, text: string): Promise<Locator> {
  await page.getByRole('searchbox').fill(text);
  return page.getByRole('main').getByRole('listitem');
}

/** Pulls the actions of a row in from the right, as soon as nothing lies over it. */
async function pullOpen(page: Page, row: Locator): Promise<void> {
  // Hovering waits until the row can be reached and leaves the mouse at its middle, where the pull
  // then begins.
  await row.hover();
  const { x, y, width, height } = (await row.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  await page.mouse.down();
  // A row 400 wide at the left edge is pressed at 200 and let go at 110. The steps in between make
  // it a pull instead of one jump.
  await page.mouse.move(x + width / 2 - 90, y + height / 2, { steps: 4 });
  await page.mouse.up();
}

test.beforeEach(async ({ page }) => {
  await start(page);
  await openApp(page, 492);
  // The "A" is the sign that the app is ready; typing before it would race with the start.
  await expect(page.getByRole('searchbox')).toHaveValue('A');
});

test('the second half of a double tap does nothing on the page that has just come in', async ({ page }) => {
  const article = page.getByRole('article');
  const rows = await search(page, 'about');
  await expect(rows.first()).toContainText('about');
  await tapTwice(rows.first());
  await expect(article).toContainText('about');
  // Back leads to the list, and doesn't leave the dictionary too.
  await tapTwice(page.getByRole('button', { name: 'Back' }));
  await expect(article).toBeHidden();
  await expect(rows.first()).toBeVisible();
});

test('a word is found while it is typed, in both languages, and stands among the recent ones', async ({ page }) => {
  const article = page.getByRole('article');
  const field = page.getByRole('searchbox');
  const rows = page.getByRole('main').getByRole('listitem');
  await field.tap();
  // Typed key by key, because fill() would replace the "A" by itself and prove nothing.
  await page.keyboard.type('bath');
  await expect(field, 'the first letter takes the place of the "A"').toHaveValue('bath');
  await tapTwice(page.getByRole('button', { name: 'Clear' }));
  // Keys go to whatever has the focus, so this works only if the field kept it when it was
  // cleared.
  await page.keyboard.type('a');
  await expect(field, 'the next word can be typed at once').toHaveValue('a');
  await expect(rows.first()).toContainText('about');
  // More than two pages of them: each comes as the end of the list draws near.
  await expect(async () => {
    // The wheel turns what lies under the mouse, which therefore has to be over the list.
    await page.mouse.move(200, 400);
    await page.mouse.wheel(0, 1500);
    // The short timeout lets a failed look end soon, so that toPass can scroll further.
    await expect(rows.last()).toContainText('axe', { timeout: 300 });
  }).toPass();
  await press(rows, /^axe/);
  await expect(article).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(rows.last(), 'the list stands where it was').toContainText('axe');
  await expect(rows.last().getByRole('button').first(), 'a keyboard goes on there').toBeFocused();

  await search(page, 'saf');
  await press(page.getByRole('main'), /^safe/);
  await expect(article.getByRole('heading', { name: 'safe' })).toBeVisible();
  await expect(page.getByRole('navigation')).toBeHidden();
  await search(page, 'zzz');
  await expect(page.getByText("Sorry, we couldn't find any matches")).toBeVisible();
  await search(page, '');
  await expect(page.getByText("You haven't typed anything")).toBeVisible();

  await press(page, 'English → Tiếng Việt');
  // Typed without its marks: "xe ngua" has to find "xe ngựa", and "ban tay" below "bàn tay".
  await search(page, 'xe ngua');
  await press(page.getByRole('main'), /^xe ngựa/);
  await expect(page.getByText("Sorry, we couldn't find any matches"), 'this text leads to no entry').toBeVisible();
  await search(page, 'ban tay');
  // The name of a row runs word and meaning together, with or without a space between them.
  await press(page.getByRole('main'), /^bàn tay ?hand/);
  await expect(article.getByRole('heading', { name: 'hand' })).toBeVisible();
  await page.keyboard.press('Escape');

  await openTab(page, 'Recent');
  // The latest comes first. A list of patterns also fixes the number of rows, so neither the vain
  // searches nor "xe ngựa", which opened no entry, may have left one.
  await expect(rows).toHaveText([/^hand/, /^safe/, /^axe/]);
  await pullOpen(page, rows.first());
  await press(rows.first(), 'Remove');
  await expect(rows).toHaveText([/^safe/, /^axe/]);
  await page.keyboard.press('Escape');
  await expect(page.getByRole('button', { name: 'Xem ngay' }), 'Back leads to the host').toBeVisible();
});

test('saved words lie in folders of folders, which can be renamed, and outlive a reload and a damaged file', async ({ page }) => {
  const sheet = page.getByRole('dialog');
  const rows = page.getByRole('main').getByRole('listitem');
  // Serves for new folders and new names alike, and needs exactly one text box on the page. The
  // search field has a role of its own and doesn't count.
  const type = async (name: string) => {
    const field = page.getByRole('textbox');
    await field.fill(name);
    await field.press('Enter');
  };
  const makeFolder = async (name: string) => {
    await press(sheet, 'Create a new folder');
    await type(name);
  };
  const save = async (word: string) => {
    await search(page, word);
    // With "noun" right behind it, "hand" can't pick a longer word that merely begins the same
    // way.
    await press(page.getByRole('main'), new RegExp(`^${word} ?noun`));
    await press(page.getByRole('article'), 'Save');
    await press(sheet, 'Done');
    await expect(page.getByRole('article').getByRole('button', { name: 'Save' })).toHaveAttribute('aria-pressed', 'true');
    // While the sheet is still there, Escape could close it in place of the article, and the next
    // search would start from the wrong page.
    await expect(sheet).toBeHidden();
    await page.keyboard.press('Escape');
  };
  // "hand" is saved first and so stands first in Favorite, which is the row moved below.
  for (const word of ['hand', 'boat']) await save(word);

  await openTab(page, 'Favorite');
  await pullOpen(page, rows.first());
  await press(rows.first(), 'Move');
  await makeFolder('Body');
  await press(sheet, 'Body');
  // Back shows that the first folder has been entered. Only then is the second "Body" made inside
  // it, where the same name is free.
  await expect(sheet.getByRole('button', { name: 'Back' })).toBeVisible();
  await makeFolder('Body');
  await press(sheet.getByRole('listitem'), 'Body');
  await press(sheet, 'Done');
  // The folder stands before the word, though it was made later.
  await expect(rows).toHaveText([/^Body/, /^boat/]);
  await expect(rows.last().getByRole('button', { name: 'Remove' }), 'the row in its place is closed').not.toBeInViewport();

  /** A folder takes no tap right after another one was entered. */
  const enter = async (name: string) => {
    await press(rows, name);
    await expect(page.getByRole('heading', { name, level: 1 })).toBeVisible();
    await page.waitForTimeout(300);
  };
  const rename = async (name: string) => {
    await pullOpen(page, rows.first());
    await press(rows.first(), 'Rename');
    await type(name);
  };
  // Giving a folder the name it already has is refused, and the field stays open for the next
  // name.
  await rename('Body');
  await expect(page.getByRole('alert'), 'the name is taken, by itself').toBeVisible();
  // Names are matched whole when a folder is entered, so the next step also expects the emoji to
  // be no part of the button's name.
  await type('Body parts 🦶');
  await enter('Body parts');
  // The first row is now the inner "Body", as the outer folder has just been entered.
  await rename('Arms');
  await enter('Arms');
  await expect(rows).toHaveText([/^hand/]);

  // A start takes the log into the file, which is damaged then.
  await page.reload();
  await openApp(page, 492);
  await expect(page.getByRole('searchbox')).toHaveValue('A');
  // A plain file of the same origin: the app's storage is within reach here, but the app isn't
  // running and can't write to it meanwhile.
  await page.goto('/settings.json');
  await damageDatabase(page, 'wordnook');
  await openApp(page, 492);
  await openTab(page, 'Favorite');
  // The folders, their new names and the word in them must all have come through the damage.
  await enter('Body parts');
  await enter('Arms');
  await press(rows, /^hand/);
  await expect(page.getByRole('article')).toBeVisible();
  // Each Escape climbs one level: from the article to "Arms", then to "Body parts", then to the
  // top.
  for (const title of ['Arms', 'Body parts', 'Favorite']) {
    await page.keyboard.press('Escape');
    await expect(page.getByRole('heading', { name: title, level: 1 })).toBeVisible();
  }

  // A folder goes with all that is in it. What comes up in its place isn't opened by the second half of a double tap.
  await pullOpen(page, rows.first());
  await tapTwice(rows.first().getByRole('button', { name: 'Remove' }));
  await expect(rows).toHaveText([/^boat/]);
  await pullOpen(page, rows.first());
  await press(rows.first(), 'Remove');
  await expect(page.getByText('Your favorite list is empty')).toBeVisible();
  await openTab(page, 'Recent');
  // Both words have been taken out of Favorite by now, one of them along with its folder, so
  // whichever stands last here must have lost its mark.
  await expect(rows.last().getByRole('button', { name: 'Save' })).toHaveAttribute('aria-pressed', 'false');

  // Words that stood in a damaged page are lost, but new ones can be saved.
  await page.goto('/settings.json');
  await damageDatabase(page, 'wordnook', 2);
  await openApp(page, 492);
  // save() waits until the button counts as pressed, so this call is itself the check.
  await save('hand');
});

test('without network an open dictionary still reads, speaks and keeps; language and text size stay chosen', async ({
  page,
  context,
}) => {
  await context.setOffline(true);
  // Losing the network brings up an alert, which has to go before anything below it can be tapped.
  await press(page.getByRole('alertdialog'), 'OK');
  await page.evaluate(() => {
    // The real play() is kept and still called, so sounds do play. The source is noted at
    // "playing", which comes when playback has begun, not when it was merely asked for.
    const { play } = HTMLMediaElement.prototype;
    HTMLMediaElement.prototype.play = function () {
      this.addEventListener('playing', () => document.body.setAttribute('data-heard', this.src), { once: true });
      return play.call(this);
    };
  });
  const heard = () => page.evaluate(() => document.body.dataset.heard);
  await search(page, 'hand');
  await press(page.getByRole('main'), /^hand ?noun/);
  await press(page.getByRole('article'), 'Listen');
  // A blob address means that the sound comes from data the page already holds, not from the
  // network.
  await expect.poll(heard).toContain('blob:');
  // Kept to compare with: the note stays on the body, so the next sound is known by its different
  // address.
  const word = await heard();
  await page.keyboard.press('Escape');

  await openTab(page, 'Extra');
  await press(page, /^Phonetic symbols/);
  await press(page, 'Listen: iː');
  await expect.poll(heard).not.toBe(word);
  const symbol = await heard();
  await press(page, 'Listen: see');
  await expect.poll(heard).not.toBe(symbol);
  await page.getByRole('tab', { name: 'Consonants' }).tap();
  await expect(page.getByRole('button', { name: 'Listen: ʃ' })).toBeVisible();
  await page.keyboard.press('Escape');

  await openTab(page, 'Settings');
  const title = page.getByRole('heading', { level: 1 });
  // The computed size is read off the heading, so this shows the effect of the slider and not
  // merely its position.
  const size = () => title.evaluate((element) => getComputedStyle(element).fontSize);
  await expect.poll(size).toBe('24px');
  await press(page, 'Text size');
  // End takes a slider to its highest value, here from 24px to 28px.
  await page.getByRole('slider').press('End');
  await press(page.getByRole('dialog'), 'Done');
  await expect.poll(size).toBe('28px');
  await press(page, 'Language');
  await press(page.getByRole('dialog'), 'Vietnamese');
  await page.keyboard.press('Escape');
  await expect(title).toHaveText('Cài đặt');
  // Labels read out to the user have to change language too, not just the visible title.
  await expect(page.getByRole('button', { name: 'Quay lại' })).toBeVisible();

  await context.setOffline(false);
  await page.reload();
  await openApp(page, 492);
  // After the reload the app is back on its search page, and its title is Vietnamese at once, so
  // the choice was stored and not just held in memory.
  await expect(title).toHaveText('Tìm kiếm');
  await expect.poll(size).toBe('28px');
});
