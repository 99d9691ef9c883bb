import { Search } from 'lucide-react';
import { Component, type ContextType, createRef } from 'react';
import {
  AppGlobals,
  type AppStoreRef,
  type BannerDetail,
  busy,
  type ConnectedProps,
  connectHost,
  type DataApp,
  type DataSeriesHistory,
  findNoDatabase,
  hostActions,
  hostStore,
  leaveRegistry,
  plainColors,
  type StoreApp,
  type StoreCategory,
  Tab,
  tellUser,
  UIStrings,
} from '@/core';
import { Mascot } from '@/img';
import { logger, ScreenContext, sleep } from '@/platform';
import { isOnline, LogScreen, LogUserActivity, loadFacts, Runs, requireNetwork, type SeriesFacts } from '@/services';
import { Button, NoAnswer, NoticePage, PullToRefresh } from '@/widgets';
import styles from './AppStore.module.css';
import { loadSuggestions } from './catalogue';
import { openFilter } from './filter/openFilter';
import { isFirstPlace, loadPlace } from './placeContent';
import { isSamePosition, sendPosition } from './position';
import { SearchTab } from './SearchTab';
import { AppCategory } from './StoreWidgets/AppCategory';
import { AppsOfCategory } from './StoreWidgets/AppsOfCategory';
import { ItemsCategory } from './StoreWidgets/ItemsCategory';
import { sizes } from './sizes';
import { openBanner, type StoreData, withItsPlace } from './storeApps';
import { TabFront } from './TabFront';
import { TabHeader } from './TabHeader';

/** What the home screen hands to the store and to the library. */
export interface StoreTabProps {
  height: number;
  /** Space that the tab bar covers. */
  paddingBottom: number;
  /** Space for the device's own bar at the top. */
  valuePaddingTop: number;
}

interface StoreSuggestions {
  DataSeriesHistory: DataSeriesHistory | null;
  ListSuggestion: StoreApp[];
}

const none: never[] = [];
/** How long the apps wait for banners and suggestions, in milliseconds. */
const patience = 500;

type Place = NonNullable<Awaited<ReturnType<typeof loadPlace>>>;

const connector = connectHost(({ appStoreData, suggestions, seriesColors, language }) => ({
  categories: (appStoreData.Data as StoreData | null)?.ListAppcategory ?? none,
  suggested: (suggestions.Suggestions as StoreSuggestions | null)?.ListSuggestion ?? none,
  seriesColors,
  language: language.languageCode,
}));

interface State {
  /** A load has ended. */
  doneDidMount: boolean;
  facts: SeriesFacts | null;
  banners: BannerDetail[];
  /** The category whose apps are shown in place of the main view. */
  category: number | null;
  isSearching: boolean;
  opacity: number;
}

/** The store tab: the catalogue of the series or supplement that was chosen last. */
class AppStoreTab extends Component<StoreTabProps & ConnectedProps<typeof connector>, State> implements AppStoreRef {
  static override contextType = ScreenContext;
  declare context: ContextType<typeof ScreenContext>;
  state: State = { doneDidMount: false, facts: null, banners: [], category: null, isSearching: false, opacity: 1 };
  DataSeriesHistory: DataSeriesHistory | null = null;
  /** The place whose content has come. */
  private shown: DataSeriesHistory | null = null;
  dataApp: DataApp | null = null;
  IsNetwork = true;
  private readonly page = createRef<HTMLDivElement>();
  /** What an earlier load, or an earlier wish to see an app, still brings is dropped. */
  private readonly loads = new Runs();
  private readonly wishes = new Runs();
  private isLoading = false;
  private isCovered = false;
  private rest = () => {};

  get refSearchTab() {
    return { isShow: this.state.isSearching };
  }

  async componentDidMount(): Promise<void> {
    AppGlobals.Ref.AppStore = this;
    await this.refresh();
  }

  componentWillUnmount(): void {
    this.loads.drop();
    this.wishes.drop();
    this.isLoading = false;
    this.drawCard();
    leaveRegistry('AppStore', this);
    hostActions.updateSuggestionAppstore(null);
  }

  onRefreshFilter(): void {
    this.DataSeriesHistory = null;
    this.setState({ doneDidMount: false, category: null, isSearching: false });
    void this.refresh();
  }

  /** The busy card stands while the tab loads, unless an app's page covers it, which can be used meanwhile. */
  private drawCard(): void {
    const earlier = this.rest;
    this.rest = this.isLoading && !this.isCovered ? busy({ screen: this.context, onGivenUp: this.stopWaiting }) : () => {};
    earlier();
  }

  /** Who has something to read goes on with it. Else the content may still come; until then one can ask for it again. */
  private readonly stopWaiting = (): void => {
    this.isLoading = false;
    if (this.shown) {
      this.loads.drop();
      // The server has heard of another choice, which would come at the next start.
      if (!this.DataSeriesHistory || !isSamePosition(this.DataSeriesHistory, this.shown))
        void sendPosition(Tab.Store, this.shown);
      this.DataSeriesHistory = this.shown;
      hostActions.updateNotchTopBarColor(hostStore.getState().seriesColors.ColorBg);
    }
    this.setState({ doneDidMount: true });
  };

