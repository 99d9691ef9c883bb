import { type CSSProperties, useLayoutEffect } from 'react';
import { Popup } from '@/platform';
import { BackArrow } from '@/widgets';
import styles from './LoadingPopup.module.css';
import { usePopup } from './shown';
import type { PopupProps } from './types';

/** Milliseconds that a spinner stands at least: a shorter one would only flicker. */
const DELAY_CLOSE = 600;

interface LoadingPopupProps extends PopupProps {
  hasVeil?: boolean;
  /** None: nothing is seen. */
  color?: string;
}

export function LoadingPopup({ hasVeil = false, color }: LoadingPopupProps) {
  const popup = usePopup({ hideLoading });
  useHideWhenOver();

  function hideLoading(isAnimated: boolean, after?: () => void): void {
    popup.whenGone(after);
    const left = isAnimated ? popup.since + DELAY_CLOSE - performance.now() : 0;
    if (left > 0) setTimeout(popup.end, left);
    else popup.end();
  }

  return (
    <Popup back="passes" ground={hasVeil ? styles.veil : styles.clear} className={styles.content} aria-label="Loading">
      {color && <LoadingSpinner color={color} />}
      <BackArrow isLate />
    </Popup>
  );
}

/** It may have been asked to go before it came up. */
export function useHideWhenOver(): void {
  const popup = usePopup();
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when it comes up
  useLayoutEffect(() => {
    // The layer learns of this popup right after this effect.
    if (popup.wish.isOver) queueMicrotask(() => popup.hideLoading?.(popup.wish.isAnimated));
  }, []);
}

const dots = Array.from({ length: 8 }, (_, place) => ({ '--place': place }) as CSSProperties);

export function LoadingSpinner({ color }: { color: string }) {
  return (
    <span className={styles.spinner} style={{ color }} aria-hidden="true">
      {dots.map((style, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: always the same eight
        <i key={place} style={style} />
      ))}
    </span>
  );
}
