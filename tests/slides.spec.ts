/*
 * Walks through the slides of app 104 in one long chain: by the contents, by the arrows, with a
 * link saved on a slide, and finally without network. A slide is a dialog of the page named after
 * it, with its content in an iframe; the tools are pressed in the dialog and the heading is read
 * in the frame.
 */
import { expect, test } from './host';
import { fingerOn, openApp, press, untilTouchable } from './steps';

test('slides follow each other by contents and arrows, keep their own links, and lead back to their page', async ({
  page,
  context,
}) => {
  await page.setViewportSize({ width: 892, height: 412 });
  await openApp(page, 104);
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  // Looking a tool up inside the dialog of a slide also proves that this slide is the open one.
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
  // Below a button nobody would find it again.
  await untilTouchable(button('Liên kết: Huế'));
  // Drags the link by hand onto the tools button. Each centre is measured just before its step:
  // left edge plus half the width, top plus half the height.
  const touch = await fingerOn(page);
  for (const [type, name] of [
    ['touchStart', 'Liên kết: Huế'],
    ['touchMove', 'Công cụ'],
  ] as const) {
    const { x = 0, y = 0, width = 0, height = 0 } = (await button(name).boundingBox()) ?? {};
    await touch(type, { x: x + width / 2, y: y + height / 2 });
  }
  await touch('touchEnd');
  // Had the link stayed under the tools button, this tap couldn't reach it.
  await button('Liên kết: Huế').tap();
  await dialog('Liên kết').getByRole('button', { name: 'Đóng' }).tap();

  await press(dialog('Our street'), 'Bài sau');
  await expect(slide('On the bus')).toBeVisible();
  // The link belongs to the slide on which it was saved.
  await expect(button('Liên kết: Huế')).toBeHidden();

  await context.setOffline(true);
  await page.getByRole('alertdialog').getByRole('button').tap();
  // Offline the arrow brings a message of its own and the slide stays, while 'Quay lại' below
  // works without network.
  await press(dialog('On the bus'), 'Bài trước');
  await page.getByRole('alertdialog').getByRole('button').tap();
  await expect(dialog('On the bus')).toBeVisible();
  await press(dialog('On the bus'), 'Quay lại');
  await expect(dialog('On the bus')).toBeHidden();
  // 'Our street' is listed under T1, chosen in the contents, and not under T2, where the first
  // slide was opened.
  await expect(button('Our street')).toBeVisible();
});
