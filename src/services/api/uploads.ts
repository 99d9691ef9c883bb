import { logger, type Statement } from '@/platform';
import { DatabaseService } from '../DatabaseService';
import { type Owner, ownerColumn, ownerField, ownerPath, storedOwner } from '../owner';
import type { Row, TableName } from '../schema';
import { queued } from './queue';
import { type Answer, type FormRecord, request } from './request';

/** What pupils did: recorded in the tables first, and sent from there. */

type Score = Row<'MaterialActivityScore'>;
type Visit = Row<'AccountUsageHistory'>;
/** What the device has no room for. It has no number there. */
type Unstored<Work> = { [Column in Exclude<keyof Work, 'Id'>]?: string | number | null };

/** One statement for each row: rows that were added in the meantime are left alone. */
const forEachId = (sql: string, rows: readonly { Id: number }[]): Statement[] =>
  rows.map(({ Id }) => ({ sql: `${sql} WHERE Id = ?`, parameters: [Id] }));

const markSent = (table: TableName, rows: readonly { Id: number }[]) =>
  DatabaseService.transaction(forEachId(`UPDATE ${table} SET IsSend = 1`, rows));

const putVisits = (owner: Owner, rows: readonly Unstored<Visit>[]) =>
  request<Answer>({
    server: 'mobile',
    method: 'PUT',
    path: `api/apiscore/${ownerPath(owner, 'accounts')}/history`,
    headers: 'FB',
    body: {
      ...ownerField(owner),
      Data: rows.map((row) => ({
        ThemeId: row.IdBook,
        ThemeServerId: row.IdTheme || undefined,
        LessonServerId: row.IdLesson || undefined,
        PageId: row.IdPage || undefined,
        QuestionId: row.IdQuestion || undefined,
        ClassCdId: row.IdClassCD || undefined,
        SlideId: row.IdSlide || undefined,
      })),
    },
  });

/** Sends the visited pages, lessons, slides, questions and tracks. */
export const SendScoreApp = queued('SendScoreApp', undefined, async (): Promise<void> => {
  const owner = storedOwner();
  const rows = await DatabaseService.GetDataByQuery<Visit>('SELECT * FROM AccountUsageHistory WHERE IsSend <> 1 ORDER BY Id');
  if (rows.length === 0) return;
  const { code } = await putVisits(owner, rows);
  if (code === 1) await markSent('AccountUsageHistory', rows);
});

const putScores = (kind: 'ruxs' | 'ereaders', owner: Owner, Scores: FormRecord[]) =>
  request<Answer>({
    server: 'mobile',
    method: 'PUT',
    path: `api/apiscore/${kind}/score`,
    headers: 'FB',
    body: { ...ownerColumn(owner), Scores },
  });

const readResult = (row: Unstored<Score>): FormRecord => ({
  IdApplicationMg: row.IdApplicationMg,
  IdLevel: row.IdLevel,
  IdTheme: row.IdTheme,
  IdLesson: row.IdLesson,
  IdActivity: row.IdActivity,
  ActivityName: row.GameName,
  Total: row.Total,
  Maxscore: row.MaxScore,
  Right: row.Right,
  Score: row.Score,
  TimePlay: row.PlayTimeInApp ?? 0,
  Create_Date: row.CreatedDate,
});

/** By the ids of results: whether the server took them in this run of the app. The newest answer comes last. */
const answers = new Map<number, boolean>();

/** Answers whether the server has taken it. */
async function sendActivityResult(row: Score, owner: Owner): Promise<boolean> {
  const { code } = await putScores('ruxs', owner, [readResult(row)]);
  const isTaken = code === 1;
  answers.delete(row.Id);
  // Without a code something else has answered, such as a server that is too busy.
  if (code !== undefined) answers.set(row.Id, isTaken);
  // A check-up passes here too, but only its own upload is done with it.
  const isActivity = row.IdTheme !== null && row.IdLesson !== null && row.IdActivity !== null;
  if (isTaken && isActivity) await markSent('MaterialActivityScore', [row]);
  return isTaken;
}

/**
 * Sends the results of activities, one at a time. Answers 1 when the rows were gone through. A device may hold hundreds that
 * the server refuses, and a game's end waits for their answers: so one of them shows whether the server takes them by now.
 */
export const SendScoreRUX = queued(
  'SendScoreRUX',
  0,
  async (isOver) => {
    const owner = storedOwner();
    const rows = await DatabaseService.GetDataByQuery<Score>('SELECT * FROM MaterialActivityScore WHERE IsSend = 0 ORDER BY Id');
    const offer = (row: Score) =>
      sendActivityResult(row, owner).catch((error) => {
        logger.error('Error when send Score RUX: ', row, error);
        return false;
      });
    const refused = [...answers].flatMap(([id, isTaken]) => rows.filter(({ Id }) => Id === id && !isTaken));
    for (const row of rows) if (!isOver() && !answers.has(row.Id)) await offer(row);
    for (const row of refused) if (isOver() || !(await offer(row))) break;
    return 1;
  },
  'SendScoreDevice',
);

function readCheckUp(row: Unstored<Score>): FormRecord {
  const answers: unknown = JSON.parse(String(row.GameName));
  if (!Array.isArray(answers)) throw new Error('The answers are no list.');
  return {
    IdBook: row.IdBook,
    IdLevel: row.IdLevel,
    Total: row.Total,
    RightAnswer: row.Right,
    PlayTime: row.PlayTimeInApp ?? 0,
    Create_Date: row.CreatedDate,
    Details: answers.map((answer) => ({
      IdQuestion: answer.IdQuestion || 0,
      IdAnswer: answer.IdAnswer || 0,
      IsCorrect: answer.IsCorrect || false,
    })),
  };
}

/** Sends the check-ups of books. Answers 1 when the server has answered. */
export const SendScoreEreader = queued(
  'SendScoreEreader',
  0,
  async () => {
    const owner = storedOwner();
    const rows = await DatabaseService.GetDataByQuery<Score>(
      'SELECT * FROM MaterialActivityScore WHERE IsSend = 0 AND IdTheme IS NULL AND IdLesson IS NULL ORDER BY Id',
    );
    const sent: Score[] = [];
    const Scores: FormRecord[] = [];
    for (const row of rows) {
      try {
        Scores.push(readCheckUp(row));
        sent.push(row);
      } catch (error) {
        // One unreadable check-up must not hold up the others for ever.
        logger.error('SendScoreDevice', error, { Id: row.Id, IdBook: row.IdBook });
      }
    }
    const { code } = await putScores('ereaders', owner, Scores);
    if (code === 1) await DatabaseService.transaction(forEachId('DELETE FROM MaterialActivityScore', sent));
    return 1;
  },
  'SendScoreDevice',
);

/** Sends everything that a pupil did and the server doesn't know yet. */
export const SendAllScores = () => Promise.all([SendScoreApp(), SendScoreRUX(), SendScoreEreader()]);

/** What the device couldn't store is sent at once: nothing else will. */
export const SendUnstoredVisit = queued('SendUnstoredVisit', undefined, async (_, visit: Unstored<Visit>): Promise<void> => {
  await putVisits(storedOwner(), [visit]);
});
export const SendUnstoredResult = queued('SendUnstoredResult', undefined, async (_, row: Unstored<Score>): Promise<void> => {
  await putScores('ruxs', storedOwner(), [readResult(row)]);
});
export const SendUnstoredCheckUp = queued('SendUnstoredCheckUp', undefined, async (_, row: Unstored<Score>): Promise<void> => {
  await putScores('ereaders', storedOwner(), [readCheckUp(row)]);
});
