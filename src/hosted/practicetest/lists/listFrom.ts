import type { Receive } from '@/hosted/course';
import { appStrings } from '@/hosted/kit';
import { listOf } from '@/services';

/** The list that the server answers to a question. An answer that is no list has failed. */
export const listFrom = <Row>(ask: (receive: Receive) => unknown): Promise<readonly Row[]> =>
  new Promise((resolve, reject) => {
    ask((isDone, ...more) => {
      const [body] = more;
      if (isDone && Array.isArray(body)) resolve(listOf<Row>(body));
      else reject(new Error(isDone ? appStrings.unavailable_data : String(more.at(-1))));
    });
  });
