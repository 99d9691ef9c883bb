import { Component, type ComponentType, type CSSProperties } from 'react';
import {
  AppGlobals,
  busy,
  type ConnectedProps,
  connectHost,
  type DataApp,
  type HomeShellRef,
  hostActions,
  type Insets,
  NavigationService,
  type NotificationPayload,
  type ScreenProps,
  Tab,
  type TypeScreen,
  tellText,
  tellUser,
  UIStrings,
  whenRested,
} from '@/core';
import { StoreImages } from '@/img/AppStore';
import {
  addBackHandler,
  device,
  exitApp,
  keyValue,
  localServer,
  lockLandscape,
  lockPortrait,
  logger,
  type NetworkState,
  network,
  removeBackHandler,
  showAlert,
  sleep,
  upright,
} from '@/platform';
import { SupportOnline } from '@/screens/chat';
import { DialogAlertLoginLMS } from '@/screens/DialogAlertLoginLMS';
import { AppDetail, Previews } from '@/screens/detail';
import { AppStore, Filter, forgetAhead, MyApp, sendPosition } from '@/screens/store';
import {
  ApiService,
  checkSession,
  helper,
  isOnline,
  isOnlineSoon,
  isUsable,
  loadFacts,
  NetworkStatus,
  Runs,
  requireNetwork,
  watchOwner,
} from '@/services';
import { later, ScreenBoundary } from '@/widgets';
import { showLibraryApp, showNoticedApp } from './appPage';
import { EmptyHome } from './EmptyHome';
import { chooseInsets } from './insets';
import styles from './PelorinMainSc.module.css';
import { PopupLanguage } from './PopupLanguage';
import { initListenerNotification } from './pushMessages';
import { SafeAreaProbe } from './SafeAreaProbe';
import { CheckVersionAppInStore } from './storeVersion';
import { TabBar } from './TabBar';

const { height: long, width: short } = helper.getDimensionScreen();
const barHeight = 0.1 * long;
/** What every tab gets: the bar overlaps the lower end of its content. */
const measureTab = () => ({ width: short, height: upright.height() - 0.8 * barHeight, paddingBottom: 0.3 * barHeight });

/** A tab whose code is fetched when it is first chosen. */
const laterTab = <Props extends object>(load: () => Promise<ComponentType<Props>>) => later(() => load().finally(busy()));
const Notification = laterTab(() => import('./notifications').then(({ Notification }) => Notification));
const ProfileTab = laterTab(() => import('@/screens/account').then(({ ProfileTab }) => ProfileTab));

const countKey = 'SET_NOTIFICATION_NUM';
const retryAfter = 1000;
const mostRetries = 10;
/** What waits to be sent is left alone for so long after a start, in milliseconds: a slow phone has enough to do then. */
const pauseOfStart = 5000;
/** Nobody is told of a break of the network before, in milliseconds. */
const shortBreak = 2000;

const connector = connectHost(({ SafeAreaInsets }) => ({ insets: SafeAreaInsets.insets }));

interface State {
  currentTabIndex: number;
  /** The first tab is chosen. */
  doneDidMount: boolean;
  /** With another number the tab begins anew. */
  start: number;
}

type Props = ScreenProps<'PelorinMainSc'> & ConnectedProps<typeof connector>;

/** The start screen: runs the work of a start, shows the five tabs and what opens above them. */
class HomeShell extends Component<Props, State> implements HomeShellRef {
  override state: State = { currentTabIndex: Tab.Store, doneDidMount: false, start: 1 };
  /** Address of the local web server, with "/html". */
  Path: string | undefined;
  private firstTabIndex: TypeScreen = Tab.Store;
  private releaseHeight: (() => void) | undefined;
  private leaveNetwork: (() => void) | undefined;
  private isUntouched = true;
  /** The newest link or message doesn't wait under the busy card of an earlier one. */
  private readonly switches = new Runs();
  /** Each change of the network ends the break before it. */
  private readonly breaks = new Runs();

  constructor(props: Props) {
    super(props);
    // Links and messages may ask for a tab before the first one is drawn.
    AppGlobals.Ref.MainScreen = this;
  }

