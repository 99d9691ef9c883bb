import styles from './JudgedGap.module.css';
import { Mark, type MarkKind } from './Mark';

/** A gap that is only looked at shows all that stands in it, however long that is. */
export const JudgedGap = ({ text, mark }: { text: string; mark: MarkKind | undefined }) => (
  <span className={styles.gap} data-mark={mark}>
    {text}
    <Mark kind={mark} at="corner" />
  </span>
);
