import { Component } from 'react';
import {
  type ActivityRecord,
  AppGlobals,
  type ConnectedProps,
  connectHost,
  hostActions,
  hostStore,
  type LessonNews,
  leaveRegistry,
  NavigationService,
  type ScreenProps,
  type ThemeRecord,
  tellUser,
  textOf,
  whileBusy,
} from '@/core';
import { addBackHandler, logger, removeBackHandler, settle, showAlert } from '@/platform';
import { ApiService, briefly, DatabaseService, ifOnline, NetworkStatus } from '@/services';
import { askForNews, restoreTopBar } from '@/viewers/launcher';
import { refreshHomework, showRating, UpdateReduxProcessApp } from '@/viewers/scores';
import { VideoLessonFrame } from '../player';
import { HomeFrame } from './HomeFrame';
import { ReportTab } from './ReportTab';
import { StudyTab } from './StudyTab';
import { buildThemeTree, readThemes } from './themeTree';
import { readVideoLessons, readVideoThemes } from './videoThemes';
import { below, isReport, layoutOf, type View } from './views';

const connector = connectHost(({ themes, lesson, seriesColors }) => ({ themes, lesson, seriesColors }));

type Props = ScreenProps<'GameScreenSc'> & ConnectedProps<typeof connector>;

interface State {
  isReady: boolean;
  view: View;
  /** The activities whose stars the report shows. */
  activities: ActivityRecord[];
}

/** The home of a lesson app: fetches its themes, opens them, and leads back out step by step. */
class GameScreen extends Component<Props, State> {
  state: State = { isReady: false, view: 'themes', activities: [] };
  private hasLeft = false;
  /** What the slices held for a lesson app that lies below. */
  private readonly found = this.props;

  async componentDidMount(): Promise<void> {
    AppGlobals.Ref.GameScreen = this;
    addBackHandler(this.handleBackButtonPressAndroid, this.props.route.key);
    await this.load();
  }

  /** Run again by the button of the empty theme list. */
  async load(): Promise<void> {
    hostActions.updateListThemes([]);
    const { IdBook, IsVideoLesson, dataApp, news: early } = this.props.route.params;
    const isFirst = !this.state.isReady;
    const news = IsVideoLesson ? null : isFirst && early && !early.isOld() ? early : askForNews(IdBook);
    // Side by side, since each of them gives a silent server its 2 s.
    const isLoaded = await whileBusy(() =>
      Promise.all([
        this.runSteps([() => this.markAsOpened()]),
        // The app is used once, however often its themes are asked for.
        this.runSteps([async () => isFirst && news && showRating(IdBook, dataApp, news)]),
        this.runSteps([() => this.InitData(news)]),
      ]),
    );
    if (this.hasLeft) return;
    this.setState({ isReady: true });
    if (isLoaded && !this.isAway) await this.openNamedPlace();
  }

  componentDidUpdate(_: Props, { view }: State): void {
    if (view !== this.state.view) settle();
  }

  componentWillUnmount(): void {
    this.hasLeft = true;
    leaveRegistry('GameScreen', this);
    hostActions.closeLessonSc();
    if (AppGlobals.Ref.GameScreen) {
      hostActions.updateListThemes(this.found.themes);
      hostActions.initLessonSc(this.found.lesson);
    }
    removeBackHandler(this.handleBackButtonPressAndroid);
    restoreTopBar();
  }

  /** The screen was left, or a homework has opened another app above it. */
  private get isAway(): boolean {
    return this.hasLeft || AppGlobals.config.AppInfo !== this.props.route.params.dataApp;
  }

  /** A step that fails leaves the others what is stored on the device: no trouble of a server may empty the screen. */
  private async runSteps(steps: (() => Promise<unknown>)[]): Promise<void> {
    for (const step of steps) {
      if (this.isAway) return;
      try {
        await step();
      } catch (error) {
        logger.warn('A step of opening the lesson app failed:', error);
      }
    }
  }

  private get appKey() {
    const { IdApplicationMg = 0, IdLevel = 0 } = AppGlobals.config;
    return { IdBook: this.props.route.params.IdBook, IdApplicationMg, IdLevel };
  }

  private async markAsOpened(): Promise<void> {
    const { IdBook } = this.props.route.params;
    const ready = await DatabaseService.GetDataByQuery('SELECT Id FROM MaterialTheme WHERE IdBook = ? AND HasData = 1 LIMIT 1', [
      IdBook,
    ]);
    if (ready.length > 0) await UpdateReduxProcessApp(IdBook, 'home');
  }

