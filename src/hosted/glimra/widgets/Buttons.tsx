/*
 * Draws the app's buttons as native button elements whose picture and sizes reach the stylesheet
 * through an inline style. Both components get that style from `lookOf`, which scales sizes given
 * as they were drawn.
 */
import type { CSSProperties } from 'react';
import { sizeStyle } from '@/hosted/kit';
import { images } from '../images';
import { scale } from '../sizes';
import styles from './Buttons.module.css';

interface Look {
  picture: string;
  /** Sizes as they were drawn. */
  width: number;
  height: number;
  text: number;
}

const lookOf = ({ picture, ...sizes }: Look): CSSProperties =>
  ({ '--picture': `url("${picture}")`, ...sizeStyle(scale, sizes) }) as CSSProperties;

interface PrimaryButtonProps extends Partial<Look> {
  children: string;
  onPress(): void;
}

/** A text on the app's large button. */
export function PrimaryButton({ children, onPress, ...look }: PrimaryButtonProps) {
  // `look` is spread last, so a size from the caller replaces the one here, and a size left out
  // keeps it.
  const style = lookOf({ picture: images.bg_primary_button, width: 245.9, height: 97.73, text: 60, ...look });
  return (
    <button type="button" className={styles.button} style={style} onClick={onPress}>
      {children}
    </button>
  );
}

interface IconButtonProps {
  icon: string;
  label: string;
  isPressed?: boolean;
  onPress(): void;
}

/**
 * No text is shown, so `label` is what a screen reader says. Without `isPressed` React leaves
 * `aria-pressed` out.
 */
export const IconButton = ({ icon, label, isPressed, onPress }: IconButtonProps) => (
  <button
    type="button"
    className={styles.button}
    style={lookOf({ picture: icon, width: 92.44, height: 99.97, text: 0 })}
    aria-label={label}
    aria-pressed={isPressed}
    onClick={onPress}
  />
);
