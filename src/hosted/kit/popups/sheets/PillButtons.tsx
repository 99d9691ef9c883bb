/*
 * Draws the confirming and the cancelling button of a sheet from one shared base that differs only
 * in a style class. Sizes come from the surrounding popup's device helpers, so outside a popup
 * `usePopup` throws.
 */
import type { CSSProperties } from 'react';
import { ScaleButton } from '@/widgets';
import { sizeStyle } from '../../sizeStyle';
import { usePopup } from '../shown';
import styles from './PillButtons.module.css';

interface PillButtonProps {
  title: string;
  onPress?(): void;
  disabled?: boolean;
  className?: string;
  style?: CSSProperties;
}

function PillButton({ title, kind, className = '', style, ...button }: PillButtonProps & { kind: 'confirm' | 'cancel' }) {
  const { normalize } = usePopup().foundation.DeviceUtils;
  // On a fitted Android phone of 360 by 640 points at density 2 this gives `--height: 33px` and
  // `--text: 12px`. The caller's `style` is spread later and wins.
  const sizes = sizeStyle(normalize, { height: 40, text: 16 });
  return (
    <ScaleButton {...button} className={`${styles.pill} ${styles[kind]} ${className}`} style={{ ...sizes, ...style }}>
      {title}
    </ScaleButton>
  );
}

/** The two buttons at the end of a sheet. */
export const ConfirmButton = (button: PillButtonProps) => <PillButton {...button} kind="confirm" />;
export const CancelButton = (button: Omit<PillButtonProps, 'disabled'>) => <PillButton {...button} kind="cancel" />;
