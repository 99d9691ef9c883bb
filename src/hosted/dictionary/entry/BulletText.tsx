import { looks } from './looks';
import { Line } from './pieces';
import styles from './texts.module.css';

/** A Vietnamese meaning, behind a dot. */
export const BulletText = ({ text, className = '' }: { text: string; className?: string }) => (
  <Line className={`${styles.bullet} ${className}`} pieces={[[text.trim(), looks.vietnamese]]} />
);