  private readonly refresh = async (): Promise<void> => {
    const isOld = this.loads.begin();
    this.isLoading = true;
    this.drawCard();
    hostActions.updateNotchTopBarColor('white');
    try {
      const hasNetwork = await isOnline();
      if (isOld()) return;
      this.IsNetwork = hasNetwork;
      const firstChoice = hasNetwork && isFirstPlace() ? AppGlobals.Ref.Filter?.load(Tab.Store, false, true) : undefined;
      if (this.IsNetwork) await this.loadCatalogue(isOld);
      if (isOld()) return;

      // Who has given it up may be reading what his last visit has left.
      if (this.isLoading) this.page.current?.scrollTo({ top: 0 });
      hostActions.updateNotchTopBarColor(hostStore.getState().seriesColors.ColorBg);
      // Without a choice the filter opens by itself: it comes before an empty store does.
      if (this.IsNetwork && !this.DataSeriesHistory) await (firstChoice ?? AppGlobals.Ref.Filter?.load(Tab.Store));
      if (isOld()) return;
      this.setState({ doneDidMount: true });
      if (!firstChoice && (!this.IsNetwork || this.DataSeriesHistory)) void AppGlobals.Ref.Filter?.load(Tab.Store);
      if (!this.IsNetwork) AppGlobals.Ref.PelorinMainSc?.changeTabCustom(Tab.Library);
    } catch (error) {
      logger.error('Error in ComponentDidmount AppStore: ', error);
      if (!isOld()) this.setState({ doneDidMount: true });
    } finally {
      if (!isOld()) {
        this.isLoading = false;
        this.drawCard();
      }
    }
  };

  private async loadCatalogue(isOld: () => boolean): Promise<void> {
    const place = await loadPlace();
    if (isOld()) return;
    // After a new choice there is none yet, and the apps shown are not its own.
    if (place === undefined && this.shown && this.DataSeriesHistory) return tellUser('ErrorInProcessing');
    const position = place?.position ?? null;
    this.DataSeriesHistory = position;
    // What the last visit has left would stand under this place's name, and be added to its series.
    const left = (hostStore.getState().appStoreData.Data as StoreData | null)?.DataSeriesHistory;
    if (!this.shown && position && left && !isSamePosition(position, left)) hostActions.updateAppStoreData(null);
    if (place) await this.takeContent(place, isOld);
    else this.showContent(null, null, none);
    if (isOld()) return;
    void LogUserActivity.addLogActivity(position ?? { IdSeries: 0, IdSupplement: 0 }, LogScreen.Store);
    void LogUserActivity.sendLogActivity();
    void LogUserActivity.sendLogException();
  }

  private async takeContent({ position, content }: Place, isOld: () => boolean): Promise<void> {
    // What comes beside the apps waits for them: whoever gives them up keeps all that was there.
    const [facts, categories] = await content.apps;
    if (isOld()) return;
    const isSame = this.shown !== null && isSamePosition(position, this.shown);
    if (!categories && isSame) return tellUser('ErrorInProcessing');
    // It would push the apps down: they wait for it, but not for long.
    await Promise.race([Promise.all([content.banners, content.suggestions]), sleep(patience)]);
    if (isOld()) return;
    if (!isSame) {
      this.setState({ banners: none });
      hostActions.updateSuggestionAppstore(null);
    }
    // Late, a failure takes nothing away.
    const counts = ({ length }: readonly unknown[]) => this.isLoading || length > 0;
    void content.banners.then((banners) => !isOld() && counts(banners) && this.setState({ banners }));
    void content.suggestions.then((found) => counts(found) && this.showSuggestions(position, found));
    if (this.isLoading || categories) this.showContent(position, facts ?? (isSame ? this.state.facts : null), categories);
  }

  /** Without an answer, which is null, the place has nothing to show yet. */
  private showContent(position: DataSeriesHistory | null, facts: SeriesFacts | null, categories: StoreCategory[] | null): void {
    this.shown = categories && position;
    const ListAppcategory = categories ?? none;
    hostActions.updateSeriesColorBg(facts?.ColorBg || plainColors.ColorBg);
    hostActions.updateSeriesColorText(facts?.ColorText || plainColors.ColorText);
    hostActions.updateAppStoreData({ DataSeriesHistory: position, ListAppcategory } satisfies StoreData);
    this.setState({ facts });
  }

  private showSuggestions(position: DataSeriesHistory | null, ListSuggestion: StoreApp[]): void {
    if (position !== this.DataSeriesHistory || AppGlobals.Ref.AppStore !== this) return;
    hostActions.updateSuggestionAppstore({ DataSeriesHistory: position, ListSuggestion } satisfies StoreSuggestions);
  }

