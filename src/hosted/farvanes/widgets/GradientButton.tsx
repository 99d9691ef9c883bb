import type { ComponentProps, CSSProperties } from 'react';
import styles from './GradientButton.module.css';
import { usePressGuard } from './usePressGuard';

interface GradientButtonProps extends Omit<ComponentProps<'button'>, 'onClick' | 'color'> {
  /** Of its ground, from the upper left corner on. */
  colors: readonly string[];
  /** Of its text; white without one. */
  color?: string;
  onPress?(): void;
  /** Not to be seen while a finger is on it. */
  activeOpacity?: boolean;
}

/** The button of the course. Of a burst of taps it takes the first. */
export function GradientButton({ colors, color, onPress, activeOpacity, className = '', style, ...button }: GradientButtonProps) {
  const press = usePressGuard(() => onPress?.());
  return (
    <button
      type="button"
      {...button}
      className={`${styles.button} ${className}`}
      style={{ ...style, '--colors': colors.join(), color } as CSSProperties}
      data-white={!color || undefined}
      data-fading={activeOpacity || undefined}
      onClick={press}
    />
  );
}
