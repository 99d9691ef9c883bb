import type { ReactNode } from 'react';
import { Popup } from '@/platform';
import styles from './BasePopup.module.css';
import { usePopup } from './shown';

interface BasePopupProps {
  /** Of the backdrop, in apps that blur what lies behind. */
  blurType?: 'light' | 'dark';
  /** False: a tap beside the content does nothing, though Back may close it. */
  closesBeside?: boolean;
  className?: string;
  role?: 'dialog' | 'alertdialog';
  'aria-label'?: string;
  'aria-labelledby'?: string;
  children: ReactNode;
}

/** Frame of every popup in the middle of the screen. What else it does is said by the properties that `showPopup` was given. */
export function BasePopup({ blurType = 'light', closesBeside = true, ...box }: BasePopupProps) {
  const popup = usePopup();
  const { refId, cancelable = true, isTransparent = false } = popup.props;
  const backdrop = popup.foundation.manners.backdrop === 'blur' ? styles[blurType] : styles.dim;
  return (
    <Popup
      {...box}
      id={refId && `POPUP-${refId}`}
      back="passes"
      closable={cancelable && closesBeside && !isTransparent ? 'beside' : undefined}
      onClose={() => popup.requestCancel()}
      ground={isTransparent ? styles.clear : `${styles.ground} ${backdrop}`}
    />
  );
}
