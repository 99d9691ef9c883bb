import type { ActivityRecord, CheckupList, DataApp, DataAssign, FlashScParams, LessonRecord, ViewerParams } from './types';

type HostedApp = { dataApp: DataApp };

/** Every route of the root stack with its parameters. The first one is the start screen. */
export interface RouteParams {
  PelorinMainSc: undefined;
  KetPracticeSc: ViewerParams<'KetPracticeSc'>;
  OnlineCourse: { dataApp: DataApp };
  FarvanesScreen: HostedApp;
  VOK_Screen: HostedApp;
  WnScreen: HostedApp;
  PrTScreen: HostedApp;
  brelScreen: HostedApp;
  glimraScreen: HostedApp;
  /** With `DataAssign` the class begins with that homework. */
  LmsOnlineCourseSc: { dataApp: DataApp & { DataAssign?: DataAssign } };
  LMSScreen: { dataApp: DataApp };
  BookTemplateSC: ViewerParams<'BookTemplateSC'>;
  FlashSc: FlashScParams;
  eWBSc: ViewerParams<'eWBSc'>;
  CDRomScreenSc: ViewerParams<'CDRomScreenSc'>;
  RatingApp: { IdBook: number; dataApp: DataApp | null; [field: string]: unknown };
  ContentSc: ContentScParams;
  FileSc: ViewerParams<'FileSc'>;
  GameScreenSc: ViewerParams<'GameScreenSc'>;
  BookSc: ViewerParams<'BookSc'>;
  /** The questions of a read-along book; `Path` is its folder, with a slash at its end. */
  CheckupSc: { IdBook: number; IdLevel?: number; Path: string; dataCheckupSC: CheckupList[]; listPage: readonly unknown[] };
}

export type RouteName = keyof RouteParams;

/** What the lesson tab hands to the activity player. */
export interface ContentScParams {
  /** What was touched: an activity of a lesson app, or a lesson of a content app (`IsKOB`). */
  activity: ActivityRecord | LessonRecord;
  /** Its lesson; none when the open theme names no current one. */
  curLesson?: LessonRecord;
  /** Every lesson of the open theme. */
  LessonsList: LessonRecord[];
  folderTheme: string | null;
  folderLesson: string | null;
  /** Address of the local web server, with "/html". */
  Path: string;
  IsKOB: boolean;
  /** The theme list, which hands the home's step back on. */
  StudyTabRef?: { props: { controlScreen(): Promise<void> } };
  dataApp: DataApp;
}

/** Routes shown in portrait; every other one is shown in landscape. */
export const ScreenVerticals: readonly RouteName[] = [
  'PelorinMainSc',
  'RatingApp',
  'VOK_Screen',
  'WnScreen',
  'PrTScreen',
  'brelScreen',
  'FarvanesScreen',
  'LmsOnlineCourseSc',
];

/** What the root stack gives to the screen of a route. */
export interface ScreenProps<Name extends RouteName> {
  route: { key: string; name: Name; params: RouteParams[Name] };
}
