import { logger } from '@/platform';
import { DatabaseService, insertRows, ownerKey, storedOwner, watchOwner } from '@/services';
import { RequestFailure } from './http';

/** Of two pieces of work on the same part, the one that is to be sent. */
type Choose<Work> = (waiting: Work, next: Work) => Work;

/**
 * What one app has still to send. It stays with the owner who did it, through restarts and sign-outs. Work is kept first and
 * sent then, so that nothing is lost in between.
 */
export function makeUnsentWork<Work extends object>(app: string) {
  let running: Promise<void> | null = null;
  let isAskedAgain = false;
  /** Whether the owner for whom it was asked last has gone. */
  let isOver = watchOwner();
  let keeping = Promise.resolve();

  async function keep(work: Work, part: string, choose: Choose<Work>): Promise<void> {
    const owner = storedOwner();
    const { column, value } = ownerKey(owner);
    const parameters = [app, value, part];
    const ofPart = `UnsentWork WHERE App = ? AND ${column} = ? AND Part = ?`;
    const waiting = part ? await DatabaseService.GetDataByQuery(`SELECT Work FROM ${ofPart}`, parameters) : [];
    const chosen = waiting.reduce<Work>((next, row) => choose(JSON.parse(String(row.Work)), next), work);
    await DatabaseService.transaction([
      ...(part ? [{ sql: `DELETE FROM ${ofPart}`, parameters }] : []),
      ...insertRows('UnsentWork', [{ ...owner, App: app, Part: part, Work: JSON.stringify(chosen) }]),
    ]);
  }

  async function sendAll(send: (work: Work) => Promise<unknown>, isOver: () => boolean): Promise<void> {
    const { column, value } = ownerKey(storedOwner());
    let last = 0;
    for (;;) {
      const [row] = await DatabaseService.GetDataByQuery(
        `SELECT Id, Work FROM UnsentWork WHERE App = ? AND ${column} = ? AND Id > ? ORDER BY Id LIMIT 1`,
        [app, value, last],
      );
      // The app still speaks for its last user: it must not send the next one's work in his name.
      if (!row || isOver()) return;
      last = Number(row.Id);
      try {
        await send(JSON.parse(String(row.Work)));
      } catch (error) {
        const failure = error instanceof RequestFailure ? error : null;
        logger.warn(`Work of ${app} ${failure?.isRefusal ? 'is refused' : 'stays unsent'}:`, error);
        // Without a server the rest can wait too; a server in trouble with this one may take the next.
        if (!failure?.hasAnswer) return;
        if (!failure.isRefusal) continue;
      }
      await DatabaseService.UpdateDataByQuery('DELETE FROM UnsentWork WHERE Id = ?', [last]);
    }
  }

  return {
    /** Of work on the same `part` only one piece waits: the newest, or what `choose` says. */
    keep(work: Work, part = '', choose: Choose<Work> = (_, next) => next): Promise<void> {
      const kept = keeping.then(() => keep(work, part, choose));
      keeping = kept.catch(() => {});
      return kept;
    },

    /** What the present owner has, oldest first. */
    async list(): Promise<Work[]> {
      const { column, value } = ownerKey(storedOwner());
      const rows = await DatabaseService.GetDataByQuery(
        `SELECT Work FROM UnsentWork WHERE App = ? AND ${column} = ? ORDER BY Id`,
        [app, value],
      );
      return rows.map((row) => JSON.parse(String(row.Work)));
    },

    /** What was sent in another way than by `send`, or isn't wanted any more. Newer work on the same `part` stays. */
    async forget(work: Work, part: string): Promise<void> {
      const { column, value } = ownerKey(storedOwner());
      await DatabaseService.UpdateDataByQuery(
        `DELETE FROM UnsentWork WHERE App = ? AND ${column} = ? AND Part = ? AND Work = ?`,
        [app, value, part, JSON.stringify(work)],
      );
    },

    /** Hands over what the present owner has, oldest first. What `send` ends well with is forgotten, and what the server refuses. */
    send(send: (work: Work) => Promise<unknown>): Promise<void> {
      isAskedAgain = true;
      isOver = watchOwner();
      running ??= (async () => {
        while (isAskedAgain) {
          isAskedAgain = false;
          await sendAll(send, isOver);
        }
      })().finally(() => {
        running = null;
      });
      return running;
    },
  };
}
