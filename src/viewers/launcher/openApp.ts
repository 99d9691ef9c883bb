import { AppGlobals, AppType, type DataApp, type HandleTouchApp, NavigationService, tellUser } from '@/core';
import { helper } from '@/services';

export interface OpenAppSettings {
  /** Address of the local web server, with "/html/". */
  Path: string | null;
  /** The content launcher, for books, tracks and files. */
  onTouchMyBook: HandleTouchApp;
  /** Kinds that this screen leaves alone. */
  ignored?: readonly number[];
  /** Which apps without a viewer are answered with the message that they come soon; all of them, if not said. */
  saysComingSoon?: 'always' | 'hosted' | 'never';
}

type Level = 'IdLevelRUX' | 'IdLevelCategory' | 'IdLevel';

type Way =
  | { to: 'launcher'; level: Level; context?: 'address' | 'all'; template?: number }
  | { to: 'lessons'; IsKOB: boolean; IsVideoLesson?: boolean }
  | { to: 'hosted' }
  | { to: 'OnlineCourse' | 'LMSScreen' | 'LmsOnlineCourseSc' };

const book: Way = { to: 'launcher', level: 'IdLevelCategory' };
const pages: Way = { to: 'launcher', level: 'IdLevelRUX', context: 'address' };
const template = (number: number): Way => ({ to: 'launcher', level: 'IdLevelRUX', context: 'all', template: number });

const ways: Record<number, Way> = {
  [AppType.ReadAlong]: book,
  [AppType.PageBook]: book,
  [AppType.Lessons]: { to: 'lessons', IsKOB: false },
  [AppType.Content]: { to: 'lessons', IsKOB: true },
  [AppType.SlideBook]: pages,
  [AppType.Workbook]: pages,
  [AppType.StudentBook]: pages,
  [AppType.ClassCD]: { to: 'launcher', level: 'IdLevel' },
  [AppType.Hosted]: { to: 'hosted' },
  [AppType.Files]: pages,
  [AppType.VideoLessons]: { to: 'lessons', IsKOB: true, IsVideoLesson: true },
  [AppType.CourseNotice]: { to: 'OnlineCourse' },
  [AppType.Classes]: { to: 'LMSScreen' },
  [AppType.Class]: { to: 'LmsOnlineCourseSc' },
};

/** Content apps that are no lesson apps, by their `TemplateForKOB`. */
const templates: Record<number, Way> = { 2: template(2), 3: template(3), 4: pages, 6: template(6) };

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
  (Type === AppType.Content && TemplateForKOB ? templates[TemplateForKOB] : undefined) ?? ways[Type ?? 0];

/** What the viewers and the web client read about the app that is open. */
function enter(app: DataApp): void {
  Object.assign(AppGlobals.config, {
    IdApplicationMg: app.IdApplicationMg,
    IdLevel: app.IdLevelRUX,
    AppInfo: app,
    BaseUrl: app.LinkAPI,
  });
  AppGlobals.isDevice = true;
}

/** Opens an app by its kind. The record carries the server's names of things (`IdLevelRUX`, `LinkAPI`), wherever it comes from. */
export async function openApp(record: DataApp, settings: OpenAppSettings): Promise<void> {
  const { Path, onTouchMyBook, ignored = [], saysComingSoon = 'always' } = settings;
  const IdBook = record.IdBook ?? record.Id;
  const dataApp: DataApp = { ...record, IdBook };
  const way = wayOf(dataApp);
  if (ignored.includes(dataApp.Type ?? 0)) return;

  if (!way) {
    if (saysComingSoon === 'always') tellUser('CommingSoon');
    return;
  }
  switch (way.to) {
    case 'launcher':
      if (way.context === 'all') enter(dataApp);
      else if (way.context) AppGlobals.config.BaseUrl = dataApp.LinkAPI;
      return onTouchMyBook(IdBook, dataApp[way.level], dataApp.Type ?? 0, way.template, dataApp);
    case 'lessons': {
      enter(dataApp);
      const { IsKOB, IsVideoLesson } = way;
      return NavigationService.navigate('FlashSc', { NextScreen: 'GameScreenSc', IdBook, Path, IsKOB, IsVideoLesson, dataApp });
    }
    case 'hosted': {
      const route = hostedRoute(IdBook);
      if (!route) {
        if (saysComingSoon !== 'never') tellUser('CommingSoon');
        return;
      }
      // Without the mode a hosted app would not sign its user in.
      await helper.setDataTranfer({ AppId: IdBook, Mode: 'Active' });
      return NavigationService.navigate(route, { dataApp });
    }
    default:
      NavigationService.navigate(way.to, { dataApp });
  }
}
