/*
 * Plays pupils in a real browser against a test host, mostly inside one class: its feed, homework,
 * reports and media. A test signs in through `startAs`, opens the class or an app, and then works
 * by roles and visible names. `host.tell` steers the other side: 'rules' delay, fail or replace
 * answers, 'push' sends a notice, and 'requests' returns what has arrived. The steps of a test
 * build on one another, as drafts, rules and open screens carry over from one to the next.
 */
import type { Locator, Page, Route } from '@playwright/test';
import { expect, test } from './host';
import { follow, linkTo, openApp, play, pullDown, startAs, tapNotice, tapTwice } from './steps';

const classOf3A = 116;
/**
 * A locator is looked up anew at each use, so a post kept in a constant is still found after a
 * search or a reload has drawn the feed again.
 */
const post = (page: Page, text: string) => page.getByRole('article').filter({ hasText: text }).first();
const tab = (page: Page, name: string) => page.getByRole('navigation').getByRole('button', { name });
/**
 * Without `exact`, Playwright takes a name as a part of the label and ignores case, so a short one
 * such as 'Thích' could match longer labels too.
 */
const button = (page: Page | Locator, name: string) => page.getByRole('button', { name, exact: true });
const message = (page: Page) => page.getByRole('alertdialog');
/**
 * Waits for the notice about the missing network before it taps, so it fails where that notice
 * doesn't come. The notice must have a single button, since a tap on two matches is an error.
 */
const accept = async (page: Page) => {
  await expect(message(page)).toContainText('Bạn đang ngoại tuyến');
  await message(page).getByRole('button').tap();
};
/** The field for a comment comes once its place is touched. */
const openField = async (post: Locator) => {
  await button(post, 'Viết bình luận...').tap();
  return post.getByRole('textbox');
};
/**
 * Passes as soon as no status card is visible, which is also true before one has appeared. It
 * tells that loading is over only after a step that shows loading has begun.
 */
const rested = (page: Page) => expect(page.getByRole('status')).toBeHidden();

async function openClass(page: Page, id = classOf3A) {
  await follow(page, linkTo(id));
  // The tab comes first: without it, `rested` could pass before the class has even started to
  // open.
  await expect(tab(page, 'Bảng tin')).toBeVisible();
  await rested(page);
}

