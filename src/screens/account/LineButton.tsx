import type { ReactNode } from 'react';
import { ScaleButton } from '@/widgets';
import styles from './LineButton.module.css';
import { isWide } from './sizes';

/** The wide button that takes a form on. */
export const LineButton = ({ children, onPress }: { children: ReactNode; onPress(): void }) => (
  <ScaleButton className={styles.button} style={{ width: isWide ? '60%' : '80%' }} onPress={onPress}>
    <span>{children}</span>
  </ScaleButton>
);
