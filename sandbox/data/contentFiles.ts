/*
 * Builds a table that leads from a path in small letters to a function that makes the file.
 * contentFiles walks the lesson apps, books, stories and class CD, and hands one shared add to the
 * function for each kind. These read the data at once and work out folders from the app's type in
 * the catalogue, while pages, drawings and sounds are made only when a stored function is called.
 * A mistake in making a file therefore shows at that call, not while the table is built.
 */
import { html, kept, type MediaFile, svg, wav } from '../files.ts';
import { picture, place } from '../media/kit.ts';
import { tune } from '../media/music.ts';
import { filmPage, gamePage, lessonPage, nightSkyPage, notePage, presentationPage } from '../media/pages.ts';
import { bookPage, fullPage } from '../media/scenes.ts';
import { type Thing, things } from '../media/things.ts';
import { leveledBooks } from './books.ts';
import { appById, idServerData, series } from './catalogue.ts';
import { classCD } from './classCD.ts';
import { lessonApps } from './lessons.ts';
import { stories } from './stories.ts';

type Add = (path: string, make: () => MediaFile) => void;

/** Every file below `Content/` of the content server, by its path in small letters; each is made when it is first asked for. */
export function contentFiles(): Map<string, () => MediaFile> {
  const files = new Map<string, () => MediaFile>();
  // Paths are lowered only here, so a lookup has to lower its path too. Adding a path twice keeps
  // the later function.
  const add: Add = (path, make) => files.set(path.toLowerCase(), make);
  for (const app of Object.keys(lessonApps)) addLessons(add, Number(app));
  for (const app of Object.keys(leveledBooks)) addBook(add, Number(app));
  for (const app of Object.keys(stories)) addStory(add, Number(app));
  for (const [app, tracks] of Object.entries(classCD)) {
    // Track 2 of app 112 is stored as "cd/app112/track 02.wav", with a plain blank. Tracks 2 and
    // 12 share a name, but files are numbered by position, so both stay.
    for (const track of tracks) add(`CD/App${app}/${track.file}`, () => wav(tune(track.seconds, track.id)));
  }
  return files;
}

/** Games of a lesson app; a content app has a page for each lesson too, with its games in a folder below it. */
function addLessons(add: Add, app: number): void {
  const isContentApp = appById(app)?.type === 4;
  for (const theme of lessonApps[app] ?? []) {
    for (const lesson of theme.lessons) {
      const folder = isContentApp
        ? `HTML/${idServerData}/L${app}/Grade/${theme.folder}/${lesson.folder}`
        : `HTML_RUX/AppMg${app}/L${app}/Theme${theme.id}/${theme.folder}/${lesson.folder}`;
      if (isContentApp) add(`${folder}/index.html`, () => html(lessonPage(lesson.name, lesson.games, lesson.id)));
      for (const game of lesson.games) {
        // Hides the imported place inside this loop.
        const place = `${folder}/${isContentApp ? 'data/' : ''}${game.folder}`;
        const isFilm = game.icon === 'video.png';
        add(`${place}/index.html`, () =>
          html(isFilm ? filmPage(game.name, 'film.mp4') : gamePage(game.name, game.things, game.id)),
        );
        // The page gets only the bare name of its film, so the file lies beside index.html and
        // both calls must use the same name.
        if (isFilm) add(`${place}/film.mp4`, () => kept('school-morning.mp4'));
      }
    }
  }
}

/**
 * Top folder by type of app, for books that aren't content apps. A new type needs a row, as the
 * base path is built straight from it.
 */
const bookFolders: Record<number, string> = { 5: 'MEV', 6: 'EWB', 7: 'ESB', 10: 'PPT' };

