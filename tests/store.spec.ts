/*
 * Checks what the store, the search and the library show while the server answers late, refuses or
 * says nothing useful. The tests hand the host a list of rules that pick requests by path and
 * delay, refuse or replace the answer, and an empty list lets the server answer normally again. A
 * rule has to be set before the tap or reload whose request it should meet. Where an answer was
 * given up, the test waits until it has come after all, since a check made earlier would pass
 * without proving anything.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './host';
import { chooseSeries, follow, pullDown, start, untilTouchable } from './steps';

/**
 * Searches inside the navigation, so that something of the same name in the page is not taken for
 * the tab.
 */
const tab = (page: Page, name: string) => page.getByRole('navigation').getByRole('button', { name });

test('a new device chooses its series, and finds it again after a restart', async ({ page, host }) => {
  await page.goto('/');
  const notice = page.getByRole('alertdialog');
  // Also closes the notice, so the page is free for the next step. The tap fails if the notice has
  // more than one button.
  const say = async (text: string) => {
    await expect(notice).toContainText(text);
    await notice.getByRole('button').tap();
  };
  // Going back without a choice is answered with a request to choose.
  await page.getByRole('button', { name: 'Quay lại' }).tap();
  await say('Vui lòng chọn');
  // An answer that arrives in good order but carries the code 0 has to count as a failure. It is
  // used up after one request, so the second tap on the same series succeeds without new rules.
  await host.tell('rules', [{ path: 'setseriesusagehistory', body: { code: 0 }, times: 1 }]);
  await chooseSeries(page);
  await say('Đã có lỗi xãy ra! Vui lòng thử lại!');
  // A press soon after another one counts as an accident.
  await page.waitForTimeout(800);
  await page.getByRole('button', { name: 'Sunny Road' }).tap();
  await expect(page.getByRole('heading', { name: 'Vừa chơi vừa học' })).toBeVisible();

  // Leaves time to give up the wait after about two seconds and open the filter while the store is
  // still on its way.
  await host.tell('rules', [{ path: '/series/31', delay: 4000 }]);
  await page.reload();
  await expect(page.getByRole('status')).toBeVisible();
  // A card takes no Back earlier.
  await page.waitForTimeout(2000);
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Chọn bộ sách' }).tap();
  const grade = page.getByRole('tab', { name: 'Lớp 3' });
  await expect(grade).toBeVisible();
  // The open filter covers the heading, so it is looked for among hidden elements too. Once it is
  // attached the late store has come, and the next check can tell whether the filter survived
  // that.
  const store = page.getByRole('heading', { name: 'Sunny Road', includeHidden: true });
  await expect(store).toBeAttached();
  await expect(grade, 'what comes late leaves the filter open').toBeVisible();
  // Closes the filter without a choice, which uncovers the store that loaded below it.
  await page.keyboard.press('Escape');
  await expect(store).toBeVisible();
  await page.getByRole('button', { name: 'Xem tất cả: Sách' }).tap();
  await expect(page.getByRole('tab', { name: 'Sách' })).toHaveAttribute('aria-selected', 'true');
  await page.keyboard.press('Escape');
  await expect(page.getByRole('heading', { name: 'Vừa chơi vừa học' })).toBeVisible();

  await page.getByRole('button', { name: 'Chọn bộ sách' }).tap();
  await page.getByRole('button', { name: 'Story Corner' }).tap();
  await expect(page.getByRole('button', { name: /Chiếc thuyền nhỏ/ }).first()).toBeVisible();
});

