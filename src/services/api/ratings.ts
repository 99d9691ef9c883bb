import { DatabaseService } from '../DatabaseService';
import { type Owner, storedOwner } from '../owner';
import { replaceRows } from '../rows';
import type { Row } from '../schema';
import { queued } from './queue';
import { type Answer, operation, request, requestAs } from './request';
import { listOf } from './soundRecords';

/** How often apps are used, what users say about them, and whom to ask. */

/** Sends one rating in the name of the one who gave it, whoever is signed in now. */
export const RatingApp = operation('RatingApp', undefined, async (row: Omit<Row<'RatingApp'>, 'Id' | 'IsSend'>) =>
  requestAs(row, 'PUT', 'ratings/theme', {
    Ratings: [
      {
        FullName: row.FullName ?? '',
        ThemeId: row.IdBook,
        Score: row.Score,
        Title: row.Title ?? '',
        Description: row.Description ?? '',
      },
    ],
  }),
);

async function sendRatings(): Promise<void> {
  const rows = await DatabaseService.GetDataByQuery<Row<'RatingApp'>>('SELECT * FROM RatingApp WHERE IsSend = 0 ORDER BY Id');
  for (const row of rows) {
    const answer = await RatingApp(row);
    if (answer?.code === 1) await DatabaseService.UpdateDataByQuery('UPDATE RatingApp SET IsSend = 1 WHERE Id = ?', [row.Id]);
  }
}

/** Sends the ratings that wait. */
export const SendRatingApp = queued('SendRatingApp', undefined, sendRatings);

/** Fetches the reasons that the rating screen offers. */
export const GetReviewTitle = operation('GetReviewTitle', false, async () => {
  const { code, data } = await request<Answer<{ Id: number; IdReaction: number; Title: string; TitleEn: string }[]>>({
    server: 'mobile',
    path: 'api/ratings/review-titles',
    headers: 'FBL',
  });
  if (code !== 1) return false;
  await DatabaseService.transaction(
    replaceRows(
      'ReviewTitle',
      listOf(data).map(({ Id, IdReaction, Title, TitleEn }) => ({ IdReviewTitle: Id, IdReaction, Title, TitleEn })),
    ),
  );
  return true;
});

const ownValues = ({ IdAccount, IdDevice }: Owner) => [IdAccount, IdDevice];

const sendUsesOf = operation('SendDataThemeLog', false, async (owner: Owner) => {
  const rows = await DatabaseService.GetDataByQuery<Row<'ThemeLog'>>(
    'SELECT * FROM ThemeLog WHERE (IdAccount = ? OR IdDevice = ?) AND TimeUsesAppUnSend > 0 ORDER BY Id',
    ownValues(owner),
  );
  if (rows.length === 0) return false;
  const { code } = await requestAs(owner, 'PUT', 'theme-logs', {
    ThemeLogs: rows.map(({ IdBook, IsShowAgain, TimeUsesAppUnSend }) => ({
      IdThemeApp: IdBook,
      IsShow: IsShowAgain !== 0,
      TimesUseApp: TimeUsesAppUnSend,
    })),
  });
  if (code !== 1) return false;
  // Only what was sent is settled: the user may have opened the app again, or answered, since.
  await DatabaseService.transaction(
    rows.map(({ Id, IsShowAgain, TimeUsesAppUnSend }) => ({
      sql: `UPDATE ThemeLog SET TimeUsesAppUnSend = max(TimeUsesAppUnSend - ?, 0),
          IsSend = TimeUsesAppUnSend <= ? AND IsShowAgain IS ? WHERE Id = ?`,
      parameters: [TimeUsesAppUnSend, TimeUsesAppUnSend, IsShowAgain, Id],
    })),
  );
  return true;
});

/** Sends the uses counted since the last time, and with them whether the user may be asked again. True when the server took them. */
export const SendDataThemeLog = queued('SendDataThemeLog', false, () => sendUsesOf(storedOwner()));

interface ThemeLogRecord {
  IdThemeApp: number;
  HasVoteStar: boolean | number;
  TimesUseApp: number;
  IsShow: boolean | number;
}

/** Uses, a "never again" or a vote that the server doesn't know yet. */
const unsent = `TimeUsesAppUnSend > 0 OR (IsSend = 0 AND IsShowAgain = 0)
  OR IdBook IN (SELECT IdBook FROM RatingApp WHERE IsSend = 0)`;

/**
 * Fetches the owner's uses, and the apps not to ask about. What this device knows better is sent first, also for whoever
 * used it before; a row for which that failed stays as it is.
 */
export const GetDataThemeLog = queued('GetDataThemeLog', undefined, async (isOver): Promise<void> => {
  const counted = await DatabaseService.GetDataByQuery<Owner>(
    'SELECT DISTINCT IdAccount, IdDevice FROM ThemeLog WHERE TimeUsesAppUnSend > 0',
  );
  for (const each of counted) await sendUsesOf(each);
  await sendRatings();
  const owner = storedOwner();
  const { code, data } = await requestAs<ThemeLogRecord[]>(owner, 'POST', 'theme-logs');
  if (code !== 1 || isOver()) return;
  const known = listOf(data).map(({ IdThemeApp, HasVoteStar, TimesUseApp, IsShow }) => [
    IdThemeApp,
    Boolean(HasVoteStar),
    TimesUseApp,
    Number(IsShow) === 1,
  ]);
  await DatabaseService.transaction([
    { sql: `DELETE FROM ThemeLog WHERE Id NOT IN (SELECT Id FROM ThemeLog WHERE ${unsent})` },
    {
      // One statement for all: this runs whenever an app is opened, and a pupil may have used hundreds.
      sql: `INSERT INTO ThemeLog (IdAccount, IdDevice, IdBook, IsRated, TimeUsesApp, TimeUsesAppUnSend, IsShowAgain, IsSend)
        SELECT ?, ?, value ->> 0, value ->> 1, value ->> 2, 0, value ->> 3, 1 FROM json_each(?)
        WHERE NOT EXISTS (SELECT 1 FROM ThemeLog WHERE IdBook = value ->> 0)`,
      parameters: [...ownValues(owner), JSON.stringify(known)],
    },
  ]);
});