/** Pages of a book with the slides, sounds, films and games on them. */
function addBook(add: Add, app: number): void {
  const book = leveledBooks[app];
  const info = appById(app);
  if (!book || !info) return;
  const isContentApp = info.type === 4;
  const isTemplateBook = info.template === 2;
  const base = isContentApp ? `HTML/${idServerData}/L${app}` : `${bookFolders[info.type]}/App${app}`;
  // Template books keep their lessons beside the pages and have one folder more before each slide.
  const lessonBase = isContentApp && !isTemplateBook ? `${base}/Grade` : base;
  // Only game slides and notes go through this; answer keys, sounds and reviews lie directly in
  // the folder of their lesson.
  const between = isTemplateBook ? '/content/' : '/';
  // A theme or lesson that isn't found is dropped from the path, so an item with neither lies
  // directly in lessonBase.
  const folderOf = (item: { theme: number; lesson: number }) =>
    [
      lessonBase,
      book.themes.find((each) => each.id === item.theme)?.folder,
      book.lessons.find((each) => each.id === item.lesson)?.folder,
    ]
      .filter(Boolean)
      .join('/');

  const colour = series.find((each) => each.id === info.position.IdSeries)?.colour ?? '#0598d8';
  book.pages.forEach((page, index) => {
    add(`${base}/pages/${index}.png`, () => svg(bookPage(page, index, colour, page.id)));
  });
  for (const slide of book.slides) {
    // The constant keeps its narrowed type inside the function below, which slide.things would
    // not. Without things the slide is a picture, and its folder is used as the file name.
    const { things: asked } = slide;
    if (asked) add(`${folderOf(slide)}${between}${slide.folder}/index.html`, () => html(gamePage(slide.name, asked, slide.id)));
    else add(`${folderOf(slide)}/${slide.folder}`, () => svg(answerKey(['cat', 'dog', 'fish', 'bird'])));
  }
  for (const sound of book.audio) add(`${folderOf(sound)}/${sound.folder}`, () => wav(tune(9, sound.id)));
  // Films lie at the base of the book, whatever their theme or lesson.
  for (const film of book.videos) add(`${base}/${film.folder}`, () => kept('rain.mp4'));
  for (const review of book.reviews) {
    add(`${folderOf(review)}/${review.folder}/index.html`, () => html(gamePage('Review', review.things, review.lesson)));
  }
  for (const note of book.notes) {
    add(`${folderOf(note)}${between}${note.folder}/index.html`, () => html(notePage('Gợi ý cho thầy cô', teacherNotes)));
  }
  if (info.type === 10) {
    // The presentation takes the folder of the first theme, so a book of this type needs at least
    // one.
    add(`${base}/${book.themes[0]?.folder}/index.html`, () => html(presentationPage('Short vowels', shortVowels)));
  }
}

/** Pages, sounds and questions of a read-along book, or the pages of a page book. */
function addStory(add: Add, app: number): void {
  const story = stories[app];
  if (!story) return;
  const isReadAlong = appById(app)?.type === 1;
  const base = `${isReadAlong ? 'DataEreader' : 'DataEBook'}/Book${app}`;
  story.pages.forEach((page, index) => {
    const width = isReadAlong ? 960 : 700;
    add(`${base}/page-${index}.png`, () => svg(fullPage(page.scene, page.title, width, 1000, '#0b5c8a', page.id)));
    if (page.video) add(`${base}/Video/${page.video}`, () => kept('boat-night.mp4'));
    // The name serves twice: as the path, which add lowers, and unchanged as the name of the kept
    // file.
    for (const sentence of page.sentences) add(`${base}/${sentence.sound}`, () => kept(sentence.sound));
  });
  // Renamed to thing because picture is the imported function that draws it.
  for (const { picture: thing, game } of story.questions) {
    if (thing) add(`${base}/question-${thing}.png`, () => svg(picture(400, 400, place(things[thing], 200, 200, 380))));
    if (game) add(`${base}/QuestionGame/${game}/index.html`, () => html(nightSkyPage()));
  }
}

const teacherNotes = [
  'Cho cả lớp nhìn tranh và đoán câu chuyện.',
  'Đọc mẫu hai lần, chỉ vào từng từ.',
  'Mời từng cặp đóng vai và đổi vai.',
  'Khen từng em trước khi sửa lỗi.',
];

const shortVowels: { head: string; things: Thing[] }[] = [
  { head: 'Short vowels', things: ['blocks'] },
  { head: 'a', things: ['cat', 'bag', 'hat'] },
  { head: 'e', things: ['elephant', 'pencil'] },
  { head: 'i', things: ['fish'] },
  { head: 'o', things: ['dog', 'frog', 'pot'] },
  { head: 'u', things: ['duck', 'bus', 'sun'] },
];

/**
 * Four things stand at x 0.125, 0.375, 0.625 and 0.875, the middles of equal quarters. The
 * no-break space keeps each number on one line with its word.
 */
const answerKey = (list: Thing[]) =>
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
