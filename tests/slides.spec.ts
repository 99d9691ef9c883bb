import { expect, test } from './host';
import { openApp, press } from './steps';

test('slides follow each other by contents and arrows, keep their own links, and lead back to their page', async ({
  page,
  context,
}) => {
  await page.setViewportSize({ width: 892, height: 412 });
  await openApp(page, 104);
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const dialog = (name: string) => page.getByRole('dialog', { name, exact: true });
  const slide = (name: string) => page.frameLocator('iframe[src*="remote"]').getByRole('heading', { name });

  await press(page, 'Mục lục');
  await dialog('Mục lục').getByRole('button', { name: 'T2: At school' }).tap();
  await dialog('Mục lục').getByRole('button', { name: 'Đóng' }).last().tap();
  await button('In the classroom').tap();
  await expect(slide('In the classroom')).toBeVisible();

  await button('Công cụ').tap();
  await press(dialog('In the classroom'), 'Mục lục');
  await dialog('Mục lục').getByRole('button', { name: 'T1: On the road' }).tap();
  await dialog('Mục lục').getByRole('button', { name: 'Our street' }).tap();
  await expect(slide('Our street')).toBeVisible();
  // Beside the menu, which closes it.
  await page.touchscreen.tap(20, 200);
  await expect(dialog('Mục lục')).toBeHidden();

  await press(dialog('Our street'), 'Liên kết');
  await dialog('Liên kết').getByRole('textbox', { name: 'Tên' }).fill('Huế');
  await dialog('Liên kết').getByRole('textbox', { name: 'URL' }).fill('https://example.com/Hue');
  await dialog('Liên kết').getByRole('button', { name: 'Lưu' }).tap();
  await page.getByRole('alertdialog').getByRole('button').tap();
  await expect(button('Liên kết: Huế')).toBeVisible();

  await press(dialog('Our street'), 'Bài sau');
  await expect(slide('On the bus')).toBeVisible();
  await expect(button('Liên kết: Huế')).toBeHidden();

  await context.setOffline(true);
  await page.getByRole('alertdialog').getByRole('button').tap();
  await press(dialog('On the bus'), 'Bài trước');
  await page.getByRole('alertdialog').getByRole('button').tap();
  await expect(dialog('On the bus')).toBeVisible();
  await press(dialog('On the bus'), 'Quay lại');
  await expect(dialog('On the bus')).toBeHidden();
  await expect(button('Our street')).toBeVisible();
});
