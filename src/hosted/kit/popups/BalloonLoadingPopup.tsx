/*
 * Shows a balloon with up to two lines of text while something is awaited. Hiding takes two steps:
 * `hideLoading`, which is handed to `usePopup`, only lowers `isShown`, and `popup.end` follows
 * when the Popup reports through `onGone` that it has left.
 */
import { useState } from 'react';
import { Popup } from '@/platform';
import { BackArrow } from '@/widgets';
import styles from './BalloonLoadingPopup.module.css';
import backdrop from './BasePopup.module.css';
import { useHideWhenOver } from './LoadingPopup';
import { Balloon } from './pictures';
import { usePopup } from './shown';
import type { PopupProps } from './types';

interface BalloonLoadingPopupProps extends PopupProps {
  text?: string;
  subText?: string;
  /** It comes and goes slowly; otherwise it is there, and then isn't. */
  animated?: boolean;
}

export function BalloonLoadingPopup({ refId, text, subText, animated = false }: BalloonLoadingPopupProps) {
  const popup = usePopup({ hideLoading });
  const [isLeaving, setLeaving] = useState(false);
  useHideWhenOver();

  // The first argument has no effect: whether the balloon goes slowly depends on the `animated`
  // property alone.
  function hideLoading(_isAnimated: boolean, after?: () => void): void {
    popup.whenGone(after);
    setLeaving(true);
  }

  return (
    <Popup
      back="passes"
      id={`POPUP-${refId}`}
      aria-label={text ?? 'Loading'}
      isShown={!isLeaving}
      onGone={() => popup.end()}
      ground={`${backdrop.light} ${animated ? styles.sky : styles.still}`}
      className={styles.content}
    >
      <Balloon className={styles.balloon} />
      {text && <p>{text}</p>}
      {subText && <p>{subText}</p>}
      <BackArrow isLate />
    </Popup>
  );
}
