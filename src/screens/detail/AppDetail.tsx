/*
 * Loads one app's record and suggestions, then draws them as a page over the store, with reviews,
 * chat and a review popup on top. Show starts a visit and fills both the host's detail record and
 * the local state; close ends the visit and undoes what Show changed outside the page. Since
 * requests overlap with closing and with further calls of Show, each visit is checked after a wait
 * before its result is used. Reading, adding and sharing work on the DataApp field, which Show
 * sets before the answer is there.
 */
import { Component, type ContextType, type CSSProperties } from 'react';
import {
  type AppDetailRef,
  AppGlobals,
  AppType,
  busy,
  type ConnectedProps,
  connectHost,
  type DataApp,
  hostActions,
  leaveRegistry,
  NavigationService,
  type StoreApp,
  tellText,
  tellUser,
  UIStrings,
} from '@/core';
import { addBackHandler, keepStorage, logger, Popup, removeBackHandler, ScreenContext, settle, share } from '@/platform';
import { chatTitle, SupportOnline } from '@/screens/chat';
import { loadSuggestions } from '@/screens/store';
import { ApiService, ensureOnline, LogScreen, LogUserActivity, Runs, whileOnline } from '@/services';
import { openApp } from '@/viewers/launcher';
import { CoveringPart } from '@/widgets';
import styles from './AppDetail.module.css';
import { addToLibrary } from './addToLibrary';
import { BottomBar } from './BottomBar';
import { Contents } from './Contents';
import { Header } from './Header';
import { ReviewList } from './ReviewList';
import { ReviewPopup } from './ReviewPopup';
import { type Review, type ReviewOrder, rate, sortReviews, titled } from './reviews';
import { shareLink } from './shareLink';
import { fixedWords } from './words';

interface AppDetailProps {
  width: number;
  height: number;
  /** Height of the header, with the space for the device's own bar. */
  heightHeader: number;
  valuePaddingTop: number;
  heightBottomTab: number;
}

const connector = connectHost(({ appDetail, seriesColors }) => ({ detail: appDetail.detail, ColorBg: seriesColors.ColorBg }));

interface State {
  /**
   * The page is drawn only if this and isRenderAppdetail are both true. Closing clears this one
   * alone; the other stays true from the first page that loaded.
   */
  isShow: boolean;
  isRenderAppdetail: boolean;
  refresh: boolean;
  isShowReview: boolean;
  isShowChat: boolean;
  /** What the page draws beside the detail record; all of it changes at once. */
  app: DataApp | null;
  /**
   * Kept sorted by the order below; the first one is also the review shown on the page itself.
   */
  reviews: Review[];
  order: ReviewOrder;
  suggestions: StoreApp[];
  /** The review that is shown whole. */
  openReview: Review | null;
}

/** What can lie over the page. */
const nothingOpen = { isShowReview: false, isShowChat: false, openReview: null } as const;

/** The page of one app of the catalogue: what it is, what others think of it, and the way to open it. */
class AppDetailPage extends Component<AppDetailProps & ConnectedProps<typeof connector>, State> implements AppDetailRef {
  static override contextType = ScreenContext;
  declare context: ContextType<typeof ScreenContext>;
  state: State = {
    isShow: false,
    isRenderAppdetail: false,
    refresh: false,
    app: null,
    reviews: [],
    order: 'MostLike',
    suggestions: [],
    ...nothingOpen,
  };
  /**
   * The app last asked for. While another one loads it is ahead of the app in the state, which is
   * still the one on the screen.
   */
  DataApp: DataApp | null = null;
  /** What an earlier wish to see an app still brings is dropped. */
  private readonly visits = new Runs();

  componentDidMount(): void {
    AppGlobals.Ref.AppDetail = this;
  }

  componentDidUpdate(_: unknown, before: State): void {
    const { isShow, isShowReview } = this.state;
    if (isShow !== before.isShow || isShowReview !== before.isShowReview) settle();
  }

  componentWillUnmount(): void {
    this.visits.drop();
    leaveRegistry('AppDetail', this);
    removeBackHandler(this.handleBackButtonClickAppDetail);
  }

