/*
 * Tells the user that the data could not be fetched and offers a button to try again. The retry
 * first asks for a connection and only then reloads the game screen.
 */
import { AppGlobals, UIStrings, useLanguage } from '@/core';
import { Mascot } from '@/img';
import { logger } from '@/platform';
import { ensureOnline } from '@/services';
import { ScaleButton } from '@/widgets';
import styles from './NoThemes.module.css';

/**
 * Does nothing more when ensureOnline gives a falsy answer or no game screen is registered. A
 * rejection travels to the button, which logs it.
 */
async function HandleTryAgain(): Promise<void> {
  if (await ensureOnline()) await AppGlobals.Ref.GameScreen?.load();
}

/** Stands where the themes should be, and has the home start anew. */
export function NoThemes() {
  return (
    <div className={styles.notice}>
      <Mascot pose="oops" />
      <p>
        Không lấy được dữ liệu.
        <br />
        {UIStrings.Check_Network[useLanguage()]}
      </p>
      <ScaleButton onPress={() => HandleTryAgain().catch((error) => logger.warn('Trying again failed:', error))}>
        Thử lại
      </ScaleButton>
    </div>
  );
}
