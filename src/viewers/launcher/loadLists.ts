/*
 * Chooses by app type how content is fetched, checks that the answer can be shown, and passes it
 * to the builder for that kind of viewer. The result is either finished lists or one of the
 * Missing words, so a caller has to tell a string from an object. Story books and class CDs have
 * fetches of their own; the other types share one path, which splits again by type and template.
 */
import { AppGlobals, AppType, type BookContent, type ClassCDTrack, type DataApp, type LevelContent } from '@/core';
import { type Answer, ApiService, request, storedOwner } from '@/services';
import { type ContentLists, noLists, sortBy } from './contentLists';
import { type Launch, themeTree } from './levelContent';
import { practiceLists, slideBookLists } from './slideBookLists';
import { pageBookLists, readAlongLists } from './storyLists';
import { workbookLists } from './workbookLists';

/** Why there is nothing to open: no usable answer, a book without pages, or an app that is simply empty. */
export type Missing = 'content' | 'pages' | 'entries';

interface Wanted extends Omit<Launch, 'app'> {
  /** The server's record of the app. */
  detail: DataApp | null;
  /** What the caller knows about the app. */
  dataApp: Partial<DataApp>;
}

/** Fetches the content of an app and lays it out for its viewer. */
export function loadLists(wanted: Wanted): Promise<ContentLists | Missing> {
  switch (wanted.Type) {
    case AppType.ReadAlong:
    case AppType.PageBook:
      return loadStory(wanted);
    case AppType.ClassCD:
      return loadTracks(wanted.IdBook);
    default:
      return loadLevel(wanted);
  }
}

/**
 * A read-along book needs all five lists filled: one with pages and sentences but an empty
 * Questions list is answered with 'content'.
 */
const readAlongParts = ['Answers', 'Pages', 'Questions', 'SentenceInPages', 'WordInPages'] as const;

async function loadStory({ IdBook, Type }: Wanted): Promise<ContentLists | Missing> {
  const content: BookContent | null | undefined = await ApiService.GetInforBookById(IdBook);
  if (!content?.Pages) return 'content';
  // For a page book an empty list is a valid answer with nothing in it, hence 'entries', while a
  // missing Pages has already been turned away as unusable.
  if (Type === AppType.PageBook) return content.Pages.length ? pageBookLists(content) : 'entries';
  return readAlongParts.every((part) => content[part]?.length) ? readAlongLists(content) : 'content';
}

async function loadTracks(book: number): Promise<ContentLists> {
  const { code, data } = await request<Answer<ClassCDTrack[] | null>>({
    server: 'mobile',
    path: `api/theme/classcd/getdata/${book}`,
    headers: 'FB',
  });
  // Any other code, or null data, becomes an empty dataPage and not a Missing word.
  return { ...noLists, dataPage: code === 1 && data ? sortBy('Priority', data) : [] };
}

async function loadLevel({ detail, dataApp, ...app }: Wanted): Promise<ContentLists | Missing> {
  const { IdLevel, Type, TemplateForKOB } = app;
  const isContentApp = Type === AppType.Content;
  const isPractice = isContentApp && TemplateForKOB === 6;
  const isTemplate = isContentApp && (TemplateForKOB === 2 || TemplateForKOB === 3);
  const isSlideBook = isContentApp || Type === AppType.SlideBook;
  // A content app with template 4 gives true, one with 2, 3 or 6 gives false. A slide book gives
  // true whatever its template, since both exclusions require a content app.
  const isCompact = isSlideBook && !isPractice && !isTemplate;

  const content: LevelContent | null | undefined = await ApiService.GetInforeWBookById(Number(IdLevel), isCompact);
  if (Type === AppType.Files) {
    if (!content?.Themes) return 'content';
    const themes = themeTree(content);
    // listPage gets shallow copies, so setting a field on one of its themes leaves the theme in
    // dataPage alone; nested objects are still shared.
    return themes.length ? { ...noLists, dataPage: themes, listPage: themes.map((theme) => ({ ...theme })) } : 'entries';
  }
  // Practice tests are built from themes alone, so they skip both page checks.
  if (!isPractice && !content?.Pages) return 'content';
  if (!isPractice && !content?.Pages?.length) return 'pages';

  if (isSlideBook) {
    // Their content can't be found without the number of the data server.
    if (!detail || !content) throw new Error('The app is not in the catalogue.');
    return (isPractice ? practiceLists : slideBookLists)(content, { ...app, app: detail });
  }
  const player = { ...storedOwner(), languageCode: AppGlobals.Language };
  // Content can't be null here, because only practice tests skip the page checks and they have
  // returned above. Unlike slide books, workbooks make do with the caller's partial record when
  // the server has none.
  return workbookLists(content ?? {}, { ...app, app: detail ?? dataApp }, player);
}