test('what was given up changes nothing: neither a chosen series, nor a link to one, nor a store that was pulled down', async ({
  page,
  host,
  context,
}) => {
  await page.goto('/');
  await chooseSeries(page);
  const shown = (name: string) => expect(page.getByRole('heading', { name, exact: true })).toBeVisible();
  // Needs a rule that delays by clearly more than the 2000 ms waited here, or the card is gone
  // before Escape is pressed. The shortest in use is 3000, which leaves about a second.
  const giveUp = async () => {
    await expect(page.getByRole('status')).toBeVisible();
    // A card takes no Back earlier.
    await page.waitForTimeout(2000);
    await page.keyboard.press('Escape');
  };
  await shown('Sunny Road');
  await page.getByRole('button', { name: 'Chọn bộ sách' }).tap();
  await host.tell('rules', [{ path: 'setseriesusagehistory', delay: 5000, times: 1 }]);
  // Listens before the tap, as a request sent earlier would be missed. The request is kept so that
  // its answer can be awaited long after the wait for it was given up.
  const given = page.waitForRequest(/setseriesusagehistory/);
  await page.getByRole('button', { name: 'Bright Steps' }).tap();
  await giveUp();
  await page.getByRole('button', { name: 'Little Stars' }).tap();
  await shown('Little Stars');
  await page.getByRole('button', { name: 'Tìm kiếm' }).tap();
  // Once the late answer is in and the app has had half a second to act on it, the search must
  // still be open.
  await (await given).response();
  await page.waitForTimeout(500);
  await expect(page.getByRole('searchbox')).toBeVisible();
  const slow = { path: 'setseriesusagehistory', delay: 3000, times: 1 };
  // Inside this test the name stands for a second page and hides the function above.
  const tab = await context.newPage();
  const chooseOther = () => page.getByRole('button', { name: 'Bright Steps' }).tap();
  // Three ways to ask for another series: a choice that is slow to be recorded, one whose store is
  // slow to come, and a link opened in the second tab. The link too has to send its request from
  // the first page, because that is where the request is awaited and the wait given up.
  for (const [ask, rule] of [
    [chooseOther, slow],
    [chooseOther, { path: '/series/32', delay: 6000 }],
    [() => follow(tab, 'AppStore?Grade=3&Subject=1&Series=32'), slow],
  ] as const) {
    // The server heard of it last.
    await page.reload();
    await shown('Little Stars');
    await page.getByRole('button', { name: 'Chọn bộ sách' }).tap();
    // Set after the reload, so the start itself is not slowed and a rule for one use is left for
    // the request of this round.
    await host.tell('rules', [rule]);
    const given = page.waitForRequest(/setseriesusagehistory/);
    await ask();
    await giveUp();
    // Perhaps below the filter.
    await expect(page.getByRole('heading', { name: 'Little Stars', exact: true, includeHidden: true })).toBeAttached();
    await (await given).response();
    await page.waitForTimeout(500);
  }
  await tab.close();
  await page.reload();
  await shown('Little Stars');

  // Late and refused at once: the failure arrives after the wait for it was given up, and must not
  // take the store away.
  await host.tell('rules', [{ path: 'getseriesusagehistory', delay: 5000, status: 500 }]);
  const failed = page.waitForResponse(/getseriesusagehistory/);
  // The pull is made of raw touches, which don't wait for an element to be ready as Playwright's
  // own tap does.
  await untilTouchable(page.getByText('Chào buổi sáng, cú mèo!'));
  await pullDown(page);
  await giveUp();
  await expect(page.getByRole('status')).toBeHidden();
  await failed;
  await page.waitForTimeout(500);
  await shown('Little Stars');
});

test('a refused answer takes no apps away, and is no empty series', async ({ page, host }) => {
  await start(page);
  const games = page.getByRole('heading', { name: 'Vừa chơi vừa học' });
  const message = page.getByRole('alertdialog');
  // Refuses one of two answers at a time. Either refusal has to bring the message and leave the
  // heading and the games standing.
  for (const path of ['/series/31', 'getseriesusagehistory']) {
    await host.tell('rules', [{ path, status: 500 }]);
    await untilTouchable(games);
    await pullDown(page);
    await expect(message).toContainText('Có lỗi xảy ra');
    await message.getByRole('button').tap();
    await expect(page.getByRole('heading', { name: 'Sunny Road', exact: true })).toBeVisible();
    await expect(games).toBeVisible();
  }

  await host.tell('rules', [{ path: '/series/32', status: 500 }]);
  await page.getByRole('button', { name: 'Chọn bộ sách' }).tap();
  await page.getByRole('button', { name: 'Bright Steps' }).tap();
  const tryAgain = page.getByRole('button', { name: 'Thử lại' });
  await expect(tryAgain).toBeVisible();
  // The games of the series before must not stay under a choice that failed. The text is shown if
  // the check fails.
  await expect(games, 'of another series').toBeHidden();
  await host.tell('rules', []);
  await tryAgain.tap();
  await expect(page.getByRole('heading', { name: 'Bright Steps' })).toBeVisible();
  await expect(tryAgain).toBeHidden();
});

test('a library whose answer is late or missing is not called empty', async ({ page, host }) => {
  await start(page);
  await page.getByRole('button', { name: /Phim khoa học ngắn/ }).tap();
  // Set once the app's page is open. The 7000 ms outlast the two seconds before Escape, so the
  // library is left without its answer.
  await host.tell('rules', [{ path: 'my-app', delay: 7000 }]);
  await page.getByRole('button', { name: 'Thêm vào ứng dụng' }).tap();
  await page.getByRole('alertdialog').getByRole('button').tap();
  await page.keyboard.press('Escape');
  await tab(page, 'Nội dung của tôi').tap();
  await expect(page.getByRole('status')).toBeVisible();
  // A card takes no Back earlier.
  await page.waitForTimeout(2000);
  await page.keyboard.press('Escape');
  await expect(page.getByRole('button', { name: 'Thử lại' })).toBeVisible();
  // What was just added is listed beside the button for another try, although the wait for the
  // server was given up.
  await expect(page.getByRole('button', { name: /Phim khoa học ngắn/ })).toBeVisible();
});

