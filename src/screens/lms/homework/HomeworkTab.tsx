/*
 * Runs the homework tab of a class: it loads the homework in one request, then filters and pages
 * it here. homeworkList holds the entries, show() puts the visible part into the host store, and
 * the connected props bring that back to render. showNotYet starts the tab by loading the list
 * through getHomework and the marks through getDataAssign. Each of the three has its own Runs, and
 * isOld is asked before an answer is used, so that one which comes too late changes nothing.
 */
import { Component, type ComponentType } from 'react';
import {
  AppGlobals,
  type ConnectedProps,
  connectHost,
  hostActions,
  hostStore,
  type LmsHomework,
  leaveRegistry,
  UIStrings,
  useLanguage,
  whileBusy,
} from '@/core';
import { keyValue, sleep } from '@/platform';
import { ApiService, afterWork, Runs } from '@/services';
import { CoursePage } from '../CoursePage';
import { isConnected, requireConnection } from '../connection';
import { LostTab } from '../LostTab';
import { PagedList } from '../PagedList';
import { readClass } from '../readClass';
import { limitLoad } from '../sizes';
import { HomeworkBlock } from './HomeworkBlock';
import styles from './HomeworkTab.module.css';
import { type HomeworkList, HomeworkListKind, matchesHomework } from './homeworkLists';
import { openHomework } from './openHomework';

const connector = connectHost(({ lmsApp }) => ({
  classInfo: lmsApp.classInfo,
  homework: lmsApp.homeworkInfo,
  notices: lmsApp.dataNotifications,
}));

interface State {
  tabCurrent: HomeworkList;
  /** Until the first list is there, only the background is. */
  doneDidmount: boolean;
}

/** The homework of the class, which opens at the lesson that the teacher has chosen. */
class Homework extends Component<ConnectedProps<typeof connector>, State> {
  override state: State = { tabCurrent: 'NotYet', doneDidmount: false };
  /**
   * Kept beside the state because setState may take effect later, while the filter below needs the
   * new choice at once. choose() sets both.
   */
  private tabCurrent: HomeworkList = 'NotYet';
  private readonly homeworkList = new PagedList<LmsHomework>(
    (entry, key) => HomeworkListKind[this.tabCurrent](entry) && (!key || matchesHomework(entry, key)),
  );
  /** The list has not come yet, or not this time. */
  private isLost = true;
  private readonly starts = new Runs();
  private readonly loads = new Runs();
  private readonly notices = new Runs();
  /**
   * For work that none of the Runs covers: updateReport and the end of OnHomeworkClick.
   */
  private hasLeft = false;

  override componentDidMount(): void {
    // Under StrictMode in development React unmounts and mounts the same instance again, so the
    // flag has to be taken back.
    this.hasLeft = false;
    AppGlobals.Ref.LMS_HomeWork = this;
    void this.showNotYet();
  }

  override componentWillUnmount(): void {
    this.hasLeft = true;
    leaveRegistry('LMS_HomeWork', this);
    this.starts.drop();
    this.loads.drop();
    this.notices.drop();
  }

  get maxIndexLoad(): number {
    return this.homeworkList.limit;
  }

  showNotYet = async (): Promise<void> => {
    const isOld = this.starts.begin();
    this.setState({ doneDidmount: false });
    await whileBusy(
      async () => {
        await Promise.all([this.getDataAssign(), this.getHomework(this.maxIndexLoad, '', 'NotYet')]);
        // If all three homeworks of a class are done, NotYet is empty and the tab opens at All. A
        // first load that failed comes through here too, but isLost is still true then and show()
        // passes on null.
        if (isOld() || this.homeworkList.shown().length > 0) return;
        this.choose('All');
        this.show();
      },
      { passesBack: true },
    );
    // Comes last, so that the change from NotYet to All isn't seen.
    if (!isOld()) this.setState({ doneDidmount: true });
  };

  private choose(tabCurrent: HomeworkList): void {
    this.tabCurrent = tabCurrent;
    this.setState({ tabCurrent });
  }

  private readonly show = (): void => {
    // Null makes render offer another try, whereas an empty array is a list that came and has
    // nothing to show.
    hostActions.updateLmsAppHomework(this.isLost ? null : { data: this.homeworkList.shown() });
  };

