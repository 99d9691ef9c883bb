import type { NetworkState } from '@/platform';
import type { BookPage, BookTheme, CheckupList, ClassCDTrack, PageSpread, StoryPage } from './books';
import type { DataApp } from './catalogue';
import type { ContentPage, ReadingPage } from './content';

/** What every viewer learns. */
interface OpenedWith {
  IdBook: number;
  IdLevel?: number;
  /** Address of the local web server, with "/html/". */
  Path: string;
  dataApp: DataApp;
  /** As it was when the content was fetched. */
  network?: NetworkState;
}

interface PagedBook {
  dataPage: PageSpread<BookPage>[];
  /** The server's own records of the pages. */
  listPage: (ContentPage | ReadingPage)[];
  listTheme: BookTheme[];
}

/** What the servers tell of a lesson app when it opens. */
export interface LessonNews {
  /** Its uses, which are stored on their way. */
  counts: Promise<unknown>;
  /** The themes of which they have a newer version. */
  newer: Promise<{ Id: number }[] | null | undefined>;
  structure: Promise<unknown>;
  /** What was done in it, which is stored on its way. */
  history: Promise<unknown>;
  /** Somebody else has signed in since, or another app was opened. */
  isOld(): boolean;
}

/** What an app is made of, by the route of the viewer that shows it. */
interface Contents {
  /** Lesson apps, content apps (`IsKOB`) and video lessons. They fetch their themes by themselves; `news` is on its way. */
  GameScreenSc: { IsKOB: boolean; IsVideoLesson?: boolean; news?: LessonNews };
  /** Books that are read aloud, with their questions. */
  BookSc: { dataPage: PageSpread<StoryPage>[]; listPage: ReadingPage[]; listCheckupSc: CheckupList[] };
  /** Page books, workbooks, student books and slide books. Page books have neither themes nor anything on their pages. */
  eWBSc: PagedBook;
  /** Slide books with a board of their own. */
  BookTemplateSC: PagedBook;
  /** Practice tests: themes, skills and their parts. */
  KetPracticeSc: { listTheme: BookTheme[] };
  CDRomScreenSc: { dataPage: ClassCDTrack[] };
  /** Files: a presentation for each theme. */
  FileSc: { dataPage: BookTheme[] };
}

export type ViewerRoute = keyof Contents;

/** The content of an app with the viewer that shows it. */
export type ViewerContent<Viewer extends ViewerRoute = ViewerRoute> = {
  [Route in Viewer]: { NextScreen: Route } & Contents[Route];
}[Viewer];

/** What the route of a viewer is opened with. */
export type ViewerParams<Viewer extends ViewerRoute> = OpenedWith & ViewerContent<Viewer>;

/** What the intro screen is opened with; it hands everything on to `NextScreen`. */
export type FlashScParams = ViewerParams<ViewerRoute>;
