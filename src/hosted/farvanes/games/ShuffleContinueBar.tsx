/*
 * Draws the bar with an optional shuffle button and a continue button, and passes their presses to
 * the caller. It keeps no state and shuffles nothing itself.
 */
import { Shuffle } from 'lucide-react';
import { I18n } from '../farvanes';
import { GradientButton } from '../widgets/GradientButton';
import styles from './ShuffleContinueBar.module.css';

interface ShuffleContinueBarProps {
  /**
   * Leaving this out does not remove the button; hideShuffle alone decides that.
   */
  onShuffle?(): void;
  onContinue(): void;
  hideShuffle?: boolean;
}

export function ShuffleContinueBar({ onShuffle, onContinue, hideShuffle }: ShuffleContinueBarProps) {
  const t = I18n.useTexts();
  return (
    <div className={styles.bar} lang={I18n.language}>
      {!hideShuffle && (
        <GradientButton className={styles.shuffle} colors={['#EFFAFC', '#D4F4FA']} color="#2A8BA5" onPress={onShuffle}>
          <Shuffle />
          {t('Shuffle')}
        </GradientButton>
      )}
      <GradientButton className={styles.continue} colors={['#A5E4F2', '#4FBEDB']} onPress={onContinue}>
        {t('Continue')}
      </GradientButton>
    </div>
  );
}
