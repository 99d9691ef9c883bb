/*
 * Makes a button that follows the finger itself instead of leaving the tap to the browser. Pointer
 * down starts a press and clears what the last one left; moves note a slide or end the press
 * outside the margin. A touch that slid but stayed within is turned into a click at its end, so
 * that `onPress` is reached through the click handler alone.
 */
import { type CSSProperties, type MouseEvent, type PointerEvent, type ReactNode, type TouchEvent, useRef, useState } from 'react';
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

/** So far, in pixels, all browsers take a touch that slides for a tap. */
const tapSlip = 5;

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
  // Refs, because the next event must see a change at once, without waiting for a redraw.
  const isLost = useRef(false);
  const start = useRef({ x: 0, y: 0 });
  const hasSlid = useRef(false);
  const margins = marginsOf(hitSlop);
  const { top, right, bottom, left } = margins;
  const follow = (event: PointerEvent) => {
    // Measured from the first contact: 3 across and 4 down make 5, still a tap; 4 and 4 make about
    // 5.7, a slide. It stays a slide even if the finger returns.
    if (Math.hypot(event.clientX - start.current.x, event.clientY - start.current.y) > tapSlip) hasSlid.current = true;
    // Moves without a press, as of a mouse passing over, end here.
    if (!pressed || isWithin(event, event.currentTarget.getBoundingClientRect(), margins)) return;
    isLost.current = true;
    setPressed(false);
  };
  const endTouch = (event: TouchEvent<HTMLButtonElement>) => {
    // A touch that didn't slide is left to the browser's own click.
    if (!hasSlid.current || isLost.current) return;
    // In place of the click that the browser may still send, or not.
    event.preventDefault();
    // Such a click has `detail` 0, which the click handler lets through.
    event.currentTarget.click();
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
        // Without the capture, moves outside the button would not arrive, and leaving the margin
        // would go unnoticed.
        event.currentTarget.setPointerCapture(event.pointerId);
        isLost.current = false;
        hasSlid.current = false;
        start.current = { x: event.clientX, y: event.clientY };
        setPressed(true);
      }}
      onPointerMove={follow}
      onPointerUp={() => setPressed(false)}
      onPointerCancel={() => setPressed(false)}
      onTouchEnd={endTouch}
      onClick={(event) => {
        // A click from the keyboard has `detail` 0 and no pointer down before it, so a lost press
        // from earlier must not stop it.
        if (event.detail === 0 || !isLost.current) onPress?.(event);
      }}
    >
      {typeof children === 'function' ? children({ pressed }) : children}
    </button>
  );
}
