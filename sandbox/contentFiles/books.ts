import { appById } from '../data/apps/index.ts';
import { leveledBooks } from '../data/books/index.ts';
import { idServerData, series } from '../data/catalogue.ts';
import { html, kept, svg, wav } from '../files.ts';
import { tune } from '../media/music.ts';
import { gamePage, notePage, presentationPage } from '../media/pages.ts';
import { bookPage } from '../media/scenes.ts';
import type { Thing } from '../media/things.ts';
import type { Add } from './index.ts';

export function addBooks(add: Add): void {
  for (const app of Object.keys(leveledBooks)) addBook(add, Number(app));
}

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
  const between = isTemplateBook ? '/content/' : '/';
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
    const { things: asked } = slide;
    if (asked) add(`${folderOf(slide)}${between}${slide.folder}/index.html`, () => html(gamePage(slide.name, asked, slide.id)));
    else add(`${folderOf(slide)}/${slide.folder}`, () => svg(answerKey(['cat', 'dog', 'fish', 'bird'])));
  }
  for (const sound of book.audio) add(`${folderOf(sound)}/${sound.folder}`, () => wav(tune(9, sound.id)));
  for (const film of book.videos) add(`${base}/${film.folder}`, () => kept('rain.mp4'));
  for (const review of book.reviews) {
    add(`${folderOf(review)}/${review.folder}/index.html`, () => html(gamePage('Review', review.things, review.lesson)));
  }
  for (const note of book.notes) {
    add(`${folderOf(note)}${between}${note.folder}/index.html`, () => html(notePage('Gợi ý cho thầy cô', teacherNotes)));
  }
  if (info.type === 10) {
    add(`${base}/${book.themes[0]?.folder}/index.html`, () => html(presentationPage('Short vowels', shortVowels)));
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
