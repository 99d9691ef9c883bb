/*
 * Holds the pieces that the card in the homework list and the popup for an arriving homework have
 * in common, so that both show the same facts alike. They keep no state and draw from whatever
 * fields a record has.
 */
import { Clock } from 'lucide-react';
import type { ReactNode } from 'react';
import type { DataAssign, LmsHomework } from '@/core';
import { LmsImages } from '@/img';
import { device } from '@/platform';
import { helper } from '@/services';
import styles from './HomeworkFacts.module.css';

/**
 * Only the fields drawn here, so that a homework of the list and an assignment from a notice both
 * fit.
 */
type Homework = Pick<LmsHomework & DataAssign, 'App' | 'Theme' | 'Lesson' | 'Series' | 'Created_DateTime' | 'Expired_DateTime'>;

/** A reminder counts as that, even of a homework that is new. */
export const isNewAssignment = ({ IsAssignNew, IsRemind }: DataAssign): boolean => Boolean(IsAssignNew) && !IsRemind;

/**
 * A notice with neither flag gets the reminder picture too, which is why HomeworkBlock looks at
 * the flags before it draws a badge.
 */
export const NoticeBadge = ({ notice, className }: { notice: DataAssign; className?: string }) => (
  <img className={className} src={(isNewAssignment(notice) ? LmsImages.assign : LmsImages.reminder).src} alt="" />
);

/** What a homework is about: the cover of its app, theme, lesson and series. */
export function HomeworkLesson({ homework, children }: { homework: Homework; children?: ReactNode }) {
  const { App, Theme, Lesson, Series } = homework;
  // Missing parts are dropped, or a tablet would show a lone ": ". "Theme 1" and "Màu sắc" become
  // "THEME 1: MÀU SẮC" on a tablet and two lines elsewhere.
  const title = [Theme?.Name ?? '', Theme?.Title ?? ''].filter((text) => text);
  const lines = device.isTablet ? [title.join(': ')] : title;
  return (
    <div className={styles.lesson}>
      {App?.Url && <img className={styles.cover} src={App.Url} alt={App.Name ?? ''} />}
      <div className={styles.lines}>
        {lines.map((line) => (
          <b key={line}>{line.toUpperCase()}</b>
        ))}
        <p>{Lesson?.Name}</p>
        <p className={styles.series}>
          {Series?.Url && <img src={Series.Url} alt="" />}
          <span>{Series?.Name}</span>
        </p>
        {children}
      </div>
    </div>
  );
}

/** When it was given, and until when it is to be done. */
export const HomeworkTimes = ({ homework: { Created_DateTime, Expired_DateTime } }: { homework: Homework }) => (
  <div className={styles.times}>
    {Created_DateTime && (
      <time>
        <Clock />
        {helper.FormatTime_year(Created_DateTime)}
      </time>
    )}
    {Expired_DateTime && (
      <time className={styles.deadline}>
        <Clock />
        {helper.FormatTime_year(Expired_DateTime)}
      </time>
    )}
  </div>
);
