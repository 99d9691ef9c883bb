import { Component, type ComponentType } from 'react';
import {
  AppGlobals,
  type DataApp,
  hostActions,
  hostStore,
  leaveRegistry,
  NavigationService,
  type ScreenProps,
  tellUser,
} from '@/core';
import { keyValue } from '@/platform';
import { ApiService, Runs, requireNetwork } from '@/services';
import { enterApp } from '@/viewers/launcher';
import { ScreenBoundary } from '@/widgets';
import { FullScreenManagement } from './attachments';
import { CourseTabs } from './CourseTabs';
import { CommentEditPopup } from './comments/CommentEditPopup';
import { forgetDrafts } from './comments/drafts';
import { NewsFeed } from './feed/NewsFeed';
import { DialogNotificationHomework } from './homework/DialogNotificationHomework';
import { HomeworkTab } from './homework/HomeworkTab';
import styles from './LmsOnlineCourseScreen.module.css';
import { playingMedia } from './playingMedia';
import { DialogUserReaction } from './reactions/DialogUserReaction';
import { readClass } from './readClass';
import { Report } from './report';

const tabs: readonly ComponentType[] = [NewsFeed, HomeworkTab, Report];

interface State {
  /** Which loading of the class is shown, from 1; 0 until the first one has ended. */
  run: number;
  tab: number;
  /** Tabs that were shown once stay as they were left. */
  visited: readonly number[];
}

/** One class of the online course: its posts, its homework and the pupil's report. */
export class LmsOnlineCourseScreen extends Component<ScreenProps<'LmsOnlineCourseSc'>, State> {
  override state: State = { run: 0, tab: 0, visited: [] };
  private readonly runs = new Runs();

  override componentDidMount(): void {
    AppGlobals.Ref.LmsOnlineCourseScreen = this;
    void this.load();
  }

  override componentWillUnmount(): void {
    this.runs.drop();
    playingMedia.pause();
    forgetDrafts();
    leaveRegistry('LmsOnlineCourseScreen', this);
    hostActions.updateLmsDataNotifications([]);
    hostActions.updateLmsAppclassInfo(null);
    hostActions.updateLmsAppNewsFeed(null);
    hostActions.updateLmsAppHomework(null);
    hostActions.updateLmsAppReport(null);
    // A homework may have made another app the open one.
    const shown = NavigationService.getCurrentScreen();
    const below = shown?.params?.dataApp as DataApp | null | undefined;
    // A class that has broken is taken down before its route.
    if (!below || shown?.key === this.props.route.key) return;
    enterApp(below);
    void AppGlobals.Ref.GameScreen?.recount();
  }

  load = async (): Promise<void> => {
    const { Id, IdBook = Id, DataAssign } = this.props.route.params.dataApp;
    const [isOld, rest] = this.runs.cover({ passesBack: true });
    if (!keyValue.get('IdAccount')) {
      await this.askToSignIn(IdBook, isOld);
      return rest();
    }
    if (DataAssign) hostActions.updateLmsDataNotifications([...hostStore.getState().lmsApp.dataNotifications, DataAssign]);
    await readClass(IdBook, isOld);
    if (isOld()) return;
    const tab = DataAssign ? 1 : 0;
    // The first tab shows a busy card of its own by the time this one goes.
    this.setState(({ run }) => ({ run: run + 1, tab, visited: [tab] }), rest);
  };

  /** A class is empty for somebody without an account: he learns which number it expects. */
  private async askToSignIn(course: number, isOld: () => boolean): Promise<void> {
    const answer =
      (await requireNetwork(isOld, 'Warning', 'Warning_Offline')) && (await ApiService.lmsAppApi.getInfoCourseByIdTheme(course));
    if (isOld()) return;
    NavigationService.close(this.props.route.key);
    if (answer && answer.code === 1) AppGlobals.Ref.DialogAlertLoginLMS?.show(answer.data);
    else if (answer !== false) tellUser('ErrorInProcessing');
  }

  private readonly show = (tab: number): void => {
    if (tab !== this.state.tab) playingMedia.pause('sound');
    this.setState(({ visited }) => ({ tab, visited: visited.includes(tab) ? visited : [...visited, tab] }));
  };

  override render() {
    const { run, tab, visited } = this.state;
    return (
      <main className={styles.screen}>
        {run > 0 && (
          <>
            <CourseTabs current={tab} onChange={this.show} />
            {tabs.map(
              (Tab, place) =>
                visited.includes(place) && (
                  // biome-ignore lint/suspicious/noArrayIndexKey: the places are fixed
                  <section key={`${run} ${place}`} className={styles.tab} data-hidden={place !== tab || undefined}>
                    <ScreenBoundary isPart>
                      <Tab />
                    </ScreenBoundary>
                  </section>
                ),
            )}
            <FullScreenManagement />
            <CommentEditPopup />
            <DialogUserReaction />
            <DialogNotificationHomework />
          </>
        )}
      </main>
    );
  }
}
