import { useEffect, useEffectEvent, useState } from 'react';
import type { Receive } from '@/hosted/course';
import { listOf } from '@/services';

/** The list that a screen asks for when it opens; undefined until it is there. An answer that is no list has failed. */
export function useReply<Row>(ask: (receive: Receive) => unknown, whenFailed?: readonly Row[]): readonly Row[] | undefined {
  const [rows, setRows] = useState<readonly Row[]>();
  const begin = useEffectEvent(
    () => void ask((isDone, body) => setRows(isDone && Array.isArray(body) ? listOf(body as Row[]) : whenFailed)),
  );
  useEffect(() => begin(), []);
  return rows;
}
