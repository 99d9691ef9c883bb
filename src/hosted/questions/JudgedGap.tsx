import styles from './JudgedGap.module.css';
import { Mark, type MarkKind } from './Mark';

/** A gap that is only looked at shows all that stands in it, however long that is. */
export const JudgedGap = ({ text, verdict }: { text: string; verdict: MarkKind | undefined }) => (
  <span className={styles.gap} data-verdict={verdict}>
    {text}
    <Mark kind={verdict} at="corner" />
  </span>
);
