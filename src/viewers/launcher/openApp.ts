import { AppType, type DataApp, NavigationService, tellUser } from '@/core';
import { helper } from '@/services';
import { askForNews } from './askForNews';
import { openContent } from './ContentLauncher';
import { type AppRecord, documentsPath, enterApp, toDataApp } from './enterApp';

export interface OpenAppSettings {
  /** Kinds that this screen leaves alone. */
  ignored?: readonly number[];
  /** Which apps without a viewer are answered with the message that they come soon; all of them, if not said. */
  saysComingSoon?: 'always' | 'hosted' | 'never';
  /** Says nothing about a book without pages. */
  isQuietWithoutPages?: boolean;
}

type Way =
  /** The field that holds the level whose content is fetched. */
  | { to: 'content'; level: 'IdLevelRUX' | 'IdLevelCategory' | 'IdLevel' }
  | { to: 'lessons'; IsKOB: boolean; IsVideoLesson?: boolean }
  | { to: 'hosted' }
  | { to: 'OnlineCourse' | 'LMSScreen' | 'LmsOnlineCourseSc' };

const book: Way = { to: 'content', level: 'IdLevelCategory' };
const pages: Way = { to: 'content', level: 'IdLevelRUX' };

const ways: Record<number, Way> = {
  [AppType.ReadAlong]: book,
  [AppType.PageBook]: book,
  [AppType.Lessons]: { to: 'lessons', IsKOB: false },
  [AppType.Content]: { to: 'lessons', IsKOB: true },
  [AppType.SlideBook]: pages,
  [AppType.Workbook]: pages,
  [AppType.StudentBook]: pages,
  [AppType.ClassCD]: { to: 'content', level: 'IdLevel' },
  [AppType.Hosted]: { to: 'hosted' },
  [AppType.Files]: pages,
  [AppType.VideoLessons]: { to: 'lessons', IsKOB: true, IsVideoLesson: true },
  [AppType.CourseNotice]: { to: 'OnlineCourse' },
  [AppType.Classes]: { to: 'LMSScreen' },
  [AppType.Class]: { to: 'LmsOnlineCourseSc' },
};

/** Content apps with one of these as `TemplateForKOB` are books or practice tests, not lesson apps. */
const pageTemplates = [2, 3, 4, 6];

/** Routes of the hosted apps by the app's id. */
const HostedAppTable = {
  492: 'WnScreen',
  518: 'VOK_Screen',
  620: 'PrTScreen',
  621: 'PrTScreen',
  622: 'PrTScreen',
  623: 'PrTScreen',
  730: 'brelScreen',
  791: 'glimraScreen',
  918: 'FarvanesScreen',
} as const;

const hostedRoute = (id: number) => (id in HostedAppTable ? HostedAppTable[id as keyof typeof HostedAppTable] : undefined);

const wayOf = ({ Type, TemplateForKOB }: DataApp): Way | undefined =>
  Type === AppType.Content && pageTemplates.includes(TemplateForKOB ?? 0) ? pages : ways[Type ?? 0];

/** Opens an app by its kind, wherever its record comes from. False where the user has given it up meanwhile. */
export async function openApp(record: AppRecord, settings: OpenAppSettings = {}): Promise<false | undefined> {
  const { ignored = [], saysComingSoon = 'always', isQuietWithoutPages } = settings;
  const dataApp = toDataApp(record);
  const { Id, IdBook = Id, Type = 0, TemplateForKOB } = dataApp;
  const way = wayOf(dataApp);
  if (ignored.includes(Type)) return;

  if (!way) {
    if (saysComingSoon === 'always') tellUser('CommingSoon');
    return;
  }
  if (way.to === 'content') {
    return openContent({ IdBook, IdLevel: dataApp[way.level], Type, TemplateForKOB }, dataApp, { isQuietWithoutPages });
  }
  if (way.to === 'lessons') {
    enterApp(dataApp);
    const { IsKOB, IsVideoLesson } = way;
    const news = IsVideoLesson ? undefined : askForNews(IdBook);
    const opened = { IdBook, Path: documentsPath(), IsKOB, IsVideoLesson, news, dataApp };
    NavigationService.navigate('FlashSc', { NextScreen: 'GameScreenSc', ...opened });
    return;
  }
  const route = way.to === 'hosted' ? hostedRoute(IdBook) : way.to;
  if (!route) {
    if (saysComingSoon !== 'never') tellUser('CommingSoon');
    return;
  }
  enterApp(dataApp);
  // Without the mode a hosted app would not sign its user in.
  if (way.to === 'hosted') await helper.setDataTranfer({ AppId: IdBook, Mode: 'Active' });
  NavigationService.navigate(route, { dataApp });
}
