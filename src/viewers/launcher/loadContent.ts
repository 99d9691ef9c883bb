/*
 * Turns the type of an app into one request for its content and the lists its viewer needs. Each
 * loader gives either an object with the route to open or a `Missing` word, and the caller tells
 * them apart by `typeof`. Which word it is matters, since it decides what the user is told.
 */
import { AppGlobals, AppType, type BookContent, type LevelContent, type ViewerContent } from '@/core';
import { ApiService, storedOwner } from '@/services';
import { sortBy } from './contentLists';
import { isTemplateBook, type Launch, themeTree } from './levelContent';
import { practiceLists, slideBookLists } from './slideBookLists';
import { pageBookLists, readAlongLists } from './storyLists';
import { workbookLists } from './workbookLists';

/** Why there is nothing to open: no usable answer, a book without pages, or an app that is simply empty. */
export type Missing = 'content' | 'pages' | 'entries';

/** Fetches the content of an app, chooses the viewer for it, and lays it out for that one. */
export function loadContent(launch: Launch): Promise<ViewerContent | Missing> {
  switch (launch.Type) {
    case AppType.ReadAlong:
    case AppType.PageBook:
      return loadStory(launch);
    case AppType.ClassCD:
      return loadTracks(launch);
    case AppType.Files:
      return loadFiles(launch);
    case AppType.Content:
    case AppType.SlideBook:
      return loadSlideBook(launch);
    case AppType.Workbook:
    case AppType.StudentBook:
      return loadWorkbook(launch);
    default:
      // Thrown at once and not as a rejected promise, since this function is not async; a caller
      // has to call it inside its `try`.
      throw new Error(`No viewer shows apps of type ${launch.Type}.`);
  }
}

/**
 * A read-along book opens only if none of these lists is absent or empty.
 */
const readAlongParts = ['Answers', 'Pages', 'Questions', 'SentenceInPages', 'WordInPages'] as const;

async function loadStory({ IdBook, Type }: Launch): Promise<ViewerContent | Missing> {
  const content: BookContent | null | undefined = await ApiService.GetInforBookById(IdBook);
  if (!content?.Pages) return 'content';
  if (Type === AppType.PageBook) return content.Pages.length ? pageBookLists(content) : 'entries';
  return readAlongParts.every((part) => content[part]?.length) ? readAlongLists(content) : 'content';
}

async function loadTracks({ IdBook }: Launch): Promise<ViewerContent | Missing> {
  const tracks = await ApiService.GetTracksClassCD(IdBook);
  // An empty list is truthy, so a class CD without tracks still opens.
  return tracks ? { NextScreen: 'CDRomScreenSc', dataPage: sortBy('Priority', tracks) } : 'content';
}

const loadLevel = ({ IdLevel }: Launch, isCompact = false): Promise<LevelContent | null | undefined> =>
  ApiService.GetInforeWBookById(Number(IdLevel), isCompact);

async function loadFiles(launch: Launch): Promise<ViewerContent | Missing> {
  const content = await loadLevel(launch);
  if (!content?.Themes) return 'content';
  // Without a `describe` function the lessons carry no `Activities`.
  return content.Themes.length ? { NextScreen: 'FileSc', dataPage: themeTree(content) } : 'entries';
}

async function loadSlideBook(launch: Launch): Promise<ViewerContent | Missing> {
  const { Type, TemplateForKOB, app } = launch;
  if (Type === AppType.Content && app.IdServerData === undefined) throw new Error('The app is not in the catalogue.');
  // Practice tests skip the check for pages, because they are shown by theme and lesson; even an
  // empty answer opens.
  if (Type === AppType.Content && TemplateForKOB === 6) return practiceLists((await loadLevel(launch)) ?? {}, launch);
  const content = await loadLevel(launch, !isTemplateBook(launch));
  // `missingPages` gives null only when there are pages, so the `{}` merely satisfies the types.
  return missingPages(content) ?? slideBookLists(content ?? {}, launch);
}

async function loadWorkbook(launch: Launch): Promise<ViewerContent | Missing> {
  const content = await loadLevel(launch);
  // The owner and language are read after the content has arrived, so they are those of that
  // moment.
  return missingPages(content) ?? workbookLists(content ?? {}, launch, { ...storedOwner(), languageCode: AppGlobals.Language });
}

function missingPages(content: LevelContent | null | undefined): Missing | null {
  if (!content?.Pages) return 'content';
  return content.Pages.length ? null : 'pages';
}
