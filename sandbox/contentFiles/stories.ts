/*
 * Registers the files of each story below one base folder that carries the number of its app. The
 * pages are handled first, with their pictures, videos and sentence sounds, then the questions
 * with their pictures and games. The type of the app decides the base folder and the width of
 * drawn pages.
 */
import { appById } from '../data/apps/index.ts';
import { stories } from '../data/stories/index.ts';
import { type AddFile, html, kept, svg } from '../files.ts';
import { figures } from '../media/figures.ts';
import { picture, place } from '../media/kit.ts';
import { gamePage, nightSkyPage } from '../media/pages.ts';
import { mapPage } from '../media/pictureMap.ts';
import { fullPage } from '../media/scenes.ts';

export function addStories(add: AddFile): void {
  for (const app of Object.keys(stories)) addStory(add, Number(app));
}

/** Pages, sounds and questions of a read-along book, or the pages of a page book. */
function addStory(add: AddFile, app: number): void {
  const story = stories[app];
  if (!story) return;
  const isReadAlong = appById(app)?.type === 1;
  const base = `${isReadAlong ? 'DataEreader' : 'DataEBook'}/Book${app}`;
  story.pages.forEach((page, index) => {
    const width = isReadAlong ? 960 : 700;
    const { scene, map, title = '' } = page;
    if (scene) add(`${base}/page-${index}.png`, () => svg(fullPage(scene, title, width, 1000, '#0b5c8a', page.id)));
    // The path is the same as for a scene, and the later entry replaces the earlier, so a page
    // with both shows its map.
    if (map) add(`${base}/page-${index}.png`, () => svg(mapPage(title, map)));
    const { video } = page;
    if (video) add(`${base}/Video/${video}`, () => kept(video));
    for (const sentence of page.sentences) add(`${base}/${sentence.sound}`, () => kept(sentence.sound));
  });
  for (const { id, text, picture: thing, game, things, ground } of story.questions) {
    if (thing) add(`${base}/question-${thing}.png`, () => svg(picture(400, 400, place(figures[thing], 200, 200, 380))));
    // The path holds the game and not the question: if two questions name the same game, the later
    // one's page stays.
    if (game)
      add(`${base}/QuestionGame/${game}/index.html`, () =>
        html(things ? gamePage(text, things, id, { question: text, ground }) : nightSkyPage()),
      );
  }
}
