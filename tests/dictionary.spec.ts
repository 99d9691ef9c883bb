import { expect, test } from './host';
import { openApp, start } from './steps';

const file = 'DUZ.zip';

test('A dictionary comes onto the device once, whatever interrupts it', async ({ page, host }) => {
  // The app starts five times, and downloads in slow motion.
  test.slow();
  const downloads = async () =>
    (await host.tell<{ path: string }[]>('requests')).filter(({ path }) => path.includes(file)).length;
  const open = page.getByRole('button', { name: 'Xem ngay' });
  const card = page.getByRole('status');
  const splash = page.getByRole('img', { name: 'Wordnook' });
  const alert = page.getByRole('alertdialog');
  const leaveAlert = async () => {
    await alert.getByRole('button').tap();
    await expect(open).toBeVisible();
    // A button takes no second press in haste.
    await page.waitForTimeout(700);
  };
  await start(page);

  // Refused, or something else in its place: a word, and the way back.
  const troubles = [{ status: 500 }, { status: 200, body: '<html>Welcome!</html>' }];
  for (const [index, trouble] of troubles.entries()) {
    await host.tell('rules', [{ path: file, ...trouble }]);
    if (index === 0) await openApp(page, 492);
    else await open.tap();
    await expect(alert).toContainText('Tải dữ liệu không thành công!');
    await leaveAlert();
  }

  // No room for it.
  const setFree = (free?: number) =>
    page.evaluate((overrides) => sessionStorage.setItem('overrides', JSON.stringify(overrides)), { free });
  await setFree(399_999_999);
  await openApp(page, 492);
  await expect(alert).toContainText('Dung lượng của thiết bị không đủ!');
  await leaveAlert();
  // Nor would there be any if the app kept nothing else.
  await page.evaluate(() => {
    navigator.storage.estimate = async () => ({ quota: 399_999_999, usage: 0 });
  });
  await open.tap();
  await expect(alert).toContainText('hãy thử trình duyệt khác');
  await leaveAlert();
  await setFree();

  // Left on the way and opened again, it goes on where it was.
  await host.tell('rules', [{ path: file, speed: 200 }]);
  await openApp(page, 492);
  await expect(card).toContainText(/^\d+ s$/);
  await page.keyboard.press('Escape');
  await expect(open).toBeVisible();
  await open.tap();
  await expect(splash).toBeVisible();
  await expect(splash).toBeHidden();
  await expect(open).toBeHidden();
  const all = await downloads();
  expect(all, 'one for each trouble, and the last').toBe(troubles.length + 1);

  await page.reload();
  await openApp(page, 492);
  await expect(splash).toBeVisible();
  await expect(splash).toBeHidden();
  await expect(page.getByRole('alertdialog')).toBeHidden();
  expect(await downloads()).toBe(all);
});
