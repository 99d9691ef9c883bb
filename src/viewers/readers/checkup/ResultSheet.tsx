/*
 * Shows the judged answers in a table and lets the earned stars appear over time. The number of
 * stars on screen is state of its own that starts at 0 and is raised by timers until it reaches
 * the earned number. The sound and the timers belong to one effect, which also clears them away.
 */
import { House } from 'lucide-react';
import { useEffect, useState } from 'react';
import { NavigationService, UIStrings, useLanguage } from '@/core';
import { Stars } from '@/img';
import { createSound } from '@/platform';
import styles from './CheckupSc.module.css';
import type { Judgement } from './questions';
import star from './star.mp3';

/** How the check-up went. Its stars come one by one, each with a sound. */
export function ResultSheet({ results, right, stars }: Judgement) {
  const language = useLanguage();
  const [shown, setShown] = useState(0);
  useEffect(() => {
    const sound = createSound(star);
    // The first star comes after two seconds and the others one second apart: three stars appear
    // at 2, 3 and 4 seconds. With no stars there are no timers, and the row stays empty.
    const timers = Array.from({ length: stars }, (_, index) =>
      setTimeout(
        () => {
          sound.play(0);
          setShown(index + 1);
        },
        (index + 2) * 1000,
      ),
    );
    // The timers are cleared before the sound is released, so none of them can play it after the
    // sheet has closed.
    return () => {
      timers.forEach(clearTimeout);
      sound.release();
    };
  }, [stars]);
  return (
    <div className={styles.ground}>
      <section className={styles.sheet}>
        <h1>
          {UIStrings.Your_score[language]}: <b>{right}</b>
        </h1>
        <div className={styles.table}>
          <table>
            <thead>
              <tr>
                <th>{UIStrings.reportEreader_No[language]}</th>
                <th>{UIStrings.Result[language]}</th>
              </tr>
            </thead>
            <tbody>
              {results.map(({ IdQuestion, check }, index) => (
                <tr key={IdQuestion}>
                  <td>{index + 1}</td>
                  <td data-right={check}>{UIStrings[check ? 'True' : 'False'][language]}</td>
                </tr>
              ))}
            </tbody>
          </table>
        </div>
        <div className={styles.stars}>
          <h2>{UIStrings.Your_star[language]}</h2>
          <Stars value={shown} of={3} emptyColor="#b4c2c9" />
          <p>
            {right}/{results.length}
          </p>
          <button type="button" onClick={() => NavigationService.popToTop()}>
            <House />
            {UIStrings.Home[language]}
          </button>
        </div>
      </section>
    </div>
  );
}
