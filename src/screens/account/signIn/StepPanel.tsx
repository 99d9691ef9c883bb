import type { CSSProperties, ReactNode } from 'react';
import { RenderWave } from '@/widgets';
import styles from './StepPanel.module.css';

export interface StepPlace {
  /** In view; the other steps lie below the screen. */
  isShown: boolean;
  /** Milliseconds until the steps begin to change. */
  delay: number;
}

/** One step of the sign-in: a coloured title, waves, and what there is to do. It comes in once the step before has left. */
export function StepPanel({ isShown, delay, title, children }: StepPlace & { title: ReactNode; children: ReactNode }) {
  return (
    <section
      className={styles.panel}
      data-shown={isShown || undefined}
      inert={!isShown}
      style={{ '--delay': `${delay}ms` } as CSSProperties}
    >
      <header className={styles.title}>
        {title}
        <RenderWave className={styles.wave} />
      </header>
      <div className={styles.body}>{children}</div>
    </section>
  );
}
