import { useEffect, useEffectEvent, useState } from 'react';
import type { Receive, Refuse } from './actions';
import { vok } from './vok';

/** What a screen asks the server for when it opens, and the way to ask again. The old answer stays until the new one is there. */
export function useReply<Reply>(
  ask: (receive: Receive, refuse: Refuse) => unknown,
): [reply: Reply | undefined, reload: () => void] {
  const [reply, setReply] = useState<Reply>();
  const load = () => void ask((body) => setReply(body as Reply), vok.errorHandler);
  const begin = useEffectEvent(load);
  useEffect(() => begin(), []);
  return [reply, load];
}
