import { type DataApp, type NotificationPayload, whenThere } from '@/core';
import { sleep } from '@/platform';
import { ApiService } from '@/services';
import { subjectOf } from './notifications/noticeCategories';

/** Pages of apps that open in the store tab, right after the switch to it, unless that was given up or another has begun. */

/** The store tab loads its own lists before it can show a page above them. */
const libraryDelay = 1500;

/** The page of the app that a notice of a new or changed app speaks of. */
export async function showNoticedApp(notice: NotificationPayload, isOld: () => boolean): Promise<void> {
  if (subjectOf(notice) !== 'app') return;
  const Id = Number(notice.IdReference);
  const shortcut = await ApiService.GetAppShortcut(Id);
  if (isOld()) return;
  const app: DataApp = { ...notice, ...shortcut?.data, Id };
  for (const field of ['IdGrade', 'IdSeries', 'IdSubject'] as const) app[field] ||= notice[field] as number | null;
  void showPage(app);
}

/** The page of an app that the library suggests. */
export async function showLibraryApp(suggestion: DataApp, isOld: () => boolean): Promise<void> {
  const shortcut = await ApiService.GetAppShortcut(suggestion.Id);
  await sleep(libraryDelay);
  if (shortcut?.code !== 1 || isOld()) return;
  void showPage({ ...suggestion, IdSupplement: shortcut.data.IdSupplement }).then(async () => {
    // Blank until the new page has loaded.
    const page = await whenThere('AppDetail');
    page.setState({ isRenderAppdetail: false, refresh: !page.state.refresh });
  });
}

/**
 * Waits for the store tab and the detail page, which may still be on their way. Nobody waits for this under a busy card: it
 * would cover the button of a store that is broken, and is drawn only once the user tries again.
 */
async function showPage(app: DataApp): Promise<void> {
  await whenThere('AppDetail');
  const store = await whenThere('AppStore');
  store.dataApp = app;
  void store.showDetail(app);
}