test('what one pupil writes and feels under a post, another one finds when she pulls the feed down', async ({
  page,
  browser,
  baseURL,
  host,
}) => {
  await startAs(page, host, '0912345678', 'Nguyễn Minh Anh');
  await openClass(page);
  // A context of its own has its own storage, so both pupils stay signed in side by side.
  const other = await (await browser.newContext({ baseURL, hasTouch: true, isMobile: true, locale: 'vi-VN' })).newPage();
  await startAs(other, host, '0901234567', 'Trần Gia Bảo');
  await openClass(other);

  const beans = post(page, 'trồng đậu');
  const like = button(beans, 'Thích');
  await like.press('Enter');
  await expect(beans.getByRole('menuitem', { name: 'Yêu thích' })).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(like, 'only the row of faces has closed').toBeFocused();
  await page.waitForTimeout(700);
  // A double tap has to count as one. A second reaction of the same kind would take the first
  // back, and the line about the pupil and 2 others would not appear.
  await tapTwice(like);
  await tapTwice(beans.getByRole('menuitem', { name: 'Wow' }));
  await expect(beans.getByText('Bạn và 2 người khác')).toBeVisible();
  const field = await openField(beans);
  await field.fill('Đậu của em');
  // Fetching before aborting is the point: the server gets the comment and stores it, while the
  // page sees a broken connection. Aborting alone would test a request that never arrived.
  const loseAnswer = async (route: Route) => {
    await route.fetch();
    await route.abort();
  };
  // Two losses cover the two presses of Enter below; the tap on 'Gửi' after them is the third
  // attempt and gets its answer.
  await page.route('**/addcomment', loseAnswer, { times: 2 });
  await field.press('Enter');
  // The button can be used again once the failed attempt is over. Going on earlier would change
  // the text while it is still being sent.
  await expect(button(beans, 'Gửi')).toBeEnabled();
  // The comment has arrived, though the pupil sees nothing of it. What he makes of it takes its place, and is there once.
  await field.fill('Đậu của em & của Bảo: 1 + 1 lá');
  await field.press('Enter');
  // The text is matched as a part, so the first wording, 'Đậu của em', would be counted beside the
  // longer one if both were kept.
  await expect(beans.getByText('Đậu của em')).toHaveCount(1);
  await button(beans, 'Gửi').tap();
  await expect(field).toHaveValue('');
  await expect(beans.getByText('Đậu của em')).toHaveText('Đậu của em & của Bảo: 1 + 1 lá');

  await beans.getByRole('button', { name: 'Chỉnh sửa' }).tap();
  const editor = page.getByRole('dialog', { name: 'Chỉnh sửa' });
  // Escape leaves the field first; a hasty second one closes neither the editor nor the class below it.
  await expect(editor.getByRole('textbox')).toBeFocused();
  await page.keyboard.press('Escape');
  await page.keyboard.press('Escape');
  await page.waitForTimeout(1000);
  await expect(editor).toBeVisible();
  await editor.getByRole('textbox').fill('Nháp');
  // On the way to "Cancel" nothing is sent.
  await page.keyboard.press('Tab');
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expect(editor).toBeHidden();
  // The old wording is still there, so the draft 'Nháp' went away with the editor.
  await expect(beans.getByText('1 + 1 lá')).toBeVisible();
  await beans.getByRole('button', { name: 'Chỉnh sửa' }).tap();
  await editor.getByRole('textbox').fill('Đậu của em có 3 lá');
  await editor.getByRole('button', { name: 'Cập nhật' }).tap();
  await expect(editor).toBeHidden();
  await expect(beans.getByText('có 3 lá')).toBeVisible();

  await pullDown(other);
  await rested(other);
  const seen = post(other, 'trồng đậu');
  await expect(seen.getByText('có 3 lá')).toBeVisible();
  await seen.getByRole('button', { name: /người khác/ }).tap();
  await expect(other.getByRole('dialog').getByText('Nguyễn Minh Anh')).toBeVisible();
  const sent = await host.tell<{ path: string }[]>('requests');
  // Two attempts with a lost answer and one that came through make 3. A double sending would raise
  // the number, and so would an edit sent to the same path.
  expect(sent.filter(({ path }) => path.endsWith('/addcomment'))).toHaveLength(3);
  await other.context().close();
});

