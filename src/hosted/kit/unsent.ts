import { DatabaseService, insertRows, ownerKey, storedOwner } from '@/services';

/** Where only one piece of work on the same part is to be sent. */
export interface Choice<Work> {
  choose(waiting: Work, next: Work): Work;
  /**
   * What a guest did joins the account that he signs in to. Where the server keeps whatever comes last, the one of both that is
   * worth more stays.
   */
  worth?(work: Work): number;
}

interface Piece<Work> {
  id: number;
  part: string;
  work: Work;
}

/** A text that a damaged database has left cut off must not hold up the others. */
const isWhole = 'json_valid(Work)';

/**
 * What one app has still to send. It stays with the owner who did it, through restarts and sign-outs. Work is kept first and
 * sent then, so that nothing is lost in between.
 */
export function makeUnsentWork<Work extends object>(app: string) {
  let keeping = Promise.resolve();

  async function keep(work: Work, part: string, choice?: Choice<Work>): Promise<void> {
    const owner = storedOwner();
    const { column, value } = ownerKey(owner);
    const parameters = [app, value, part];
    const ofPart = `UnsentWork WHERE App = ? AND ${column} = ? AND Part = ?`;
    const waiting = choice ? await DatabaseService.GetDataByQuery(`SELECT Work FROM ${ofPart} AND ${isWhole}`, parameters) : [];
    const chosen = waiting.reduce<Work>((next, row) => choice?.choose(JSON.parse(String(row.Work)), next) ?? next, work);
    await DatabaseService.transaction([
      ...(choice ? [{ sql: `DELETE FROM ${ofPart}`, parameters }] : []),
      ...insertRows('UnsentWork', [
        { ...owner, App: app, Part: part, Work: JSON.stringify(chosen), Worth: choice?.worth?.(chosen) },
      ]),
    ]);
  }

  return {
    keep(work: Work, part: string, choice?: Choice<Work>): Promise<void> {
      const kept = keeping.then(() => keep(work, part, choice));
      keeping = kept.catch(() => {});
      return kept;
    },

    /** What the present owner has, oldest first. */
    async list(): Promise<Work[]> {
      const { column, value } = ownerKey(storedOwner());
      const rows = await DatabaseService.GetDataByQuery(
        `SELECT Work FROM UnsentWork WHERE App = ? AND ${column} = ? AND ${isWhole} ORDER BY Id`,
        [app, value],
      );
      return rows.map((row) => JSON.parse(String(row.Work)));
    },

    /** The next piece after another one, on this part or on any. */
    async next(after: number, part?: string): Promise<Piece<Work> | undefined> {
      const { column, value } = ownerKey(storedOwner());
      const [row] = await DatabaseService.GetDataByQuery(
        `SELECT Id, Part, Work FROM UnsentWork
         WHERE App = ? AND ${column} = ? AND Id > ? AND Part IS IFNULL(?, Part) AND ${isWhole} ORDER BY Id LIMIT 1`,
        [app, value, after, part],
      );
      return row && { id: Number(row.Id), part: String(row.Part), work: JSON.parse(String(row.Work)) };
    },

    /**
     * Forgets what the server has answered. Of a guest's work that it has taken the worth stays: the account that he signs in to
     * may have something older waiting.
     */
    async remove(id: number, isTaken: boolean): Promise<void> {
      const isNeeded = isTaken ? 'Worth IS NOT NULL AND IdDevice IS NOT NULL' : 'FALSE';
      await DatabaseService.transaction([
        { sql: `DELETE FROM UnsentWork WHERE Id = ? AND NOT (${isNeeded})`, parameters: [id] },
        { sql: 'UPDATE UnsentWork SET Work = NULL WHERE Id = ?', parameters: [id] },
      ]);
    },

    /** What isn't to be sent any more. Newer work on the same `part` stays. */
    async forget(work: Work, part: string): Promise<void> {
      const { column, value } = ownerKey(storedOwner());
      await DatabaseService.UpdateDataByQuery(
        `DELETE FROM UnsentWork WHERE App = ? AND ${column} = ? AND Part = ? AND Work = ?`,
        [app, value, part, JSON.stringify(work)],
      );
    },
  };
}
