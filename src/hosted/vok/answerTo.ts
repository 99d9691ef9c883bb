import { appStrings } from '@/hosted/kit';
import type { Receive, Refuse } from './actions';

/** What the server says to a question. `find` takes out of it what the screen waits for: where that is missing, nothing more will come. */
export const answerTo = <Reply>(
  ask: (receive: Receive, refuse: Refuse) => unknown,
  find = (body: unknown) => body as Reply | null | undefined,
): Promise<Reply> =>
  new Promise((resolve, reject) => {
    const fail = (message = '') => reject(new Error(message));
    ask((body) => {
      const found = find(body);
      if (found) resolve(found);
      else fail(appStrings.unavailable_data);
    }, fail);
  });
