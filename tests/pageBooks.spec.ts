import { expect, type Page } from '@playwright/test';
import { test } from './host';
import { openApp, start, untilTouchable } from './steps';

const page = (view: Page, number: number) => view.locator('[data-shown]').getByAltText(`Trang ${number}`, { exact: true });

/** Pulls a leaf over with the mouse, by places on the book from 0 to 1. */
async function turn(view: Page, from: number, to: number): Promise<void> {
  await untilTouchable(view.locator('main'));
  const box = await view.locator('main').boundingBox();
  if (!box) throw new Error('No book is open');
  const y = box.y + box.height * 0.6;
  await view.mouse.move(box.x + box.width * from, y);
  await view.mouse.down();
  await view.mouse.move(box.x + box.width * to, y, { steps: 5 });
  await view.mouse.up();
}

test('a book turns its pages, keeps the place in both layouts, and stays where it is without network', async ({
  page: view,
  context,
  host,
}) => {
  await start(view);
  await openApp(view, 106);
  await expect(page(view, 1)).toBeVisible();
  await turn(view, 0.75, 0.6);
  await expect(page(view, 3)).toBeVisible();
  await view.keyboard.press('ArrowRight');
  await expect(page(view, 5)).toBeVisible();

  await view.getByRole('button', { name: 'Xem từng trang' }).tap();
  await expect(page(view, 4)).toBeVisible();
  await turn(view, 0.8, 0.4);
  await expect(page(view, 5)).toBeVisible();
  await view.keyboard.press('ArrowLeft');
  await expect(page(view, 4)).toBeVisible();
  await view.keyboard.press('ArrowRight');
  await expect(page(view, 5)).toBeVisible();
  // What lies above the page is shown in landscape, and leads back to the same page upright.
  await view.getByRole('button', { name: 'Shopping list' }).tap();
  await expect(view.getByRole('dialog')).toBeVisible();
  await view.keyboard.press('Escape');
  await expect(page(view, 5)).toBeVisible();
  const box = await view.locator('main').boundingBox();
  expect(box?.height).toBeGreaterThan(box?.width ?? 0);

  await context.setOffline(true);
  // The home screen below tells of it first.
  await expect(view.getByText('Bạn đang ngoại tuyến.')).toBeVisible();
  await view.getByRole('alertdialog').getByRole('button').tap();
  await turn(view, 0.8, 0.4);
  await expect(view.getByText('Vui lòng kiểm tra kết nối mạng của bạn và thử lại!')).toBeVisible();
  await view.getByRole('alertdialog').getByRole('button').tap();
  await expect(page(view, 5)).toBeVisible();

  // After the break it takes a while until anything opens: then only what was pressed last.
  await host.tell('rules', [{ path: '/probe', delay: 3000 }]);
  await context.setOffline(false);
  await view.getByRole('button', { name: 'Prices' }).tap();
  await view.getByRole('button', { name: 'Shopping list' }).tap();
  await expect(view.frameLocator('iframe[src*="remote"]').getByText('Where is the mango?')).toBeVisible();
  await view.keyboard.press('Escape');
  await expect(view.getByRole('dialog')).toHaveCount(0);
});

test('the pages that a short break has taken come after it', async ({ page: view, context }) => {
  await start(view);
  await openApp(view, 106);
  await expect(page(view, 1)).toBeVisible();
  // Where the home screen below was ready by then, it tells of the break.
  await view.addLocatorHandler(view.getByRole('alertdialog').getByRole('button'), (ok) => ok.tap());
  await view.keyboard.press('ArrowRight');
  // By now the pages after the next ones are on their way.
  await view.waitForTimeout(300);
  await context.setOffline(true);
  await view.waitForTimeout(5000);
  await context.setOffline(false);
  await expect(page(view, 3)).toBeVisible();
  await view.keyboard.press('ArrowRight');
  await expect(page(view, 5)).toBeVisible();
});
