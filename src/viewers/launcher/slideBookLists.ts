import {
  AppType,
  type ContentPage,
  type ContentSlide,
  config,
  type LessonNote,
  type LevelContent,
  type PlayedSlide,
  type ViewerContent,
} from '@/core';
import { addParts, sortBy, spreadsOf } from './contentLists';
import {
  contentRoot,
  emptyPage,
  hotspots,
  isTemplateBook,
  type Launch,
  pagesOf,
  path,
  placeOf,
  plainPage,
  themeTree,
} from './levelContent';

/** Slides are placed in units of a page of this size. */
const page = { width: 483.5, height: 690.5 };

function slideFolder(launch: Launch): string {
  const { IdBook, IdLevel, Type, app } = launch;
  const root = contentRoot(launch);
  if (Type === AppType.SlideBook) {
    return root === config.BaseUrlVerizizAzirivApi ? `${root}Content/HTML/MEV/L${IdLevel}` : `${root}Content/MEV/App${IdBook}`;
  }
  return `${root}Content/HTML/${app.IdServerData}/L${IdLevel}${isTemplateBook(launch) ? '' : '/Grade'}`;
}

/** Books whose pages carry little games, slides of a lesson, a review and notes for the teacher. */
export function slideBookLists(content: LevelContent, launch: Launch): ViewerContent<'eWBSc' | 'BookTemplateSC'> {
  const { IdBook } = launch;
  const base = slideFolder(launch);
  const isTemplate = isTemplateBook(launch);
  /** Template books keep their slides and notes one folder deeper. */
  const inner = isTemplate ? 'content' : undefined;
  const iconPath = (icon: number | null) =>
    isTemplate && icon ? `${config.BaseUrlPelorin}Content/images/Belina/activity-icon2/${icon}.gif` : null;

  const pages = pagesOf(content, launch);
  /** Pages, contents and arrows all lead to a slide by this. It lies with the lesson of its page, or else with its own. */
  const played = (slide: ContentSlide): PlayedSlide => {
    const page = pages.find(({ Id }) => Id === slide.IdPage);
    const { theme, lesson } = placeOf(content, page ?? slide);
    return {
      IdSlide: slide.Id,
      IdBook,
      IdTheme: slide.IdTheme,
      IdLesson: slide.IdLesson,
      IdPage: slide.IdPage || null,
      Name: slide.Name,
      PathGame: path(base, theme?.FolderName, lesson?.FolderName, slide.IdPage ? inner : undefined, slide.FolderName),
      NameTheme: theme?.Name ?? null,
      NameLesson: lesson?.Name ?? null,
      NamePage: page?.Name ?? 'Page. WB',
    };
  };

  const bookPages = pages.map((page, PageIndex) => {
    const place = placeOf(content, page);
    const lessonFolder = path(base, place.theme?.FolderName, place.lesson?.FolderName);
    const noteOf = (notes: LessonNote[] | undefined, folder = lessonFolder) => {
      const note = notes?.find((each) => isOfLesson(each, page));
      return note ? path(folder, note.FolderName, 'index.html') : null;
    };
    const slide = (item: ContentSlide) => ({
      ...played(item),
      IdPage: page.Id,
      IdIcon: item.IdIcon ?? 0,
      iconPath: iconPath(item.IdIcon),
      PageIndex,
      ...asFractions(item),
    });

    return addParts(plainPage(page, place, PageIndex), {
      ListSlide: () => hotspots(content.Slides, page, slide),
      ...(PageIndex > 0 && {
        Review: () => noteOf(content.Reviews),
        TN: () => noteOf(isTemplate ? content.TeacherNotes : content.TeacherNote, path(lessonFolder, inner)),
        WB: () => {
          const slide = workbookSlide(content, page);
          return slide ? played(slide) : null;
        },
      }),
    });
  });

  return {
    NextScreen: isTemplate ? 'BookTemplateSC' : 'eWBSc',
    dataPage: spreadsOf(bookPages, emptyPage),
    listPage: pages,
    listTheme: themeTree(content, played),
  };
}

const asFractions = ({ LeftPos, TopPos }: ContentSlide) => ({ X: LeftPos / page.width, Y: TopPos / page.height });

const isOfLesson = (item: { IdTheme: number | null; IdLesson: number | null }, { IdTheme, IdLesson }: ContentPage) =>
  item.IdTheme === IdTheme && item.IdLesson === IdLesson;

/** The slide of the page's lesson that sits on no page: it belongs to the lesson's workbook. */
const workbookSlide = ({ Slides }: LevelContent, page: ContentPage): ContentSlide | undefined =>
  sortBy('Priority', Slides).find((each) => !each.IdPage && isOfLesson(each, page));

/** Practice tests: themes with skills and their parts, without pages. */
export function practiceLists(content: LevelContent, launch: Launch): ViewerContent<'KetPracticeSc'> {
  const base = slideFolder(launch);
  const listTheme = themeTree(
    content,
    ({ Id, FolderName }, { theme, lesson }) => ({
      IdBook: launch.IdBook,
      IdSlide: Id,
      PathData: path(base, theme?.FolderName, lesson?.FolderName, FolderName, 'index.html'),
    }),
    { sortsLessons: true },
  );
  return { NextScreen: 'KetPracticeSc', listTheme };
}
