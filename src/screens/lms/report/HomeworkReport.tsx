/*
 * Draws the homework section as two halves, the completed and the expired, both set against the
 * same number of assigned homework. HomeworkReport passes the counts to Half, which writes them as
 * figures, explains the colours in a legend and draws their share as a ring.
 */
import { type LmsReport, type TextKey, UIStrings, useLanguage } from '@/core';
import { ProgressCircle } from '@/widgets';
import { Figure } from './Figure';
import { homeworkShare } from './figures';
import styles from './Report.module.css';

/**
 * Both halves share this side: its colour stands in the legend and fills the rest of the ring.
 */
const given = { label: 'Assigned_Homework', colour: '#F5F5F5' } as const;

/**
 * With 1 of 3 done the ring gets 0.333 and the text 1/3. With nothing assigned homeworkShare
 * divides by 1, so 0 of 0 is an empty ring and not NaN.
 */
export function HomeworkReport({ workQuantity, doneWork, expiredWork }: NonNullable<LmsReport['missionSchedule']>) {
  const language = useLanguage();
  return (
    <section className={styles.block}>
      <h2>{UIStrings.LevelOfHomeworkCompletion[language]}</h2>
      <Half all={workQuantity} count={doneWork} label="CompletedHomework" colour="#FFAB5F" />
      <hr />
      <Half all={workQuantity} count={expiredWork} label="Expired_Homework" colour="#056295" />
    </section>
  );
}

/** A part of the homework, beside all that was given. */
function Half({ all, count, label, colour }: { all: number; count: number; label: TextKey; colour: string }) {
  const language = useLanguage();
  const homework = UIStrings.Notification_Homework[language].toLowerCase();
  // It has the shape of `given`, so that the legend can run through the two alike.
  const own = { label, colour };
  return (
    <div className={styles.half}>
      <div className={styles.figures}>
        <Figure label={UIStrings[given.label][language]}>
          {all} {homework}
        </Figure>
        <Figure label={UIStrings[label][language]}>
          {count} {homework}
        </Figure>
        <ul className={styles.legend}>
          {[given, own].map((entry) => (
            <li key={entry.label}>
              <span style={{ background: entry.colour }} />
              {UIStrings[entry.label][language]}
            </li>
          ))}
        </ul>
      </div>
      <div className={styles.ring}>
        <ProgressCircle
          progress={homeworkShare(count, all)}
          colorBook={colour}
          colorZero={given.colour}
          textContent={`${count}/${all}`}
        />
      </div>
    </div>
  );
}
