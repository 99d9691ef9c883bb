import { AppGlobals, AppType, config, type DataApp, hostStore, NavigationService, Tab, whenThere } from '@/core';
import { logger, sleep } from '@/platform';
import { ApiService, loadFactsOfApp, whenOnline } from '@/services';
import { openApp } from '@/viewers/launcher';

/** The home screen, which may have just been drawn, chooses its first tab. */
const homeDelay = 1000;
/** The detail answer has come, but the screens that a link closes need a moment. */
const openDelay = 1500;

function closePreview(): void {
  if (hostStore.getState().previewComponent.isShow) AppGlobals.Ref.Previews?.OffPreview();
}

/**
 * The whole number that stands under `key`. Links name their keys loosely:
 * the first part that contains the key anywhere gives the value.
 */
export function getValue(parts: readonly string[], key = '', separator = ''): number | null {
  const part = parts.find((part) => part.toUpperCase().includes(key.toUpperCase()));
  const value = Number.parseInt(part?.split(separator)[1] ?? '', 10);
  return Number.isNaN(value) ? null : value;
}

const readValues = <Key extends string>(query: string, keys: readonly Key[]) =>
  Object.fromEntries(keys.map((key) => [key, getValue(query.split('&'), key, '=')])) as Record<Key, number | null>;

async function handleControllerAppDetail(query: string): Promise<void> {
  const { IdTheme, ...place } = readValues(query, ['IdGrade', 'IdSubject', 'IdSeries', 'IdSupplement', 'IdTheme']);
  const [home] = await Promise.all([whenThere('MainScreen'), sleep(homeDelay)]);
  await whenOnline();
  NavigationService.popToTop();
  closePreview();
  AppGlobals.Ref.Filter?.Hide();
  // The store opens the page as it does for a notice of a new app.
  const notice = { ...place, TypeReference: 3, IdReference: IdTheme ?? undefined, Id: IdTheme ?? 0 };
  await home.changeTab(Tab.Store, 'NOTIFICATION', notice, true);
}

async function handleControllerAppStore(query: string): Promise<void> {
  const { Grade, Subject, Series, Supplement } = readValues(query, ['Grade', 'Subject', 'Series', 'Supplement']);
  const home = await whenThere('PelorinMainSc');
  NavigationService.popToTop();
  closePreview();
  await home.GoToSeries(Grade ?? 0, Subject ?? 0, Series ?? 0, Supplement ?? 0);
}

async function handleControllerVideoLesson(query: string): Promise<void> {
  await whenOnline();
  const keys = ['IdGrade', 'IdSubject', 'IdSeries', 'IdSupplement', 'IdThemeApp', 'idThemeServer', 'IdVideoLesson'] as const;
  const { IdGrade, IdSubject, IdSeries, IdSupplement, IdThemeApp, idThemeServer, IdVideoLesson } = readValues(query, keys);
  if (IdThemeApp === null) return;
  const answer = await ApiService.GetAppDetailById(IdGrade, IdSubject, IdSeries, IdThemeApp, IdSupplement);
  if (answer?.code !== 1 || !answer.data) return;

  const series = await loadFactsOfApp({ IdGrade, IdSubject, IdSeries, IdSupplement });
  const dataApp: DataApp = {
    ...answer.data,
    IdGrade,
    IdSubject,
    IdSeries: IdSupplement ? null : IdSeries,
    IdSupplement,
    IdBook: IdThemeApp,
    NameGrade: series.NameGrade,
    NameSubject: series.NameSubject,
    NameSeries: answer.data.SupplementName || series.NameSeries,
    BgColorFromSearch: series.ColorBg ?? undefined,
    TextColorFromSearch: series.ColorText ?? undefined,
    dataFromURL: { IdTheme: idThemeServer ?? 0, IdVideoLesson: IdVideoLesson ?? undefined },
  };
  await sleep(openDelay);
  NavigationService.popToTop();
  await openApp({ ...dataApp, Type: AppType.VideoLessons });
}

const controllers: Record<string, (query: string) => Promise<void>> = {
  APPDETAIL: handleControllerAppDetail,
  APPSTORE: handleControllerAppStore,
  VIDEOLESSON: handleControllerVideoLesson,
};

/** Turns a link of the app's own scheme into a place in the app. */
export const DeepLinkHandler = {
  async handleOpenURL({ url }: { url: string | null }): Promise<void> {
    const prefix = `${config.scheme}://`;
    if (!url?.startsWith(prefix)) return;
    try {
      const [controller = '', query] = url.slice(prefix.length).split('?');
      if (query === undefined) throw new Error('The link has no query.');
      await controllers[controller.toUpperCase()]?.(query);
    } catch (error) {
      logger.error('Deep link:', error);
    }
  },
};
