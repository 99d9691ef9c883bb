/*
 * Plays one long walk through the game: a player signs in, buys, unlocks and reports a question.
 * The steps build on each other through what the server keeps, so their order matters: the 80
 * diamonds seen after sign-in become 30 in the shop and 20 after the lesson. Later steps begin by
 * loading the page anew, so the balance and picture they see come from the server and not from the
 * page's memory. The host fixture stands for the other side: it tells the codes that were sent,
 * lists the requests it got, and can be told to refuse.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './host';

/**
 * The whole name has to match, capitals too, so "BUY" isn't confused with a longer label. Needs a
 * context with touch, because tap() throws without it.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).tap();
/**
 * More than one screen may hold such a region. Taking the last visible one leaves a single
 * element, which the assertions insist on.
 */
const player = (page: Page) => page.getByRole('region', { name: 'Player' }).filter({ visible: true }).last();
/**
 * Has no last(), so a check against one text also fails while two outputs are visible.
 */
const told = (page: Page) => page.locator('output').filter({ visible: true });

async function fill(page: Page, label: string, text: string, button: string): Promise<void> {
  await page.getByRole('textbox', { name: label, exact: true }).fill(text);
  await press(page, button);
}

/**
 * The button and the heading of the screen it opens share one name. Waiting for the heading keeps
 * the next tap from landing on the old screen.
 */
async function openSubject(page: Page, subject: string): Promise<void> {
  await press(page, subject);
  await expect(page.getByRole('heading', { name: subject, level: 1 })).toBeVisible();
}

/** Starts again at the list of subjects, as after a reload in the middle of a game. */
async function openGame(page: Page): Promise<void> {
  await page.goto('/gallery.html');
  await press(page, 'Game');
  // Holds before and after the renaming, since "Minh Anh" contains "Minh" too.
  await expect(player(page)).toContainText('Minh');
}

test('a player signs in, buys and unlocks, and reports a question; every sheet ends with a word', async ({ page, host }) => {
  // The parameter is called phone, but takes the e-mail address as well; encoding turns its @ into
  // %40.
  const codeOf = async (to: string) => {
    const { code } = await host.tell<{ code: string }>(`codes?phone=${encodeURIComponent(to)}`);
    return code;
  };
  await openGame(page);

  await test.step('signs in by phone, confirms an address, and takes a new name and picture', async () => {
    await openSubject(page, 'Profile');
    await fill(page, 'Phone number', '0912345678', 'Sign in');
    // The code is asked for after this word has come, so that it has been sent by then.
    await expect(told(page)).toHaveText('Number: done.');
    await fill(page, 'Code by phone', await codeOf('0912345678'), 'Enter');
    await expect(player(page)).toContainText('80 diamonds');
    await expect(told(page)).toHaveText('Sign-in: done.');

    await fill(page, 'E-mail', 'minh@example.com', 'Send code');
    await expect(told(page)).toHaveText('Address: done.');
    await fill(page, 'Code by e-mail', 'wrong', 'Confirm');
    await expect(told(page)).toHaveText('Code: not done.');
    await fill(page, 'Code by e-mail', await codeOf('minh@example.com'), 'Confirm');
    await expect(told(page)).toHaveText('Code: done.');
    await expect(player(page), 'a confirmed code keeps the balances').toContainText('80 diamonds');

    await fill(page, 'Name', 'Minh Anh', 'Rename');
    await expect(player(page)).toContainText('Minh Anh');
    await press(page, 'New picture');
    // Starts listening before the tap and is awaited after it. Listening later could miss the
    // event and wait until the test times out.
    const chosen = page.waitForEvent('filechooser');
    await press(page, 'Select from gallery');
    await (await chosen).setFiles({ name: 'me.png', mimeType: 'image/png', buffer: await page.screenshot() });
    await expect(told(page)).toHaveText('Picture: done. Your new picture has been saved.');
  });

  await test.step('buys until the diamonds no longer suffice', async () => {
    await openGame(page);
    await expect(player(page).locator('img'), 'the server has kept the picture').toBeVisible();
    await openSubject(page, 'Shop');
    await press(page, 'Golden ticket');
    await press(page, 'BUY');
    await expect(page.getByRole('status').getByText('Item purchased')).toBeVisible();
    // The ticket costs 80 - 30 = 50 diamonds. The 30 that are left don't pay for a second one,
    // which is why BUY is disabled below.
    await expect(player(page)).toContainText('30 diamonds');
    await expect(player(page)).toContainText('110 points');
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await press(page, 'Golden ticket');
    await expect(page.getByRole('button', { name: 'BUY', exact: true })).toBeDisabled();
    await press(page, 'CANCEL');
    await expect(page.getByRole('dialog')).toHaveCount(0);
  });

  await test.step('unlocks a lesson, and hears why a topic stays locked', async () => {
    await openGame(page);
    await expect(player(page), 'the balance of the server').toContainText('30 diamonds');
    await openSubject(page, 'Unlocking');
    await press(page, 'Lesson: At the farm');
    await press(page, 'Yes');
    await expect(page.getByText('Item purchased')).toBeVisible();
    await expect(player(page)).toContainText('20 diamonds');
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await press(page, 'Topic: Animals');
    await press(page, 'Yes');
    // Unlike in the shop, the answer can be pressed here without enough diamonds, and the refusal
    // comes afterwards.
    await expect(page.getByText('You don’t have enough for this.')).toBeVisible();
    await expect(page.getByRole('dialog')).toHaveCount(0);
  });

  await test.step('reports a question, also to a server that fails', async () => {
    await openGame(page);
    await openSubject(page, 'Report');
    await press(page, 'Report a question');
    await expect(page.getByRole('button', { name: 'Send', exact: true })).toBeDisabled();
    // The two leading spaces are there to show that nothing trims the text on its way; the rest is
    // typed key by key after it.
    await page.getByRole('textbox').fill('  The picture shows a cow');
    await expect(page.getByRole('button', { name: 'Send', exact: true })).toBeEnabled();
    await page.getByRole('textbox').pressSequentially(', not a horse');
    await press(page, 'Send');
    await expect(page.getByText('Your report has been delivered.')).toBeVisible();
    await expect(told(page)).toHaveText('finished');
    const requests = await host.tell<{ path: string; body: { content: string } }[]>('requests');
    // The list holds other calls too, so the latest report is picked by the end of its path.
    const report = requests.findLast(({ path }) => path.endsWith('/feedback/inform'));
    expect(report?.body.content, 'as it was typed, to the last letter').toBe('  The picture shows a cow, not a horse');

    await host.tell('rules', [{ path: 'feedback/inform', body: { status: 400, message: 'No reports today.' } }]);
    await press(page, 'Report a question');
    await page.getByRole('textbox').fill('Again');
    await press(page, 'Send');
    await expect(page.getByText('No reports today.')).toBeVisible();
    await expect(page.getByRole('dialog')).toHaveCount(0);
  });
});
