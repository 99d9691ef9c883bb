import { pageOf } from './apps.mjs';

/**
 * Notes when each word lights up, by the clock of the sound that is being heard. When a paused sound goes on, the browser's clock
 * jumps by 100 ms and then stands still as long: what lights up meanwhile says nothing about the book.
 */
function watchWords() {
  let voice;
  let goesOnSince = Number.NEGATIVE_INFINITY;
  const { play } = HTMLMediaElement.prototype;
  HTMLMediaElement.prototype.play = function () {
    if (this instanceof HTMLAudioElement) {
      voice = this;
      if (this.currentTime > 0) {
        goesOnSince = Number.POSITIVE_INFINITY;
        const begin = ({ timeStamp }) => {
          goesOnSince = timeStamp;
        };
        this.addEventListener('playing', begin, { once: true });
      }
    }
    return play.call(this);
  };
  window.litWords = [];
  new MutationObserver((changes) => {
    if (performance.now() - goesOnSince < 100) return;
    for (const { target } of changes) {
      if (!target.hasAttribute('data-lit')) continue;
      const sentence = target.parentElement;
      const place = [...sentence.children].indexOf(target);
      window.litWords.push({ sentence: sentence.textContent.trim(), place, at: voice.currentTime * 1000 });
    }
  }).observe(document, { subtree: true, attributeFilter: ['data-lit'] });
}

/** Lets a book read itself, with a pause now and then; answers how many milliseconds each word was off its time. */
async function readBook({ browser, app, phone }) {
  const context = await browser.newContext({ ...phone, viewport: { width: 892, height: 412 } });
  const page = await context.newPage();
  await page.addInitScript(watchWords);
  const content = page.waitForResponse(/allbytheme/).then((answer) => answer.json());
  await page.goto(pageOf(app, 107));
  const press = (name) => page.getByRole('button', { name }).first().tap();
  for (const name of ['Thêm vào ứng dụng', 'OK', 'Xem ngay', 'Công cụ', 'Tự động phát']) await press(name);

  for (let pause = 0; pause < 6; pause++) {
    await page.waitForTimeout(2500);
    await press('Dừng');
    await page.waitForTimeout(300);
    await press('Phát');
  }
  // After the last page it offers its questions.
  await page.getByRole('alertdialog').waitFor();
  const { SentenceInPages, WordInPages } = await content;
  const spoken = SentenceInPages.map(({ Id }) => WordInPages.filter(({ IdSentence }) => IdSentence === Id));
  const lit = await page.evaluate(() => window.litWords);
  await context.close();
  return lit.map(({ sentence, place, at }) => {
    const words = spoken.find((each) => each.map(({ Word }) => Word).join(' ') === sentence);
    return Math.abs(at - words[place].Time);
  });
}

export const litWords = {
  name: 'Read-along book: 95 of 100 words light up within',
  unit: 'ms',
  limit: { most: 50 },
  measure: async (bench) => {
    const late = (await readBook(bench)).sort((a, b) => a - b);
    return { value: late[Math.ceil(late.length * 0.95) - 1] };
  },
};