  override async componentDidMount(): Promise<void> {
    this.releaseHeight = upright.subscribe(() => this.forceUpdate());
    this.sendWhenConnected();
    const rest = busy({ screen: this.props.route.key });
    AppGlobals.config.IsOnlineGame = true;
    const account = keyValue.get('IdAccount');
    const session = checkSession();
    void session.then((hasChanged) => hasChanged && this.beginAnew(account !== keyValue.get('IdAccount')));
    const isReachable = isOnline().catch(() => false);
    const online = await isOnlineSoon().catch(() => false);
    // Before the tab adds its own, which is asked first.
    addBackHandler(this.handleBackButtonClick, this.props.route.key);
    NetworkStatus.addEventListener(this.listenerNetInfo);
    // On a slow device a link may have opened a lesson by now.
    if (NavigationService.getStackIndex() === 0) lockPortrait();
    this.firstTabIndex = online ? Tab.Store : Tab.Library;
    await this.showTab({ currentTabIndex: this.firstTabIndex, doneDidMount: true });
    this.Path = `${localServer.address()}/html`;
    AppGlobals.Ref.PelorinMainSc = this;
    initListenerNotification().catch((error) => logger.error('Push messages:', error));
    rest();
    // The tab's own content comes first.
    await whenRested();
    localServer.start();
    void CheckVersionAppInStore();
    const hasNetwork = await isReachable;
    if (!online) this.showStoreLate(hasNetwork);
    if (hasNetwork) {
      void ApiService.SendDataThemeLog();
      // Kept from now on, for a library that is first opened without network.
      new Image().src = StoreImages.starEffectImg.src;
    }
    await session;
    void this.UpdateNotificationRedux(hasNetwork ? null : keyValue.get(countKey));
  }

  /** The library took the store's place while nobody knew of a network. Whoever has begun to do something stays where he is. */
  private showStoreLate(hasNetwork: boolean): void {
    const isAtStart = this.isUntouched && this.state.currentTabIndex === Tab.Library && NavigationService.getStackIndex() === 0;
    if (hasNetwork && isAtStart) this.changeTabCustom(Tab.Store);
    else forgetAhead();
  }

  override componentWillUnmount(): void {
    localServer.stop();
    this.releaseHeight?.();
    this.leaveNetwork?.();
    removeBackHandler(this.handleBackButtonClick);
    NetworkStatus.removeEventListener(this.listenerNetInfo);
    AppGlobals.FirebaseNotificationOnNotificationEvent?.();
    AppGlobals.FirebaseNotificationOnNotificationEvent = null;
    AppGlobals.FirebaseNotificationOnNotificationOpenedEvent?.();
    AppGlobals.FirebaseNotificationOnNotificationOpenedEvent = null;
  }

  /** What was asked for and opened since the start was another user's, or lacks what has joined the same one's account. */
  private beginAnew(isOtherUser: boolean): void {
    // He may be in a lesson by now.
    if (!isOtherUser && NavigationService.getStackIndex() > 0) return;
    forgetAhead();
    NavigationService.popToTop();
    AppGlobals.Ref.Filter?.Hide();
    this.setState(({ start }) => ({ start: start + 1 }));
  }

  UpdateNotificationRedux = async (fallback: string | null = null): Promise<void> => {
    const isOver = watchOwner();
    const answer = await ApiService.GetNumberNotificationUnload();
    if (isOver()) return;
    if (answer?.code === 1) keyValue.set(countKey, String(answer.data));
    hostActions.updateNotificationNum(answer?.code === 1 ? answer.data : fallback);
  };

  /** Work that waits goes out with each return of the network. `NetworkStatus` doesn't tell of one that a query has seen first. */
  private sendWhenConnected(): void {
    const started = sleep(pauseOfStart);
    this.leaveNetwork = network.subscribe(async (state) => {
      await started;
      if (isUsable(state)) void ApiService.SendAllScores();
    });
  }

  /** Says so once a break lasts: on a bus there are many short ones. */
  private readonly listenerNetInfo = async ({ isConnected }: NetworkState): Promise<void> => {
    const isOver = this.breaks.begin();
    if (isConnected) return;
    await sleep(shortBreak);
    if (!isOver() && !network.isConnected()) tellUser('Warning_Offline', 'Warning');
  };

  changeTab: HomeShellRef['changeTab'] = async (index, route = null, data = null, force = false, retry = null) => {
    if (index === this.state.currentTabIndex && !force) return;
    const [isOld, rest] = this.switches.cover({ screen: this.props.route.key });
    try {
      for (let tries = retry ?? mostRetries; tries < mostRetries && !(await isOnline()); tries++) await sleep(retryAfter);
      if (!(await requireNetwork(isOld))) return;

      await this.showTab({ currentTabIndex: index });
      if (index === Tab.Store || index === Tab.Library) AppGlobals.Ref.Filter?.Hide();
      if (data && route === 'NOTIFICATION') await showNoticedApp(data as NotificationPayload, isOld);
      if (data && route === 'MYAPPTAB') await showLibraryApp(data as DataApp, isOld);
    } catch (error) {
      logger.error('Error in function PelorinMainSc.changeTab: ', error);
    } finally {
      rest();
    }
  };

