/*
 * Draws one homework of the list as a card to press, with its facts, a ring for the progress and a
 * badge if its notice asks for one. It keeps no state, and a press hands the whole homework back
 * to the list. The colour of the homework's state reaches the stylesheet as the custom property
 * --state.
 */
import { type CSSProperties, memo } from 'react';
import type { DataAssign, LmsHomework } from '@/core';
import { LmsImages } from '@/img';
import { device } from '@/platform';
import { ProgressCircle, ScaleButton } from '@/widgets';
import styles from './HomeworkBlock.module.css';
import { HomeworkLesson, HomeworkTimes, NoticeBadge } from './HomeworkFacts';

interface Props {
  homework: LmsHomework;
  notice: DataAssign | undefined;
  /**
   * Should be the same function at each drawing, or memo can't spare the cards that haven't
   * changed.
   */
  onPress(homework: LmsHomework): void;
}

/** A homework of the list, with the mark of its notice. */
export const HomeworkBlock = memo(function HomeworkBlock({ homework, notice, onPress }: Props) {
  // The ring gets a hundredth of Progress, rounded to three places: 66.67 gives 667 / 1000 =
  // 0.667.
  const { State, Teacher, Progress = 0 } = homework;
  return (
    <ScaleButton
      className={styles.card}
      data-tablet={device.isTablet || undefined}
      style={{ '--state': State?.Color } as CSSProperties}
      activeScale={0.98}
      onPress={() => onPress(homework)}
    >
      <HomeworkLesson homework={homework} />
      <div className={styles.foot}>
        <div className={styles.facts}>
          <p>
            <img {...LmsImages.teacherIcon} alt="" />
            {Teacher?.Name}
          </p>
          <p className={styles.state}>
            <i />
            {State?.Name}
          </p>
          <HomeworkTimes homework={homework} />
        </div>
        <span className={styles.progress}>
          <ProgressCircle progress={Math.round(10 * Progress) / 1000} colorBook="#00AAEC" colorZero="#00AAEC33" />
        </span>
      </div>
      {notice && (notice.IsAssignNew || notice.IsRemind) ? <NoticeBadge notice={notice} className={styles.badge} /> : null}
    </ScaleButton>
  );
});