  /**
   * A page that is already open stays on the screen until the new record has arrived, because
   * isShow and app change only at the end. An answer that fails closes everything, and a class
   * leaves for its own screen instead.
   */
  async Show(app: DataApp): Promise<void> {
    const rest = busy({ screen: this.context, onGivenUp: () => this.stopWaiting() });
    const isOld = this.visits.begin(rest);
    addBackHandler(this.handleBackButtonClickAppDetail, this.context);
    // Set before anything has loaded, so that the back button can already end the wait through
    // Hide and close.
    AppGlobals.config.IsShowAppDetail = true;
    // The store's view is hidden from here on; close brings it back, which is why a failed load
    // has to go through close too.
    AppGlobals.Ref.AppStore?.setOpacityMainView(0);
    // One instance serves one app after another, so the review list, chat or popup of the last one
    // must not lie over the next.
    this.setState(nothingOpen);
    this.DataApp = app;

    try {
      const { IdGrade, IdSubject, IdSeries, Id, IdSupplement } = app;
      // Started before the record is awaited, so that both requests run side by side. It reads
      // DataApp and therefore has to come after the assignment above.
      const suggested = this.GetListSuggestion();
      const answer = await ApiService.GetAppDetailById(IdGrade, IdSubject, IdSeries, Id, IdSupplement);
      // The user may have closed the page or asked for another app during the wait. Without this
      // check the older answer would overwrite the newer page.
      if (isOld()) return;
      if (answer?.code !== 1 || !answer.data) return this.fail();
      const detail = answer.data;
      void LogUserActivity.addLogActivity({ IdSeries, IdBook: Id, IdSupplement }, LogScreen.Detail);

      // The await keeps a failure of enterClass inside this try; a bare return of the promise
      // would pass the catch by and end the busy state too early.
      if (detail.Type === AppType.Class) return await this.enterClass({ ...app, ...detail, IdBook: Id }, isOld);

      const suggestions = await suggested;
      if (isOld()) return;
      // A missing list becomes an empty one, and each item gets the same size of 1920 × 1080.
      const Previews = (detail.Previews ?? []).map((item) => ({ ...item, width: 1920, height: 1080, isRotate: false }));
      hostActions.updatePreviewItems(Previews);
      // The results of rate come after the record and so replace fields of the same name.
      hostActions.updateAppDetail({ ...detail, ...rate(detail), Previews });
      // An order chosen by the user lasts while the page stays open, also when he goes on to a
      // suggestion. If the page was closed, the old order is still in the state but is passed over
      // for 'MostLike'.
      this.setState(({ isShow, order, refresh }) => {
        const current = isShow ? order : 'MostLike';
        return {
          isShow: true,
          isRenderAppdetail: true,
          refresh: !refresh,
          app,
          order: current,
          reviews: sortReviews(titled(detail.Votes), current),
          suggestions,
        };
      });
      hostActions.updateNotchTopBarColor(app.BgColorFromSearch || this.props.ColorBg);
    } catch (error) {
      logger.error('Error in function AppDetail.Show:', error);
      // An outdated visit that fails is only logged, as closing here would take away the page that
      // followed it.
      if (!isOld()) this.fail();
    } finally {
      rest();
    }
  }

  /** Who gives up another app, or the same one loading again, goes on with the page that he was reading. */
  private stopWaiting(): void {
    // The state still describes the page on the screen, whereas DataApp already names the app that
    // was given up.
    const { isShow, isRenderAppdetail, app } = this.state;
    if (isShow && isRenderAppdetail) {
      this.visits.drop();
      // Without this step, reading, adding or sharing would act on the app given up instead of the
      // one shown.
      this.DataApp = app;
    } else this.close();
  }

  private fail(): void {
    tellUser('ErrorInProcessing');
    this.close();
  }

