/*
 * Covers three kinds of app: a class CD, practice tests and a presentation. Each test starts
 * afresh and opens its own app by number, so none depends on another. Lists and tools are found in
 * the page itself, while a part of a test or a slide lies in an iframe and is reached through
 * `frameLocator`.
 */
import { expect, test } from './host';
import { openApp, start, tapInGame } from './steps';

test('a class CD plays on by itself, follows a search, and counts its tracks', async ({ page, host }) => {
  await start(page);
  await openApp(page, 112);
  // The track marked as current. The locator is evaluated at each use, so it follows the mark
  // through the whole list and through the search results.
  const current = page.locator('li [aria-current="true"]');
  await page.getByRole('button', { name: 'Phát', exact: true }).tap();
  await expect(page.getByRole('button', { name: 'Dừng' })).toBeVisible();
  // The first track has to play to its end before this one gets its turn, hence the longer limit.
  await expect(current).toContainText('The bus song', { timeout: 15_000 });

  // Written in capitals on purpose: the titles have 'song' in small letters and must be found all
  // the same.
  await page.getByPlaceholder('Tìm kiếm').fill('SONG');
  await page.getByPlaceholder('Tìm kiếm').press('Enter');
  await expect(page.getByRole('listitem')).toHaveCount(3);
  // The search shortens the list but must not lose the mark of the track that is playing.
  await expect(current).toHaveCount(1);
  await page.getByRole('button', { name: /The frog song/ }).tap();
  await expect(current).toContainText('The frog song');
  // The third result has the name of the first, and is another track.
  await expect(current).toContainText(/3\s*The bus song/, { timeout: 15_000 });

  const played = async () => {
    const requests = await host.tell<{ path: string; body: unknown }[]>('requests');
    const sent = requests.filter(({ path }) => path.endsWith('/history')).map(({ body }) => JSON.stringify(body));
    // Looks for the numbers in the text of the bodies, so it doesn't matter how they are nested or
    // spread over requests. All four tracks have to turn up.
    return [112001, 112002, 112011, 112012].every((track) => sent.some((body) => body.includes(String(track))));
  };
  await expect.poll(played).toBe(true);
});

test('practice tests lead down to a part and back, and say so when there is no network', async ({ page, context }) => {
  await start(page);
  await openApp(page, 111);
  await expect(page.getByText('New test')).toBeHidden();
  await page.getByRole('button', { name: /Test 3/ }).tap();
  await page.getByRole('button', { name: 'Speaking' }).tap();

  // The home screen below says at once that the network has gone; the part says so as well.
  const understood = page.getByRole('alertdialog').getByRole('button');
  await context.setOffline(true);
  await understood.tap();
  await page.getByRole('button', { name: 'Part 2' }).tap();
  await understood.tap();
  await context.setOffline(false);
  // The same button has to work once the network is back, without leaving the screen.
  await page.getByRole('button', { name: 'Part 2' }).tap();
  const part = page.frameLocator('iframe');
  await tapInGame(part.getByRole('button', { name: 'Hear an answer' }));
  await expect(part.getByRole('button', { name: 'Next' })).toBeVisible();
  // A position above 0 shows that the sound really runs, which a pressed button alone wouldn't.
  const heard = () =>
    part
      .locator('audio')
      .first()
      .evaluate((sound: HTMLAudioElement) => sound.currentTime);
  await expect.poll(heard).toBeGreaterThan(0);

  // Each Back goes up one level: from the part to the test, where 'Speaking' is still chosen, and
  // from there to the list of tests.
  await page.keyboard.press('Escape');
  await expect(page.getByRole('button', { name: 'Speaking' })).toHaveAttribute('aria-pressed', 'true');
  await page.keyboard.press('Escape');
  await expect(page.getByRole('button', { name: /Test 5/ })).toBeVisible();
});

test('a presentation turns its slides, and is drawn on', async ({ page }) => {
  await start(page);
  await openApp(page, 113);
  const slides = page.frameLocator('iframe');
  await tapInGame(slides.getByRole('button', { name: 'Next slide' }));
  // Without `exact` any heading with an 'a' in it would do.
  await expect(slides.getByRole('heading', { name: 'a', exact: true })).toBeVisible();
  await page.getByRole('button', { name: 'Công cụ' }).tap();
  const pen = page.getByRole('button', { name: 'Vẽ', exact: true });
  await pen.tap();
  await expect(pen).toHaveAttribute('aria-pressed', 'true');
  // What is chosen for a shape leaves the shape chosen, and so does a clear page.
  const frame = page.getByRole('button', { name: 'Khung vuông' });
  await frame.tap();
  const color = page.getByRole('button', { name: 'Màu', exact: true });
  await color.tap();
  await page.getByRole('button', { name: 'Xoá tất cả' }).tap();
  await expect(frame).toHaveAttribute('aria-pressed', 'true');
  await color.tap();
  await page.getByRole('button', { name: '#E8392D' }).tap();
  // The computed style gives the color in decimal: E8 is 14 × 16 + 8 = 232, 39 is 57 and 2D is 45.
  await expect(color).toHaveCSS('background-color', 'rgb(232, 57, 45)');
  await expect(frame).toHaveAttribute('aria-pressed', 'true');
  // The tools take no two presses within a second.
  await expect(async () => {
    await page.getByRole('button', { name: 'Quay lại' }).tap();
    // The short limit lets a round fail quickly if the press was not taken, and the next round
    // presses again.
    await expect(page.locator('iframe')).toHaveCount(0, { timeout: 500 });
  }).toPass();
});
