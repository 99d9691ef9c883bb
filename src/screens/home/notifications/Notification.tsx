import { useEffect, useRef, useState } from 'react';
import {
  type HomeShellRef,
  hostActions,
  hostStore,
  type NotificationCategory,
  type NotificationPayload,
  tellUser,
  translateName,
  UIStrings,
  useHost,
  useLanguage,
  whileBusy,
} from '@/core';
import { lockPortrait, logger, useBackHandler, useSettling } from '@/platform';
import { ApiService, isOnline, Runs, whileOnline } from '@/services';
import { CoveringPart, TabTitle, TopToolBar } from '@/widgets';
import { CategoryList } from './CategoryList';
import { NoticeList } from './NoticeList';
import styles from './Notification.module.css';
import { countUnseen, kindsOf, noticesOf } from './noticeCategories';
import { clickReadNoti, type NoticeTab } from './openNotice';

interface NotificationProps {
  height: number;
  valuePaddingTop: number;
  changeTab: HomeShellRef['changeTab'];
}

/** The tab of notices: what each category holds, and where each notice leads. */
export function Notification({ height, valuePaddingTop, changeTab }: NotificationProps) {
  const language = useLanguage();
  const { list, detail } = useHost((state) => state.notification);
  /** The category whose notices are shown in place of all categories. */
  const [shown, show] = useState<NotificationCategory | null>(null);
  /** The last that the server has told; null until it has told any. */
  const notices = useRef<NotificationPayload[] | null>(null);
  const [loads] = useState(() => new Runs());
  /** What was opened since the tab came up: an answer that was on its way doesn't know of it. */
  const watched = useRef<((notice: NotificationPayload) => boolean)[]>([]);
  const markAll = (list: NotificationPayload[]) =>
    list.map((notice) => (watched.current.some((isIt) => isIt(notice)) ? { ...notice, IsWatched: true } : notice));

  const load = async () => {
    const isOld = loads.begin();
    const [answer, unread] = await Promise.all([ApiService.GetNotifications(), ApiService.GetNumberNotificationUnload()]);
    if (isOld()) return;
    // A failed answer takes nothing away that is known.
    if (answer?.data) notices.current = markAll(answer.data);
    if (unread?.code === 1) hostActions.updateNotificationNum(unread.data);
    hostActions.updateNotification(countUnseen(notices.current ?? []));
  };

  const start = async () => {
    lockPortrait();
    try {
      await whileOnline(load, 'Warning');
    } catch (error) {
      logger.error('Error componentDidMount', error);
    }
  };

  const markWatched: NoticeTab['markWatched'] = (isTheNotice) => {
    watched.current.push(isTheNotice);
    hostActions.updateNotificationDetail(markAll(hostStore.getState().notification.detail));
    notices.current = notices.current && markAll(notices.current);
  };
  const tab: NoticeTab = { changeTab, reload: start, markWatched };

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for every visit of the tab
  useEffect(() => void start(), []);

  const stepBack = () => {
    show(null);
    return true;
  };
  useBackHandler(stepBack, { isOn: shown !== null });

  const showListNotification = async (category: NotificationCategory) => {
    const online = await whileBusy(async () => {
      const isReachable = await isOnline();
      if (isReachable && !notices.current) await load();
      return isReachable;
    });
    if (online === undefined) return;
    if (!online || !notices.current) tellUser('Check_Network', online ? 'Alert' : 'Warning');
    if (!notices.current) return;
    // Taken before the server marks them as seen.
    const opened = noticesOf(category, notices.current);
    // The counts follow behind the list.
    if (online) void ApiService.UpdateLoadedNotifications(kindsOf(category)).then(load);
    if (opened.length === 0) return tellUser('NoNotifyInCategoty');
    hostActions.updateNotificationDetail(opened.map((notice) => ({ ...notice, ImageType: category.ImageType })));
    show(category);
  };

  useSettling(shown);
  const headerHeight = 0.15 * height;
  return (
    <main className={styles.tab}>
      <TopToolBar
        showBtnBack={shown !== null}
        showActivity={() => show(null)}
        viewHHeader={headerHeight}
        valuePaddingTop={valuePaddingTop}
      />
      <TabTitle height={headerHeight} inset={valuePaddingTop}>
        {UIStrings.Notifications[language]}
      </TabTitle>
      {shown && (
        <CoveringPart className={styles.notices} aria-label={translateName(shown.Title, language)}>
          <NoticeList notices={detail} onOpen={(notice) => void clickReadNoti(notice, tab)} />
        </CoveringPart>
      )}
      {/* It stays, so that the way back leads to the kind that was pressed. */}
      <div className={styles.content} hidden={shown !== null}>
        {/* Who has given up waiting for the first answer can ask again by pressing one. */}
        <CategoryList categories={list.length > 0 ? list : countUnseen([])} onOpen={showListNotification} />
      </div>
    </main>
  );
}
