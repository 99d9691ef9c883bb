import type { ReactNode } from 'react';
import { EmptyImage, SkeletonList } from '@/hosted/kit';
import styles from './lists.module.css';

interface ListContentProps<Row> {
  /** None as long as they are on their way. */
  rows?: readonly Row[];
  render(row: Row, index: number): ReactNode;
}

export function ListContent<Row>({ rows, render }: ListContentProps<Row>) {
  if (!rows) return <SkeletonList />;
  if (rows.length === 0)
    return (
      <div className={styles.nothing}>
        <EmptyImage />
      </div>
    );
  return (
    <ul className={styles.list}>
      {rows.map((row, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: rows never move
        <li key={`row_${index}`}>{render(row, index)}</li>
      ))}
    </ul>
  );
}
