import {
  AppGlobals,
  AppType,
  type DataApp,
  type HandleTouchApp,
  type LanguageCode,
  type LaunchHost,
  NavigationService,
  tellUser,
  UIStrings,
  type ViewerRoute,
} from '@/core';
import { logger, showAlert } from '@/platform';
import { ApiService, isUsable, NetworkStatus } from '@/services';
import { launchHost } from './launchHost';
import { loadLists, type Missing } from './loadLists';

/** Speaks for the home screen as long as no tab has introduced itself. */
const homeScreen = launchHost({
  get Path() {
    return `${AppGlobals.Ref.PelorinMainSc?.Path ?? ''}/`;
  },
  dataApp: null,
  props: { setLandscape: (on) => AppGlobals.Ref.PelorinMainSc?.setLandscape(on) },
});

let host = homeScreen;

/** Makes a tab the one on whose behalf apps are opened, until another one takes its place. */
export function setThat(next: LaunchHost): void {
  host = next;
}

/** Opens the viewer of a book, of a class CD or of files. */
export const handleTouchApp: HandleTouchApp = async (IdBook, IdLevel, Type, TemplateForKOB, extraData, nextHost) => {
  if (nextHost) host = nextHost;
  await openContent({ IdBook, IdLevel, Type, TemplateForKOB, extraData }, host);
};

export interface ContentApp {
  IdBook: number;
  IdLevel: number | null | undefined;
  Type: number;
  TemplateForKOB?: number | null;
  /** Laid over the record that the viewer receives. */
  extraData?: Partial<DataApp> | null;
}

export interface OpenSettings {
  /** The server's record of the app, for callers that have just fetched it. */
  detail?: DataApp | null;
  /** Says nothing about a book without pages. */
  isQuietWithoutPages?: boolean;
  /** Turns the screen for every kind of app, not only for books that are read aloud. */
  turnsScreen?: boolean;
}

const templateRoutes: Record<number, ViewerRoute> = { 2: 'BookTemplateSC', 3: 'BookTemplateSC', 6: 'KetPracticeSc' };

const routes: Record<number, ViewerRoute> = {
  [AppType.ReadAlong]: 'BookSc',
  [AppType.PageBook]: 'eWBSc',
  [AppType.Content]: 'eWBSc',
  [AppType.SlideBook]: 'eWBSc',
  [AppType.Workbook]: 'eWBSc',
  [AppType.StudentBook]: 'eWBSc',
  [AppType.ClassCD]: 'CDRomScreenSc',
  [AppType.Files]: 'FileSc',
};

const viewerOf = ({ Type, TemplateForKOB }: ContentApp) =>
  (Type === AppType.Content && templateRoutes[TemplateForKOB ?? 0]) || routes[Type];

/** Opens an app on behalf of a screen. Whatever happens, the busy cards are gone when it ends. */
export async function openContent(app: ContentApp, host: LaunchHost, settings: OpenSettings = {}): Promise<void> {
  const { IdBook, IdLevel, Type, extraData } = app;
  const language = host.language.languageCode;
  host.messageLoading(UIStrings.Please_wait[language]);
  host.showLoading(true);
  try {
    const network = await NetworkStatus.getNetInfoCustom();
    if (!isUsable(network)) return tellUser('Warning_Offline', 'Warning');

    const detail = settings.detail ?? (await fetchDetail(IdBook));
    const dataApp = recordFor(IdBook, detail, host, extraData);
    const lists = await loadLists({ ...app, detail, dataApp });
    if (typeof lists === 'string') {
      const message = messageFor(lists, language);
      if (message && !(lists === 'pages' && settings.isQuietWithoutPages)) showAlert(...message);
      return;
    }

    const NextScreen = viewerOf(app);
    if (!NextScreen) throw new Error(`No viewer shows apps of type ${Type}.`);
    if (Type === AppType.ReadAlong) host.setLandscape(true);
    const { Path } = host;
    // The busy cards need a moment to go before the intro takes the screen.
    setTimeout(() => {
      NavigationService.navigate('FlashSc', {
        NextScreen,
        IdBook,
        IdLevel: IdLevel ?? undefined,
        Path,
        network,
        dataApp,
        ...lists,
      });
      if (settings.turnsScreen) host.setLandscape(true);
    }, 50);
  } catch (error) {
    logger.error('error librarytab inintDataPage', error);
  } finally {
    host.showLoading(false);
    host.showLoadingDownload(false);
  }
}

async function fetchDetail(app: number): Promise<DataApp | null> {
  const answer = await ApiService.GetAppDetailById(null, null, null, app, null);
  return answer?.code === 1 ? answer.data : null;
}

/** What the viewer learns about the app. The host's records count only if they are about this app and not the one before. */
function recordFor(IdBook: number, detail: DataApp | null, { dataApp, appDetail }: LaunchHost, extra?: Partial<DataApp> | null) {
  const own = [dataApp, appDetail].filter((record) => record && [record.Id, record.IdBook].includes(IdBook));
  return Object.assign({ Id: IdBook }, detail, ...own, extra) as DataApp;
}

function messageFor(missing: Missing, language: LanguageCode): [title: string, text: string] | null {
  if (missing === 'content') return [UIStrings.Alert[language], UIStrings.No_data[language]];
  return missing === 'pages' ? ['', 'No data'] : null;
}
