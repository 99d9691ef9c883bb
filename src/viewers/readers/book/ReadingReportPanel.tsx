/*
 * Shows the score, the stars and a table of right and wrong answers for one book. An effect first
 * sends results that were kept back, then asks for the report, so that the answer can include
 * them. The report is fetched whether or not the panel is shown, and nothing is drawn until it is
 * both wanted and there. If no report comes, zeros and an empty table take its place.
 */
import { Check, X } from 'lucide-react';
import { type CSSProperties, useEffect, useState } from 'react';
import { UIStrings, useLanguage } from '@/core';
import { Stars } from '@/img';
import { AudioPlayerImages } from '@/img/audioPlayer';
import { stage } from '@/platform';
import { ApiService, briefly, ifOnline } from '@/services';
import styles from './ReadingReportPanel.module.css';
import { toolSizes } from './sizes';

/**
 * The part of the server's answer that is drawn. The call may also give false or undefined, which
 * are taken out here and replaced in `load`.
 */
type Report = Pick<
  Exclude<Awaited<ReturnType<typeof ApiService.GetReportEreaderScore>>, false | undefined>,
  'RightAnswer' | 'Total' | 'StarPoint' | 'Details'
>;

/**
 * Stands in when there is no report. Its empty `Details` leads to the "no data" text in place of
 * the list.
 */
const nothing: Report = { RightAnswer: 0, Total: 0, StarPoint: 0, Details: [] };

/** How the book's last check-up went, as the server knows it. */
export function ReadingReportPanel({ IdBook, isShown }: { IdBook: number; isShown: boolean }) {
  const language = useLanguage();
  const [report, setReport] = useState<Report | null>(null);
  useEffect(() => {
    // Set when the panel goes or the book changes, so that a late answer for the former book isn't
    // put in place of the new one's.
    let isLeft = false;
    const load = async () => {
      const known = await ApiService.GetReportEreaderScore(IdBook);
      // A fresh report wins, a failed request keeps the one already there, and zeros come last.
      if (!isLeft) setReport((last) => known || last || nothing);
    };
    // A check-up that was taken without network counts too. A slow server's report comes later.
    void briefly(ifOnline(ApiService.SendScoreEreader), load)
      .then(() => briefly(load()))
      .then(() => !isLeft && setReport((last) => last ?? nothing));
    return () => {
      isLeft = true;
    };
  }, [IdBook]);
  // Stands below the hooks, which React needs to be called in the same order at each drawing.
  if (!isShown || !report) return null;

  const { RightAnswer, Total, StarPoint, Details } = report;
  // The report leaves out two columns and one unit: on a tablet with a stage of 1000 by 500 that
  // is 1000 - 2 * 50 - 22.5 = 877.5.
  const { unit, column } = toolSizes();
  return (
    <section className={styles.panel} style={{ backgroundImage: `url("${AudioPlayerImages.bg.src}")` }}>
      <div className={styles.report} style={{ width: stage.long - 2 * column - unit } as CSSProperties}>
        <div className={styles.score}>
          <h1>{UIStrings.Report[language]}</h1>
          <div>
            <h2>{UIStrings.Your_score[language]}</h2>
            <b>
              {RightAnswer}/{Total}
            </b>
          </div>
          <div>
            <h2>{UIStrings.Your_star[language]}</h2>
            <Stars value={StarPoint} of={3} emptyColor="#b4c2c9" />
          </div>
        </div>
        <div className={styles.table}>
          <header>
            <span>{UIStrings.reportEreader_No[language]}</span>
            <span>{UIStrings.Result[language]}</span>
          </header>
          {Details.length === 0 ? (
            <p>{UIStrings.No_data[language]}</p>
          ) : (
            <ol>
              {Details.map(({ IsCorrect }, index) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: the questions have nothing but their order
                <li key={index}>
                  <span>{index + 1}</span>
                  {IsCorrect ? (
                    <Check color="#2b7d3c" aria-label={UIStrings.True[language]} />
                  ) : (
                    <X color="#c8281e" aria-label={UIStrings.False[language]} />
                  )}
                </li>
              ))}
            </ol>
          )}
        </div>
      </div>
    </section>
  );
}
