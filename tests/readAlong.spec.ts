/*
 * Follows one child through app 107: the book is read to its end, questions are answered in the
 * page and in an iframe, and the score goes to the server. The app is then opened afresh, and its
 * report has to show the same 3/4. It is one long chain, in which each step needs the state left
 * by the one before.
 */
import { expect, test } from './host';
import { declineRatings, openApp, start, tapInGame } from './steps';

test('a child reads a book to its end, answers its questions, and finds the result in its report', async ({ page, host }) => {
  await start(page);
  await openApp(page, 107);
  const tools = page.getByRole('button', { name: 'Công cụ' });
  await expect(page.getByAltText('Trang 1', { exact: true })).toBeVisible();
  const lit = page.locator('[data-lit]');

  // The last page comes by itself, and the book is read word by word.
  await tools.tap();
  await page.getByRole('button', { name: 'Tự động phát' }).tap();
  await tools.tap();
  // This check allows a single match, so just one word may be lit; after the switch below, twelve
  // pieces are lit together.
  await expect(lit).toHaveText('river. ');
  await tools.tap();
  await page.getByRole('button', { name: 'Tô đậm từ' }).tap();
  await expect(lit).toHaveCount(12);
  await page.getByRole('button', { name: 'Dừng' }).tap();
  await tools.tap();
  await page.getByRole('button', { name: /Hello, little boat/ }).tap();
  await expect(lit.first()).toHaveText('“Hello, ');
  const answer = page.getByRole('alertdialog').getByRole('button', { name: 'Đồng ý' });
  // The question comes only after the remaining pages have been read out, hence the long limit.
  await expect(answer).toBeVisible({ timeout: 60_000 });
  // Who looks at another app meanwhile isn't asked again.
  for (const state of ['hidden', 'visible']) {
    // A page can't set its own visibility, so the property is redefined and the event sent by
    // hand. It has to be configurable, or the second round couldn't redefine it.
    await page.evaluate((value) => {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
    await page.waitForTimeout(100);
  }
  // Leaves time for a second question to appear; with two of them the tap below would fail.
  await page.waitForTimeout(2500);
  await answer.tap();

  await page.getByRole('button', { name: /Paper/ }).tap();
  await page.getByRole('button', { name: /A frog/ }).tap();
  await tapInGame(page.frameLocator('iframe').getByRole('button', { name: 'moon' }));
  await page.getByRole('button', { name: /At school/ }).tap();
  await expect(page.getByText('3/4')).toBeVisible();
  await page.getByRole('button', { name: 'Trang chủ' }).tap();

  const sent = async () => {
    const requests = await host.tell<{ path: string; body: unknown }[]>('requests');
    return requests.some(({ path }) => path.endsWith('/ereaders/score'));
  };
  await expect.poll(sent).toBe(true);
  await declineRatings(page);
  await openApp(page, 107);
  // The question for a rating may come between the two taps, and closes the tools.
  const report = page.getByRole('button', { name: 'Thống kê' });
  // `isVisible` doesn't wait, and the tap gives up after 2 seconds, so a round spoilt by the
  // rating ends soon and the next one opens the tools again.
  await expect(async () => {
    if (!(await report.isVisible())) await tools.tap();
    await report.tap({ timeout: 2000 });
  }).toPass();
  await expect(page.getByText('3/4')).toBeVisible();
});
