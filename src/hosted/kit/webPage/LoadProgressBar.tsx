import styles from './LoadProgressBar.module.css';

/** `progress` runs from 0 to 1. Once hidden it takes no room. */
export const LoadProgressBar = ({ progress, isHidden = false }: { progress: number; isHidden?: boolean }) => (
  <div className={styles.box} data-hidden={isHidden || undefined} aria-hidden="true">
    <span style={{ width: `${Math.min(1, Math.max(0, progress)) * 100}%` }} />
  </div>
);