  /** A class has no page: its members go there at once, others learn how to sign in for it. */
  private async enterClass(dataApp: DataApp, isOld: () => boolean): Promise<void> {
    // Members need no request, so for them the whole method runs without a wait.
    const isMember = dataApp.Owned || dataApp.IsBought;
    const answer = isMember ? null : await ApiService.lmsAppApi.getInfoCourseByIdTheme(dataApp.Id);
    // Checked before close, which would otherwise shut a page opened in the meantime.
    if (isOld()) return;
    this.close();
    if (isMember) NavigationService.navigate('LmsOnlineCourseSc', { dataApp });
    else if (answer?.code === 1 && answer.data) AppGlobals.Ref.DialogAlertLoginLMS?.show(answer.data);
  }

  /** Other apps of the same series. */
  async GetListSuggestion(): Promise<StoreApp[]> {
    // Held in a variable because DataApp can change during the wait; the filter must leave out the
    // same app that the suggestions were loaded for.
    const app = this.DataApp;
    return app ? (await loadSuggestions(app, 'AppDetail')).filter(({ Id }) => Id !== app.Id) : [];
  }

  /**
   * Goes back one step at a time: an open review list gives way to the page, and only the next
   * call closes the page.
   */
  Hide(): void {
    if (this.state.isShowReview) {
      this.restoreTopBar();
      this.setState({ isShowReview: false });
    } else this.close();
  }

  private restoreTopBar(): void {
    // The colour under the page depends on what is there: the search tab has a fixed one, the
    // store that of the series.
    const isSearching = AppGlobals.Ref.AppStore?.refSearchTab?.isShow;
    hostActions.updateNotchTopBarColor(isSearching ? '#5FE7FF' : this.props.ColorBg);
  }

  /**
   * The counterpart of Show, also for a visit that never got as far as a page. The visit is
   * dropped first, so that an answer still under way cannot open the page again.
   */
  close(): void {
    this.visits.drop();
    this.restoreTopBar();
    removeBackHandler(this.handleBackButtonClickAppDetail);
    const store = AppGlobals.Ref.AppStore;
    store?.setOpacityMainView(1);
    AppGlobals.config.IsShowAppDetail = false;
    // Without a record render draws nothing, whatever the state says. DataApp keeps its last
    // value.
    hostActions.updateAppDetail(null);
    this.setState({ isShow: false, ...nothingOpen });
    // A link may have opened the page before a series was ever chosen: the store loads again, and its filter asks now.
    if (store && !store.DataSeriesHistory) store.onRefreshFilter();
  }

  /**
   * An arrow field, so that adding and removing the handler pass the very same function. It
   * returns true even when there was nothing to hide.
   */
  handleBackButtonClickAppDetail = (): boolean => {
    if (AppGlobals.config.IsShowAppDetail) this.Hide();
    return true;
  };

  loadPreviewItems = (index: number): void => {
    // The index has to be set before the preview is shown: the carousel takes it as its starting
    // value when it mounts and does not follow it later.
    hostActions.SetCurrentIndexPreviewItems(index);
    AppGlobals.Ref.Previews?.CheckOrientation();
    hostActions.SetshowPreviewItems(true);
  };

  onPressSuggestion = (suggestion: StoreApp): void => {
    // Fields that the suggestion lacks are carried over from the present app; those that it has
    // win.
    const dataApp: DataApp = { ...this.DataApp, ...suggestion };
    const store = AppGlobals.Ref.AppStore;
    if (store) store.dataApp = dataApp;
    void this.Show(dataApp);
  };

  /**
   * Needs the loaded record as well as DataApp. In the merged object the record wins over the app,
   * and IdBook, written last, is the app's own Id.
   */
  onPressReadNow = async (): Promise<void> => {
    const { detail } = this.props;
    const app = this.DataApp;
    if (!app || !detail) return;
    try {
      if (!(await ensureOnline('Warning', 'Warning_Offline'))) return;
      void LogUserActivity.addLogActivity(
        { IdSeries: app.IdSeries, IdBook: app.Id, IdSupplement: app.IdSupplement },
        LogScreen.OpenedApp,
      );
      await openApp({ ...app, ...detail, IdBook: app.Id }, { ignored: [AppType.Class], saysComingSoon: 'hosted' });
    } catch (error) {
      logger.error('error in onPressReadNow: ', error);
    }
  };