  /** Marks the themes that have a newer version on the server. */
  private async markNewer(asked: LessonNews['newer']): Promise<void> {
    const newer = (await asked) ?? [];
    const { IdApplicationMg, IdLevel } = this.appKey;
    await DatabaseService.transaction(
      newer.map(({ Id }) => ({
        sql: 'UPDATE MaterialTheme SET HasData = 3 WHERE IdApplicationMg = ? AND IdLevel = ? AND IdTheme = ?',
        parameters: [IdApplicationMg, IdLevel, Id],
      })),
    );
  }

  /** Fetches the structure of the app and lists its themes. Only a first opening has none on the device, and waits for them. */
  private async InitData(news: LessonNews | null): Promise<void> {
    const { IdBook } = this.props.route.params;
    if (!news) return this.listThemes(await readVideoThemes(IdBook));
    const content = this.runSteps([() => this.markNewer(news.newer), () => ApiService.GetDataInit(news.structure)]);
    const isKept = (await readThemes(IdBook)).length > 0;
    if (!isKept) await content;
    await this.readTree(news.history, content);
  }

  /** A late answer must not reach the app opened since. */
  private listThemes(themes: ThemeRecord[]): void {
    if (!this.isAway) hostActions.updateListThemes(themes);
  }

  private askForHistory = (): Promise<unknown> => ifOnline(() => ApiService.GetScoreApp([this.props.route.params.IdBook]));

  /** Lists the themes with what the user has done in them, once his history and other news have come. */
  private async readTree(asked?: Promise<unknown>, content?: Promise<void>): Promise<void> {
    const { IdBook, IsKOB = false, IsVideoLesson } = this.props.route.params;
    if (IsVideoLesson) return;
    const history = asked ?? this.askForHistory();
    const build = async () => this.listThemes(await buildThemeTree(await readThemes(IdBook), this.appKey, IsKOB));
    // The answer of a slow server still reaches the lists that are shown by then.
    await briefly(Promise.all([content, history]), () =>
      this.runSteps([build, async () => AppGlobals.Ref.LessonTab?.ReUpdateTab()]),
    );
    await build();
  }

  /** Counts anew what the user has done in every theme. */
  async PrepareData(): Promise<boolean> {
    await whileBusy(() => this.readTree());
    return true;
  }

  /** After a class that lay above: its homework may have been one of this app, and shows in the open lessons too. */
  recount(): Promise<void> {
    return this.runSteps([() => this.readTree(), async () => AppGlobals.Ref.LessonTab?.ReUpdateTab()]);
  }

  /** A link or a homework names the place to open. */
  private async openNamedPlace(): Promise<void> {
    const place = AppGlobals.config.AppInfo?.dataFromURL;
    const theme = place && hostStore.getState().themes.find(({ Id }) => Id === place.IdTheme);
    if (theme) await this.onTouchTheme({ ...theme, OpenLesson: place.IdLesson, OpenVideoLesson: place.IdVideoLesson });
  }

  onTouchTheme = async (theme: ThemeRecord): Promise<void> => {
    if (this.props.route.params.IsVideoLesson || theme.HasData === 1) return this.openTheme(theme);
    const network = await whileBusy(() => NetworkStatus.getNetInfoCustom());
    if (!network) return;
    const { isConnected } = network;
    if (theme.HasData !== 3) {
      if (isConnected) await this.fetchTheme(theme);
      else showAlert('', textOf('NoInternet'));
    } else if (isConnected) {
      showAlert(textOf('Warning'), textOf('ThemeNewVersion'), [
        { text: 'Later', style: 'cancel', onPress: () => void this.openTheme(theme) },
        { text: 'Update', onPress: () => void this.fetchTheme(theme) },
      ]);
    } else {
      await this.openTheme(theme);
    }
  };

