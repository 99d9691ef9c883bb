/*
 * Shows an English note in brackets above its Vietnamese text, and nothing where both are missing
 * or empty.
 */
import { BulletText } from './BulletText';
import { looks } from './looks';
import { Line } from './pieces';
import styles from './texts.module.css';

export const UsageNote = ({ en, vi }: { en?: string; vi?: string }) =>
  (en || vi) && (
    <div className={styles.usage}>
      {en && <Line pieces={[[`(${en})`, looks.english]]} />}
      {vi && <BulletText text={vi} />}
    </div>
  );
