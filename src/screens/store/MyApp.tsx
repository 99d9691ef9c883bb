/*
 * Loads and shows the library tab: a board of owned apps by category, one category's grid laid
 * over it, an empty page, or a page saying that no answer came. A load waits to learn whether
 * there is network, then gathers library, position, series facts, banners and suggestions, partly
 * side by side. The app list goes into the host store and comes back as the categories prop. A
 * newer load replaces an older one, so results are checked with isOld before they are kept.
 * Tapping an owned app opens it, while a suggestion leads to the store tab.
 */
import { Component, type ContextType, createRef } from 'react';
import {
  AppGlobals,
  type BannerDetail,
  busy,
  type ConnectedProps,
  connectHost,
  type DataApp,
  type DataSeriesHistory,
  type HomeShellRef,
  hostActions,
  hostStore,
  type LibraryApp,
  leaveRegistry,
  type MyAppTabRef,
  plainColors,
  type StoreApp,
  Tab,
} from '@/core';
import { keyValue, logger, ScreenContext, showAlert } from '@/platform';
import {
  ApiService,
  briefly,
  ensureOnline,
  isOnline,
  isOnlineSoon,
  LogScreen,
  LogUserActivity,
  loadFacts,
  Runs,
  type SeriesFacts,
  whileOnline,
} from '@/services';
import { openApp, toDataApp } from '@/viewers/launcher';
import { NoAnswer } from '@/widgets';
import type { StoreTabProps } from './AppStore';
import styles from './AppStore.module.css';
import { BoardApp, LibraryTile, libraryCell } from './BoardApp';
import { loadBanners, loadSuggestions } from './catalogue';
import { EmptyLibrary } from './EmptyLibrary';
import { openFilter } from './filter/openFilter';
import { loadLibrary, localName, ownsApps } from './library';
import { readPosition } from './position';
import { SchoolThings } from './SchoolThings';
import { ItemsCategory } from './StoreWidgets/ItemsCategory';
import { sizes } from './sizes';
import { openBanner } from './storeApps';
import { TabFront } from './TabFront';
import { TabHeader } from './TabHeader';

interface LibraryTabProps extends StoreTabProps {
  changeTab: HomeShellRef['changeTab'];
}

/**
 * One shared array stands for every empty list here, so the same reference comes back each time
 * and an empty value does not look like a change.
 */
const none: never[] = [];

const connector = connectHost(({ appProcess }) => ({ categories: appProcess.AppProcess ?? none }));

interface State {
  /** A load has ended. */
  doneDidMount: boolean;
  NameSeries: string;
  suggestions: StoreApp[];
  /** The category whose apps are shown in place of the board. */
  category: number | null;
  /** The user holds apps, be it of another series. */
  hasApps: boolean;
  /** The server has told which ones. */
  isAnswered: boolean;
}

/** Those of the last load with network; without network they are shown again. */
let banners: BannerDetail[] = [];

/** What the library's bar shows until the colour of the series is known. */
const libraryGround = '#D5F2FA';
/**
 * takeLook writes the series colours under this key, and takeKeptLook reads them back when no
 * facts could be loaded.
 */
const colorsKey = 'SET_COLOR_OFFLINE';

/** The library tab: the user's own apps of the series or supplement that was chosen last. */
class MyAppTab extends Component<LibraryTabProps & ConnectedProps<typeof connector>, State> implements MyAppTabRef {
  static override contextType = ScreenContext;
  declare context: ContextType<typeof ScreenContext>;
  state: State = { doneDidMount: false, NameSeries: '', suggestions: [], category: null, hasApps: false, isAnswered: false };
  /**
   * The position of the last load, null until one is read. GetListAppCategory compares it by
   * reference to notice that the tab has moved on.
   */
  DataSeriesHistory: DataSeriesHistory | null = null;
  dataApp: DataApp | null = null;
  private readonly page = createRef<HTMLDivElement>();
  /** What an earlier load still brings is dropped. */
  private readonly loads = new Runs();

