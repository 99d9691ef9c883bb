import { spring } from 'motion';
import { animate } from 'motion/mini';
import { type ComponentProps, type MouseEvent, type PointerEvent, useMemo, useRef } from 'react';
import { wantsCalm } from '@/platform';
import { createPressGate } from './pressGate';
import styles from './ScaleButton.module.css';

type TouchEvent = PointerEvent<HTMLButtonElement>;

interface ScaleButtonProps extends Omit<ComponentProps<'button'>, 'onClick'> {
  /** Scale at rest. */
  defaultScale?: number;
  /** Scale while pressed. */
  activeScale?: number;
  tension?: number;
  friction?: number;
  /** These two, when given, hold for every spring of the button. */
  pressOutTension?: number;
  pressOutFriction?: number;
  /** Milliseconds that two accepted presses lie apart at least; an ignored press starts the wait anew. */
  delayTime?: number;
  /** An ignored press leaves that wait as it is. */
  isSteady?: boolean;
  /** With another one no press is too hasty: it is meant for another button, which has taken the place and the focus of this one. */
  purpose?: string;
  onPress?(event: MouseEvent<HTMLButtonElement>): void;
  onPressIn?(event: TouchEvent): void;
  onPressOut?(event: TouchEvent): void;
}

/** A button that shrinks while it is pressed and takes no hasty second press. */
export function ScaleButton({
  defaultScale = 1,
  activeScale = 0.94,
  tension = 150,
  friction = 3,
  pressOutTension = tension,
  pressOutFriction = friction,
  delayTime = 700,
  isSteady,
  purpose,
  onPress,
  onPressIn,
  onPressOut,
  className = '',
  style,
  ...button
}: ScaleButtonProps) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: another purpose begins anew
  const gates = useMemo(() => {
    const gate = () => createPressGate(isSteady);
    return { press: gate(), in: gate(), out: gate() };
  }, [isSteady, purpose]);
  const isPressed = useRef(false);

  const scaleTo = (element: Element, scale: number) => {
    if (wantsCalm()) return;
    const stiffness = (pressOutTension - 30) * 3.62 + 194;
    const damping = (pressOutFriction - 8) * 3 + 25;
    animate(element, { transform: `scale(${scale})` }, { type: spring, stiffness, damping });
  };
  const pressIn = (event: TouchEvent) => {
    // Browsers tell a disabled button of fingers, though not of clicks.
    if (button.disabled) return;
    isPressed.current = true;
    if (!gates.in(event.timeStamp, delayTime)) return;
    scaleTo(event.currentTarget, activeScale);
    onPressIn?.(event);
  };
  const pressOut = (event: TouchEvent) => {
    if (!isPressed.current) return;
    isPressed.current = false;
    // The button grows back even when this release came too soon to be told.
    scaleTo(event.currentTarget, defaultScale);
    if (gates.out(event.timeStamp, delayTime)) onPressOut?.(event);
  };

  return (
    <button
      type="button"
      {...button}
      className={`${styles.button} ${className}`}
      style={defaultScale === 1 ? style : { transform: `scale(${defaultScale})`, ...style }}
      onPointerDown={pressIn}
      onPointerUp={pressOut}
      onPointerLeave={pressOut}
      onPointerCancel={pressOut}
      onClick={(event) => {
        if (gates.press(event.timeStamp, delayTime)) onPress?.(event);
      }}
    />
  );
}
