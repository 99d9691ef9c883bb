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

/** Starts the app with a game in the library, where nothing is busy any more, and answers how it is used. */
export async function openLibrary(app, context) {
  const page = await context.newPage();
  const press = (name) => page.getByRole('button', { name }).first().tap();
  const rest = async () => {
    await page.waitForTimeout(700);
    await page.getByRole('status').waitFor({ state: 'hidden' });
  };
  await page.goto(pageOf(app, 101));
  for (const name of ['Thêm vào ứng dụng', 'OK']) await press(name);
  await page.goto(app);
  await page.getByRole('tab', { name: 'Lớp 3' }).tap();
  for (const name of ['Sunny Road', 'Nội dung của tôi', 'Sunny Road']) await press(name);
  await rest();
  return { page, press, rest };
}

/** An element with nothing busy above it. */
const uncovered = (element) => `body:not(:has([role=status])) ${element}`;
export const libraryTile = uncovered('[class*=_shine_]');
export const storeTile = uncovered('[class*=_sold_]');
export const notice = uncovered('main li [class*=_text_]');

/** Milliseconds from the first such event of `act` until the element has been painted. */
export async function timeUntil(page, event, element, act) {
  const time = page.evaluate(
    ([name, selector]) =>
      new Promise((resolve) => {
        let start = 0;
        let end = 0;
        let frames = 0;
        const begin = ({ timeStamp }) => {
          start = timeStamp;
        };
        addEventListener(name, begin, { capture: true, once: true });
        const look = (now) => {
          frames = start && document.querySelector(selector) ? frames + 1 : 0;
          // What is there in one frame has been painted by the next.
          if (frames === 2) end = now;
          // A card may still come up after it.
          if (frames > 2 && now - end > 1000) resolve(end - start);
          else requestAnimationFrame(look);
        };
        requestAnimationFrame(look);
      }),
    [event, element],
  );
  await act();
  return time;
}
