/*
 * Walks through the lesson apps by theme, lesson and game, and registers a page for each game,
 * with a recording beside those that are films. The type of the app settles the folder layout and
 * whether the lesson gets a page of its own.
 */
import { appById } from '../data/apps/index.ts';
import { idServerData } from '../data/catalogue.ts';
import { lessonApps } from '../data/lessons.ts';
import { type AddFile, html, kept } from '../files.ts';
import { filmPage, gamePage, lessonPage } from '../media/pages.ts';

export function addLessons(add: AddFile): void {
  for (const app of Object.keys(lessonApps)) addLessonApp(add, Number(app));
}

/** Games of a lesson app; a content app has a page for each lesson too, with its games in a folder below it. */
function addLessonApp(add: AddFile, app: number): void {
  const isContentApp = appById(app)?.type === 4;
  for (const theme of lessonApps[app] ?? []) {
    for (const lesson of theme.lessons) {
      const folder = isContentApp
        ? `HTML/${idServerData}/L${app}/Grade/${theme.folder}/${lesson.folder}`
        : `HTML_RUX/AppMg${app}/L${app}/Theme${theme.id}/${theme.folder}/${lesson.folder}`;
      if (isContentApp) add(`${folder}/index.html`, () => html(lessonPage(lesson.name, lesson.games, lesson.id)));
      for (const game of lesson.games) {
        // A game folder g1 thus lies at data/g1 below the lesson's page in a content app, else
        // directly in the lesson folder.
        const place = `${folder}/${isContentApp ? 'data/' : ''}${game.folder}`;
        const isFilm = game.icon === 'video.png';
        add(`${place}/index.html`, () =>
          html(isFilm ? filmPage(game.name, 'film.mp4') : gamePage(game.name, game.things, game.id, game)),
        );
        // The page names its film relatively, so both must share this folder.
        if (isFilm) add(`${place}/film.mp4`, () => kept('school-morning.mp4'));
      }
    }
  }
}
