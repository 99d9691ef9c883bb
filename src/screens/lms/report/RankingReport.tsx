/*
 * Draws the pupil's score and the ranking of the class, as a podium and as a list with star bars.
 * Nothing is sorted here: the place numbers, the steps and the bar lengths take the ranking in the
 * order it arrives, with its first entry as the measure for the bars. The pupil's own row is found
 * by comparing names with the class record in the store.
 */
import type { CSSProperties } from 'react';
import { type LmsReport, UIStrings, useHost, useLanguage } from '@/core';
import { Stars } from '@/img';
import { device, stage } from '@/platform';
import { starShare } from './figures';
import styles from './RankingReport.module.css';
import blocks from './Report.module.css';

type Rating = NonNullable<LmsReport['rating']>;
type Place = NonNullable<Rating['Ranking']>[number];

/** Of the name and of the longest star bar, as shares of a block on a phone. */
function rowSizes(): { name: number; bar: number } {
  const ratio = stage.long / stage.short;
  // The shares are of a phone's block even on a tablet, which is how a bar can be longer than 1.
  if (device.isTablet) return ratio <= 1.4 ? { name: 0.6, bar: 1.05 } : { name: 0.45, bar: 1.1 };
  return { name: 0.34, bar: ratio >= 1.8 ? 0.37 : 0.3 };
}
const blockWidth = 375.9;
/**
 * Worked out once, when the module loads. A phone of ratio 2 gets a name of 0.34 * 375.9, about
 * 128px, and a longest bar of 0.37 * 375.9, about 139px.
 */
const { name, bar } = rowSizes();
const sizes = { '--name': `${name * blockWidth}px`, '--bar': `${bar * blockWidth}px` } as CSSProperties;

/** The first stands in the middle. */
const steps = [1, 0, 2];

/** The pupil's stars, and those of the class: the best three on their steps, then everybody. */
export function RankingReport({ score, Ranking }: Rating) {
  const language = useLanguage();
  // Undefined while the store has no class or no name. The row test asks for it first, or a
  // nameless entry would then count as the pupil's own.
  const pupil = useHost((state) => state.lmsApp.classInfo?.Student?.Name?.toLowerCase());
  // Without a ranking both lists stay empty, and the score is still drawn.
  const ranking = Ranking ?? [];
  return (
    <section className={blocks.block}>
      <h2>{UIStrings.Score[language]}</h2>
      <p className={styles.score}>
        {score} <Stars value={1} of={1} className={styles.star} />
      </p>
      <hr />
      <h2>{UIStrings.Ranking[language]}</h2>
      <ol className={styles.podium}>
        {steps.map((step) => ranking[step] && <Step key={step} step={step} {...ranking[step]} />)}
      </ol>
      <ol className={styles.list} style={sizes}>
        {ranking.map((place, index) => (
          <li
            // biome-ignore lint/suspicious/noArrayIndexKey: two pupils may have one name
            key={index}
            data-own={(pupil && place.Name?.toLowerCase() === pupil) || undefined}
          >
            <span className={styles.name}>
              {index + 1}/ {place.Name}
            </span>
            <span className={styles.track}>
              <span style={{ width: `${starShare(place.TotalStar, ranking[0]?.TotalStar) * 100}%` }} />
            </span>
            <span className={styles.stars}>{place.TotalStar}</span>
            <Stars value={1} of={1} className={styles.star} />
          </li>
        ))}
      </ol>
    </section>
  );
}

/**
 * The step counts from 0, like the ranking, and data-step from 1. A class of two draws steps 2 and
 * 1, since the absent third place is skipped by the caller.
 */
const Step = ({ step, Name, TotalStar }: Place & { step: number }) => (
  <li data-step={step + 1}>
    <span className={styles.card}>
      <b className={styles.name}>{Name}</b>
      <span>
        {TotalStar} <Stars value={1} of={1} className={styles.star} />
      </span>
    </span>
    <span className={styles.own}>
      {TotalStar} <Stars value={1} of={1} className={styles.star} />
    </span>
  </li>
);
