import { X } from 'lucide-react';
import { Component, type ContextType, createRef } from 'react';
import {
  AppGlobals,
  hostActions,
  hostStore,
  leaveRegistry,
  tellUser,
  type VideoLessonFrameRef,
  type VideoLessonRecord,
} from '@/core';
import {
  lockLandscape,
  lockPortrait,
  logger,
  network,
  openScreens,
  Popup,
  ScreenContext,
  WebView,
  type WebViewRef,
} from '@/platform';
import { ApiService, watchOwner } from '@/services';
import { UpdateReduxProcessApp } from '@/viewers/scores';
import styles from './VideoLessonFrame.module.css';
import { videoPage } from './videoPage';
import { themeProgress, watchedPercent, withProgress } from './watching';
import { words } from './words';

interface Props {
  childRef?(frame: VideoLessonFrameRef): void;
  /** 1 while the host is shown in portrait, where closing leads back to. */
  orientation?: 0 | 1;
}

interface State {
  isShow: boolean;
  page: string;
}

/** The percent of each video that was reported last, by the videos' ids. */
const reported = new Map<number, number>();

/** Plays one video above its host, and keeps how far a video lesson was watched. */
export class VideoLessonFrame extends Component<Props, State> implements VideoLessonFrameRef {
  static override contextType = ScreenContext;
  declare context: ContextType<typeof ScreenContext>;
  state: State = { isShow: false, page: '' };
  /** Stays after closing: a player elsewhere may still report the video's end. */
  private lessonProgress: VideoLessonRecord | undefined;
  private readonly page = createRef<WebViewRef>();

  componentDidMount(): void {
    AppGlobals.Ref.VideoLessonFrame = this;
    this.props.childRef?.(this);
  }

  componentWillUnmount(): void {
    leaveRegistry('VideoLessonFrame', this);
  }

  LoadVideo(item: Partial<Pick<VideoLessonRecord, 'Id'>> & { Videos: { URL: string }[] }): void {
    const page = videoPage(item.Videos[0]?.URL ?? '');
    if (!page) {
      tellUser('No_data');
      return;
    }
    lockLandscape();
    this.lessonProgress = hostStore.getState().lesson.videos.find(({ Id }) => Id === item.Id);
    this.setState({ isShow: true, page });
  }

  Close(): void {
    if (this.props.orientation === 1) lockPortrait();
    this.setState({ isShow: false });
  }

  private onGetCurrentTimeFromHtmlVideo = (text: string): void => {
    // It tells where it is as long as it plays, also below a homework that was opened meanwhile.
    if (openScreens.list().at(-1) !== this.context) this.page.current?.inject("document.querySelector('video').pause()");
    try {
      const { currentTime, duration } = JSON.parse(text);
      void this.GetProcess(currentTime / duration);
    } catch {
      // No report of the video.
    }
  };

  /**
   * Keeps the highest percent watched: going back lowers nothing, and each percent is sent once. Of those that a break of the
   * network has held up the last one follows after it, unless somebody else has signed in.
   */
  async GetProcess(fraction: number): Promise<void> {
    const lesson = this.lessonProgress;
    const video = lesson?.Videos[0];
    const percent = watchedPercent(fraction);
    if (!lesson || !video || percent === null || video.Progress >= percent) return;
    this.lessonProgress = withProgress(lesson, percent);
    const isThemeRaised = this.keep(this.lessonProgress, percent === 100);
    const { IdBook } = AppGlobals.config.AppInfo ?? {};
    const isOver = watchOwner();
    reported.set(video.Id, percent);
    const report = async (): Promise<void> => {
      const answer = await ApiService.UpdateLessonVideosProgress(video.Id, (percent * video.Duration) / 100);
      if (isOver()) return;
      if (!answer) network.afterBreak(() => void (isOver() || reported.get(video.Id) !== percent || report()));
      await ApiService.GetLessonVideosProgress(video.Id);
      if (isThemeRaised && IdBook) await UpdateReduxProcessApp(IdBook, 'videoLessons');
    };
    await report();
  }

  /** Shows the new percent in the list of lessons, and in the theme once the lesson is done. */
  private keep(lesson: VideoLessonRecord, isDone: boolean): boolean {
    const { theme, videos: before } = hostStore.getState().lesson;
    // Another theme may have been opened since.
    if (!before.some(({ Id }) => Id === lesson.Id)) return false;
    const videos = before.map((each) => (each.Id === lesson.Id ? lesson : each));
    hostActions.updateVideosLessonSc(videos);
    const Progress = isDone ? themeProgress(theme, videos) : null;
    if (Progress === null || theme.Id === undefined) return false;
    hostActions.updateThemeLessonSc({ Progress });
    hostActions.updateTheme(theme.Id, { Progress });
    return true;
  }

  render() {
    const { isShow, page } = this.state;
    if (!isShow) return null;
    return (
      <Popup back="passes" aria-label={words.film[AppGlobals.Language]} ground={styles.frame} className={styles.box}>
        <WebView
          ref={this.page}
          className={styles.page}
          source={{ html: page }}
          onMessage={this.onGetCurrentTimeFromHtmlVideo}
          onError={() => logger.warn('The video page could not be shown.')}
        />
        <button type="button" className={styles.close} aria-label={words.close[AppGlobals.Language]} onClick={() => this.Close()}>
          <X strokeWidth={3} />
        </button>
      </Popup>
    );
  }
}
