import { useEffect, useEffectEvent, useRef, useState } from 'react';

/** Null for what failed. */
type Receive<Row> = (rows: Row[] | null) => void;

export interface Pages<Row> {
  rows: Row[];
  /** Counts the answers to new wishes, not those that only brought more rows. */
  answers: number;
  canLoadMore: boolean;
  hasFailed: boolean;
  loadMore(): void;
}

const atFirst = { rows: [], answers: 0, canLoadMore: true, hasFailed: false };

/**
 * What is found for a wish, page by page. Until the first page of a new wish is there the old rows stay. Null wishes for
 * nothing. So many rows are asked for at a time.
 */
export function usePages<Row>(
  wish: string | null,
  ask: (page: { startId: number; limit: number }, receive: Receive<Row>) => void,
  pageSize = 30,
): Pages<Row> {
  const [pages, setPages] = useState<Omit<Pages<Row>, 'loadMore'>>(atFirst);
  /** The newest request, and whether its answer is still to come. */
  const newest = useRef({ number: 0, isBusy: false });

  const request = useEffectEvent((startId: number) => {
    const number = newest.current.number + 1;
    newest.current = { number, isBusy: true };
    ask({ startId, limit: pageSize }, (found) => {
      if (newest.current.number !== number) return;
      newest.current.isBusy = false;
      setPages(({ rows, answers }) => ({
        rows: startId > 0 ? [...rows, ...(found ?? [])] : (found ?? []),
        answers: startId > 0 ? answers : answers + 1,
        canLoadMore: found?.length === pageSize,
        hasFailed: found === null,
      }));
    });
  });

  useEffect(() => {
    if (wish === null) setPages(({ answers }) => ({ ...atFirst, answers: answers + 1, canLoadMore: false }));
    else request(0);
    return () => {
      newest.current.number++;
    };
  }, [wish]);

  return {
    ...pages,
    loadMore() {
      if (!newest.current.isBusy && pages.canLoadMore && pages.rows.length > 0) request(pages.rows.length);
    },
  };
}
