/*
 * Registers the files of every leveled book under the paths at which an app looks for them. For
 * each book it works out the base folder from the app's type and template, then adds page
 * pictures, slides, sounds, films, review games and teacher's notes. Each body is handed over as a
 * function beside its path. The pictures also show where the touchable spots lie, which spotsOf
 * computes from the same items.
 */
import { appById } from '../data/apps/index.ts';
import { bookFolder, leveledBooks } from '../data/books/index.ts';
import type { LeveledBook, PageItem } from '../data/books/kit.ts';
import { idServerData, series } from '../data/catalogue.ts';
import { type AddFile, html, kept, svg, wav } from '../files.ts';
import { tune } from '../media/music.ts';
import { countingPage, gamePage, notePage, presentationPage, slidePage } from '../media/pages.ts';
import { coverPage, type Spot, schoolPage } from '../media/schoolPage.ts';
import type { Thing } from '../media/things.ts';
import { addExamPart } from './ket.ts';

export function addBooks(add: AddFile): void {
  // Object keys are text, so the app id is turned back into a number.
  for (const app of Object.keys(leveledBooks)) addBook(add, Number(app));
}

/** Pages of a book with the slides, sounds, films and games on them. */
function addBook(add: AddFile, app: number): void {
  const book = leveledBooks[app];
  const info = appById(app);
  // A book needs both its contents and a catalogue entry; without either it adds no files.
  if (!book || !info) return;
  const isContentApp = info.type === 4;
  const isTemplateBook = info.template === 2;
  const base = isContentApp ? `HTML/${idServerData}/L${app}` : bookFolder(app);
  // Template books keep their lessons beside the pages and have one folder more before each slide.
  const lessonBase = isContentApp && !isTemplateBook ? `${base}/Grade` : base;
  // This goes between a lesson's folder and that of a slide or note.
  const between = isTemplateBook ? '/content/' : '/';
  // Joins base, theme and lesson folders. A part that isn't found or has no folder is dropped, so
  // an item without a lesson lies directly in its theme, with no empty step in the path.
  const folderOf = (item: { theme: number; lesson: number }) =>
    [
      lessonBase,
      book.themes.find((each) => each.id === item.theme)?.folder,
      book.lessons.find((each) => each.id === item.lesson)?.folder,
    ]
      .filter(Boolean)
      .join('/');

  const colour = series.find((each) => each.id === info.position.IdSeries)?.textColour ?? '#0b5c8a';
  const size = book.isWide ? { width: 886, height: 679 } : { width: 700, height: 1000 };
  // Lesson buttons lie over the lower edge of pages with slides.
  const foot = size.height * (book.reviews.length > 0 || info.type === 4 ? 0.125 : 0.075);
  // Picture names count from 0 by position in the list, and spotsOf gets the same index. Contents
  // with blocks become a school page with spots; others become a cover, which has none.
  book.pages.forEach(({ content }, index) => {
    const print = { ...size, colour, foot };
    add(`${base}/pages/${index}.png`, () =>
      svg('blocks' in content ? schoolPage(content, index, spotsOf(book, index), print) : coverPage(content, print)),
    );
  });
  for (const item of book.slides) {
    // An item is taken as the first kind it has: slide, exam, game, then answers.
    const { slide, exam, things, answers } = item;
    // A lesson's own slide has no folder more before it.
    const folder = `${folderOf(item)}${item.page === null && slide ? '/' : between}${item.folder}`;
    if (slide)
      add(`${folder}/index.html`, () => html(slidePage(item.name, slide, info.position.IdSubject === 2 ? 'vi' : 'en', item.id)));
    else if (exam) addExamPart(add, folder, item.name, exam);
    else if (things) add(`${folder}/index.html`, () => html(gamePage(item.name, things, item.id, item)));
    else if (answers) {
      // For answers `folder` is the path of the picture itself, so no index.html follows. The page
      // is drawn solved, in its own size and without spots.
      const { page, width, height } = answers;
      add(folder, () => svg(schoolPage(page, 0, [], { width, height, colour, foot: 30, isSolved: true })));
    }
  }
  for (const sound of book.audio) {
    // A sound without a recorded file gets a made tune, 10 seconds long unless the book says
    // otherwise.
    add(`${folderOf(sound)}/${sound.folder}`, () => (sound.file ? kept(sound.file) : wav(tune(sound.seconds ?? 10, sound.id))));
  }
  // Films lie right under the book's base, not in theme or lesson folders.
  for (const film of book.videos) add(`${base}/${film.folder}`, () => kept(film.file ?? 'rain.mp4'));
  for (const review of book.reviews) {
    const { game, lesson } = review;
    // A game with a count is a counting page; the others are built from their things.
    add(`${folderOf(review)}/${review.folder}/index.html`, () =>
      html('count' in game ? countingPage('Ôn tập', game, lesson) : gamePage('Review', game.things, lesson, game)),
    );
  }
  for (const note of book.notes) {
    add(`${folderOf(note)}${between}${note.folder}/index.html`, () => html(notePage('Gợi ý cho thầy cô', note.texts)));
  }
  // Apps of this type get one more page, placed in the folder of their first theme.
  if (info.type === 10) {
    add(`${base}/${book.themes[0]?.folder}/index.html`, () => html(presentationPage('Short vowels', shortVowels)));
  }
}

const shortVowels: { head: string; things: Thing[] }[] = [
  { head: 'Short vowels', things: ['blocks'] },
  { head: 'a', things: ['cat', 'bag', 'hat'] },
  { head: 'e', things: ['elephant', 'pencil'] },
  { head: 'i', things: ['fish'] },
  { head: 'o', things: ['dog', 'frog', 'pot'] },
  { head: 'u', things: ['duck', 'bus', 'sun'] },
];

/**
 * Where the app draws what can be touched on a page: icons are 4 percent of its height, those of slides and films higher.
 * Pages on their side show none: their slides open from a board.
 */
function spotsOf(book: LeveledBook, page: number): Spot[] {
  // Upright pages are drawn 700 by 1000, so spots use that size, and a side of 40 is the 4
  // percent.
  const [width, height, side] = [700, 1000, 40];
  // Icons of slides and films keep the proportion 78 to 115: 40 wide gives about 59 high.
  const tall = (side * 115) / 78;
  const on = (list: PageItem[]) => list.filter((item) => item.page === page && !book.isWide);
  // Left and top are percentages here: 50 and 20 land at x 350, y 200.
  const flat = ({ name, left, top }: PageItem) => ({
    name,
    x: (left * width) / 100,
    y: (top * height) / 100,
    width: side,
    height: side,
  });
  // Slides give their place on a page of 483.5 by 690.5, so a left of 241.75 is the middle, x 350.
  // Their height is stretched by about 19 for the taller icon. Films use percentages of 980, the
  // height less half an icon: a top of 50 gives y 490.
  return [
    ...on(book.slides).map((item) =>
      item.slide
        ? {
            name: item.name,
            x: (item.left / 483.5) * width,
            y: (item.top / 690.5) * (height + (37 * side) / 78),
            width: side,
            height: tall,
          }
        : flat(item),
    ),
    ...on([...book.games, ...book.audio]).map(flat),
    ...on(book.videos).map((item) => ({ ...flat(item), y: (item.top * (height - side / 2)) / 100, height: tall })),
  ];
}