  /** Ends when the tab is drawn: from then on it says by itself that it is busy. */
  private showTab(state: Partial<State>): Promise<void> {
    return new Promise((resolve) => this.setState(state as State, resolve));
  }

  changeTabCustom = (index: number): void => this.setState({ currentTabIndex: index });

  GoToSeries = async (grade: number, subject: number, series: number, supplement: number): Promise<void> => {
    const place = { IdGrade: grade, IdSubject: subject, IdSeries: series, IdSupplement: supplement };
    let undo = () => {};
    const [isOld, rest] = this.switches.cover({ screen: this.props.route.key }, () => undo());
    try {
      if (!(await isOnline()) || isOld()) return;
      const [facts, last] = await Promise.all([loadFacts(place), ApiService.GetSeriesUsageHistory(Tab.Store)]);
      if (isOld()) return;
      // A place that doesn't exist would be an empty store at every start.
      if (!facts) return tellUser('No_data');
      // Given up, it may still reach the server.
      if (last) undo = () => void sendPosition(Tab.Store, last);
      const answer = await sendPosition(Tab.Store, place);
      undo = () => {};
      if (isOld()) return;
      if (answer?.code !== 1) return tellText('Đã có lỗi xãy ra! Vui lòng thử lại!');
      await this.showTab({ currentTabIndex: Tab.Store });
      AppGlobals.Ref.AppDetail?.close();
      AppGlobals.Ref.AppStore?.onRefreshFilter();
      AppGlobals.Ref.Filter?.Hide();
    } finally {
      rest();
    }
  };

  private readonly touch = (): void => {
    this.isUntouched = false;
  };

  setLandscape = (on: boolean): void => (on ? lockLandscape() : lockPortrait());

  handleBackButtonClick = (): boolean => {
    const language = AppGlobals.Language;
    showAlert(UIStrings.Warning[language], UIStrings.ExitApp[language], [
      { text: UIStrings.Cancel[language], style: 'cancel' },
      { text: 'OK', onPress: exitApp },
    ]);
    return true;
  };

  setInsets = (given: Insets): void => {
    const chosen = chooseInsets(this.props.insets, given, device.isTablet);
    if (chosen) hostActions.updateSafeAreaInsets(chosen);
  };

  private renderContent(valuePaddingTop: number) {
    const { changeTab } = this;
    const layout = measureTab();
    const tab = { ...layout, valuePaddingTop };
    // A tab can neither force a switch nor have it tried again.
    const plainChange: HomeShellRef['changeTab'] = (index, route, data) => changeTab(index, route, data);
    switch (this.state.currentTabIndex) {
      case Tab.Store:
        return <AppStore {...tab} />;
      case Tab.Library:
        return <MyApp {...tab} changeTab={plainChange} />;
      case Tab.Notifications:
        return <Notification {...tab} changeTab={plainChange} />;
      case Tab.Chat:
        return <SupportOnline {...tab} height={layout.height - layout.paddingBottom} visibleBack={false} />;
      default:
        return <ProfileTab {...tab} />;
    }
  }

  override render() {
    const { currentTabIndex, doneDidMount } = this.state;
    if (!doneDidMount) {
      return (
        <>
          <SafeAreaProbe onInsets={this.setInsets} />
          <EmptyHome />
        </>
      );
    }
    const valuePaddingTop = this.props.insets?.top ?? 0;
    return (
      <div className={styles.view} onPointerDownCapture={this.touch} onKeyDownCapture={this.touch}>
        <div
          key={`${currentTabIndex} ${this.state.start}`}
          className={styles.content}
          style={{ height: measureTab().height, '--list-end': `${measureTab().paddingBottom}px` } as CSSProperties}
        >
          <ScreenBoundary isPart>{this.renderContent(valuePaddingTop)}</ScreenBoundary>
        </div>
        <TabBar current={currentTabIndex} onChange={this.changeTab} />
        <Previews />
        <Filter TypeScreen={this.firstTabIndex} valuePaddingTop={valuePaddingTop} />
        <AppDetail
          width={short}
          height={upright.height()}
          heightHeader={0.05 * long * 1.8 + valuePaddingTop + 0.05 * short}
          valuePaddingTop={valuePaddingTop}
          heightBottomTab={barHeight}
        />
        <PopupLanguage />
        <DialogAlertLoginLMS />
      </div>
    );
  }
}

export const PelorinMainSc: ComponentType<ScreenProps<'PelorinMainSc'>> = connector(HomeShell);
