import type { ComponentProps, CSSProperties } from 'react';
import { ScaleButton } from '@/widgets';
import { leaveToNeighbour } from './neighbour';
import styles from './TouchableScale.module.css';

interface TouchableScaleProps extends Omit<ComponentProps<typeof ScaleButton>, 'delayTime' | 'isSteady'> {
  /** Milliseconds after a press in which the next one is no new one. */
  debounceTime?: number;
  /** How far beside it a finger still hits it. */
  hitSlop?: number;
}

/** Its place stays as large as it is: only what stands in it shrinks while it is pressed. */
export function TouchableScale({
  debounceTime = 250,
  hitSlop = 48,
  style,
  onPress,
  className = '',
  ...button
}: TouchableScaleProps) {
  return (
    <span className={`${styles.place} ${className}`} style={{ '--margin': `${-hitSlop}px`, ...style } as CSSProperties}>
      <ScaleButton
        {...button}
        isSteady
        className={styles.button}
        delayTime={debounceTime}
        onPress={(event) => {
          // A keyboard presses without a place.
          if (event.detail === 0 || !leaveToNeighbour(event.currentTarget, event)) onPress?.(event);
        }}
      />
    </span>
  );
}
