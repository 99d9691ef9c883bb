import type { ReactNode } from 'react';
import { Line, type Piece, present } from './pieces';
import styles from './SenseBlock.module.css';

interface SenseBlockProps {
  number: Piece | null;
  /** Stands before the number, above the meaning. */
  heading?: readonly Piece[];
  labels: readonly Piece[];
  definition: readonly Piece[];
  /** What follows the definition. */
  children: ReactNode;
}

/** One sense of a word. Its number stands before its labels, else before its definition. */
export function SenseBlock({ number, heading = [], labels, definition, children }: SenseBlockProps) {
  const first = present([number]);
  const isNumberInside = heading.length + labels.length === 0 && definition.length > 0;
  return (
    <section className={styles.sense}>
      {!isNumberInside && <Line pieces={[...heading, ...first, ...labels]} />}
      <div className={styles.meaning}>
        <Line
          className={isNumberInside && first.length > 0 ? styles.numbered : ''}
          pieces={isNumberInside ? [...first, ...definition] : definition}
        />
        {children}
      </div>
    </section>
  );
}
