import {
  AppGlobals,
  type HomeShellRef,
  hostStore,
  type NotificationPayload,
  Tab,
  type ThemeShortcut,
  tellText,
  tellUser,
} from '@/core';
import { logger } from '@/platform';
import {
  ApiService,
  briefly,
  DatabaseService,
  LogScreen,
  LogUserActivity,
  type NotificationRouting,
  whileOnline,
} from '@/services';
import { openApp } from '@/viewers/launcher';
import { fetchNoticedApp, openClass, prepareStore } from './destinations';
import { subjectOf } from './noticeCategories';
import { getNameGradeSubjectSeries } from './takeSeriesColors';

/** The notifications tab, as far as opening a notice needs it. */
export interface NoticeTab {
  changeTab: HomeShellRef['changeTab'];
  /** Its mount step: loads the lists again. */
  reload(): unknown;
  /** Shows the notices as read, in the open list and when its category is opened again. */
  markWatched(isTheNotice: (notice: NotificationPayload) => boolean): void;
}

/** Opens what a listed notice refers to. Notices that lead nowhere leave the user on the tab, which loads again. */
export async function clickReadNoti(item: NotificationPayload, tab: NoticeTab): Promise<void> {
  try {
    await whileOnline((isGivenUp) => open(item, tab, isGivenUp));
  } catch (error) {
    logger.error('Error in function Notification.clickReadNoti: ', error);
  }
}

/**
 * Notices that were pressed and have led nowhere yet, since the user went back or an answer was lost. The server takes them for
 * opened by then.
 */
const pending = new Set<NotificationPayload['Id']>();

/** Ends the wait for the page of the notice pressed before. */
let stopWaiting = () => {};

/** A notice of an app has led there once the page is open: on the way it can be given up, or an answer be lost. */
function waitForPage({ Id, IdReference }: NotificationPayload): void {
  stopWaiting = hostStore.subscribe(() => {
    const isThere = hostStore.getState().appDetail.detail && AppGlobals.Ref.AppStore?.dataApp?.Id === Number(IdReference);
    if (!isThere) return;
    pending.delete(Id);
    stopWaiting();
  });
}

async function open(item: NotificationPayload, tab: NoticeTab, isGivenUp: () => boolean): Promise<void> {
  stopWaiting();
  const wasPending = pending.has(item.Id);
  pending.add(item.Id);
  const answer = await ApiService.UpdateNotificationWatch(item.Id);
  if (isGivenUp()) return;
  if (!answer?.code) return tellUser('ErrorInProcessing');

  const isFirstTime = answer.code === 1;
  if (isFirstTime || answer.code === 2) {
    tab.markWatched(({ Id, IdNotification }) => IdNotification === item.IdNotification && (isFirstTime || Id === item.Id));
  }
  const leadsOn = isFirstTime || (answer.code === 2 && wasPending);
  const hasLed = leadsOn && (await follow(item, answer.data ?? {}, tab, isGivenUp));
  if (hasLed === undefined) return;
  pending.delete(item.Id);
  if (!hasLed) await tab.reload();
}

/** Goes where the notice leads; false for the kinds that lead nowhere, and undefined where it has not come to that. */
async function follow(
  item: NotificationPayload,
  routing: NotificationRouting,
  tab: NoticeTab,
  isGivenUp: () => boolean,
): Promise<boolean | undefined> {
  const { ThemeShortcut, Message, data: course } = routing;
  switch (subjectOf(item)) {
    case 'app': {
      const app = await prepareStore(ThemeShortcut, isGivenUp);
      if (isGivenUp()) return;
      waitForPage(item);
      void tab.changeTab(Tab.Store, 'NOTIFICATION', { ...item, ...app });
      return;
    }
    case 'rating':
      return openForRating(ThemeShortcut, Message, isGivenUp);
    case 'homework':
      if (!course) return false;
      openClass(course.IdCourseTheme, { ...course, isAssign: Number(course.IsRemind) !== 1 });
      return true;
    case 'class':
      if (!course) return false;
      openClass(course.IdCourseTheme);
      return true;
    default:
      return false;
  }
}

/** A request to rate an app opens the app itself: its viewer then asks, unless the user has rated it already. */
async function openForRating(
  shortcut: ThemeShortcut | undefined,
  message: string | undefined,
  isGivenUp: () => boolean,
): Promise<true | undefined> {
  if (message) tellText(message);
  if (!shortcut) return true;
  await briefly(ApiService.GetDataThemeLog());
  const [use] = await DatabaseService.GetDataByQuery<{ IsRated: number | null }>(
    'SELECT IsRated FROM ThemeLog WHERE IdBook = ?',
    [shortcut.IdTheme],
  );
  if (isGivenUp()) return;
  // An app that neither the device nor a silent server has told of yet is opened all the same.
  if (use?.IsRated) {
    tellText('Bạn đã đánh giá ứng dụng này rồi!');
    return true;
  }
  const app = await fetchNoticedApp(shortcut);
  if (!app || isGivenUp()) return;

  const { IdGrade, IdSubject, IdSeries, IdSupplement, IdTheme: IdBook } = shortcut;
  void LogUserActivity.addLogActivity({ IdSeries, IdBook, IdSupplement }, LogScreen.OpenedApp);
  await getNameGradeSubjectSeries(IdGrade, IdSubject, IdSeries, IdSupplement);
  if (isGivenUp() || (await openApp(app, { isQuietWithoutPages: true })) === false) return;
  return true;
}
