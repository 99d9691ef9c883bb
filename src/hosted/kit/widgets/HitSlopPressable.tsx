import { type CSSProperties, type MouseEvent, type PointerEvent, type ReactNode, useRef, useState } from 'react';
import styles from './HitSlopPressable.module.css';
import { isWithin, type Margins, marginsOf } from './hitSlop';

interface Pressed {
  pressed: boolean;
}

interface HitSlopPressableProps {
  onPress?(event: MouseEvent): void;
  style?: CSSProperties | ((state: Pressed) => CSSProperties);
  children?: ReactNode | ((state: Pressed) => ReactNode);
  hitSlop?: number | Partial<Margins>;
  pointerEvents?: CSSProperties['pointerEvents'];
  className?: string;
  role?: 'tab';
  'aria-selected'?: boolean;
  disabled?: boolean;
}

/** A press counts as long as the finger stays within the margin; once it has left, it is over. */
export function HitSlopPressable({
  onPress,
  style,
  children,
  hitSlop = 0,
  pointerEvents,
  className = '',
  ...button
}: HitSlopPressableProps) {
  const [pressed, setPressed] = useState(false);
  const isLost = useRef(false);
  const margins = marginsOf(hitSlop);
  const { top, right, bottom, left } = margins;
  const follow = (event: PointerEvent) => {
    if (!pressed || isWithin(event, event.currentTarget.getBoundingClientRect(), margins)) return;
    isLost.current = true;
    setPressed(false);
  };
  return (
    <button
      type="button"
      {...button}
      className={`${styles.button} ${className}`}
      style={
        {
          '--margin': `${-top}px ${-right}px ${-bottom}px ${-left}px`,
          pointerEvents,
          ...(typeof style === 'function' ? style({ pressed }) : style),
        } as CSSProperties
      }
      onPointerDown={(event) => {
        event.currentTarget.setPointerCapture(event.pointerId);
        isLost.current = false;
        setPressed(true);
      }}
      onPointerMove={follow}
      onPointerUp={() => setPressed(false)}
      onPointerCancel={() => setPressed(false)}
      onClick={(event) => {
        if (event.detail === 0 || !isLost.current) onPress?.(event);
      }}
    >
      {typeof children === 'function' ? children({ pressed }) : children}
    </button>
  );
}