test('a homework is announced, opens at its lesson, and counts when the pupil comes back', async ({ page, host }) => {
  await startAs(page, host, '0912345678', 'Nguyễn Minh Anh');
  await openClass(page);
  await tab(page, 'Báo cáo').tap();
  await expect(page.getByText('1/ Trần Gia Bảo')).toBeVisible();
  await tab(page, 'Bảng tin').tap();
  // Neither the title nor the empty body holds the sentence expected below, so the app has to make
  // it from the data.
  await host.tell('push', { title: 'Bài tập', body: '', data: { Id: '9005', TypeReference: '12', IdReference: '5003' } });
  const notice = page.getByRole('dialog');
  await expect(notice).toContainText('Giáo viên đã giao bài tập cho bạn');
  await notice.getByRole('button', { name: 'Đóng' }).tap();

  // The film is started for the check further down that nothing plays below a lesson; without it,
  // that check would prove nothing.
  await button(post(page, 'Năm đoạn phim'), 'Phát').tap();
  await tab(page, 'Bài tập').tap();
  const homework = page.getByRole('button', { name: /THEME 1.*1A/ });
  await expect(homework).toContainText('0%');
  // The answer arrives with a code but with `data` null. The app has to show an error then instead
  // of opening an empty lesson.
  await host.tell('rules', [{ path: '/grades/subjects/themes', body: { code: 1, data: null } }]);
  await homework.tap();
  await expect(message(page)).toContainText('Có lỗi xảy ra trong quá trình xử lý!');
  await message(page).getByRole('button').tap();
  // An empty list lifts the rule from before; the next tap gets the real lesson.
  await host.tell('rules', []);
  // A button takes no second press in haste.
  await page.waitForTimeout(700);
  await homework.tap();
  const game = page.getByRole('button', { name: 'Find the pet' });
  await expect(game).toBeVisible();
  const isPlaying = () => page.evaluate(() => [...document.querySelectorAll('video')].some(({ paused }) => !paused));
  await expect.poll(isPlaying, { message: 'no film of the class goes on below a lesson', timeout: 3000 }).toBe(false);
  await game.tap();
  // The class waits for no slow upload, and counts it as soon as it has arrived.
  await host.tell('rules', [{ path: 'ruxs/score', delay: 5000 }]);
  await play(page, 'cat', 'a dog');
  const result = page.getByRole('dialog', { name: 'Kết quả của bạn' });
  await result.getByRole('button', { name: 'Đóng' }).tap();
  await rested(page);
  await page.keyboard.press('Escape');
  await rested(page);
  await page.keyboard.press('Escape');
  // It was 0% before the game. The test neither pulls the feed nor reloads, so the class has to
  // take in the late score by itself.
  await expect(homework).toContainText('50%');
});

test('a server that fails says so in a class; a silent one keeps nobody there, and covers no other screen', async ({
  page,
  host,
}) => {
  await startAs(page, host, '0912345678', 'Nguyễn Minh Anh');
  await openClass(page);
  // The answer to a reaction closes the faces that were opened meanwhile: the same one would take it back.
  const lessons = post(page, 'trực tuyến');
  const wow = lessons.getByRole('menuitem', { name: 'Wow' });
  // With `times: 1` only this first reaction is slow. Its answer is still 7 seconds away when the
  // faces are opened again.
  await host.tell('rules', [{ path: 'updateReaction', delay: 7000, times: 1 }]);
  await button(lessons, 'Thích').tap();
  await wow.tap();
  await rested(page);
  await button(lessons, 'Thích').tap();
  await expect(wow).toBeVisible();
  // The button is called 'Thích' until the answer is in, so the new name marks its arrival. Only
  // then is it meaningful to expect the faces to close.
  await expect(button(lessons, 'Wow')).toBeVisible();
  await expect(wow).toBeHidden();
  const silence = { delay: 60_000 };
  // Two paths stay silent for a minute, a comment is held for 8 seconds, and the homework fails a
  // single time, so that the retry further down succeeds.
  const failures = [
    { path: 'updateReaction', ...silence },
    { path: 'reports', ...silence },
    { path: 'addcomment', delay: 8000 },
    { path: 'LMSOnlineCourse/homework', status: 500, times: 1 },
  ];
  await host.tell('rules', failures);
  const card = page.getByRole('status');
  const beans = post(page, 'trồng đậu');
  await button(beans, 'Thích').tap();
  await beans.getByRole('menuitem', { name: 'Wow' }).tap();
  await expect(card).toBeVisible();
  // The answer is 60 seconds off and the limit is 5, so the card can't have waited for it.
  await expect(card, 'the reaction is sent behind the pupil').toBeHidden({ timeout: 5000 });
  await (await openField(beans)).fill('Em cũng trồng');
  await page.keyboard.press('Enter');
  const search = page.getByRole('searchbox').first();
  await search.fill('xyz');
  await search.press('Enter');
  await expect(beans).toBeHidden();
  // The failures are listed again because a new list replaces the old. The posts now take 3000 ms
  // while the check below allows 2500, so it passes only with posts that the app still has.
  await host.tell('rules', [{ path: '/postcourse', delay: 3000, times: 1 }, ...failures]);
  await search.fill('');
  await search.press('Enter');
  await expect(beans, 'who clears a search doesn’t wait for new posts').toBeVisible({ timeout: 2500 });
  await rested(page);
  await expect(button(beans, 'Gửi'), 'what is on its way can’t be sent again').toBeDisabled();
  await page.keyboard.press('Escape');
  await expect(beans).toBeHidden();
  // The notice is the way back into the class while the comment is still being held, so the state
  // of the sending has to outlive the screen.
  await tapNotice(page, { title: 'Pelorin', body: '', data: { Id: '9005', TypeReference: '12', IdReference: '5001' } });
  await tab(page, 'Bảng tin').tap();
  await expect(button(beans, 'Gửi'), 'nor after the class was left').toBeDisabled();
  await expect(button(beans, 'Viết bình luận...')).toBeVisible();
  await search.fill('đậu');
  await search.press('Enter');
  await expect(beans.getByText('Em cũng trồng')).toBeVisible();

  await tab(page, 'Bài tập').tap();
  const again = page.getByRole('button', { name: 'Thử lại' });
  await expect(again).toBeVisible();
  await expect(page.getByText('Chưa làm'), 'a failure doesn’t look like a class without homework').toBeHidden();
  await again.tap();
  await expect(page.getByText('Chưa làm (12)')).toBeVisible();

  // The rule for the reports is still in force. Escape has to lead out during the silence, and the
  // card must go with the screen it belongs to.
  await tab(page, 'Báo cáo').tap();
  await expect(card).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByText('Vừa chơi vừa học')).toBeVisible();
  await expect(card).toBeHidden();
});