  async GetListSuggestion(): Promise<void> {
    const { DataSeriesHistory } = this;
    this.showSuggestions(DataSeriesHistory, DataSeriesHistory ? await loadSuggestions(DataSeriesHistory) : []);
  }

  setOpacityMainView(opacity: number): void {
    this.setState({ opacity });
    this.isCovered = opacity === 0;
    this.drawCard();
  }

  /** Opens the detail page with the record that `prepare` makes, unless another app was asked for meanwhile. */
  private async show(prepare: () => Promise<DataApp>): Promise<void> {
    const [isOld, rest] = this.wishes.cover({ screen: this.context });
    try {
      if (!(await requireNetwork(isOld))) return;
      const dataApp = await prepare();
      if (isOld()) return;
      this.dataApp = dataApp;
      void AppGlobals.Ref.AppDetail?.Show(dataApp);
    } catch (error) {
      logger.error('Error in function AppStore.showDetail: ', error);
    } finally {
      rest();
    }
  }

  /** Shows an app that carries its own place in the catalogue: from a search, a notice or the library. */
  async showDetail(app: DataApp | StoreApp): Promise<void> {
    await this.show(() => withItsPlace(app));
  }

  private readonly onClickApp = (app: StoreApp) =>
    this.show(async () => {
      const place = this.DataSeriesHistory;
      const { IdGrade = 0, IdSubject = 0, IdSeries = 0, IdSupplement = 0 } = place ?? {};
      const facts = this.state.facts ?? (place && IdSupplement ? await loadFacts(place) : null);
      return {
        ...app,
        IdSupplement,
        IdGrade,
        IdSubject,
        IdSeries: IdSupplement ? null : IdSeries,
        NameGrade: facts?.NameGrade ?? '',
        NameSubject: facts?.NameSubject ?? '',
        NameSeries: facts?.NameSeries ?? '',
        SeriesNameFromNotification: app.NameSeries,
      };
    });

  private readonly showCategory = (category: number) => this.setState({ category });
  private readonly showMain = () => this.setState({ category: null });
  private readonly showSearch = () => this.setState({ isSearching: true });
  private readonly hideSearch = () => this.setState({ isSearching: false });

  render() {
    const { height, paddingBottom, valuePaddingTop, categories, suggested, seriesColors, language } = this.props;
    const { doneDidMount, facts, banners, category, isSearching, opacity } = this.state;
    const { ColorBg } = seriesColors;
    if (!doneDidMount || !this.IsNetwork) return <div className={styles.tab} style={{ height }} />;

    // Nobody knows what to show, nor offers a choice.
    if (!this.DataSeriesHistory) {
      const reason = findNoDatabase();
      if (reason) return <NoticePage picture="oops" text={reason} />;
      return <NoAnswer onTryAgain={() => this.onRefreshFilter()} />;
    }

    const isMain = category === null;
    return (
      <div className={styles.tab} style={{ height }}>
        <TabHeader
          name={facts?.NameSeries ?? ''}
          inset={valuePaddingTop}
          isCovered={isSearching}
          onPressFilter={() => void openFilter(Tab.Store)}
          onBack={isMain ? null : this.showMain}
          right={
            isMain && <Button color={ColorBg} icon={<Search />} label={UIStrings.Search[language]} onPress={this.showSearch} />
          }
        />
        <div className={styles.body} style={{ opacity }} inert={isSearching}>
          <PullToRefresh ref={this.page} className={styles.main} inert={!isMain} onRefresh={this.refresh}>
            <TabFront
              banners={banners}
              record="MaxDimensionPromotion"
              onPress={openBanner}
              ListSuggestion={suggested}
              onClickApp={this.onClickApp}
            />
            {categories.length > 0 ? (
              <AppCategory categories={categories} onClickApp={this.onClickApp} onShowCategory={this.showCategory} />
            ) : this.shown ? (
              <div className={styles.empty}>
                <Mascot pose="search" />
                <p>{UIStrings.No_data[language]}</p>
              </div>
            ) : (
              <NoAnswer onTryAgain={() => this.onRefreshFilter()} />
            )}
            <div style={{ height: paddingBottom + 0.03 * sizes.L }} />
          </PullToRefresh>
          {!isMain && (
            <ItemsCategory
              names={categories.map(({ Name }) => Name)}
              current={category}
              onChoose={this.showCategory}
              items={categories[category]?.Themes ?? none}
              keyOf={({ Id }) => Id}
              cell={{ width: 162, height: sizes.storeTile.height }}
              bottom={paddingBottom}
              render={(app) => <AppsOfCategory item={app} onPress={this.onClickApp} />}
            />
          )}
        </div>
        <SearchTab
          isShow={isSearching}
          inset={valuePaddingTop}
          onHide={this.hideSearch}
          onPressApp={(app) => this.showDetail(app)}
        />
      </div>
    );
  }
}

export const AppStore = connector(AppStoreTab);
