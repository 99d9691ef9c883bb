/** Moves a finger to and fro on a slow phone; answers how long the frames take meanwhile, the shortest first. */
async function timeFrames(page, { x, y }) {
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
  await phone.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  return (await watched).sort((a, b) => a - b);
}

/** What 95 of 100 frames take at most. */
async function followFinger(page, at) {
  const times = await timeFrames(page, at);
  return times[Math.ceil(times.length * 0.95) - 1];
}

/** Other programs hold up single frames too, but hardly in every run. */
export async function longestFrame(page, element) {
  const at = await middleOf(element);
  const runs = [];
  for (let run = 0; run < 3; run++) runs.push((await timeFrames(page, at)).at(-1));
  return Math.min(...runs);
}

const middleOf = async (element) => {
  const { x, y, width, height } = await element.boundingBox();
  return { x: x + width / 2, y: y + height / 2 };
};

/** `name` says what is moved, and where. */
export const fingerRow = (name, open) => ({
  name: `${name} follows a finger, 4 times slower`,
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
