/*
 * Holds the buttons below a result: a pair for leaving or going on, and a single one to finish
 * with. What they do comes from the caller.
 */
import { I18n } from '../farvanes';
import { GradientButton } from '../widgets/GradientButton';
import styles from './ResultButtons.module.css';

interface ResultButtonsProps {
  goBack(): void;
  onPressRight(): void;
  colorsBtn1: readonly string[];
  colorsBtn2: readonly string[];
  textColorBtn1: string;
  /**
   * Left out, it becomes the translated `Go_Back`.
   */
  textBtn1?: string;
  textBtn2: string;
  /**
   * Concerns the right button alone, so the left one can still be used to leave.
   */
  disabledRight?: boolean;
}

/** Back, or on. */
export function ResultButtons({ goBack, onPressRight, disabledRight, textBtn1, textBtn2, ...look }: ResultButtonsProps) {
  const t = I18n.useTexts();
  return (
    <div className={styles.buttons}>
      <GradientButton colors={look.colorsBtn1} color={look.textColorBtn1} onPress={goBack}>
        {textBtn1 ?? t('Go_Back')}
      </GradientButton>
      <GradientButton colors={look.colorsBtn2} disabled={disabledRight} onPress={onPressRight}>
        {textBtn2}
      </GradientButton>
    </div>
  );
}

/**
 * Stands in for the pair after the fourth review, passed or not, as no review follows it.
 */
export function FinishButton({ onFinish }: { onFinish(): void }) {
  const t = I18n.useTexts();
  return (
    <GradientButton className={styles.finish} colors={['#A1E5CD', '#44B88F']} onPress={onFinish}>
      {t('Finish')}
    </GradientButton>
  );
}
