import { useEffect, useEffectEvent, useState } from 'react';
import type { Receive } from '@/hosted/course';

/** The list that a screen asks for when it opens; undefined until it is there. */
export function useReply<Row>(ask: (receive: Receive) => unknown, whenFailed?: readonly Row[]): readonly Row[] | undefined {
  const [reply, setReply] = useState<unknown>();
  const begin = useEffectEvent(() => void ask((isDone, body) => setReply(isDone ? body : whenFailed)));
  useEffect(() => begin(), []);
  return Array.isArray(reply) ? reply.filter(Boolean) : undefined;
}
