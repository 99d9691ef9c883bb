/*
 * Shows the lessons of one theme as pressable cards, with the theme's picture and title at the
 * side. A press hands the whole lesson record to the caller, which decides how to open it. The
 * card pictures go by position in the list, not by lesson, so a reordered list gives the same
 * lesson another picture.
 */
import type { LessonRecord, ThemeRecord } from '@/core';
import { CoveringPart, ScaleButton } from '@/widgets';
import { EmptyBoard } from './EmptyBoard';
import { GameScImages } from './GameScImages';
import styles from './LessonBoard.module.css';
import { getIndexShow } from './progress';
import { ThemePicture } from './ThemePicture';

interface Props {
  theme: Partial<ThemeRecord>;
  lessons: readonly LessonRecord[];
  onPress(lesson: LessonRecord): void;
}

/** The lessons of a content app as picture cards beside their theme. */
export function LessonBoard({ theme, lessons, onPress }: Props) {
  // An empty list replaces the whole board, theme side included.
  if (lessons.length === 0) return <EmptyBoard />;
  // A falsy result leaves the number badge out.
  const number = getIndexShow(theme.Name);
  return (
    <CoveringPart className={styles.board} aria-label={theme.Name}>
      <div className={styles.theme}>
        {number && <span className={styles.number}>{number}</span>}
        <span className={styles.picture}>
          <ThemePicture theme={theme} />
        </span>
        <p className={styles.title}>{theme.Title || theme.Name}</p>
      </div>
      <div className={styles.lessons}>
        {lessons.map((lesson, index) => (
          <ScaleButton key={lesson.IdLesson} className={styles.lesson} onPress={() => onPress(lesson)}>
            {GameScImages.lessons[index] ? <img src={GameScImages.lessons[index]} alt="" /> : <span className={styles.blank} />}
            <span className={styles.name}>{lesson.Name}</span>
          </ScaleButton>
        ))}
      </div>
    </CoveringPart>
  );
}
