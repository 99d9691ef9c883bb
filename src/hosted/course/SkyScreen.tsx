/*
 * Lays out a course screen as a decorative sky and grid, a header with a back button and the
 * title, and the caller's content below. All of it sits inside `Page`, so its styles can use the
 * units set there. No state is kept here: leaving the screen is up to `onBack`.
 */
import { ChevronLeft } from 'lucide-react';
import type { ReactNode } from 'react';
import { ScaleButton } from '@/widgets';
import { Page } from './Page';
import styles from './Page.module.css';

interface SkyScreenProps {
  title: string;
  onBack(): void;
  /** Look of what stands below the title. */
  className?: string;
  children: ReactNode;
}

/** A page below a blue sky, with its title and the way back. */
export const SkyScreen = ({ title, onBack, className = '', children }: SkyScreenProps) => (
  <Page>
    <div className={styles.sky} />
    <svg className={styles.grid} viewBox="0 0 132 98" aria-hidden="true">
      <path
        d="M12 98V0M36 98V0M60 98V0M84 98V0M108 98V0M0 13h132M0 37h132M0 61h132M0 85h132"
        stroke="#fff"
        strokeOpacity="0.22"
        strokeWidth="1.5"
      />
    </svg>
    <header className={styles.header}>
      <ScaleButton className={styles.back} aria-label="Back" onPress={onBack}>
        <ChevronLeft size={28} strokeWidth={2.5} />
      </ScaleButton>
      <h1>{title}</h1>
    </header>
    <div className={`${styles.content} ${className}`}>{children}</div>
  </Page>
);
