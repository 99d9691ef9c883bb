import styles from './Title.module.css';

/** Names a screen for those who listen: what the others read is part of a picture. */
export const Title = ({ children }: { children: string }) => <h1 className={styles.title}>{children}</h1>;
