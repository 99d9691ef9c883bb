import type { ComponentProps, CSSProperties } from 'react';
import styles from './GradientButton.module.css';
import { usePressGuard } from './usePressGuard';

interface GradientButtonProps extends Omit<ComponentProps<'button'>, 'onClick'> {
  /** Of its ground, from the upper left corner on. */
  colors: readonly string[];
  onPress?(): void;
  /** Not to be seen while a finger is on it. */
  activeOpacity?: boolean;
}

/** The button of the course. Of a burst of taps it takes the first. */
export function GradientButton({ colors, onPress, activeOpacity, className = '', style, ...button }: GradientButtonProps) {
  const press = usePressGuard(() => onPress?.());
  return (
    <button
      type="button"
      {...button}
      className={`${styles.button} ${className}`}
      style={{ ...style, '--colors': colors.join() } as CSSProperties}
      data-fading={activeOpacity || undefined}
      onClick={press}
    />
  );
}
