import styles from './ListFooter.module.css';

/** More rows are on their way. */
export const ListFooter = () => <div className={styles.footer} role="status" aria-label="Loading" />;
