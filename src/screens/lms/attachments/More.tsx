import styles from './More.module.css';

/** Lies over the last tile of a block, and tells how many more there are. */
export const More = ({ count }: { count: number }) => count > 0 && <span className={styles.more}>+{count}</span>;