test('the way to a lesson opens as the teacher pasted it; what is no address says so', async ({ page, context, host }) => {
  // The first address has spaces around it and a fragment, which must survive the trimming; the
  // second is plain text with digits, as one might note a room.
  const lessons = [` ${host.control}/#3a `, 'Phòng: 123 456'].map((Url, index) => ({
    Id: index + 1,
    PostSchedules: [{ Url }],
  }));
  // The extension is an object here. Three posts are served and 2 are expected, so one that breaks
  // must not take the others down with it.
  const odd = { Id: 3, PostFiles: [{ Id: 1, FileType: 1, FileExtension: { odd: 'pdf' } }] };
  await host.tell('rules', [{ path: '/postcourse', body: { code: 1, data: [odd, ...lessons] } }]);
  await startAs(page, host, '0912345678', 'Nguyễn Minh Anh');
  await openClass(page);
  await expect(page.getByRole('article'), 'a post that can’t be drawn is left out').toHaveCount(2);
  // The wait starts before the tap, since the new page could open before a later wait listens for
  // it.
  const opened = context.waitForEvent('page');
  await button(page, 'THAM GIA').first().tap();
  await expect(await opened).toHaveURL(`${host.control}/#3a`);
  // The new page has come to the front; the next tap belongs to the app again.
  await page.bringToFront();
  await button(page, 'THAM GIA').last().tap();
  await expect(message(page)).toContainText('URL không hợp lệ!');
});

