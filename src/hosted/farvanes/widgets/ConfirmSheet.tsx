/*
 * Draws a question sheet with a title, a picture, two lines of text and two buttons. It holds no
 * state and doesn't hide itself: what was pressed goes to the caller's handlers, and the caller
 * closes the sheet or hands in a failure to show.
 */
import { X } from 'lucide-react';
import type { ReactNode } from 'react';
import { inLanguage } from '../farvanes';
import styles from './ConfirmSheet.module.css';
import { GradientButton } from './GradientButton';
import { Sheet } from './Sheet';

interface ConfirmSheetProps {
  /**
   * All texts come ready in the user's language; only the label of the close button is made here.
   */
  data: {
    title: string;
    image: ReactNode;
    question: string;
    questionDes1: string;
    questionDes2: string;
    leftButton: string;
    rightButton: string;
  };
  /** Told in place of the second line, once something went wrong. */
  failure?: string;
  /**
   * For the cross in the corner; a caller may treat it like the left button.
   */
  onClose(): void;
  onPressLeft(): void;
  /**
   * Goes through with it. The sheet stays up after the press, so that a failure can still be told
   * in it.
   */
  onPressRight(): void;
}

/** Asks before something is lost. The left button, which stands out, keeps it. */
export const ConfirmSheet = ({ data, failure, onClose, onPressLeft, onPressRight }: ConfirmSheetProps) => (
  <Sheet kind="question">
    <div className={styles.top}>
      <h2>{data.title}</h2>
      <button type="button" aria-label={inLanguage('Close', 'Đóng')} onClick={onClose}>
        <X />
      </button>
    </div>
    <div className={styles.body}>
      <span className={styles.image}>{data.image}</span>
      <strong>{data.question}</strong>
      <p>{data.questionDes1}</p>
      {failure ? <p role="alert">{failure}</p> : <p>{data.questionDes2}</p>}
    </div>
    <div className={styles.buttons}>
      <GradientButton colors={['#ED9691', '#D44942']} onPress={onPressLeft}>
        {data.leftButton}
      </GradientButton>
      <GradientButton colors={['#FCF2F2', '#F7D1D0']} color="#D44942" onPress={onPressRight}>
        {data.rightButton}
      </GradientButton>
    </div>
  </Sheet>
);