  /**
   * Registration comes before the load, because fetchLibrary and GetListAppCategory drop their
   * results when the registered tab is not this instance.
   */
  async componentDidMount(): Promise<void> {
    AppGlobals.Ref.MyAppTab = this;
    await this.load();
  }

  componentWillUnmount(): void {
    this.loads.drop();
    leaveRegistry('MyAppTab', this);
    // The list lives in the host store and would outlive the tab, so it is emptied here.
    hostActions.updateAppProcess([]);
  }

  onRefreshFilter(): void {
    this.setState({ doneDidMount: false, category: null });
    void this.load();
  }

  /**
   * Runs one load from start to end. The network is passed as a promise so that a caller can
   * settle it in advance: Promise.resolve(false) forces the path that uses what the device has.
   */
  private async load(network = isOnlineSoon()): Promise<void> {
    // Who is tired of waiting finds what the device has.
    const onGivenUp = () => void this.load(Promise.resolve(false));
    const rest = busy({ screen: this.context, onGivenUp });
    // From here on isOld tells this run whether it has been replaced. It is asked again after each
    // wait, since a newer load may have begun meanwhile.
    const isOld = this.loads.begin(rest);
    hostActions.updateNotchTopBarColor('white');
    hostActions.updateSeriesColorBg(libraryGround);
    try {
      const hasNetwork = await network;
      if (isOld()) return;
      if (hasNetwork) rest.say('SyncData');
      await this.loadPlace(hasNetwork, isOld);
    } catch (error) {
      logger.error('Error in ComponentDidmount MyApp: ', error);
    }
    // Reached after a caught error too, so a failed load still ends the blank page. A replaced
    // load stops here and leaves the bar colour and doneDidMount to its successor.
    if (isOld()) return;
    // The bar was white while loading. It now takes the series colour set by loadPlace, or the
    // library ground from above if the load failed before that.
    hostActions.updateNotchTopBarColor(hostStore.getState().seriesColors.ColorBg);
    this.setState({ doneDidMount: true });
    // The ref is null while the board is not rendered, hence the optional call.
    this.page.current?.scrollTo({ top: 0 });
    rest();
  }

  /** Each request waits only for what it needs: one after the other they would take seconds on a slow network. */
  private async loadPlace(hasNetwork: boolean, isOld: () => boolean): Promise<void> {
    // Both requests start before the position is awaited, so they run during that wait. Without
    // network work is false, which Promise.all accepts like a settled value.
    const work = hasNetwork && this.sendWork(isOld);
    const library = hasNetwork ? this.fetchLibrary() : Promise.resolve();
    // The filter reads its data after the library has arrived, and is skipped if the load has been
    // replaced by then.
    const filter = library.then(() => isOld() || AppGlobals.Ref.Filter?.load(Tab.Library, false, hasNetwork));
    const position = (await readPosition(Tab.Library, hasNetwork)) ?? null;
    if (isOld()) return;

    // Must be set before the list is built, because GetListAppCategory reads the position from
    // this field and not from a parameter.
    this.DataSeriesHistory = position;
    // The list waits for the sent work as well as the library, so that its percents can include
    // what was just handed in.
    const apps = Promise.all([work, library]).then(() => (isOld() ? undefined : this.GetListAppCategory(hasNetwork)));
    // Null without network or without a position. Facts and suggestions are then not requested,
    // and the latter become an empty list.
    const asked = hasNetwork ? position : null;
    const [facts, found, suggestions] = await Promise.all([
      asked && loadFacts(asked),
      hasNetwork ? loadBanners('MyApp', position) : banners,
      asked ? loadSuggestions(asked) : [],
      apps,
      filter,
    ]);
    // Asked after the wait above, which includes the library request, so newly fetched apps count.
    const hasApps = await ownsApps();
    if (isOld()) return;

    banners = found;
    this.setState({ suggestions, hasApps });
    // A position without facts, as is the case offline, keeps the look stored last. Without a
    // position takeLook(null) sets the plain defaults and an empty name.
    if (position && !facts) await this.takeKeptLook(position);
    else this.takeLook(facts);
  }

