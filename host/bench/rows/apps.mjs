/** The address that leads to an app's own page. */
export const pageOf = (app, id) =>
  `${app}/?link=${encodeURIComponent(`verizizaziriv://AppDetail?IdGrade=3&IdSubject=1&IdSeries=31&IdTheme=${id}`)}`;

/** Opens an app on a new device. */
export async function openOnPhone({ browser, app, phone }, id) {
  const page = await (await browser.newContext(phone)).newPage();
  const press = (name) => page.getByRole('button', { name, exact: true }).first().tap();
  await page.goto(pageOf(app, id));
  for (const name of ['Thêm vào ứng dụng', 'OK', 'Xem ngay']) await press(name);
  return { page, press };
}
