import { type DataApp, type FlashScParams, NavigationService, tellUser, whileBusy } from '@/core';
import { logger, openScreens, showAlert } from '@/platform';
import { ApiService, isUsable, NetworkStatus } from '@/services';
import { documentsPath, enterApp, toDataApp } from './enterApp';
import { loadContent, type Missing } from './loadContent';

export interface ContentApp {
  IdBook: number;
  IdLevel: number | null | undefined;
  Type: number;
  /** Kind of content apps only. */
  TemplateForKOB?: number | null;
}

/** Opens the viewer of a book, of a class CD or of files. `extraData` is laid over the server's record of the app. */
export const handleTouchApp = (
  IdBook: number,
  IdLevel: number | null | undefined,
  Type: number,
  TemplateForKOB?: number | null,
  extraData?: Partial<DataApp> | null,
): Promise<false | undefined> => openContent({ IdBook, IdLevel, Type, TemplateForKOB }, extraData);

/**
 * The same for a record that may be complete already. `isQuietWithoutPages` says nothing about a book without pages. False where
 * the user has given it up, gone on to another screen, or been told that it can't be opened.
 */
export async function openContent(
  app: ContentApp,
  known?: Partial<DataApp> | null,
  { isQuietWithoutPages = false } = {},
): Promise<false | undefined> {
  const screen = openScreens.list().at(-1);
  const hasLeft = () => openScreens.list().at(-1) !== screen;
  try {
    const opened = await whileBusy((isGivenUp) => prepare(app, known, () => isGivenUp() || hasLeft()));
    if (!opened || hasLeft()) return false;
    if (typeof opened !== 'string') {
      // The busy card needs a moment to go before the intro takes the screen.
      setTimeout(() => NavigationService.navigate('FlashSc', opened), 50);
    } else if (opened !== 'pages' || !isQuietWithoutPages) {
      tellMissing(opened);
      return false;
    }
  } catch (error) {
    logger.error('error librarytab inintDataPage', error);
  }
}

async function prepare(
  app: ContentApp,
  known: Partial<DataApp> | null | undefined,
  isGivenUp: () => boolean,
): Promise<FlashScParams | Missing | 'network' | undefined> {
  const network = await NetworkStatus.getNetInfoCustom();
  if (!isUsable(network)) return 'network';
  const { IdBook, IdLevel } = app;
  // Only the server's own record names the data server.
  const detail = known?.IdServerData === undefined ? await fetchDetail(IdBook) : null;
  const dataApp = toDataApp({ ...detail, ...known, Id: IdBook, IdBook });
  // Another app may have been opened since.
  if (isGivenUp()) return;
  enterApp(dataApp);
  const content = await loadContent({ ...app, app: dataApp });
  if (typeof content === 'string') return content;
  return { IdBook, IdLevel: IdLevel ?? undefined, Path: documentsPath(), network, dataApp, ...content };
}

async function fetchDetail(app: number): Promise<DataApp | null> {
  const answer = await ApiService.GetAppDetailById(null, null, null, app, null);
  return answer?.code === 1 ? answer.data : null;
}

function tellMissing(missing: Missing | 'network'): void {
  if (missing === 'network') tellUser('Warning_Offline', 'Warning');
  if (missing === 'content') tellUser('No_data');
  if (missing === 'pages') showAlert('', 'No data');
}
