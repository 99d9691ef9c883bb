import { readFileSync } from 'node:fs';
import type { MediaFile } from '../files.ts';
import { picture, place } from '../media/kit.ts';
import { tune } from '../media/music.ts';
import { filmPage, gamePage, lessonPage, nightSkyPage, notePage, presentationPage } from '../media/pages.ts';
import { bookPage, fullPage } from '../media/scenes.ts';
import { things } from '../media/things.ts';
import { classCD, leveledBooks, stories } from './books.ts';
import { appById, idServerData, series } from './catalogue.ts';
import { lessonApps } from './lessons.ts';

export const html = (body: string): MediaFile => ({ type: 'text/html; charset=utf-8', body });
export const svg = (body: string): MediaFile => ({ type: 'image/svg+xml', body });
export const wav = (body: Uint8Array): MediaFile => ({ type: 'audio/wav', body });

/** A file that was made beforehand, since making it takes programs that not every machine has. */
export function kept(name: string): MediaFile {
  const type = name.endsWith('.mp4') ? 'video/mp4' : 'audio/mpeg';
  return { type, body: readFileSync(new URL(`../media/files/${name}`, import.meta.url)) };
}

/** Every file below `Content/` of the content server, by its path in small letters; each is made when it is first asked for. */
export function contentFiles(): Map<string, () => MediaFile> {
  const files = new Map<string, () => MediaFile>();
  const add = (path: string, make: () => MediaFile) => files.set(path.toLowerCase(), make);

  for (const [key, themes] of Object.entries(lessonApps)) {
    const app = Number(key);
    const isContentApp = appById(app)?.type === 4;
    for (const theme of themes) {
      for (const lesson of theme.lessons) {
        const folder = isContentApp
          ? `HTML/${idServerData}/L${app}/Grade/${theme.folder}/${lesson.folder}`
          : `HTML_RUX/AppMg${app}/L${app}/Theme${theme.id}/${theme.folder}/${lesson.folder}`;
        if (isContentApp) add(`${folder}/index.html`, () => html(lessonPage(lesson.name, lesson.games, lesson.id)));
        for (const game of lesson.games) {
          const place = `${folder}/${isContentApp ? 'data/' : ''}${game.folder}`;
          const isFilm = game.icon === 'video.png';
          add(`${place}/index.html`, () =>
            html(isFilm ? filmPage(game.name, 'film.mp4') : gamePage(game.name, game.things, game.id)),
          );
          if (isFilm) add(`${place}/film.mp4`, () => kept('school-morning.mp4'));
        }
      }
    }
  }

  for (const [key, book] of Object.entries(leveledBooks)) {
    const app = Number(key);
    const info = appById(app);
    const colour = series.find((each) => each.id === info?.position.IdSeries)?.colour ?? '#0598d8';
    const isContentApp = info?.type === 4;
    const base = isContentApp
      ? `HTML/${idServerData}/L${app}`
      : `${{ 5: 'MEV', 6: 'EWB', 7: 'ESB', 10: 'PPT' }[info?.type ?? 0]}/App${app}`;
    // Template books keep their slides beside the themes; the other content apps have a folder for them.
    const lessonBase = isContentApp && info?.template !== 2 ? `${base}/Grade` : base;
    const between = info?.template === 2 ? '/content/' : '/';
    const lessonFolder = (theme: number, lesson: number) =>
      [lessonBase, book.themes.find((each) => each.id === theme)?.folder, book.lessons.find((each) => each.id === lesson)?.folder]
        .filter(Boolean)
        .join('/');

    book.pages.forEach((page, index) => {
      add(`${base}/pages/${index}.png`, () => svg(bookPage(page, index, colour, page.id)));
    });
    for (const slide of book.slides) {
      const folder = lessonFolder(slide.theme, slide.lesson);
      if (slide.things) {
        const game = () => html(gamePage(slide.name, slide.things ?? [], slide.id));
        add(`${folder}${between}${slide.folder}/index.html`, game);
        add(`${folder}/${slide.folder}/index.html`, game);
      } else add(`${folder}/${slide.folder}`, () => svg(answerKey(['cat', 'dog', 'fish', 'bird'])));
    }
    for (const sound of book.audio)
      add(`${lessonFolder(sound.theme, sound.lesson)}/${sound.folder}`, () => wav(tune(9, sound.id)));
    for (const film of book.videos) add(`${base}/${film.folder}`, () => kept('rain.mp4'));
    for (const review of book.reviews) {
      add(`${lessonFolder(review.theme, review.lesson)}/${review.folder}/index.html`, () =>
        html(gamePage('Review', review.things, review.lesson)),
      );
    }
    for (const note of book.notes) {
      add(`${lessonFolder(note.theme, note.lesson)}${between}${note.folder}/index.html`, () =>
        html(
          notePage('Gợi ý cho thầy cô', [
            'Cho cả lớp nhìn tranh và đoán câu chuyện.',
            'Đọc mẫu hai lần, chỉ vào từng từ.',
            'Mời từng cặp đóng vai và đổi vai.',
            'Khen từng em trước khi sửa lỗi.',
          ]),
        ),
      );
    }
    if (info?.type === 10) {
      const slides = [
        { head: 'Short vowels', things: ['owl'] },
        { head: 'a', things: ['cat', 'bag', 'hat'] },
        { head: 'i', things: ['fish'] },
        { head: 'o', things: ['dog', 'frog', 'pot'] },
        { head: 'u', things: ['duck', 'bus', 'sun'] },
      ] satisfies Parameters<typeof presentationPage>[1];
      add(`${base}/${book.themes[0]?.folder}/index.html`, () => html(presentationPage('Short vowels', slides)));
    }
  }

  for (const [key, story] of Object.entries(stories)) {
    const app = Number(key);
    const isReadAlong = appById(app)?.type === 1;
    const base = `${isReadAlong ? 'DataEreader' : 'DataEBook'}/Book${app}`;
    story.pages.forEach((page, index) => {
      add(`${base}/page-${index}.png`, () =>
        svg(fullPage(page.scene, page.title, isReadAlong ? 960 : 700, 1000, '#0b5c8a', page.id)),
      );
      if (page.video) add(`${base}/Video/${page.video}`, () => kept('boat-night.mp4'));
      for (const sentence of page.sentences) add(`${base}/${sentence.sound}`, () => kept(sentence.sound));
    });
    for (const question of story.questions) {
      const { picture: thing, game } = question;
      if (thing) add(`${base}/question-${thing}.png`, () => svg(picture(400, 400, place(things[thing], 200, 200, 380))));
      if (game) add(`${base}/QuestionGame/${game}/index.html`, () => html(nightSkyPage()));
    }
  }

  for (const [app, tracks] of Object.entries(classCD)) {
    for (const track of tracks) add(`CD/App${app}/${track.file}`, () => wav(tune(track.seconds, track.id)));
  }
  return files;
}

const answerKey = (list: (keyof typeof things)[]) =>
  bookPage(
    {
      title: 'Answers',
      text: list.map((thing, index) => `${index + 1}.\u00a0${thing}`).join(' '),
      scene: {
        ground: 'paper',
        cast: list.map((thing, index) => ({ thing, x: (index + 0.5) / list.length, y: 0.5, size: 0.26 })),
      },
    },
    1,
    '#2f9d66',
    1,
  );
