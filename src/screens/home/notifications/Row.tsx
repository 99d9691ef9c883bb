/*
 * Wraps its children in a button that shrinks slightly under a press and ends in a chevron; the
 * lists of categories and notices both build on it.
 */
import { ChevronRight } from 'lucide-react';
import type { ReactNode } from 'react';
import { ScaleButton } from '@/widgets';
import styles from './Row.module.css';

interface Props {
  className?: string;
  onPress(): void;
  children: ReactNode;
}

/** An entry of a list that leads further. */
export function Row({ className = '', onPress, children }: Props) {
  return (
    <ScaleButton className={`${styles.row} ${className}`} activeScale={0.98} onPress={onPress}>
      {children}
      <ChevronRight className={styles.next} />
    </ScaleButton>
  );
}
