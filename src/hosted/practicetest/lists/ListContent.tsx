/*
 * Draws a list in whichever state its loading is: a skeleton, a failure with a way to retry, a
 * picture when there are no rows, or the rows.
 */
import type { ReactNode } from 'react';
import { EmptyImage, type Loading, SkeletonList, Waiting } from '@/hosted/kit';
import { ListEntry } from '@/widgets';
import styles from './lists.module.css';

interface ListContentProps<Row> {
  /**
   * The whole record and not just its rows, since Waiting needs the retry too.
   */
  loading: Loading<readonly Row[]>;
  render(row: Row, index: number): ReactNode;
}

export function ListContent<Row>({ loading, render }: ListContentProps<Row>) {
  const { data: rows, isFailed } = loading;
  // Rows go before a failure: isFailed counts only while there are none to show, so a failed
  // reload doesn't hide them.
  if (!rows) return isFailed ? <Waiting loading={loading} /> : <SkeletonList />;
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
        <ListEntry key={`row_${index}`} item={row} draw={() => <li>{render(row, index)}</li>} />
      ))}
    </ul>
  );
}
