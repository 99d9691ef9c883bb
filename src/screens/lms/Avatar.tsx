import { helper } from '@/services';
import styles from './Avatar.module.css';

/** Initials for a member of the class, who has no picture here. */
export const Avatar = ({ name }: { name: string | undefined }) => (
  <span className={styles.avatar} aria-hidden="true">
    {helper.getCharaterName(name ?? 'Unknown').toUpperCase()}
  </span>
);