  /** Brings the theme's lessons to the device and opens it. The app counts as ready from its first theme on. */
  private async fetchTheme(theme: ThemeRecord): Promise<void> {
    const { IdBook } = this.props.route.params;
    try {
      const hasContent = await whileBusy(
        async () => {
          const lessons = ApiService.getDataTheme(theme);
          const history = this.askForHistory();
          if ((await lessons) === 0) return false;
          await this.readTree(history);
          return true;
        },
        { card: 'download' },
      );
      if (hasContent === undefined) return;
      if (!hasContent) return tellUser('CommingSoon');
      const fetched = hostStore.getState().themes.find(({ Id }) => Id === theme.Id);
      await this.openTheme({ ...theme, ...fetched });
      await UpdateReduxProcessApp(IdBook, 'home');
    } catch (error) {
      logger.warn('The theme could not be fetched:', error);
      tellUser('Check_Network');
    }
  }

  private async openTheme(theme: ThemeRecord, view: View = 'lessons'): Promise<void> {
    const { IdBook, IsVideoLesson } = this.props.route.params;
    const lessons = theme.ThemeInfo?.LessonsList ?? [];
    const videos = IsVideoLesson ? await whileBusy(() => readVideoLessons(IdBook, theme.Id)) : [];
    if (!videos || this.isAway) return;
    if (IsVideoLesson && videos.length === 0) {
      tellUser('CommingSoon');
      return;
    }
    const first = lessons.find(({ IdLesson }) => IdLesson === theme.OpenLesson) ?? lessons[0];
    hostActions.initLessonSc({ theme: { ...theme, IdLesson: first?.IdLesson }, lessons, videos });
    this.setState({ view });
  }

  private showTab = (view: 'themes' | 'reportThemes'): void => {
    if (isReport(view) !== isReport(this.state.view)) this.setState({ view });
  };

  private showStars = (activities: ActivityRecord[]): void => this.setState({ view: 'reportStars', activities });

  /** One step back: out of what lies open, or out of the app. */
  controlScreen = async (): Promise<void> => {
    if (AppGlobals.config.AppInfo?.dataFromURL?.IdLesson) return this.returnToHomework();
    const { VideoLessonFrame: frame } = AppGlobals.Ref;
    if (frame?.state.isShow) {
      frame.Close();
      return;
    }
    const { view } = this.state;
    const next = below[view];
    if (!next) return this.leave();
    try {
      // Counted anew before the themes are seen: a content app counts lessons, not the games played in them.
      if (view === 'lessons') await this.PrepareData();
    } finally {
      this.setState({ view: next });
    }
  };

  /** The class reads its homework and its report again. A slow server holds nobody up: they follow. */
  private async returnToHomework(): Promise<void> {
    await whileBusy(() => briefly(refreshHomework()));
    this.leave();
  }

  /** The player's way home leads through here while its own screen still lies above. */
  private leave(): void {
    NavigationService.close(this.props.route.key);
  }

  private handleBackButtonPressAndroid = (): boolean => {
    void this.stepBack();
    return true;
  };

  private stepBack = (): Promise<void> => this.controlScreen().catch((error) => logger.warn('The step back failed:', error));

  render() {
    const { route, themes, lesson, seriesColors } = this.props;
    const { isReady, view, activities } = this.state;
    const { dataApp, Path } = route.params;
    const layout = layoutOf(route.params);
    const color = dataApp.BgColorFromSearch || seriesColors.ColorBg;
    if (!isReady) return <div style={{ position: 'absolute', inset: 0, background: color }} />;
    return (
      <HomeFrame
        layout={layout}
        color={color}
        titles={[
          dataApp.NameSeries || dataApp.SeriesName,
          dataApp.Name,
          below[view] && [lesson.theme.Name, lesson.theme.Title].filter(Boolean).join(' - '),
        ]}
        tab={isReport(view) ? 'reportThemes' : 'themes'}
        onTab={layout === 'lessons' ? this.showTab : undefined}
        hasReport={!dataApp.dataFromURL}
        onBack={() => void this.stepBack()}
      >
        <StudyTab
          layout={layout}
          view={view}
          themes={themes}
          onTouchTheme={this.onTouchTheme}
          controlScreen={this.controlScreen}
          Path={Path}
          dataApp={dataApp}
        />
        {isReport(view) && (
          <ReportTab
            view={view}
            themes={themes}
            activities={activities}
            onTouchTheme={(theme) => void this.openTheme(theme, 'reportLessons')}
            onTouchLesson={this.showStars}
            onClose={() => this.setState({ view: 'reportLessons' })}
          />
        )}
        {layout !== 'content' && <VideoLessonFrame />}
      </HomeFrame>
    );
  }
}

export const GameScreenSc = connector(GameScreen);