  /** What comes after the waiting was given up takes the place of a page that says so. */
  private async fetchLibrary(): Promise<void> {
    const isAnswered = (await ApiService.GetDataMyApp()) === true;
    if (!isAnswered || AppGlobals.Ref.MyAppTab !== this) return;
    // True when the finished page has nothing to show and no answer so far. It is worked out
    // before setState, which would change isAnswered. The reload runs with network false, so it
    // does not call fetchLibrary again and cannot loop.
    const isMissed = this.state.doneDidMount && !this.state.isAnswered && !this.state.hasApps;
    this.setState({ isAnswered });
    if (isMissed) await this.load(Promise.resolve(false));
  }

  /** Sends what was done without network. The server counts the percents: those of work that it takes late are asked for again. */
  private sendWork(isOld: () => boolean): Promise<void> {
    const sending = Promise.all([ApiService.SendAllScores(), ApiService.GetDataThemeLog()]);
    // The late call passes no network flag, so GetListAppCategory asks isOnline itself.
    return briefly(sending, () => isOld() || this.GetListAppCategory());
  }

  private takeLook(facts: SeriesFacts | null): void {
    // An empty colour string falls back to the default just like a missing one, because of ||.
    hostActions.updateSeriesColorBg(facts?.ColorBg || libraryGround);
    hostActions.updateSeriesColorText(facts?.ColorText || plainColors.ColorText);
    this.setState({ NameSeries: facts?.NameSeries ?? '' });
    // Saved after both updates, so that the stored copy holds the new colours. The defaults are
    // saved too when facts is null.
    keyValue.set(colorsKey, JSON.stringify(hostStore.getState().seriesColors));
  }

  private async takeKeptLook(position: DataSeriesHistory): Promise<void> {
    // With nothing stored the parse yields an empty object, and the ground colour set at the start
    // of the load stays. The text colour is not restored here.
    const { ColorBg } = JSON.parse(keyValue.get(colorsKey) ?? '{}') as { ColorBg?: string };
    if (ColorBg) hostActions.updateSeriesColorBg(ColorBg);
    this.setState({ NameSeries: await localName(position) });
  }

  /**
   * Builds the app list for the current position and puts it in the host store. No position gives
   * an empty list; an error is logged and leaves the list as it was.
   */
  async GetListAppCategory(hasNetwork?: boolean): Promise<void> {
    const { DataSeriesHistory } = this;
    void LogUserActivity.addLogActivity(DataSeriesHistory ?? {}, LogScreen.Library);
    try {
      const list = DataSeriesHistory ? await loadLibrary(DataSeriesHistory, hasNetwork ?? (await isOnline())) : [];
      // The position may have changed or the tab may have gone while the list was loading. Such a
      // list belongs to another place and is dropped.
      if (DataSeriesHistory === this.DataSeriesHistory && AppGlobals.Ref.MyAppTab === this) hostActions.updateAppProcess(list);
    } catch (error) {
      logger.error('Error in function GetListCategory: ', error);
    }
  }

  private readonly onClickApp = async (app: LibraryApp): Promise<void> => {
    try {
      const dataApp = await whileOnline(() => this.completeRecord(app));
      // Without a record nothing is opened, and the dataApp of an earlier tap stays.
      if (!dataApp) return;
      this.dataApp = dataApp;
      await openApp(dataApp);
    } catch (error) {
      logger.error('Error in function MyApp.onclickApp:', error);
      showAlert('', 'error onClickApp');
    }
  };

