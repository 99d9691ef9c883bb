/*
 * Opens a course while its server refuses the sign-in, then while it fails, and at last when it
 * answers again. At each turn the pupil must see a message and have a way on.
 */
import { expect, test } from './host';
import { declineRatings, openApp, start } from './steps';

const signIn = '/login';

test('A course opens, whatever its server says: there is always a word and a way on', async ({ page, host }) => {
  const asked: string[] = [];
  page.on('request', (request) => asked.push(new URL(request.url()).pathname));
  // Picks the scripts of the hosted apps out of the requests noted so far. The store must start
  // without them; they come when a course is opened.
  const ofHosted = () => asked.filter((path) => /\/assets\/(vok|practicetest)-/.test(path));
  await start(page);
  expect(ofHosted()).toEqual([]);

  await host.tell('rules', [{ path: signIn, body: { status: 401, message: 'Who are you?' } }]);
  await openApp(page, 518);
  await expect(page.getByText('Who are you?')).toBeVisible();
  expect(ofHosted()).not.toEqual([]);

  await host.tell('rules', [{ path: signIn, status: 500 }]);
  const again = page.getByRole('button', { name: 'Try again' });
  await again.tap();
  await expect(page.getByText('Oops! No internet connection.')).toBeVisible();

  // Back leaves the app, past the message too.
  await page.keyboard.press('Escape');
  await expect(page.getByRole('button', { name: 'Xem ngay' })).toBeVisible();
  await host.tell('rules', []);
  await declineRatings(page);
  await page.getByRole('button', { name: 'Xem ngay' }).tap();
  await expect(page.getByRole('tab', { name: 'Video Lessons' })).toBeVisible();
});
