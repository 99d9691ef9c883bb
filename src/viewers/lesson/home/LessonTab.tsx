/*
 * Shows the lessons of the open theme in the board that fits the layout, and starts whatever is
 * chosen there. Theme, lessons and videos come from the host store through the connector, so a
 * choice goes out as a store action and returns as new props. Videos go to the registered video
 * frame, while activities and whole lessons go through play to the content screen. While mounted,
 * the instance is registered so that other code can reach its public methods.
 */
import { Component } from 'react';
import {
  type ActivityRecord,
  AppGlobals,
  type ConnectedProps,
  connectHost,
  type DataApp,
  hostActions,
  hostStore,
  type LessonRecord,
  type LessonTabRef,
  leaveRegistry,
  NavigationService,
  type VideoLessonRecord,
} from '@/core';
import { SaveScore } from '@/viewers/scores';
import { ActivityBoard } from './ActivityBoard';
import { LessonBoard } from './LessonBoard';
import { VideoBoard } from './VideoBoard';
import type { Layout } from './views';

const connector = connectHost(({ lesson }) => ({ lesson }));

interface Props extends ConnectedProps<typeof connector> {
  layout: Layout;
  /** The home's step back, for the home button of the activity player. */
  controlScreen(): Promise<void>;
  Path: string;
  dataApp: DataApp;
}

/** The lessons of the open theme. The activity player calls it by name. */
class LessonTabView extends Component<Props> implements LessonTabRef {
  componentDidMount(): void {
    AppGlobals.Ref.LessonTab = this;
    this.openNamedVideo();
  }

  componentWillUnmount(): void {
    leaveRegistry('LessonTab', this);
  }

  /** A link may have named a video of the theme. */
  private openNamedVideo(): void {
    // Finds the lesson that holds the named video. It runs once, on mount, so a name that arrives
    // later is not picked up here. Without a name or a match nothing opens.
    const { theme, videos } = this.props.lesson;
    if (!theme.OpenVideoLesson) return;
    const lesson = videos.find(({ Videos }) => Videos.some(({ Id }) => Id === theme.OpenVideoLesson));
    if (lesson) this.playVideo(lesson);
  }

  /**
   * Copies the lessons of the open theme from the store's list of themes into the lesson state. It
   * reads the store directly, not the props, to get the list as it stands at the call. If the
   * theme or its lesson list is absent, the present lessons stay.
   */
  ReUpdateTab(): void {
    const { theme } = this.props.lesson;
    const list = hostStore.getState().themes.find(({ Id }) => Id === theme.Id)?.ThemeInfo?.LessonsList;
    if (list) hostActions.updateLessonsLessonSc(list);
  }

  /**
   * An id that matches none of the loaded lessons is ignored.
   */
  SetLessonActive(IdLesson: number): void {
    const lesson = this.props.lesson.lessons.find((each) => each.IdLesson === IdLesson);
    if (lesson) this.chooseLesson(lesson);
  }

  private chooseLesson = ({ IdLesson }: LessonRecord): void => {
    hostActions.updateThemeLessonSc({ IdLesson });
  };

  private playVideo = (lesson: VideoLessonRecord): void => {
    AppGlobals.Ref.VideoLessonFrame?.LoadVideo(lesson);
  };

  /**
   * The theme folder falls back to "T" and the id only when IsKOB is set, so theme 12 without a
   * folder name gives "T12", and null otherwise. The lesson folder comes from curLesson, or from
   * the first lesson if there is none, and is null when that lesson has no folder name.
   */
  private play(activity: ActivityRecord | LessonRecord, IsKOB: boolean, curLesson?: LessonRecord): void {
    const { lesson, controlScreen, Path, dataApp } = this.props;
    const { Id, FolderName } = lesson.theme;
    NavigationService.navigate('ContentSc', {
      activity,
      curLesson,
      LessonsList: lesson.lessons,
      folderTheme: FolderName || (IsKOB ? `T${Id}` : null),
      folderLesson: (curLesson ?? lesson.lessons[0])?.FolderName ?? null,
      Path,
      IsKOB,
      StudyTabRef: { props: { controlScreen } },
      dataApp,
    });
  }

  /**
   * If no lesson matches the theme's IdLesson, curLesson stays undefined and play takes the first
   * lesson's folder, in line with render, which then shows the first lesson as current.
   */
  private playActivity = (activity: ActivityRecord): void => {
    const { theme, lessons } = this.props.lesson;
    this.play(
      activity,
      false,
      lessons.find(({ IdLesson }) => IdLesson === theme.IdLesson),
    );
  };

  private playLesson = (lesson: LessonRecord): void => {
    // The visit is stored and sent while the lesson already opens.
    void SaveScore(lesson, 'lessonTab');
    this.play(lesson, true, lesson);
  };

  render() {
    const { layout, lesson } = this.props;
    const { theme, lessons, videos } = lesson;
    switch (layout) {
      case 'videos':
        return <VideoBoard theme={theme} lessons={videos} onPress={this.playVideo} />;
      case 'content':
        return <LessonBoard theme={theme} lessons={lessons} onPress={this.playLesson} />;
      default:
        return (
          <ActivityBoard
            lessons={lessons}
            current={lessons.find(({ IdLesson }) => IdLesson === theme.IdLesson) ?? lessons[0]}
            onChoose={this.chooseLesson}
            onPlay={this.playActivity}
          />
        );
    }
  }
}

export const LessonTab = connector(LessonTabView);
