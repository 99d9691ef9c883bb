import type { ActivityRecord, DataApp, FlashScParams } from './types';

type HostedApp = { dataApp: DataApp };

/** Every route of the root stack with its parameters. The first one is the start screen. */
export interface RouteParams {
  PelorinMainSc: undefined;
  KetPracticeSc: FlashScParams;
  OnlineCourse: { dataApp: DataApp };
  FarvanesScreen: HostedApp;
  VOK_Screen: HostedApp;
  WnScreen: HostedApp;
  PrTScreen: HostedApp;
  brelScreen: HostedApp;
  glimraScreen: HostedApp;
  LmsOnlineCourseSc: { dataApp: DataApp & { DataAssign?: Record<string, unknown> } };
  LMSScreen: { dataApp: DataApp };
  BookTemplateSC: FlashScParams;
  FlashSc: FlashScParams;
  eWBSc: FlashScParams;
  CDRomScreenSc: FlashScParams;
  RatingApp: { IdBook: number; dataApp: DataApp | null; [field: string]: unknown };
  ContentSc: ContentScParams;
  FileSc: FlashScParams;
  GameScreenSc: FlashScParams;
  MEVSlide: undefined;
  BookSc: FlashScParams;
  CheckupSc: { IdBook: number; Path: string; [field: string]: unknown };
}

export type RouteName = keyof RouteParams;

/** What the lesson tab hands to the activity player. */
export interface ContentScParams {
  IdBook: number;
  Path: string | null;
  IsKOB: boolean;
  /** Activity that opens first, and the ones that next and previous walk through. */
  activity?: ActivityRecord;
  [field: string]: unknown;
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
