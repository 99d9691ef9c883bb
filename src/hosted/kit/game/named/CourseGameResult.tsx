/*
 * Shows how a lesson's game ended, with a scene for winning or losing, the score, and two ways on.
 * The outcome comes from the popup's text, and each button passes a yes or no to the caller before
 * closing.
 */
import '@fontsource/chango/400.css';
import { LayoutGrid, RotateCcw } from 'lucide-react';
import { ScaleButton } from '@/widgets';
import { FailedScene, WinScene } from '../pictures';
import { CoinIcon } from '../sheets/pictures';
import styles from './CourseGameResult.module.css';
import { type NamedPopupProps, readRecord } from './types';

interface CourseResultData {
  /**
   * Shown as it stands, so the caller formats it.
   */
  scoreText: string;
  /** Coins won. */
  point: number;
  /**
   * When missing, the game counts as lost, and the coins aren't shown even if there are some.
   */
  isPassed: boolean;
}

/** The score of a lesson's game, to be played again or left for the menu. */
export function CourseGameResult({ popupData, callback, onRequestClose }: NamedPopupProps) {
  const { scoreText, point, isPassed = false } = readRecord<CourseResultData>(popupData) ?? {};
  // True leaves for the menu and false plays again, so the caller has to tell false from no
  // answer.
  const choose = (wantsMenu: boolean) => () => {
    callback?.(wantsMenu);
    onRequestClose();
  };
  // The capital letter matters, since JSX reads a small one as an HTML tag.
  const Scene = isPassed ? WinScene : FailedScene;
  return (
    <div className={styles.result}>
      <div className={styles.scene}>
        <Scene preserveAspectRatio="none" />
        <div className={styles.score}>
          Score
          <b>{scoreText}</b>
        </div>
        {isPassed && (
          <div className={styles.coins}>
            <CoinIcon /> <span>+</span> {point}
          </div>
        )}
      </div>
      <div className={styles.buttons}>
        <ScaleButton onPress={choose(false)}>
          <RotateCcw /> Replay
        </ScaleButton>
        <ScaleButton onPress={choose(true)}>
          <LayoutGrid /> Menu
        </ScaleButton>
      </div>
    </div>
  );
}
