const link = 'verizizaziriv://AppDetail?IdGrade=3&IdSubject=1&IdSeries=31&IdTheme=518';

/** Opens a part of a lesson of Vok on a new device. */
async function openLesson({ browser, app, phone }, topic, part) {
  const page = await (await browser.newContext(phone)).newPage();
  const press = (name) => page.getByRole('button', { name, exact: true }).first().tap();
  await page.goto(`${app}/?link=${encodeURIComponent(link)}`);
  for (const name of ['Thêm vào ứng dụng', 'OK', 'Xem ngay']) await press(name);
  await page.getByRole('button', { name: topic }).first().tap();
  for (const name of ['Start', part]) await press(name);
  return { page, press };
}

/** Lets the film of a lesson pass the beginning of each line again and again; answers how many milliseconds late each was lit. */
async function watchFilm(bench, rounds) {
  const { page, press } = await openLesson(bench, 'The Journey Home', 'Video');
  const subtitles = page.waitForResponse(/subtitles/).then((answer) => answer.json());
  for (const name of ['Next', 'Watch']) await press(name);
  const lines = (await subtitles).scriptEn.flat();
  await page.locator('video[src*="/Vok/"]').waitFor();
  const late = await page.evaluate(
    async ([spoken, count]) => {
      const film = document.querySelector('video[src*="/Vok/"]');
      const isLit = (text) => [...document.querySelectorAll('[aria-current]')].some((line) => line.textContent.trim() === text);
      const times = [];
      for (let round = 0; round < count; round++) {
        for (const { startTime, sub } of spoken) {
          film.currentTime = startTime - 0.3;
          await new Promise((resolve) => film.addEventListener('seeked', resolve, { once: true }));
          while (isLit(sub)) await new Promise(requestAnimationFrame);
          await new Promise((resolve) => {
            const observer = new MutationObserver(() => {
              if (!isLit(sub)) return;
              observer.disconnect();
              resolve();
            });
            observer.observe(document, { subtree: true, attributeFilter: ['aria-current'] });
          });
          times.push(1000 * (film.currentTime - startTime));
        }
      }
      return times;
    },
    [lines, rounds],
  );
  await page.context().close();
  return late.map(Math.abs).sort((a, b) => a - b);
}

export const litLines = {
  name: "Vok: 95 of 100 lines light up beside the film's clock within",
  unit: 'ms',
  limit: { most: 100 },
  measure: async (bench) => {
    const late = await watchFilm(bench, 25);
    return { value: late[Math.ceil(late.length * 0.95) - 1] };
  },
};

/** Moves a finger to and fro on a slow phone; answers how long 95 of 100 frames take at most meanwhile. */
async function followFinger(page, { x, y }) {
  const phone = await page.context().newCDPSession(page);
  await phone.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  const touch = (type, ...touchPoints) => phone.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', { x, y });
  // What lies in a list that scrolls is lifted by a finger that rests.
  await page.waitForTimeout(500);
  let isOver = false;
  const watched = page
    .evaluate(async () => {
      const nextFrame = () => new Promise(requestAnimationFrame);
      const times = [];
      let last = await nextFrame();
      for (const begin = last; last < begin + 3000; ) {
        const now = await nextFrame();
        times.push(now - last);
        last = now;
      }
      return times;
    })
    .finally(() => {
      isOver = true;
    });
  for (let step = 0; !isOver; step++) await touch('touchMove', { x: x - 100 * Math.sin(step / 20), y });
  await touch('touchEnd');
  const times = (await watched).sort((a, b) => a - b);
  return times[Math.ceil(times.length * 0.95) - 1];
}

const middleOf = async (element) => {
  const { x, y, width, height } = await element.boundingBox();
  return { x: x + width / 2, y: y + height / 2 };
};

const fingerRow = (thing, open) => ({
  name: `Vok: frames while ${thing} follows a finger, 4 times slower`,
  unit: 'ms',
  limit: { times: 2 },
  measure: async (bench) => {
    const { page, element } = await open(bench);
    const at = await middleOf(element);
    const value = await followFinger(page, at);
    await page.goto('data:text/html,<body style="touch-action: none">');
    const empty = await followFinger(page, at);
    await page.context().close();
    return { value, beside: { name: 'on an empty page', value: empty } };
  },
});

export const flashcard = fingerRow('a flashcard', async (bench) => {
  const { page } = await openLesson(bench, 'At the market', 'Learn Vocabulary');
  return { page, element: page.getByRole('article').first().locator('img') };
});

export const draggedPiece = fingerRow('a dragged piece', async (bench) => {
  const { page, press } = await openLesson(bench, 'A school day', 'Video');
  await press('Next');
  return { page, element: page.locator('[data-piece]').last() };
});
