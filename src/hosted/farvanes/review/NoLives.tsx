/*
 * Draws the page of a lost hangman review: a picture with a broken heart, a short text and two
 * buttons. It keeps no state and shows no score; `GameResult` puts it in place of `ReviewScore`
 * and supplies both ways out.
 */
import { Mascot } from '@/img';
import { I18n } from '../farvanes';
import styles from './NoLives.module.css';
import { ResultButtons } from './ResultButtons';

/**
 * In `GameResult` the first leads to the unit's menu and the second to the same review again.
 */
interface NoLivesProps {
  onFinish(): void;
  onTryAgain(): void;
}

/** The end of a hangman review whose words were not all found. */
export function NoLives({ onFinish, onTryAgain }: NoLivesProps) {
  const t = I18n.useTexts();
  // The button colours repeat `failedButtons` and `failedColor` of `ReviewScore.tsx` by value, so
  // a change there has to be made here too.
  return (
    <>
      <div className={styles.picture}>
        <Mascot pose="oops" />
        <svg viewBox="0 0 100 90" aria-hidden="true">
          <path d="M50 86Q6 54 6 28 8 6 28 6q14 0 22 14Q58 6 72 6q20 0 22 22 0 26-44 58z" fill="#f7d1d0" />
          <path
            d="M52 18L40 40l18 10-12 24"
            fill="none"
            stroke="#d44942"
            strokeWidth="6"
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </svg>
      </div>
      <h1 className={styles.title}>{t('Bad_Job')}</h1>
      <p>
        {t('Lives_Gone')}
        <br />
        {t('Try_Again_Desc')}
      </p>
      <ResultButtons
        goBack={onFinish}
        onPressRight={onTryAgain}
        colorsBtn1={['#FCF2F2', '#F7D1D0']}
        colorsBtn2={['#ED9691', '#D44942']}
        textColorBtn1="#D44942"
        textBtn1={t('End_Game_Finish')}
        textBtn2={t('Try_Again')}
      />
    </>
  );
}
