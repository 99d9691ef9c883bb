/*
 * Tells an app what its content consists of and delivers the files themselves. An app's structure
 * comes either from `lessonApps`, as themes with lessons and games, or from `leveledBooks`, as a
 * book with pages and things placed on them. Both are flattened into lists whose entries point to
 * each other by id and carry a priority counted from 1. The folder names in those lists lead to
 * the file route, which makes each file when it is first asked for and keeps it.
 */
import { contentFiles } from '../contentFiles/index.ts';
import { bookFolder, leveledBooks } from '../data/books/index.ts';
import { lessonApps } from '../data/lessons.ts';
import { answerFile, type MediaFile } from '../files.ts';
import { number } from '../form.ts';
import { gamePage } from '../media/pages.ts';
import type { Sandbox } from '../sandbox.ts';
import { type Call, id, type Service } from '../service.ts';

/** Structure and files of the apps' content. Its answers carry no envelope. */
export function addContent(service: Service, sandbox: Sandbox): void {
  const level = (c: Call) => {
    const app = id(c, 'level');
    // Lessons are tried first, so an app found in both tables is answered as lessons. The address
    // goes along because a book's videos need full links.
    const content = lessonLevel(app) ?? bookLevel(app, `${sandbox.address(c, 'content')}digitaldata/Content/`);
    return content ? c.json(content) : c.json(null, 404);
  };
  service.get('/api/getdata/:level', level);
  service.get('/api/getdata/:level/m', level);

  service.get('/api/getdatatheme/:theme', (c) => {
    const wanted = id(c, 'theme');
    // Finds the app that holds the theme. Object keys are text, hence the conversions. If no app
    // has it, `Number(undefined)` is NaN, the lookup below finds nothing and the empty answer
    // follows.
    const app = Number(Object.keys(lessonApps).find((key) => lessonApps[Number(key)]?.some((theme) => theme.id === wanted)));
    const theme = lessonApps[app]?.find((each) => each.id === wanted);
    if (!theme) return c.json({ Version: 0, Lessons: [], Activities: [], Slides: [] });
    const { Lessons, Activities, Slides } = lessonLists(app, [theme]);
    return c.json({ Version: theme.version, Lessons, Activities, Slides });
  });

  service.post('/api/checkupdatetheme', (c) => {
    const themes = Object.values(lessonApps).flat();
    // Keeps only themes that are newer here than on the device: held version 2 against 3 is
    // returned, 3 against 3 is not. Unknown themes are passed over silently.
    const newer = c.get('entries').flatMap((entry) => {
      const theme = themes.find((each) => each.id === number(entry.IdTheme));
      return theme && theme.version > number(entry.Version) ? [theme] : [];
    });
    return c.json(
      newer.map((theme) => ({
        Id: theme.id,
        Name: theme.name,
        Title: theme.title,
        FolderName: theme.folder,
        Version: theme.version,
      })),
    );
  });

  // The review games of workbooks: the address also names who plays, and the language.
  service.get('/digitaldata/scormhost/:kind/:owner/:book/:game/:language', (c) => {
    const game = leveledBooks[id(c, 'book')]?.games.find((each) => each.id === id(c, 'game'));
    return game ? c.html(gamePage(game.name, game.things ?? [], game.id, game)) : c.notFound();
  });

  const files = contentFiles();
  // Finished files by cleaned path, kept as long as the service runs; a change in what a maker
  // would return is not seen after the first request.
  const made = new Map<string, MediaFile>();
  service.get('/digitaldata/content/*', (c, next) => {
    // Lessons of books without themes leave such words where a folder's name would stand.
    const path = decodeURIComponent(c.req.path)
      .replace('/digitaldata/content/', '')
      .split('/')
      .filter((part) => !['', 'null', 'undefined'].includes(part))
      .join('/');
    // The path has lost its empty, 'null' and 'undefined' parts by now, so 'a/null//b.png' is
    // looked up as 'a/b.png'. A path without a maker is left to whatever handler comes next.
    const file = made.get(path) ?? files.get(path)?.();
    if (!file) return next();
    made.set(path, file);
    return answerFile(c, file);
  });
}

