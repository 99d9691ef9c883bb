import styles from './widgets.module.css';

/** A small ring that turns, below what stands before it. */
export const LoadingIndicator = ({ color = '#1E87FB' }: { color?: string }) => (
  <span className={styles.ring} style={{ color }} role="status" aria-label="Loading" />
);
