import { useEffect, useEffectEvent, useState } from 'react';
import { appStrings } from '@/hosted/kit';
import type { Receive, Refuse } from './actions';
import { vok } from './vok';

/**
 * What a screen asks the server for when it opens, and the way to ask again. The old answer stays until the new one is there.
 * `find` takes out of an answer what the screen waits for: where it isn't there the pupil is told, since nothing more will come.
 */
export function useReply<Reply>(
  ask: (receive: Receive, refuse: Refuse) => unknown,
  find = (body: unknown) => body as Reply | null | undefined,
): [reply: Reply | undefined, reload: () => void] {
  const [reply, setReply] = useState<Reply>();
  const receive = (body: unknown) => {
    const found = find(body);
    if (found) setReply(found);
    else vok.errorHandler(appStrings.unavailable_data);
  };
  const load = () => void ask(receive, vok.errorHandler);
  const begin = useEffectEvent(load);
  useEffect(() => begin(), []);
  return [reply, load];
}
