/*
 * Goes through the side screens of a dictionary in a single offline walk: phonetic symbols, names,
 * writing pages, then help and about under the settings. Escape leads back between the screens, so
 * a step that does not return makes the following one fail.
 */
import { expect, test } from './host';
import { heard, keptForOffline, listen, openApp, start } from './steps';

test('appendices, guide and publisher of Brel, without a network', async ({ page, context }) => {
  await listen(page);
  await start(page);
  await openApp(page, 730);
  const list = page.getByRole('main').getByRole('listitem');
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const heading = (name: string) => page.getByRole('heading', { name, exact: true });
  await expect(list.first()).toContainText('about');
  await keptForOffline(page, 'brel');
  await context.setOffline(true);
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).tap();
  const tabs = page.getByRole('navigation');
  await tabs.getByRole('button', { name: 'Appendixes' }).tap();

  await button('Phonetic symbols').tap();
  await page.getByRole('tab', { name: 'Consonants' }).tap();
  await button('Listen: pen').tap();
  // Sound may start some time after the tap, so the count is polled and not read once.
  await expect.poll(() => heard(page)).toHaveLength(1);
  await page.keyboard.press('Escape');

  await button('Common first names').tap();
  await expect(list.filter({ hasText: 'Lizzie' })).toContainText('Elizabeth');
  await page.getByRole('tab', { name: 'Male names', exact: true }).tap();
  await expect(list.first()).toContainText('Adam');
  await page.keyboard.press('Escape');

  await button('Writing tutor').tap();
  await list.filter({ hasText: 'A book review' }).getByRole('button').tap();
  const lastLine = page.frameLocator('iframe[title="page"]').getByText('Would you read the book after this review?');
  // Attached, not visible: the line is in the frame's document but may still lie far below the
  // screen. Waiting for it means that the wheel turns over a loaded page.
  await expect(lastLine).toBeAttached();
  // The wheel acts on what is under the pointer, so the pointer goes there first.
  await page.getByRole('main').last().hover();
  // Each round scrolls 600 pixels and looks for half a second, so three rounds make 1800. The
  // page's length need not be known.
  await expect(async () => {
    await page.mouse.wheel(0, 600);
    await expect(lastLine, 'the screen scrolls to the end of the page').toBeInViewport({ timeout: 500 });
  }).toPass();
  await page.keyboard.press('Escape');
  await expect(heading('Writing tutor'), 'the list is there again').toBeVisible();
  await page.keyboard.press('Escape');

  await tabs.getByRole('button', { name: 'Settings' }).tap();
  await button('Help').tap();
  await button('Entry contents | Nội dung mục từ').tap();
  await expect(heading('5. Idioms | Thành ngữ')).toBeHidden();
  await expect(heading('2. Dictionary | Từ điển')).toBeVisible();
  await page.keyboard.press('Escape');
  await button('About').tap();
  await expect(page.getByText('cudocsach.example').first()).toBeVisible();
});
