import { createHash } from 'node:crypto';
import type { CDPSession, Page } from '@playwright/test';
import { expect, test } from './host';
import { declineRatings, openApp, press, tapInGame } from './steps';

type Point = [x: number, y: number];

const game = (page: Page) => page.frameLocator('iframe[src*="remote"]');
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

/** Opens the lesson "Harvest day" of the content app, and turns the phone as its pages want it. */
async function openLesson(page: Page) {
  await page.setViewportSize({ width: 412, height: 892 });
  await openApp(page, 102);
  await button(page, /In the garden/).tap();
  await button(page, /Harvest day/).tap();
  await expect(game(page).getByText('Pick the fruit')).toBeVisible();
  await page.setViewportSize({ width: 892, height: 412 });
  await button(page, 'Công cụ').tap();
}

const touchEvents = { start: 'touchStart', move: 'touchMove', end: 'touchEnd' } as const;
const mouseEvents = { start: 'mousePressed', move: 'mouseMoved', end: 'mouseReleased' } as const;

/** Goes over the page with a finger, a pen or a mouse. */
async function draw(browser: CDPSession, by: 'finger' | 'pen' | 'mouse', from: Point, to: Point) {
  const send = (step: keyof typeof touchEvents, part: number) => {
    const at = { x: from[0] + (to[0] - from[0]) * part, y: from[1] + (to[1] - from[1]) * part };
    if (by === 'finger') {
      return browser.send('Input.dispatchTouchEvent', { type: touchEvents[step], touchPoints: step === 'end' ? [] : [at] });
    }
    const mouse = { type: mouseEvents[step], button: 'left', buttons: 1, clickCount: 1, pointerType: by } as const;
    return browser.send('Input.dispatchMouseEvent', { ...mouse, ...at });
  };
  await send('start', 0);
  for (let step = 1; step <= 10; step++) await send('move', step / 10);
  await send('end', 1);
}

test('what is drawn on an activity can be undone, survives a restart, and leaves the game alone', async ({ page, context }) => {
  const browser = await context.newCDPSession(page);
  await declineRatings(page);
  /** Small pieces of the page, each known by what it shows. */
  const look = async (...places: Point[]) => {
    const pieces: string[] = [];
    for (const [x, y] of places) {
      const picture = await page.screenshot({ clip: { x: x - 1, y: y - 1, width: 3, height: 3 } });
      pieces.push(createHash('md5').update(picture).digest('hex').slice(0, 6));
    }
    return pieces;
  };
  const lines: Point[] = [
    [300, 30],
    [300, 50],
    [300, 70],
  ];
  const box: Point = [560, 60];
  const all = [...lines, box];

  await openLesson(page);
  const blank = await look(...all);
  await press(page, 'Vẽ');
  for (const [index, by] of (['finger', 'pen', 'mouse'] as const).entries()) {
    const [x, y] = lines[index] as Point;
    await draw(browser, by, [x - 80, y], [x + 80, y]);
  }
  await press(page, 'Hình khối');
  await draw(browser, 'finger', [600, 90], [520, 30]);
  const full = await look(...all);
  for (const [index, piece] of full.entries()) expect(piece).not.toBe(blank[index]);

  // The eraser wipes the lines where it goes, and takes the whole shape.
  await press(page, 'Vẽ');
  await press(page, 'Tẩy');
  await draw(browser, 'finger', [300, 20], [300, 80]);
  await draw(browser, 'finger', [500, 60], [540, 60]);
  expect(await look(...all)).toEqual(blank);
  // The second stroke takes two steps: what it wiped, then the shape.
  for (let step = 1; step <= 3; step++) await button(page, 'Hoàn tác').tap();
  expect(await look(...all)).toEqual(full);
  await button(page, 'Làm lại').tap();

  // Another start: the drawing is there, and so is what can be done with it.
  await openLesson(page);
  const wiped = [...blank.slice(0, 3), full[3]];
  await expect.poll(() => look(...all)).toEqual(wiped);
  await press(page, 'Vẽ');
  await press(page, 'Hoàn tác');
  expect(await look(...all)).toEqual(full);
  await press(page, 'Đóng công cụ');

  // Now touches reach the page below. Its game has a drawing of its own.
  const openGame = async () => {
    await tapInGame(game(page).getByText('Pick the fruit'));
    await expect(game(page).getByRole('button', { name: 'mango', exact: true })).toBeVisible();
  };
  await openGame();
  await press(page, 'Vẽ');
  await draw(browser, 'pen', [220, 50], [380, 50]);
  const own = await look(...all);
  expect(own.filter((piece) => piece === full[1])).toHaveLength(1);
  await press(page, 'Đóng công cụ');
  await page.keyboard.press('Escape');
  await expect(game(page).getByText('Pick the fruit')).toBeVisible();
  await expect.poll(() => look(...all)).toEqual(full);
  await openGame();
  await expect.poll(() => look(...all)).toEqual(own);
});
