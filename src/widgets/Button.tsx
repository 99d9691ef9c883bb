import type { CSSProperties, ReactNode } from 'react';
import styles from './Button.module.css';
import { ScaleButton } from './ScaleButton';
import { darker, onColor } from './shades';

interface Props {
  /** Colour of the face; the base below it is darker. */
  color: string;
  icon: ReactNode;
  label: string;
  isRound?: boolean;
  className?: string;
  onPress(): void;
}

/** A key with an icon that stands out of its ground. */
export function Button({ color, icon, label, isRound, className = '', onPress }: Props) {
  const colors = { '--face': color, '--base': darker(color), '--icon': onColor(color) } as CSSProperties;
  return (
    <ScaleButton
      className={`${styles.key} ${isRound ? styles.round : ''} ${className}`}
      style={colors}
      aria-label={label}
      onPress={onPress}
    >
      {icon}
    </ScaleButton>
  );
}
