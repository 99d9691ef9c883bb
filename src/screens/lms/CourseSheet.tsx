import { type ReactNode, useState } from 'react';
import { Popup } from '@/platform';
import styles from './CourseSheet.module.css';

interface Props {
  title: string;
  /** Share of the screen's long side. */
  height: number;
  onClose(): void;
  children: ReactNode;
}

const lockedFor = 1000;

/** Closes what has just come up, but not within its first second: a hasty second press was meant for what lay there before. */
export function useLateClose(onClose: () => void): () => void {
  const [shownAt] = useState(() => performance.now());
  return () => {
    if (performance.now() - shownAt >= lockedFor) onClose();
  };
}

/** A sheet over the class. */
export function CourseSheet({ title, height, onClose, children }: Props) {
  return (
    <Popup
      kind="sheet"
      closable="beside"
      ground={styles.ground}
      className={styles.sheet}
      style={{ height: `calc(var(--long) * ${height})` }}
      aria-label={title}
      onClose={onClose}
    >
      <h2>{title}</h2>
      {children}
    </Popup>
  );
}
