/*
 * Asks a question in a bottom sheet and reports the answer through one of two callbacks. Both
 * buttons use the same helper, which closes the sheet and then runs the callback of that button.
 * The sizes are scaled by the foundation that usePopup brings.
 */
import { Check, X } from 'lucide-react';
import type { ReactNode } from 'react';
import { ScaleButton } from '@/widgets';
import { sizeStyle } from '../../sizeStyle';
import { usePopup } from '../shown';
import type { SheetContentProps } from '../types';
import styles from './sheets.module.css';

interface BottomSheetInfoProps extends SheetContentProps {
  message?: string;
  imageLeft?: ReactNode;
  /** Read aloud only: the buttons are a cross and a tick. */
  titleConfirm?: string;
  titleCancel?: string;
  confirmCallback?(): void;
  cancelCallback?(): void;
  /**
   * False leaves out both buttons, and then neither callback can run from here.
   */
  showButtonControl?: boolean;
}

/** A question with a cross and a tick. */
export function BottomSheetInfo({
  title,
  message,
  imageLeft,
  showButtonControl = true,
  close,
  ...answers
}: BottomSheetInfoProps) {
  const { foundation } = usePopup();
  // The outer call happens while rendering and only keeps the callback; the inner function runs on
  // the press.
  const answer = (callback?: () => void) => () => {
    // Close comes first, so a callback can't count on an open sheet. Without a callback the button
    // just closes.
    close();
    callback?.();
  };
  return (
    <div
      className={styles.info}
      style={sizeStyle(foundation.DeviceUtils.normalize, {
        gap: 20,
        column: 250,
        pictureWidth: 48,
        pictureHeight: 78,
        title: 17,
        text: 16,
        button: 60,
      })}
    >
      <div className={styles.question}>
        {imageLeft && <span className={styles.picture}>{imageLeft}</span>}
        <div className={styles.column}>
          <h2>{title}</h2>
          <p>{message}</p>
        </div>
      </div>
      {showButtonControl && (
        <div className={styles.controls}>
          <ScaleButton aria-label={answers.titleCancel ?? 'Cancel'} onPress={answer(answers.cancelCallback)}>
            <X />
          </ScaleButton>
          <ScaleButton aria-label={answers.titleConfirm ?? 'OK'} onPress={answer(answers.confirmCallback)}>
            <Check />
          </ScaleButton>
        </div>
      )}
    </div>
  );
}
