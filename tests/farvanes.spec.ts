import type { Locator, Page } from '@playwright/test';
import { expect, type Host, test } from './host';
import { carry, fingerOn, openApp, signIn, start, tapNotice, tapTwice, untilTouchable } from './steps';

// The smallest phone that the games have to fit on.
const size = { width: 360, height: 640 };
test.use({ viewport: size, screen: size, userAgent: 'Mozilla/5.0 (Linux; Android 13) Chrome/120.0.0.0 Mobile' });

/** A screen that makes room for the next one is still seen for a moment, though it can't be touched any more. */
const button = (on: Page | Locator, name: string | RegExp) =>
  on.getByRole('button', { name, exact: typeof name === 'string' }).and(on.locator(':not([inert] *)'));
const press = async (page: Page, ...names: (string | RegExp)[]) => {
  for (const name of names) await button(page, name).tap();
};
/** Of something that has come to rest, as a screen that slides in does. */
const middleOf = async (target: Locator) => {
  await (await target.elementHandle())?.waitForElementState('stable');
  await untilTouchable(target);
  const { x, y, width, height } = (await target.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  return { x: x + width / 2, y: y + height / 2 };
};
type Point = Awaited<ReturnType<typeof middleOf>>;

/** Pulls a finger over the screen. A piece that it has to lift first is waited for. */
async function pull(page: Page, from: Point, to: Point, piece?: Locator): Promise<void> {
  const touch = await fingerOn(page);
  await touch('touchStart', from);
  if (piece) await expect(piece).toHaveAttribute('data-lifted', '');
  for (const part of [0.2, 0.4, 0.6, 0.8, 1]) {
    await touch('touchMove', { x: from.x + part * (to.x - from.x), y: from.y + part * (to.y - from.y) });
  }
  // A finger that rests before it leaves flings nothing further.
  await page.waitForTimeout(100);
  await touch('touchMove', to);
  await touch('touchEnd');
}

/** Of a burst of taps a button takes the first only. */
const pressAgain = async (page: Page, name: string) => {
  await page.waitForTimeout(600);
  await press(page, name);
};

const openCourse = async (page: Page) => {
  await openApp(page, 918);
  await expect(page.getByRole('heading', { name: 'Farvanes Grade 6' })).toBeVisible();
};
/** From the second opening on the app asks for a rating. */
const openAgain = async (page: Page) => {
  await openApp(page, 918);
  await press(page, 'Đóng');
};
const sentScores = async (host: Host, user?: string) =>
  (await host.tell<{ path: string; body: unknown }[]>('requests')).flatMap(({ path, body }) => {
    const { unit_review_id, progress, userId } = (body ?? {}) as Record<string, unknown>;
    return path.endsWith('/reviews/progress') && (!user || userId === user) ? [`${unit_review_id}: ${progress}`] : [];
  });
const question = (page: Page, place: string) => expect(page.getByText(place, { exact: true })).toBeVisible();
const verdict = (page: Page, text: string) => expect(page.getByRole('heading', { name: text })).toBeVisible();

/** Drags each letter of a word from the tray into its slot. */
async function unscramble(page: Page, word: string): Promise<void> {
  for (const [slot, letter] of [...word.toUpperCase().replace(' ', '')].entries()) {
    const target = page.locator(`[data-target="${slot}"]`);
    const tile = page.locator('[data-piece]', { hasText: letter }).first();
    if (slot === 0) await carry(tile, slot);
    else await pull(page, await middleOf(tile), await middleOf(target), tile);
    await expect(target).toHaveText(letter);
  }
  await press(page, 'Continue');
}

/** Brings each word into the row of its picture, and joins them. */
async function match(page: Page, words: string[]): Promise<void> {
  for (const [row, word] of words.entries()) {
    const place = page.getByRole('listitem').nth(row);
    const piece = button(page, word);
    if ((await place.textContent()) !== word) {
      const from = await middleOf(piece);
      await pull(page, from, { x: from.x, y: (await middleOf(place)).y });
      await expect(place).toHaveText(word);
    }
    if ((await piece.getAttribute('aria-pressed')) === 'false') await piece.tap();
    await expect(piece).toHaveAttribute('aria-pressed', 'true');
  }
  await press(page, 'Continue');
}

/** Turns each word over with its picture, which the cards hold on their hidden sides. */
async function findPairs(page: Page, words: string[]): Promise<void> {
  for (const word of words) {
    const cards = page.getByRole('button', { name: /^Card/ });
    await cards.filter({ hasText: new RegExp(`^${word}$`) }).tap();
    await cards.filter({ has: page.locator(`img[src$="/${word.split(' ').at(-1)}.svg"]`) }).tap();
  }
}

const letters = (page: Page) => page.locator('span', { hasText: /^[A-Za-z]$/ });

/** Finds the ends of a word in the grid, where it stands in any of eight directions. */
async function endsOf(page: Page, word: string): Promise<[from: number, to: number]> {
  await expect(letters(page)).toHaveCount(100);
  const grid = (await letters(page).allTextContents()).join('').toLowerCase();
  for (let from = 0; from < 100; from++) {
    for (const step of [1, 9, 10, 11, -1, -9, -10, -11]) {
      const cells = [...word].map((_, place) => from + step * place);
      const isStraight = cells.every((cell, place) => !place || Math.abs((cell % 10) - ((cell - step) % 10)) <= 1);
      if (!isStraight || cells.some((cell, place) => grid[cell] !== word[place])) continue;
      return [from, cells.at(-1) ?? from];
    }
  }
  throw new Error(`The grid has no "${word}".`);
}

/** Draws over a word from its end to its start. */
async function mark(page: Page, word: string): Promise<void> {
  const [from, to] = await endsOf(page, word);
  await pull(page, await middleOf(letters(page).nth(to)), await middleOf(letters(page).nth(from)));
}

/** The same by arrow keys, from the first letter of the grid. */
async function markByKeys(page: Page, word: string): Promise<void> {
  const grid = page.getByRole('application');
  const go = async (from: number, to: number) => {
    const [x, y] = [(to % 10) - (from % 10), Math.floor(to / 10) - Math.floor(from / 10)];
    for (let step = 0; step < Math.abs(x); step++) await grid.press(x > 0 ? 'ArrowRight' : 'ArrowLeft');
    for (let step = 0; step < Math.abs(y); step++) await grid.press(y > 0 ? 'ArrowDown' : 'ArrowUp');
    await grid.press('Enter');
  };
  const [from, to] = await endsOf(page, word);
  await go(0, from);
  await go(from, to);
}

const threeByThree = [
  ['book', 'pencil', 'ruler'],
  ['school bag', 'chair', 'school'],
  ['clock', 'globe', 'ball'],
];

test('A pupil plays the first three reviews of a unit, which open the fourth', async ({ page, host, context }) => {
  // Four games to their ends, at the pace that they have.
  test.slow();
  await start(page);
  await openCourse(page);
  await press(page, /Back to School/);
  await expect(button(page, /Review 4/)).toBeDisabled();

  await press(page, /Review 1/);
  for (const place of ['1/3', '2/3', '3/3']) {
    await question(page, place);
    await press(page, 'Continue');
  }
  await verdict(page, 'Oh, no!');
  await press(page, 'Try again');
  for (const [index, word] of ['book', 'pencil', 'school bag'].entries()) {
    await question(page, `${index + 1}/3`);
    await unscramble(page, word);
  }
  await verdict(page, 'Good job!');
  await press(page, 'See results');
  await expect(page.getByText('SCHOOL BAG')).toBeVisible();
  await button(page, 'Go back').last().tap();

  // The connection goes while a question is played, which waits as it is.
  await press(page, 'Review 2');
  for (const [index, words] of threeByThree.entries()) {
    await question(page, `${index + 1}/3`);
    if (index === 1) {
      await context.setOffline(true);
      await page.getByRole('alertdialog').getByRole('button').tap();
      await expect(page.getByText('You are offline')).toBeVisible();
      await context.setOffline(false);
      await expect(page.getByText('You are offline')).toBeHidden();
    }
    await match(page, words);
  }
  await verdict(page, 'Good job!');

  await press(page, 'Review 3');
  for (const [index, parts] of [
    ['ru', 'ler'],
    ['pen', 'cil'],
    ['glo', 'be'],
  ].entries()) {
    await question(page, `${index + 1}/3`);
    await press(page, ...parts);
  }
  await verdict(page, 'Good job!');
  await expect(button(page, 'Review 4')).toBeDisabled();
  await press(page, 'Go back');

  await press(page, /Review 4/);
  for (const [index, words] of threeByThree.entries()) {
    await question(page, `${index + 1}/3`);
    await findPairs(page, words);
  }
  await verdict(page, 'Excellent!');
  await press(page, 'Finish');
  await expect(button(page, /Review 4/)).toContainText('Progress 100%');
  expect(await sentScores(host)).toEqual(['1: 100', '2: 100', '3: 100', '4: 100']);
});

test('The other games: against the clock, with ten lives, by ear and in a grid of letters', async ({ page }) => {
  // Four games to their ends, at the pace that they have.
  test.slow();
  await start(page);
  await openCourse(page);
  await press(page, /A Day in Town/, /Review 1/);
  const meanings = {
    bus: /a big vehicle/,
    house: /a building/,
    hat: /that you wear/,
    bird: /with wings/,
    puzzle: /in many pieces/,
  };
  for (const [word, meaning] of Object.entries(meanings)) await press(page, word, meaning);
  await verdict(page, 'Good job!');

  await press(page, 'Review 2');
  for (const key of 'QWRYUOPSDFG') await press(page, key);
  await expect(page.getByText('You have run out of lives.')).toBeVisible();
  await press(page, 'Try again');
  for (const [index, word] of ['KITE', 'BOAT', 'LANTERN', 'ELEPHANT', 'OCLOCK'].entries()) {
    await question(page, `${index + 1}/5`);
    await press(page, ...new Set(word));
  }
  await verdict(page, 'Good job!');

  // Without leave to listen there is a message, and a way out.
  await page.evaluate(() => {
    const devices: Partial<MediaDevices> = navigator.mediaDevices;
    devices.getUserMedia = () => {
      delete devices.getUserMedia;
      return Promise.reject(new DOMException('', 'NotAllowedError'));
    };
  });
  await press(page, 'Review 3');
  const message = page.getByRole('alertdialog');
  await expect(message).toContainText('Permission denied');
  await message.getByRole('button').tap();
  await press(page, 'Quit game', 'Quit');

  await press(page, /Review 3/);
  for (const place of ['1/3', '2/3', '3/3']) {
    await question(page, place);
    await press(page, 'Record');
  }
  // Of two tries the second counts as well.
  await press(page, 'house', 'bus');
  for (const word of ['house', 'bird']) {
    await expect(button(page, /^(bus|house|bird)$/).and(page.locator(':enabled'))).toHaveCount(3);
    await press(page, word);
  }
  await verdict(page, 'Good job!');
  await press(page, 'Go back');

  await press(page, /Review 4/);
  for (const word of ['bus', 'hat', 'kite', 'boat', 'bird']) {
    await (word === 'bus' ? markByKeys : mark)(page, word);
    await expect(page.getByRole('listitem').filter({ hasText: word.toUpperCase() })).toHaveCSS(
      'text-decoration-line',
      'line-through',
    );
  }
  await verdict(page, 'Excellent!');
});

test('Hearts and memos show on every card and list, also after a new start', async ({ page, host }) => {
  const refuse = (path: string, method?: string) => host.tell('rules', [{ path, method, status: 500 }]);
  const memo = page.getByRole('definition').filter({ hasText: 'Like our Mimi' });
  await start(page);
  await openCourse(page);

  // A finger turns one card after the other.
  await press(page, 'Word List', 'Full Word List', /Back to School/, /^pencil/);
  await expect(page.getByRole('dialog', { name: /^pencil/ }), 'as a screen reader calls it').toBeVisible();
  for (const word of ['pencil', 'ruler', 'school bag']) {
    const card = page.getByRole('article').filter({ has: page.getByRole('heading', { name: word }) });
    await expect(card).toBeInViewport({ ratio: 0.9 });
    const { x, y } = await middleOf(card);
    // Well beyond the middle: a busy browser leaves out the last bit of the way.
    await pull(page, { x: x + 160, y: y - 100 }, { x: x - 160, y: y - 100 });
  }
  await page.keyboard.press('Escape');
  await expect(page.getByRole('article')).toHaveCount(0);
  await page.keyboard.press('Escape');

  // A server that refuses is no empty list.
  await refuse('/vocabs');
  await press(page, 'Search for words');
  await expect(page.getByText('This could not be loaded.')).toBeVisible();
  await host.tell('rules', []);
  await press(page, 'Retry');
  // What is found shows from its first word on, however far the list was scrolled.
  const search = page.getByRole('textbox', { name: 'Search for words' });
  await button(page, /^book n/).evaluate((row) => row.closest('ul')?.parentElement?.scrollTo(0, 1500));
  await expect(button(page, /^book n/)).toBeHidden();
  await search.fill('b');
  await expect(button(page, /^book n/)).toBeInViewport();
  await search.fill('CA');
  await tapTwice(button(page, /^cat n/));
  await press(page, 'Favorite', 'Memo');
  await refuse('/memos', 'POST');
  await page.getByRole('textbox', { name: 'Add memo' }).fill('Like our Mimi');
  await press(page, 'Save');
  await expect(page.getByText('This could not be saved.')).toBeVisible();
  await host.tell('rules', []);
  await pressAgain(page, 'Save');
  await expect(memo).toBeVisible();

  await openAgain(page);
  await press(page, 'Word List', 'Favorites');
  await press(page, /^cat n/);
  await expect(memo).toBeVisible();
  await press(page, 'Favorite');
  await page.keyboard.press('Escape');
  await expect(page.getByText('No favorite word')).toBeVisible();

  await page.getByRole('tab', { name: 'Memos' }).tap();
  await refuse('/memos', 'DELETE');
  await press(page, 'Delete the memo on cat', 'Yes, delete');
  await expect(page.getByText('This could not be deleted.')).toBeVisible();
  await host.tell('rules', []);
  await pressAgain(page, 'Yes, delete');
  await expect(page.getByText('No memos')).toBeVisible();
});

test('A guest’s score that found no way to the server arrives once he has signed in, and a lower one changes nothing', async ({
  page,
  host,
}) => {
  const play = async (...parts: string[][]) => {
    for (const [index, word] of parts.entries()) {
      await question(page, `${index + 1}/3`);
      await press(page, ...word);
    }
  };
  await start(page);
  await host.tell('rules', [{ path: '/units/user', status: 503 }]);
  await openCourse(page);
  await expect(button(page, 'Retry')).toBeVisible();
  await expect(page.getByText('0%'), 'nobody knows how far he is').toBeHidden();
  await host.tell('rules', [{ path: '/reviews/progress', status: 503 }]);
  await press(page, 'Retry');
  await expect(page.getByText('0%')).toBeVisible();
  await press(page, /Back to School/, /Review 3/);
  await play(['ru', 'ler'], ['pen', 'cil'], ['be', 'glo']);
  await verdict(page, 'Oh, no!');
  await press(page, 'Try again');
  await play(['ler', 'ru'], ['cil', 'pen'], ['glo', 'be']);
  await verdict(page, 'Oh, no!');
  expect(await sentScores(host)).toEqual(['3: 66']);

  await host.tell('rules', []);
  await page.goto('/');
  await signIn(page, host, '0912345678', 'Nguyễn Minh Anh');
  await openAgain(page);
  await press(page, /Back to School/);
  await expect(button(page, /Review 3/)).toContainText('Progress 66%');
  await expect.poll(() => sentScores(host, '1001')).toEqual(['3: 66']);

  // His class may lie over a game for a while, which then goes on.
  await press(page, /Review 3/, 'ru', 'ler');
  await question(page, '2/3');
  await tapNotice(page, { title: 'Pelorin', body: '', data: { Id: '9005', TypeReference: '12', IdReference: '5001' } });
  await expect(page.getByRole('tab', { name: /Chưa làm/ })).toBeVisible();
  await page.keyboard.press('Escape');
  await question(page, '2/3');
});
