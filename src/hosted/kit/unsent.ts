import { logger } from '@/platform';
import { DatabaseService, insertRows, ownerKey, storedOwner } from '@/services';
import { RequestFailure } from './http';

/** What one app couldn't send. It stays with the owner who did it, through restarts and sign-outs. */
export function makeUnsentWork<Work extends object>(app: string) {
  let running: Promise<void> | null = null;

  async function sendAll(send: (work: Work) => Promise<unknown>): Promise<void> {
    let last = 0;
    for (;;) {
      // Asked for anew each time: the owner may have changed meanwhile.
      const { column, value } = ownerKey(storedOwner());
      const [row] = await DatabaseService.GetDataByQuery(
        `SELECT Id, Work FROM UnsentWork WHERE App = ? AND ${column} = ? AND Id > ? ORDER BY Id LIMIT 1`,
        [app, value, last],
      );
      if (!row) return;
      last = Number(row.Id);
      try {
        await send(JSON.parse(String(row.Work)));
        await DatabaseService.UpdateDataByQuery('DELETE FROM UnsentWork WHERE Id = ?', [last]);
      } catch (error) {
        logger.warn(`Work of ${app} stays unsent:`, error);
        // What a server refuses mustn't hold up the rest; without a server the rest can wait too.
        if (!(error instanceof RequestFailure && error.reason)) return;
      }
    }
  }

  return {
    async keep(work: Work): Promise<void> {
      await DatabaseService.transaction(insertRows('UnsentWork', [{ ...storedOwner(), App: app, Work: JSON.stringify(work) }]));
    },

    /** Hands over what the present owner has, oldest first; what `send` ends well with is forgotten. */
    send(send: (work: Work) => Promise<unknown>): Promise<void> {
      running ??= sendAll(send).finally(() => {
        running = null;
      });
      return running;
    },
  };
}