  /** The library's record, its place in the catalogue and the server's detail over them. */
  private async completeRecord(app: LibraryApp): Promise<DataApp> {
    const { IdGrade = 0, IdSubject = 0, IdSeries = 0 } = this.DataSeriesHistory ?? {};
    const { IdBook, Type, TemplateForKOB } = app;
    const known: DataApp = {
      ...toDataApp(app),
      IdGrade,
      NameGrade: '',
      IdSubject,
      NameSubject: '',
      IdSeries,
      NameSeries: IdSeries ? await localName({ IdSeries }) : '',
    };
    void LogUserActivity.addLogActivity({ IdSeries, IdBook }, LogScreen.OpenedApp);
    const detail = await ApiService.GetAppDetailById(IdGrade, IdSubject, IdSeries, IdBook, 0);
    // Any code but 1, or an answer without data, falls back to the record known from the library,
    // so the app can still open.
    if (detail?.code !== 1 || !detail.data) return known;
    // IdBook, Type and TemplateForKOB come last, so the library's values win over whatever the
    // detail holds for them.
    return { ...known, ...detail.data, IdBook, Type, TemplateForKOB };
  }

  /** Suggested apps are not owned yet: the store shows them. */
  private readonly onClickAppSuggestion = async (app: StoreApp): Promise<void> => {
    try {
      if (!(await ensureOnline())) return;
      const { IdGrade = 0, IdSubject = 0, IdSeries = 0 } = this.DataSeriesHistory ?? {};
      // A suggestion with an IdSupplement gets a null series, one without takes the series of the
      // current position. With IdSeries 5 in the position, an app with IdSupplement 12 gets null
      // and one without gets 5.
      const place = { IdGrade, IdSubject, IdSeries: app.IdSupplement ? null : IdSeries, NameGrade: '', NameSubject: '' };
      this.dataApp = { ...app, ...place };
      await this.props.changeTab(Tab.Store, 'MYAPPTAB', this.dataApp);
    } catch (error) {
      logger.error('Error in MyApp.onClickAppSuggestion: ', error);
    }
  };

  private readonly onPressFilter = () => void openFilter(Tab.Library);
  private readonly showCategory = (category: number) => this.setState({ category });
  private readonly showAll = () => this.setState({ category: null });

  render() {
    const { height, paddingBottom, valuePaddingTop, categories } = this.props;
    const { doneDidMount, NameSeries, suggestions, category, hasApps, isAnswered } = this.state;
    if (!doneDidMount) return <div className={styles.tab} style={{ height }} />;
    // Shown when there is nothing to list, no apps are held and the server has not answered. With
    // an answer the same emptiness means that the user owns none, which is the case below.
    if (categories.length === 0 && !hasApps && !isAnswered) return <NoAnswer onTryAgain={() => this.onRefreshFilter()} />;
    if (categories.length === 0)
      return (
        <div className={styles.tab} style={{ height }}>
          <EmptyLibrary
            onGoToStore={() => void this.props.changeTab(Tab.Store)}
            onPressFilter={hasApps ? this.onPressFilter : undefined}
          />
        </div>
      );

    // Compared with null because category 0 is a valid index. The board stays mounted but inert
    // under the open category, so it keeps its scroll position.
    const isMain = category === null;
    return (
      <div className={styles.tab} style={{ height }}>
        <TabHeader
          name={NameSeries}
          inset={valuePaddingTop}
          onPressFilter={this.onPressFilter}
          onBack={isMain ? null : this.showAll}
          ground={<SchoolThings />}
        />
        <div className={styles.body}>
          <div ref={this.page} className={styles.scroller} inert={!isMain}>
            <TabFront
              banners={banners}
              record="MaxDimensionBanner"
              onPress={openBanner}
              ListSuggestion={suggestions}
              onClickApp={this.onClickAppSuggestion}
            />
            <BoardApp categories={categories} onClickApp={this.onClickApp} onShowCategory={this.showCategory} />
            <div style={{ height: paddingBottom + 0.03 * sizes.L }} />
          </div>
          {!isMain && (
            <ItemsCategory
              names={categories.map(({ Name }) => Name)}
              current={category}
              onChoose={this.showCategory}
              items={categories[category]?.Apps ?? none}
              keyOf={({ IdBook }) => IdBook}
              cell={libraryCell}
              bottom={paddingBottom}
              render={(app) => <LibraryTile app={app} slot={libraryCell.width} onPress={this.onClickApp} />}
            />
          )}
        </div>
      </div>
    );
  }
}

export const MyApp = connector(MyAppTab);
