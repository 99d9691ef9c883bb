import type { NetworkState } from '@/platform';
import type { LanguageCode } from '../UIStrings';
import type { BookTheme, CheckupList, ClassCDTrack, PageSpread } from './books';
import type { DataApp } from './catalogue';

/** What the intro screen is opened with; it hands everything on to `NextScreen`. */
export interface FlashScParams {
  NextScreen: ViewerRoute;
  IdBook: number;
  IdLevel?: number;
  Path: string | null;
  dataApp: DataApp;
  IsKOB?: boolean;
  IsVideoLesson?: boolean;
  dataPage?: PageSpread[] | ClassCDTrack[] | BookTheme[];
  listPage?: Record<string, unknown>[];
  listTheme?: BookTheme[];
  listCheckupSc?: CheckupList[];
  network?: NetworkState;
}

export type ViewerRoute = 'GameScreenSc' | 'BookSc' | 'eWBSc' | 'BookTemplateSC' | 'KetPracticeSc' | 'CDRomScreenSc' | 'FileSc';

/** The screen on whose behalf the content launcher works. */
export interface LaunchHost {
  showLoading(show: boolean): void;
  messageLoading(text: string): void;
  showLoadingDownload(show: boolean): void;
  setLandscape(on: boolean): void;
  language: { languageCode: LanguageCode };
  appDetail: DataApp | null;
  /** Address of the local web server, with "/html/". */
  Path: string;
  dataApp: DataApp | null;
}

/** Opens the viewer of a book, of a class CD or of files: the content launcher's one operation, as tabs are handed it. */
export type HandleTouchApp = (
  IdBook: number,
  IdLevel: number | null | undefined,
  Type: number,
  /** Kind of content apps only: 2, 3 or 6. */
  TemplateForKOB?: number | null,
  /** Laid over the record that the viewer receives. */
  extraData?: Partial<DataApp> | null,
  host?: LaunchHost | null,
) => Promise<void>;
