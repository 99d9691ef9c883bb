/*
 * Measures lessons of Vok, each opened on a new device. One row seeks the film to just before each
 * subtitle and compares the film's clock with the start of the line when it lights up. The other
 * two only lead to an element and leave the moving and timing to `fingerRow`.
 */
import { openOnPhone } from './apps.mjs';
import { fingerRow } from './finger.mjs';

/** Opens a part of a lesson of Vok on a new device. */
async function openLesson(bench, topic, part) {
  const { page, press } = await openOnPhone(bench, 518);
  await page.getByRole('button', { name: topic }).first().tap();
  for (const name of ['Start', part]) await press(name);
  return { page, press };
}

/** Lets the film of a lesson pass the beginning of each line again and again; answers how many milliseconds late each was lit. */
async function watchFilm(bench, rounds) {
  const { page, press } = await openLesson(bench, 'The Journey Home', 'Video');
  // Listening starts before the presses, since an answer that came during them would otherwise be
  // missed.
  const subtitles = page.waitForResponse(/subtitles/).then((answer) => answer.json());
  for (const name of ['Next', 'Watch']) await press(name);
  const lines = (await subtitles).scriptEn.flat();
  await page.locator('video[src*="/Vok/"]').waitFor();
  const late = await page.evaluate(
    async ([spoken, count]) => {
      const film = document.querySelector('video[src*="/Vok/"]');
      // Lines are told apart by their text alone, so `sub` has to equal what the page shows, apart
      // from spaces around it.
      const isLit = (text) => [...document.querySelectorAll('[aria-current]')].some((line) => line.textContent.trim() === text);
      const times = [];
      for (let round = 0; round < count; round++) {
        for (const { startTime, sub } of spoken) {
          // Starts 0.3 seconds early, so the film itself has to play into the line.
          film.currentTime = startTime - 0.3;
          await new Promise((resolve) => film.addEventListener('seeked', resolve, { once: true }));
          // A line still lit from before the seek would be taken for the new lighting at the next
          // change.
          while (isLit(sub)) await new Promise(requestAnimationFrame);
          await new Promise((resolve) => {
            const observer = new MutationObserver(() => {
              if (!isLit(sub)) return;
              observer.disconnect();
              resolve();
            });
            observer.observe(document, { subtree: true, attributeFilter: ['aria-current'] });
          });
          // Negative when the line lights up early: a start at 12.3 seconds lit at 12.25 gives
          // -50, which counts as 50 once the sign is dropped below.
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
    // With 100 sorted times this is index 94, the 95th smallest.
    return { value: late[Math.ceil(late.length * 0.95) - 1] };
  },
};

export const flashcard = fingerRow('Vok: frames while a flashcard', async (bench) => {
  const { page } = await openLesson(bench, 'At the market', 'Learn Vocabulary');
  return { page, element: page.getByRole('article').first().locator('img') };
});

export const draggedPiece = fingerRow('Vok: frames while a dragged piece', async (bench) => {
  const { page, press } = await openLesson(bench, 'A school day', 'Video');
  await press('Next');
  return { page, element: page.locator('[data-piece]').last() };
});
