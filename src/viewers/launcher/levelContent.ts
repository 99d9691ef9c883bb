import {
  AppType,
  type BookPage,
  type BookTheme,
  type ContentItem,
  type ContentLesson,
  type ContentPage,
  type ContentSlide,
  type ContentTheme,
  config,
  type DataApp,
  type Hotspot,
  type LevelContent,
  type SlideRecord,
} from '@/core';
import { helper } from '@/services';
import { sortBy } from './contentLists';

/** What the lists of an app with levels need to know besides its content. */
export interface Launch {
  IdBook: number;
  IdLevel: number | null | undefined;
  Type: number;
  TemplateForKOB?: number | null;
  /** Where its content lies. */
  app: Pick<DataApp, 'LinkAPI' | 'IdServerData'>;
}

/** Slide books with a board of their own. */
export const isTemplateBook = ({ Type, TemplateForKOB }: Launch) =>
  Type === AppType.Content && (TemplateForKOB === 2 || TemplateForKOB === 3);

/** Folder of the content files on the app's own server. */
export const contentRoot = ({ app }: Launch) => helper.getDomain(app.LinkAPI, 'digitaldata');

/** Joins folders. Books without themes or lessons have no folder for them. */
export const path = (...folders: (string | undefined)[]) => folders.filter(Boolean).join('/');

/** The pages in reading order, with the address of their picture as the viewer completes it. */
export function pagesOf({ Pages }: LevelContent, { Type, app }: Launch): ContentPage[] {
  const hasExtraFolder = Type === AppType.Content || helper.getDomain(app.LinkAPI) === config.BaseUrlVerizizAzirivApi;
  return sortBy('Priority', Pages).map((page) =>
    hasExtraFolder ? { ...page, FolderName: helper.removeStringWithSplit(page.FolderName, '/', 0) } : page,
  );
}

export interface Place {
  theme: ContentTheme | undefined;
  lesson: ContentLesson | undefined;
}

export const placeOf = ({ Themes, Lessons }: LevelContent, item: Pick<ContentPage, 'IdTheme' | 'IdLesson'>): Place => ({
  theme: Themes?.find(({ Id }) => Id === item.IdTheme),
  lesson: Lessons?.find(({ Id }) => Id === item.IdLesson),
});

export const emptyPage: BookPage = {
  IdPage: null,
  ImgUrl: null,
  VideoUrl: null,
  IdTheme: null,
  IdLesson: null,
  PageIndex: null,
  Priority: null,
  ListAudioBook: [],
  ListAnwserKey: [],
  Review: null,
  TN: null,
  WB: null,
};

export const plainPage = ({ Id, FolderName, Priority }: ContentPage, { theme, lesson }: Place, PageIndex: number): BookPage => ({
  IdPage: Id,
  ImgUrl: FolderName,
  VideoUrl: null,
  IdTheme: theme?.Id || null,
  IdLesson: lesson?.Id || null,
  PageIndex,
  Priority,
  ListAudioBook: [],
  ListAnwserKey: [],
});

/** What lies on a page, each thing as a hotspot with what `describe` adds. */
export function hotspots<Item extends ContentItem, More extends object>(
  items: readonly Item[] | undefined,
  page: ContentPage,
  describe: (item: Item) => More,
): (Hotspot & More)[] {
  const own = items?.filter(({ IdPage }) => IdPage === page.Id);
  return sortBy('Priority', own).map((item, Index) => ({
    Name: item.Name,
    Path: item.FolderName,
    Priority: item.Priority,
    Index,
    X: item.LeftPos,
    Y: item.TopPos,
    ...describe(item),
  }));
}

/** The themes with their lessons, and with the lessons' slides if `describe` is given. */
export function themeTree(
  content: LevelContent,
  describe?: (slide: ContentSlide, place: Required<Place>) => Partial<SlideRecord>,
  { sortsLessons = false } = {},
): BookTheme[] {
  const slides = sortBy('Priority', content.Slides);
  const lessons = sortsLessons ? sortBy('Priority', content.Lessons) : (content.Lessons ?? []);
  return sortBy('Priority', content.Themes).map((theme) => ({
    ...theme,
    IdTheme: theme.Id,
    Lesson: lessons
      .filter(({ IdTheme }) => IdTheme === theme.Id)
      .map((lesson) => ({
        ...lesson,
        IdLesson: lesson.Id,
        ...(describe && {
          Activities: slides
            .filter(({ IdTheme, IdLesson }) => IdTheme === theme.Id && IdLesson === lesson.Id)
            .map((slide) => ({ ...slide, ...describe(slide, { theme, lesson }) })),
        }),
      })),
  }));
}