test('without network a class still finds its posts, keeps what is typed, and says why the rest has to wait', async ({
  page,
  context,
  host,
}) => {
  await startAs(page, host, '0912345678', 'Nguyễn Minh Anh');
  await openClass(page);
  const documents = post(page, 'Tài liệu tuần 5');
  // Called once with a network and once without. The second call can only succeed with a copy that
  // the first one left on the device.
  const openDocument = async () => {
    const pdf = documents.getByRole('button', { name: 'bang-tu.pdf' });
    // Posts get their height as they come near: a jump to one moves it for a moment.
    await pdf.scrollIntoViewIfNeeded();
    await page.waitForTimeout(500);
    const file = page.waitForEvent('download');
    await pdf.tap();
    expect((await file).suggestedFilename()).toBe('bang-tu.pdf');
    await rested(page);
  };
  // A filter's page in its place is neither opened nor kept.
  await page.route('**/bang-tu.pdf', (route) => route.fulfill({ contentType: 'text/html', body: 'Closed by your school.' }));
  await documents.getByRole('button', { name: 'bang-tu.pdf' }).tap();
  await expect(message(page)).toContainText('Không thể mở tập tin');
  await message(page).getByRole('button').tap();
  // The real file has to get through now, or the offline step would have nothing to open.
  await page.unroute('**/bang-tu.pdf');
  await openDocument();
  await context.setOffline(true);
  await accept(page);
  await openDocument();

  const beans = post(page, 'trồng đậu');
  // Once the field is closed, the button in its place carries the unsent text as its name. This
  // locator therefore finds the draft, not a comment that was posted.
  const unsent = beans.getByRole('button', { name: 'Em tưới rồi ạ' });
  await (await openField(beans)).fill('Em tưới rồi ạ');
  await beans.getByRole('button', { name: 'Gửi' }).tap();
  await expect(button(page, 'Gửi').first()).toBeEnabled();
  await expect(beans.getByRole('textbox')).toHaveValue('Em tưới rồi ạ');

  const search = page.getByRole('searchbox').first();
  // Typed without accents, 'dau' has to find 'đậu' offline as well.
  await search.fill('dau');
  await search.press('Enter');
  await expect(beans).toBeVisible();
  await expect(post(page, 'trực tuyến')).toBeHidden();
  await search.fill('xyz');
  await search.press('Enter');
  await expect(page.getByText('Không tìm thấy kết quả')).toBeVisible();
  // The search for 'xyz' took the post off the screen in between, so a draft kept only in its
  // field would be gone by now.
  await search.fill('dau');
  await search.press('Enter');
  await expect(unsent).toBeVisible();

  // The tap that leaves the field also does what it is for.
  await search.focus();
  await tab(page, 'Bài tập').tap();
  await accept(page);
  await rested(page);
  await expect(message(page)).toBeHidden();
});

test('films and sounds of a post play until they are out of view, and a film goes on where it was left', async ({
  page,
  host,
}) => {
  await startAs(page, host, '0912345678', 'Nguyễn Minh Anh');
  await openClass(page);
  // Gives the position, in whole seconds, of each film or sound that isn't paused. An empty list
  // means that nothing plays.
  const playing = () =>
    page.evaluate(() =>
      [...document.querySelectorAll<HTMLMediaElement>('video, audio')]
        .filter(({ paused }) => !paused)
        .map(({ currentTime }) => Math.floor(currentTime)),
    );
  // Returns 0 both when nothing plays and during the first second, so checks on it wait for 1 or
  // more.
  const second = async () => (await playing())[0] ?? 0;
  /** Where a film begins that has just been opened. */
  const firstSecond = async () => {
    let first = 0;
    await expect
      .poll(async () => {
        first = await second();
        return first;
      })
      .toBeGreaterThan(0);
    return first;
  };
  const films = post(page, 'Năm đoạn phim');
  // A picture that arrives above it later would push the film out of view.
  const farm = page.getByRole('img', { name: 'Nông trại' });
  await farm.scrollIntoViewIfNeeded();
  // The width stays 0 until the picture has loaded; after that its arrival can't move the feed any
  // more.
  await expect.poll(() => farm.evaluate((picture: HTMLImageElement) => picture.naturalWidth)).toBeGreaterThan(0);
  await films.getByRole('button', { name: 'Phát', exact: true }).tap();
  await expect.poll(second).toBeGreaterThanOrEqual(1);
  // As a picture does that comes late.
  await films.getByText('Năm đoạn phim').evaluate((text) => {
    text.style.paddingBottom = '900px';
  });
  // A film tells where it is four times a second.
  await expect.poll(second).toBeGreaterThanOrEqual(3);
  await films.getByRole('button', { name: 'Toàn màn hình' }).tap();
  // The film had reached second 3, and its last report may lie a little behind, hence 2. One that
  // began anew would give 1 here, the first value above 0, and fail.
  expect(await firstSecond()).toBeGreaterThanOrEqual(2);
  await expect.poll(second).toBeGreaterThanOrEqual(6);
  await page.keyboard.press('Escape');
  // The same the other way round: the viewer had reached 6, so the film in the post may go on from
  // 5 but not from the start.
  expect(await firstSecond()).toBeGreaterThanOrEqual(5);

  const sounds = post(page, 'Bài nghe của tuần');
  // The wheel acts where the pointer is, so it is put over the feed first. Each round turns 1500
  // pixels and looks for half a second, until the post is there.
  await page.mouse.move(200, 400);
  await expect(async () => {
    await page.mouse.wheel(0, 1500);
    await expect(sounds).toBeVisible({ timeout: 500 });
  }).toPass();
  await sounds.evaluate((element) => element.scrollIntoView());
  // The film has been scrolled out of view by now and must have stopped, which also leaves a
  // silent start for the sounds.
  await expect.poll(playing).toEqual([]);
  await sounds.getByRole('button', { name: 'Phát', exact: true }).tap();
  await expect.poll(async () => (await playing()).length).toBe(1);
  await sounds.getByRole('button', { name: 'Khởi động' }).tap();
  await expect.poll(playing, 'what plays in the post makes room for the viewer').toEqual([]);
  await page.keyboard.press('Escape');
  await sounds.getByRole('button', { name: 'Phát', exact: true }).tap();
  await expect.poll(async () => (await playing()).length).toBe(1);
  await tab(page, 'Báo cáo').tap();
  await expect.poll(playing).toEqual([]);
});