type LessonThemes = (typeof lessonApps)[number];

function lessonLists(app: number, themes: LessonThemes) {
  // Each lesson travels with its theme, so that its games can name both. Priorities start again at
  // 1 in every theme.
  const lessons = themes.flatMap((theme) => theme.lessons.map((lesson, index) => ({ theme, lesson, priority: index + 1 })));
  return {
    Lessons: lessons.map(({ theme, lesson, priority }) => ({
      Id: lesson.id,
      Name: lesson.name,
      IdLevel: app,
      IdTheme: theme.id,
      FolderName: lesson.folder,
      Priority: priority,
    })),
    Activities: lessons.flatMap(({ theme, lesson }) =>
      lesson.games.map((game, index) => ({
        Id: game.id,
        Name: game.name,
        IdLevel: app,
        IdTheme: theme.id,
        IdLesson: lesson.id,
        FolderName: game.folder,
        ImageName: game.icon,
        Priority: index + 1,
      })),
    ),
    Slides: [],
  };
}

/**
 * Gives undefined for an app without lessons, which is what sends the `level` handler on to
 * `bookLevel`.
 */
function lessonLevel(app: number) {
  const themes = lessonApps[app];
  return (
    themes && {
      ...lessonLists(app, themes),
      Themes: themes.map((theme, index) => ({
        Id: theme.id,
        FolderName: theme.folder,
        Priority: index + 1,
        Name: theme.name,
        Title: theme.title,
      })),
    }
  );
}

/**
 * Slides, audio, games and videos share the shape made by `items`; videos get a full link on top.
 * `files` is the address that these links begin with and must end in a slash.
 */
function bookLevel(app: number, files: string) {
  const book = leveledBooks[app];
  if (!book) return null;
  // Items name their page by its place in `book.pages`, counted from 0, while the app wants the
  // page's id. The test is for null because 0 is the first page; a place beyond the last page
  // gives null.
  const pageId = (index: number | null) => (index === null ? null : (book.pages[index]?.id ?? null));
  const items = (list: typeof book.slides) =>
    list.map((item, index) => ({
      Id: item.id,
      IdLevel: app,
      IdTheme: item.theme || null,
      IdLesson: item.lesson || null,
      IdPage: pageId(item.page),
      Name: item.name,
      FolderName: item.folder,
      Priority: index + 1,
      TopPos: item.top,
      LeftPos: item.left,
      IdIcon: item.icon ?? null,
    }));
  // One list for both `TeacherNote` and `TeacherNotes` in the answer, so the two cannot differ.
  const notes = book.notes.map((note) => ({ IdTheme: note.theme, IdLesson: note.lesson, FolderName: note.folder }));
  return {
    Pages: book.pages.map((page, index) => ({
      Id: page.id,
      IdTheme: page.theme || null,
      IdLesson: page.lesson || null,
      Name: page.name,
      // The app takes the first folder away from the pages of content apps.
      FolderName: app === 109 || app === 110 ? `L${app}/pages/${index}.png` : `pages/${index}.png`,
      Priority: index + 1,
    })),
    Themes: book.themes.map((theme, index) => ({
      Id: theme.id,
      Name: theme.name,
      Title: theme.title ?? null,
      FolderName: theme.folder,
      Priority: index + 1,
    })),
    Lessons: book.lessons.map((lesson, index) => ({
      Id: lesson.id,
      IdTheme: lesson.theme,
      Name: lesson.name,
      FolderName: lesson.folder,
      Priority: index + 1,
    })),
    Slides: items(book.slides),
    AudioBooks: items(book.audio),
    Scom: items(book.games),
    SlideVideo: items(book.videos).map((video) => ({ ...video, LinkVideo: `${files}${bookFolder(app)}/${video.FolderName}` })),
    Reviews: book.reviews.map((review) => ({ IdTheme: review.theme, IdLesson: review.lesson, FolderName: review.folder })),
    TeacherNote: notes,
    TeacherNotes: notes,
  };
}
