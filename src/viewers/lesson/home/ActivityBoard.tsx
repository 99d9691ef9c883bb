/*
 * Draws the lesson buttons of a theme and a panel of tiles for the current lesson. It keeps no
 * state: a press goes up through onChoose or onPlay, and the board changes once the parent passes
 * another current lesson.
 */
import { type ActivityRecord, AppGlobals, type LessonRecord, UIStrings } from '@/core';
import { Mascot, Stars } from '@/img';
import { showAlert } from '@/platform';
import { CoveringPart, ScaleButton } from '@/widgets';
import styles from './ActivityBoard.module.css';
import { ActivityPicture } from './ActivityPicture';
import { EmptyBoard } from './EmptyBoard';
import { lessonPercent } from './progress';

interface Props {
  lessons: readonly LessonRecord[];
  /**
   * Has to be the very object from lessons, since the buttons compare by identity; with a copy
   * none would look pressed.
   */
  current: LessonRecord | undefined;
  /**
   * Called only for a lesson that has Assign set and isn't already current.
   */
  onChoose(lesson: LessonRecord): void;
  onPlay(activity: ActivityRecord): void;
}

/** The lessons of a theme, and the activities of the current one with their stars. The first video has a place of its own. */
export function ActivityBoard({ lessons, current, onChoose, onPlay }: Props) {
  // Without a lesson the whole board gives way; a lesson without activities keeps the buttons and
  // shows the empty board inside the panel.
  if (!current) return <EmptyBoard />;
  const video = current.activities.find(({ ImageName }) => ImageName === 'video.png');
  // Only the first video is taken out. With video, song, video the games are the song and the
  // second video.
  const games = current.activities.filter((activity) => activity !== video);

  const choose = (lesson: LessonRecord) => {
    if (lesson.Assign) onChoose(lesson);
    else showAlert('', UIStrings.UnclockLesson[AppGlobals.Language]);
  };

  // The panel is keyed by lesson, so choosing another one builds it anew and nothing of the old
  // tiles carries over. The mascot joins in while there are at most three lessons.
  return (
    <CoveringPart className={styles.board} aria-label={current?.Name}>
      <div className={styles.lessons}>
        {lessons.map((lesson) => (
          <button
            key={lesson.IdLesson}
            type="button"
            className={styles.lesson}
            aria-pressed={lesson === current}
            onClick={() => lesson !== current && choose(lesson)}
          >
            <span className={styles.name}>{lesson.Name}</span>
            <span className={styles.percent}>{lessonPercent(lesson)}%</span>
          </button>
        ))}
        {lessons.length < 4 && <Mascot className={styles.friend} />}
      </div>
      <div className={styles.panel} key={current.IdLesson}>
        {current.activities.length === 0 && <EmptyBoard />}
        {video && (
          <div className={styles.video}>
            <ActivityTile activity={video} onPress={onPlay} />
          </div>
        )}
        {games.length > 0 && (
          <div className={styles.games} data-count={games.length}>
            {games.map((activity) => (
              <ActivityTile key={activity.IdActivity} activity={activity} onPress={onPlay} />
            ))}
          </div>
        )}
      </div>
    </CoveringPart>
  );
}

/**
 * Serves the video and the games alike. An activity without a StarPoint counts as 0, so its label
 * begins with "0 / 3".
 */
function ActivityTile({ activity, onPress }: { activity: ActivityRecord; onPress(activity: ActivityRecord): void }) {
  const { Name, ImageName, StarPoint } = activity;
  return (
    <ScaleButton className={styles.tile} onPress={() => onPress(activity)}>
      <ActivityPicture name={ImageName} />
      <span className={styles.caption}>{Name}</span>
      <span role="img" aria-label={`${StarPoint || 0} / 3 ${UIStrings.stars[AppGlobals.Language]}`}>
        <Stars className={styles.stars} value={StarPoint || 0} of={3} />
      </span>
    </ScaleButton>
  );
}