  /** Loads the list again and shows this much of it, of what is searched for if anything is. Without network all stays as it is. */
  getHomework = async (limit = this.maxIndexLoad, key = '', list = this.tabCurrent): Promise<void> => {
    const isOld = this.loads.begin();
    if (!(await requireConnection(isOld))) return;
    Object.assign(this.homeworkList, { key, limit });
    // Has to come before show(), whose filter reads the chosen list. Entries from the last load
    // are thus filtered anew while the fresh ones are on their way.
    this.choose(list);
    this.show();
    await readClass(this.props.classInfo?.IdCourseTheme, isOld);
    await afterWork(async (isLate) => {
      const account = keyValue.get('IdAccount');
      // Read from the store after the wait, since the props follow only when React draws again.
      const { classInfo } = hostStore.getState().lmsApp;
      const answer = account && classInfo ? await ApiService.lmsAppApi.getHomeworkList(account, classInfo.IdCourseTheme) : null;
      // A failure that is late leaves the entries on the screen; one in time empties the list and
      // marks it as lost.
      if (isOld() || (isLate && answer?.code !== 1)) return;
      this.isLost = answer?.code !== 1;
      this.homeworkList.all = answer?.code === 1 ? answer.data : [];
      this.show();
    });
  };

  /** From the first page, behind a busy card. */
  private restart(key = '', list = this.tabCurrent): void {
    // Without arguments this ends a search but keeps the list. Choosing another list passes the
    // present key, so the search goes on there.
    void whileBusy(() => this.getHomework(limitLoad, key, list), { passesBack: true });
  }

  updateReport = (): Promise<void> =>
    afterWork(async () => {
      const { classInfo } = this.props;
      const account = keyValue.get('IdAccount');
      // hasLeft is asked here to spare the request, and again after it because the class may be
      // left meanwhile.
      if (!classInfo || !account || this.hasLeft) return;
      const answer = await ApiService.lmsAppApi.getReport(account, classInfo.IdCourseTheme, classInfo.IdCourseLMS);
      if (answer?.code === 1 && !this.hasLeft) hostActions.updateLmsAppReport(answer.data);
    });

  /** Loads the marks of the homework. Without network they follow once it is back, and nobody waits for them. */
  private async getDataAssign(): Promise<void> {
    const isOld = this.notices.begin();
    if (await isConnected()) return this.loadNotices(isOld);
    // Not awaited, or showNotYet would stay busy until the network is back. The loop sleeps first,
    // as the connection was asked for just now, and ends once the run is old.
    void (async () => {
      do await sleep(1000);
      while (!isOld() && !(await isConnected()));
      if (!isOld()) await this.loadNotices(isOld);
    })();
  }

  private async loadNotices(isOld: () => boolean): Promise<void> {
    const { classInfo } = hostStore.getState().lmsApp;
    const answer = classInfo && (await ApiService.lmsAppApi.getListAssignRemindHomework(classInfo.IdCourseTheme));
    if (!isOld()) hostActions.updateLmsDataNotifications(answer?.code === 1 ? answer.data : []);
  }

  private readonly OnHomeworkClick = async (homework: LmsHomework): Promise<void> => {
    if (!(await openHomework(homework))) return;
    // The lesson opens meanwhile.
    await ApiService.lmsAppApi.deleteAssignRemindHomework(homework.Id);
    // The marks are read after the deletion, or the answer could still hold the notice of this
    // homework.
    if (!this.hasLeft) await this.getDataAssign();
  };

  override render() {
    const { homework, notices } = this.props;
    const { doneDidmount, tabCurrent } = this.state;
    // Must precede the next check: before the first answer homework may be null as well, and
    // LostTab would show during the load.
    if (!doneDidmount) return null;
    if (!homework) return <LostTab onTryAgain={() => void this.showNotYet()} />;
    return (
      <CoursePage
        entries={homework.data}
        draw={(entry) => (
          <HomeworkBlock homework={entry} notice={notices.find(({ Id }) => Id === entry.Id)} onPress={this.OnHomeworkClick} />
        )}
        onRefresh={() => {
          // Runs beside the busy card, which waits for the list alone.
          void this.getDataAssign();
          this.restart();
        }}
        onSearch={(text) => this.restart(text)}
        onEnd={() => {
          const hasMore = this.homeworkList.grow();
          if (hasMore) this.show();
          return hasMore;
        }}
        top={
          <ListSelector
            current={tabCurrent}
            all={this.homeworkList.all}
            onChoose={(list) => this.restart(this.homeworkList.key, list)}
          />
        }
        isSearch={this.homeworkList.key !== ''}
      />
    );
  }
}

export const HomeworkTab: ComponentType = connector(Homework);

interface SelectorProps {
  current: HomeworkList;
  all: readonly LmsHomework[];
  onChoose(list: HomeworkList): void;
}

/**
 * The numbers count all loaded entries, whatever is searched for: of five with two done, the tabs
 * show 3, 2 and 5.
 */
function ListSelector({ current, all, onChoose }: SelectorProps) {
  const language = useLanguage();
  return (
    <div className={styles.lists} role="tablist">
      {(Object.keys(HomeworkListKind) as HomeworkList[]).map((list) => (
        <button key={list} type="button" role="tab" aria-selected={list === current} onClick={() => onChoose(list)}>
          {UIStrings[list][language]} ({all.filter(HomeworkListKind[list]).length})
        </button>
      ))}
    </div>
  );
}
