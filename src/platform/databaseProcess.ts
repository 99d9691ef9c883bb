/*
 * Turns messages to and from the worker into promises. Each request gets a number and waits in a
 * map under it until the answer with the same number settles it.
 */
import type { Answer, Operations, Request } from './database.worker';
import { DatabaseError } from './databaseEngine';

/** A worker with one connection. What it is asked for it does in order. */
export function startDatabaseWorker() {
  const worker = new Worker(new URL('./database.worker.ts', import.meta.url), { type: 'module' });
  const waiting = new Map<number, { resolve(result: unknown): void; reject(error: unknown): void }>();
  let count = 0;

  worker.onmessage = ({ data }: MessageEvent<Answer>) => {
    const asked = waiting.get(data.id);
    waiting.delete(data.id);
    // Only the message and the trouble cross over, so the error is built anew for callers that
    // test its class.
    if ('error' in data) asked?.reject(new DatabaseError(data.error.trouble, data.error.message));
    else asked?.resolve(data.result);
  };
  // Such an event names no request, so everything still waiting fails.
  worker.onerror = ({ message }) => {
    for (const { reject } of waiting.values()) reject(new DatabaseError(null, message || 'The database stopped.'));
    waiting.clear();
  };

  return {
    ask: <Name extends keyof Operations>(operation: Name, ...given: Parameters<Operations[Name]>) =>
      new Promise<ReturnType<Operations[Name]>>((resolve, reject) => {
        const id = ++count;
        waiting.set(id, { resolve: resolve as (result: unknown) => void, reject });
        worker.postMessage({ id, operation, given } satisfies Request);
      }),
    /** At once, whatever it is doing. */
    stop: () => worker.terminate(),
  };
}