test('a homework that is announced during a game can be done at once; the game below then counts for its own app', async ({
  page,
  host,
}) => {
  await startAs(page, host, '0912345678', 'Nguyễn Minh Anh');
  await openApp(page, 101);
  await page.getByRole('button', { name: 'My animals' }).tap();
  await page.getByRole('button', { name: 'Find the pet' }).tap();
  await expect(page.frameLocator('iframe').getByRole('button', { name: 'cat', exact: true })).toBeVisible();

  await tapNotice(page, { title: 'Pelorin', body: '', data: { Id: '9005', TypeReference: '12', IdReference: '5004' } });
  const homework = page.getByRole('button', { name: /IN THE GARDEN.*Seeds/i });
  await homework.tap();
  const lesson = page.getByRole('button', { name: /^Seeds/ });
  await lesson.tap();
  // Both games run in frames of this kind; the last one in the document is the lesson opened on
  // top.
  const pages = page.locator('iframe[src*="remote"]');
  await expect(pages.last().contentFrame().getByText('Seeds').first()).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(pages, 'the game below is still there').toHaveCount(1);
  await rested(page);
  await page.keyboard.press('Escape');
  await expect(homework).toBeVisible();
  await rested(page);
  await page.keyboard.press('Escape');

  await play(page, 'cat', 'a dog');
  const result = page.getByRole('dialog', { name: 'Kết quả của bạn' });
  await result.getByRole('button', { name: 'Đóng' }).tap();
  await rested(page);
  // Lists the app of each score sent. A request without `Scores` leaves an undefined entry, so the
  // comparison with ['101'] fails on it, as it does on a second score or on one booked for the
  // homework.
  const sentFor = async () => {
    const requests = await host.tell<{ path: string; body: { Scores?: { IdApplicationMg: string }[] } }[]>('requests');
    const sent = requests.filter(({ path }) => path.endsWith('/ruxs/score'));
    return sent.flatMap(({ body }) => body.Scores?.map(({ IdApplicationMg }) => IdApplicationMg));
  };
  await expect.poll(sentFor).toEqual(['101']);
  await page.keyboard.press('Escape');
  await expect(page.getByRole('button', { name: '1A 50%' })).toBeVisible();
});
