import { DatabaseService, type Owner, type Row } from '@/services';

/** How often apps are opened, who may still be asked about them, and what users answered. */

/** Counts one opening of the app. Answers whether this is the moment to ask for a rating: from the second one on. */
export async function countUse(app: number, { IdAccount, IdDevice }: Owner): Promise<boolean> {
  const [row] = await DatabaseService.GetDataByQuery<Row<'ThemeLog'>>(
    'SELECT * FROM ThemeLog WHERE IdBook = ? ORDER BY Id LIMIT 1',
    [app],
  );
  // All at once: the server's counts may arrive at any moment.
  await DatabaseService.transaction([
    {
      sql: `INSERT INTO ThemeLog (IdAccount, IdDevice, IdBook, IsRated, TimeUsesApp, TimeUsesAppUnSend, IsShowAgain, IsSend)
            SELECT ?, ?, ?, 0, 0, 0, 1, 0 WHERE NOT EXISTS (SELECT 1 FROM ThemeLog WHERE IdBook = ?)`,
      parameters: [IdAccount, IdDevice, app, app],
    },
    {
      sql: 'UPDATE ThemeLog SET TimeUsesAppUnSend = ifnull(TimeUsesAppUnSend, 0) + 1, IsSend = 0 WHERE IdBook = ?',
      parameters: [app],
    },
  ]);
  if (!row) return false;
  const wasUsed = Number(row.TimeUsesApp) > 0 || Number(row.TimeUsesAppUnSend) > 0;
  return row.IsRated !== 1 && row.IsShowAgain === 1 && wasUsed;
}

export interface Rating {
  /** 1 to 5 stars. */
  Score: number;
  FullName: string;
  /** The chosen reason, in Vietnamese. */
  Title: string;
  Description: string;
}

/** Keeps a rating until it is sent, in place of an earlier one that still waits. The app is not asked about again. */
export async function saveRating(app: number, { IdAccount, IdDevice }: Owner, rating: Rating): Promise<void> {
  const own = 'IdBook = ? AND IdAccount IS ? AND IdDevice IS ?';
  const owner = [app, IdAccount, IdDevice];
  const values = [rating.Score, rating.FullName, rating.Title, rating.Description];
  await DatabaseService.transaction([
    {
      sql: `UPDATE RatingApp SET Score = ?, FullName = ?, Title = ?, Description = ? WHERE ${own} AND IsSend = 0`,
      parameters: [...values, ...owner],
    },
    {
      sql: `INSERT INTO RatingApp (Score, FullName, Title, Description, IdBook, IdAccount, IdDevice, IsSend)
            SELECT ?, ?, ?, ?, ?, ?, ?, 0 WHERE NOT EXISTS (SELECT 1 FROM RatingApp WHERE ${own} AND IsSend = 0)`,
      parameters: [...values, ...owner, ...owner],
    },
    // An app has one row here, and that may still be the one of whoever used the device before.
    { sql: 'UPDATE ThemeLog SET IsRated = 1 WHERE IdBook = ?', parameters: [app] },
  ]);
}

export async function neverAskAgain(app: number): Promise<void> {
  await DatabaseService.UpdateDataByQuery('UPDATE ThemeLog SET IsShowAgain = 0, IsSend = 0 WHERE IdBook = ?', [app]);
}

/** Puts the app into the next report to the server, which also tells whether the user may be asked again. */
export async function reportSoon(app: number): Promise<void> {
  await DatabaseService.UpdateDataByQuery(
    'UPDATE ThemeLog SET TimeUsesAppUnSend = max(ifnull(TimeUsesAppUnSend, 0), 1), IsSend = 0 WHERE IdBook = ?',
    [app],
  );
}
