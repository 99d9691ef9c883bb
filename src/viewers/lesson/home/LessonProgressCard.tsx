/*
 * Draws one lesson as a card with its earned stars, a progress ring, its name and its count of
 * activities. Pressing it passes on the lesson's activities rather than the lesson itself, which
 * is what the list of stars needs.
 */
import { type ActivityRecord, type LessonRecord, UIStrings, useLanguage } from '@/core';
import { ProgressCircle, ScaleButton } from '@/widgets';
import { GameScImages, picture } from './GameScImages';
import styles from './LessonProgressCard.module.css';
import { lessonPercent } from './progress';

/** What was done of one lesson, with the stars earned in it. Its sizes follow `--card`, its height. */
export function LessonProgressCard({ lesson, onPress }: { lesson: LessonRecord; onPress(activities: ActivityRecord[]): void }) {
  const language = useLanguage();
  const { totalActInLesson, totalStarUserInLesson } = lesson.LessonInfo;
  // An activity is worth up to three stars, so 7 stars in a lesson of 4 activities read "7/12".
  // The same text serves as the spoken label.
  const stars = `${totalStarUserInLesson}/${3 * totalActInLesson}`;
  return (
    <ScaleButton className={styles.card} onPress={() => onPress(lesson.activities)}>
      <span
        className={styles.stars}
        style={picture(GameScImages.lessonDome)}
        role="img"
        aria-label={`${stars} ${UIStrings.stars[language]}`}
      >
        <span>{stars}</span>
      </span>
      <span className={styles.ring}>
        <ProgressCircle progress={lessonPercent(lesson) / 100} colorBook="var(--series)" />
      </span>
      <span className={styles.line}>{lesson.Name}</span>
      <span className={styles.line}>
        {totalActInLesson} {UIStrings.Activity[language]}
      </span>
    </ScaleButton>
  );
}
