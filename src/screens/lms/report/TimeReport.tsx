/*
 * Draws the minutes used in a week: the total beside the target, with a ring for its share, and a
 * chart with a column for each day. The functions of figures.ts turn minutes into shares and line
 * values. Lines and columns are both measured by the week's target, so they must be given the same
 * one.
 */
import { type CSSProperties, Fragment } from 'react';
import { type LmsReport, UIStrings, useLanguage } from '@/core';
import { device } from '@/platform';
import { ProgressCircle } from '@/widgets';
import { Figure } from './Figure';
import { dayShare, scaleOf, usedShare } from './figures';
import styles from './Report.module.css';
import chart from './WeekChart.module.css';

type Time = NonNullable<LmsReport['usedTime']>;

/**
 * The ring is full at the target, while the figures tell the true minutes: 300 of 120 fills it and
 * still reads 300.
 */
export function TimeReport({ timeTarget, thisWeek }: Time) {
  const language = useLanguage();
  // A report without this week counts as 0 minutes, and its chart has no columns.
  const total = thisWeek?.timeTotal ?? 0;
  const minutes = UIStrings.minutes[language];
  return (
    <section className={styles.block}>
      <h2>{UIStrings.UsedTime[language]}</h2>
      <div className={styles.half}>
        <div className={styles.figures}>
          <Figure label={UIStrings.UsedTarget[language]}>
            {timeTarget} {minutes}/{UIStrings.week[language]}
          </Figure>
          <Figure label={UIStrings.TimeToUseThisWeek[language]}>
            {total} {minutes}
          </Figure>
        </div>
        <div className={styles.ring}>
          <ProgressCircle progress={usedShare(total, timeTarget)} colorBook="#00AAEC" colorZero="#E9EEF1" />
        </div>
      </div>
      <hr />
      <h2>{UIStrings.DetailTimeToUseInThisWeek[language]}</h2>
      <WeekChart target={timeTarget} days={thisWeek?.timeDetail ?? []} />
    </section>
  );
}

/** A column for each day, against seven lines of which every second one is named. */
function WeekChart({ target, days }: { target: number; days: { day: string; usedTime: number }[] }) {
  // For a target of 120 the named lines read 120, 80, 40 and 0, and a day of 30 minutes stands 25%
  // high. For a target of 0 the scale ends at 1, so a single minute already fills a column.
  const unit = useLanguage() === 1 ? 'p' : 'm';
  // The stylesheet is told the number of columns, since the days come from the report and may be
  // fewer than seven.
  return (
    <div className={chart.chart} data-tablet={device.isTablet || undefined} style={{ '--days': days.length } as CSSProperties}>
      {scaleOf(target).map((value, line) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: seven fixed lines
        <Fragment key={line}>
          <span className={chart.line} style={{ top: `${(line / 6) * 100}%` }}>
            {line % 2 === 0 && `${value}${unit}`}
          </span>
        </Fragment>
      ))}
      <div className={chart.days}>
        {days.map(({ day, usedTime }) => (
          <div key={day} className={chart.day}>
            <span className={chart.bar} style={{ height: `${dayShare(usedTime, target) * 100}%` }}>
              <b>
                {usedTime}
                {unit}
              </b>
            </span>
            <span className={chart.name}>{day}</span>
          </div>
        ))}
      </div>
    </div>
  );
}
