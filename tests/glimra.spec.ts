import type { FrameLocator, Page } from '@playwright/test';
import { expect, type Host, test } from './host';
import { openApp, start, tapInGame } from './steps';

test.use({ viewport: { width: 892, height: 412 } });

/** The app's music is the sound that goes round and round; a page's words are short, and play in its own frame. */
test.beforeEach(async ({ page }) => {
  await page.addInitScript(() => {
    const { play } = HTMLMediaElement.prototype;
    HTMLMediaElement.prototype.play = function (this: HTMLMediaElement) {
      if (this instanceof HTMLAudioElement) Object.assign(window, { music: this });
      return play.call(this);
    };
  });
});
const isMusicOn = (page: Page) =>
  page.evaluate(() => {
    const { music } = window as { music?: HTMLAudioElement };
    return Boolean(music && !music.paused);
  });

const button = (on: Page | FrameLocator, name: string) => on.getByRole('button', { name, exact: true });
const frameOf = (page: Page) => page.frameLocator('iframe[src*="glimra"]');
const tapInPage = async (page: Page, ...names: string[]) => {
  for (const name of names) await tapInGame(button(frameOf(page), name));
};

const asked = async (host: Host) =>
  (await host.tell<{ path: string; body: unknown }[]>('requests')).filter(({ path }) => path.includes('/glimra/api/'));
const sentScores = async (host: Host) =>
  (await asked(host)).flatMap(({ path, body }) => {
    const { idgame, idlevel, score } = (body ?? {}) as Record<string, string>;
    return path.endsWith('SendScore') ? [`${idgame}-${idlevel}: ${score}`] : [];
  });

test('A child reads a book and plays, also when the network goes', async ({ page, host, context }) => {
  await start(page);
  await openApp(page, 791);
  await button(page, 'Dictionary').tap();
  await expect(page.getByRole('listitem')).toHaveText([/Tom's farm/, /At the market/, /Under the sea/]);
  await expect.poll(() => isMusicOn(page)).toBe(true);

  // To the last page and through its questions, of which one goes wrong.
  await page.getByRole('button', { name: 'At the market' }).tap();
  await tapInPage(page, 'mango');
  await expect(frameOf(page).getByText('mango', { exact: true })).toBeVisible();
  expect(await isMusicOn(page)).toBe(false);
  await tapInPage(page, 'Next page', 'Next page', 'Next page', 'Next page', 'mango', 'lotus', 'drum');
  await expect(frameOf(page).getByText('Very good!')).toBeVisible();
  await expect.poll(() => sentScores(host)).toEqual(['12-1: 67']);
  await tapInPage(page, 'Back to the books');
  await expect.poll(() => isMusicOn(page)).toBe(true);

  await button(page, 'Home').tap();
  await button(page, 'Games').tap();
  await expect(page.getByRole('listitem')).toHaveCount(7);
  await button(page, 'Find the animal').tap();
  await tapInPage(page, 'Level 1', 'cat', 'rabbit', 'fish');
  await expect(frameOf(page).getByText('Well done!')).toBeVisible();

  // The page is open already: it plays on, and its score waits.
  await expect.poll(() => sentScores(host)).toHaveLength(2);
  await tapInPage(page, 'Play again');
  await context.setOffline(true);
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).tap();
  await tapInPage(page, 'Level 2', 'turtle', 'owl', 'elephant');
  await expect(frameOf(page).getByText('Very good!')).toBeVisible();
  await tapInPage(page, 'Back to the games');
  await button(page, 'Big and small').tap();
  const again = frameOf(page).getByRole('button', { name: /Try again/ });
  await expect(again).toBeVisible();
  expect(await sentScores(host)).toEqual(['12-1: 67', '1-1: 100']);

  // A page that didn't come has no button of its own that leads back.
  await page.getByRole('button', { name: 'Quay lại' }).tap();
  await button(page, 'Big and small').tap();
  await expect(again).toBeVisible();

  await context.setOffline(false);
  await tapInGame(again);
  await expect(button(frameOf(page), 'Level 1')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(button(page, 'Big and small')).toBeVisible();

  // As after a restart: the link loads the app anew.
  await openApp(page, 791);
  await expect(button(page, 'Games')).toBeVisible();
  await expect.poll(() => sentScores(host)).toEqual(['12-1: 67', '1-1: 100', '1-2: 67']);
  // The lists had come: this start asked for the version only.
  expect((await asked(host)).filter(({ path }) => path.endsWith('GetGame'))).toHaveLength(1);
});

test('Every way through the menus and pages leads on and back', async ({ page, host }) => {
  await host.tell('rules', [{ path: 'GetDictionary', status: 500, times: 1 }]);
  await start(page);
  await openApp(page, 791);
  const alert = page.getByRole('alertdialog');
  await expect(alert).toContainText('Have a problem when download data.');
  await alert.getByRole('button', { name: 'Try' }).tap();

  // Music that was switched off stays off.
  const music = page.getByRole('button', { name: 'Music' });
  await expect.poll(() => isMusicOn(page)).toBe(true);
  await music.tap();
  await expect.poll(() => isMusicOn(page)).toBe(false);
  await page.keyboard.press('Escape');
  await button(page, 'Xem ngay').tap();
  await expect(music).toHaveAttribute('aria-pressed', 'false');
  expect(await isMusicOn(page)).toBe(false);
  await music.tap();
  await expect.poll(() => isMusicOn(page)).toBe(true);

  // Back while a page is on its way: no card stays over the list.
  await host.tell('rules', [{ path: '/DictionaryData/', delay: 4000, times: 1 }]);
  await button(page, 'Dictionary').tap();
  await page.getByRole('button', { name: 'Under the sea' }).tap();
  await expect(page.getByText('Please wait...')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByText('Please wait...')).toBeHidden();

  // From a book to the games, and there to another page in the place of the book.
  await page.getByRole('button', { name: 'Under the sea' }).tap();
  await expect(button(frameOf(page), 'whale')).toBeVisible();
  await page.frames().at(-1)?.evaluate('BackToGame()');
  await button(page, 'Button box').tap();
  await tapInPage(page, 'Level up', 'Score up', 'SendScore');
  await expect.poll(() => sentScores(host)).toEqual(['7-2: 60']);
  await tapInPage(page, 'BackToHome');
  await expect(button(page, 'About us')).toBeVisible();
  await expect.poll(() => isMusicOn(page)).toBe(true);

  await button(page, 'Back').tap();
  await expect(button(page, 'Xem ngay')).toBeVisible();
  expect(await isMusicOn(page)).toBe(false);
});