  addToMyApp = async (): Promise<void> => {
    const app = this.DataApp;
    if (!app) return tellUser('No_data');
    // Starts a visit of its own: a load still under way becomes outdated, and a later Show or
    // close outdates this one.
    const isOld = this.visits.begin();
    const isAdded = await whileOnline(() => addToLibrary(app));
    // Undefined means that there is no result to report, so nothing is reloaded or said. False
    // goes on: the page loads again and the user reads that the app was not added.
    if (isAdded === undefined) return;
    // From now on there is work to lose.
    if (isAdded) void keepStorage(true);
    const { detail } = this.props;
    // The page loads again only if the user is still on it. The record is read after the wait, so
    // the Owned mark is put on the current one.
    if (detail && !isOld()) {
      // Whoever gives up the page that loads again can open the app all the same.
      if (isAdded) hostActions.updateAppDetail({ ...detail, Owned: true });
      void this.Show(app);
    }
    // The store's suggestions are asked for again even if the page has been left.
    void AppGlobals.Ref.AppStore?.GetListSuggestion();
    tellText(isAdded ? UIStrings.thanksAfterBuy[AppGlobals.Language].replace('#NameApp#', '') : fixedWords.notAdded);
  };

  private readonly share = async (): Promise<void> => {
    if (!this.DataApp) return;
    const { shareTitle: title, shareText: text } = fixedWords;
    logger.info('Shared:', await share({ title, text, url: shareLink(this.DataApp) }));
  };

  onTouchChat = (): void => this.setState({ isShowChat: true });

  private readonly hideChat = (): void => this.setState({ isShowChat: false });

  private readonly sort = (order: ReviewOrder): void =>
    this.setState(({ reviews }) => ({ order, reviews: sortReviews(reviews, order) }));

  private readonly openReview = (openReview: Review): void => this.setState({ openReview });

  render() {
    const { detail, ColorBg, width, height, heightHeader, valuePaddingTop, heightBottomTab } = this.props;
    const { isShow, isRenderAppdetail, isShowReview, isShowChat, app, reviews, order, suggestions, openReview } = this.state;
    // After close the record is null; before the first load isRenderAppdetail is false. While
    // another app loads, the conditions still hold and the earlier page remains.
    if (!isShow || !isRenderAppdetail || !detail || !app) return null;

    const color = app.BgColorFromSearch || ColorBg;
    // Handed to the stylesheet as custom properties, so the heights need their unit written out.
    // The cast is there because the style type does not know such names.
    const sizes = { '--series': color, '--header': `${heightHeader}px`, '--bar': `${heightBottomTab}px` };
    return (
      <CoveringPart className={styles.frame} aria-label={detail.Name} data-covers>
        <div className={styles.page} style={sizes as CSSProperties}>
          <Header
            title={app.SeriesNameFromNotification || app.NameSeries || ''}
            color={color}
            height={heightHeader}
            inset={valuePaddingTop}
            onBack={() => this.Hide()}
            onShare={this.share}
          />
          <div className={styles.body} inert={isShowReview} data-hidden={isShowReview || undefined}>
            <Contents
              key={detail.Id}
              app={detail}
              firstReview={reviews[0]}
              suggestions={suggestions}
              onPreview={this.loadPreviewItems}
              onAllReviews={() => this.setState({ isShowReview: true })}
              onReview={this.openReview}
              onSuggestion={this.onPressSuggestion}
            />
            <BottomBar
              isOwned={Boolean(detail.Owned)}
              onChat={this.onTouchChat}
              onRead={this.onPressReadNow}
              onAdd={this.addToMyApp}
            />
          </div>
          <ReviewList
            isShown={isShowReview}
            app={detail}
            reviews={reviews}
            order={order}
            onSort={this.sort}
            onPress={this.openReview}
          />
          {isShowChat && (
            <Popup ground={styles.chat} aria-label={chatTitle} onClose={this.hideChat}>
              <SupportOnline {...{ width, height, valuePaddingTop }} visibleBack handleBack={this.hideChat} />
            </Popup>
          )}
          {openReview && <ReviewPopup review={openReview} onClose={() => this.setState({ openReview: null })} />}
        </div>
      </CoveringPart>
    );
  }
}

export const AppDetail = connector(AppDetailPage);
