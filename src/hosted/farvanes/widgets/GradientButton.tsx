import type { ComponentProps, CSSProperties } from 'react';
import styles from './GradientButton.module.css';
import { inked } from './inked';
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

/** The button of the course. Of a burst of taps it takes the first. Pale colours are inked until its text can be read. */
export function GradientButton({ colors, color, onPress, activeOpacity, className = '', style, ...button }: GradientButtonProps) {
  const press = usePressGuard(() => onPress?.());
  const grounds = color ? colors : colors.map((each) => inked(each));
  const text = color && colors.reduce((dark, ground) => inked(dark, ground), color);
  return (
    <button
      type="button"
      {...button}
      className={`${styles.button} ${className}`}
      style={{ ...style, '--colors': grounds.join(), color: text } as CSSProperties}
      data-fading={activeOpacity || undefined}
      onClick={press}
    />
  );
}
