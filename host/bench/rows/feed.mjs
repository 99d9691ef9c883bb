import { pageOf } from './apps.mjs';

const phoneNumber = '0912345678';

/** Signs a pupil in, and answers what opens her class with this many posts. */
async function signIn({ browser, app, control, phone }, count) {
  const page = await (await browser.newContext(phone)).newPage();
  const press = (name) => page.getByRole('button', { name, exact: true }).first().tap();
  const openClass = async () => {
    const answer = page.waitForResponse((response) => response.url().endsWith('/postcourse') && response.status() === 200);
    await page.goto(pageOf(app, 116));
    return (await answer).json();
  };
  await page.goto(app);
  await page.getByRole('tab', { name: 'Lớp 3' }).tap();
  for (const name of ['Sunny Road', 'Tôi', 'Đăng nhập']) await press(name);
  await page.getByRole('textbox', { name: 'Nhập số điện thoại tại đây!' }).fill(phoneNumber);
  await press('Tiếp tục');
  await page.getByText('Vui lòng nhập mã xác minh').waitFor();
  const { code } = await (await control(`codes?phone=${phoneNumber}`)).json();
  await page.getByRole('textbox', { name: 'Mã xác minh' }).fill(code);
  await page.getByRole('heading', { name: 'Nguyễn Minh Anh' }).waitFor();

  const { data } = await openClass();
  const posts = Array.from({ length: count }, (_, index) => ({ ...data[index % data.length], Id: 9000 + index }));
  const openFeed = async () => {
    await control('rules', [{ path: '/postcourse', method: 'POST', body: { code: 1, data: posts } }]);
    await openClass();
    await page.getByRole('article').nth(1).waitFor();
    await control('rules', []);
    // The start of the app itself is over by then.
    await page.waitForTimeout(4000);
  };
  return { page, openFeed };
}

/** Scrolls the feed to its end, and answers the longest time between two frames. */
const scrollThrough = (page) =>
  page.evaluate(async () => {
    let list = document.querySelector('article');
    while (getComputedStyle(list).overflowY !== 'auto') list = list.parentElement;
    const frame = () => new Promise(requestAnimationFrame);
    let longest = 0;
    let last = await frame();
    // The end is where nothing moves any more for a second.
    for (let resting = 0; resting < 60; ) {
      const before = list.scrollTop;
      list.scrollTop += 30;
      resting = list.scrollTop === before ? resting + 1 : 0;
      const now = await frame();
      longest = Math.max(longest, now - last);
      last = now;
    }
    return longest;
  });

export const feed = {
  name: 'Class: scrolling through 100 posts, 4 times slowed, longest frame',
  unit: 'ms',
  // Five frames. The same version takes three to eight, from run to run.
  limit: { most: 84 },
  measure: async (bench) => {
    const { page, openFeed } = await signIn(bench, 100);
    const browser = await page.context().newCDPSession(page);
    // Other programs hold up single frames too, but hardly the same ones in every run.
    const longestFrame = async (open) => {
      let least = Number.POSITIVE_INFINITY;
      for (let run = 0; run < 3; run++) {
        await open();
        await browser.send('Emulation.setCPUThrottlingRate', { rate: 4 });
        least = Math.min(least, await scrollThrough(page));
        await browser.send('Emulation.setCPUThrottlingRate', { rate: 1 });
      }
      return least;
    };
    const value = await longestFrame(openFeed);
    const boxes = '<article style="height: 500px"></article>'.repeat(100);
    const plain = await longestFrame(() => page.setContent(`<div style="height: 100vh; overflow: auto">${boxes}</div>`));
    await page.context().close();
    return { value, beside: { name: 'empty boxes', value: plain } };
  },
};