test('nobody is asked to choose out of nothing', async ({ page, host }) => {
  // Holds for all such requests until another list replaces it, as it names no number of times.
  const silence = [{ path: 'api/store/grades', status: 500 }];
  await host.tell('rules', silence);
  await page.goto('/');
  const tryAgain = page.getByRole('button', { name: 'Thử lại' });
  await expect(tryAgain).toBeVisible();
  await host.tell('rules', []);
  await tryAgain.tap();
  await chooseSeries(page);
  await expect(page.getByRole('heading', { name: 'Vừa chơi vừa học' })).toBeVisible();

  await host.tell('rules', silence);
  const openFilter = () => page.getByRole('button', { name: 'Chọn bộ sách' }).tap();
  await openFilter();
  // With no grades to offer, the filter gives way to a message.
  await page.getByRole('alertdialog').getByRole('button').tap();
  await host.tell('rules', []);
  // A press soon after another one counts as an accident.
  await page.waitForTimeout(800);
  await openFilter();
  await expect(page.getByRole('tab', { name: 'Lớp 3' })).toBeVisible();
});

test('search finds names with and without accents, and remembers what was searched', async ({ page, host }) => {
  await page.goto('/');
  await chooseSeries(page);
  await page.getByRole('button', { name: 'Tìm kiếm' }).tap();
  const field = page.getByRole('searchbox');
  const found = page.getByRole('search').getByRole('button', { name: /Khu vườn từ vựng/ });
  // Meets the search for "slow" alone; the ones after it are answered at once.
  await host.tell('rules', [{ path: 'themes/search', delay: 3000, times: 1 }]);
  // Searches share a path, so this one is told apart by the text it posts.
  const late = page.waitForResponse((response) => Boolean(response.request().postData()?.includes('slow')));
  await field.fill('slow');
  await field.press('Enter');
  // Between two limits: a card takes no Back in its first two seconds, and the answer comes after
  // three.
  await page.waitForTimeout(2100);
  await page.keyboard.press('Escape');
  // The second text lacks the accents and differs in case, yet has to find the same name.
  for (const text of ['vườn', 'KHU VUON']) {
    await field.fill(text);
    await field.press('Enter');
    await expect(found).toBeVisible();
  }
  // What was given up changes nothing when it comes.
  await late;
  // Gives the app time to act on the late answer, which could otherwise replace the result after
  // the check.
  await page.waitForTimeout(200);
  await expect(found).toBeVisible();
  // Empties the result, so that finding the app again below is the work of the remembered search.
  await field.fill('xyz');
  await field.press('Enter');
  const nothing = page.getByRole('search').getByText('Không tìm thấy kết quả phù hợp!');
  await expect(nothing).toBeVisible();
  // Typed in small letters, it still has to offer the search remembered in capitals.
  await field.fill('vuon');
  await page.getByRole('button', { name: 'KHU VUON' }).tap();
  await expect(field).toHaveValue('KHU VUON');
  await expect(found).toBeVisible();
  // A refused search brings a message and leaves the earlier result, which can still be opened.
  await host.tell('rules', [{ path: 'themes/search', status: 500 }]);
  await field.press('Enter');
  await page.getByRole('alertdialog').getByRole('button').tap();
  await found.tap();
  await expect(page.getByRole('heading', { name: 'Khu vườn từ vựng' })).toBeVisible();
});

test('the library shows the same apps without network', async ({ page, context }) => {
  await page.goto('/');
  await chooseSeries(page);
  await page.getByRole('button', { name: /Phim khoa học ngắn/ }).tap();
  await page.getByRole('button', { name: 'Thêm vào ứng dụng' }).tap();
  await page.getByRole('alertdialog').getByRole('button').tap();
  await page.keyboard.press('Escape');
  await tab(page, 'Nội dung của tôi').tap();
  await page.getByRole('button', { name: 'Sunny Road' }).tap();
  // The progress is part of the button's name, so the same locator also proves after the reload
  // that the 50% was kept on the device.
  const clips = page.getByRole('button', { name: /50% *Phim khoa học ngắn/ });
  await expect(clips).toBeVisible();

  await context.setOffline(true);
  await page.reload();
  await expect(clips).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Sunny Road' })).toBeVisible();
  // The list is there without network, but opening this app is answered with a message.
  await clips.tap();
  await expect(page.getByRole('alertdialog')).toContainText('Vui lòng kiểm tra kết nối mạng');
});
