import { looks } from './looks';
import { Line } from './pieces';
import styles from './texts.module.css';

/** A Vietnamese meaning, behind a dot. */
export const BulletText = ({ text }: { text: string }) => (
  <Line lang="vi" className={styles.bullet} pieces={[[text.trim(), looks.vietnamese]]} />
);
