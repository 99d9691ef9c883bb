/*
 * Fetches results, visits, stars and reports from the server and brings part of them into the
 * local tables. GetScoreApp gets visits, check-ups and activity results in one answer and hands
 * them to three store functions, which replace the old rows group by group through storeGroups.
 * IsSend is what they agree on: downloaded visits and scores are written with 1, and their deletes
 * touch only such rows, so work still waiting for upload survives. GetProcessApp replaces the
 * table of its tiles, and the remaining operations hand their answers on without storing them.
 */
import { config } from '@/core';
import { logger, type Statement } from '@/platform';
import { DatabaseService } from '../DatabaseService';
import { groupBy } from '../groupBy';
import { starsOf } from '../marks';
import { ownerColumn, rowOwner } from '../owner';
import { insertRows, replaceRows } from '../rows';
import { queued, watchOwner } from './queue';
import { type Answer, operation, request } from './request';
import { listOf } from './soundRecords';

/** What the server knows of a pupil's work, fetched for the apps that are shown. */

interface ScoreHistory {
  Histories: {
    IdAccount: string | null;
    IdDevice: string | null;
    IdBook: number;
    IdThemeServer: number | null;
    IdLessonServer: number | null;
    IdPage: number | null;
    IdQuestion: number | null;
    IdSlideServer: number | null;
    IdClassCD: number | null;
  }[];
  EreaderStarScores: { IdBook: number; Total: number; RightAnswer: number }[];
  /**
   * A missing list leaves the stored results alone, while an empty one clears them, so the two
   * must not be mixed up.
   */
  HomeworkScores?: {
    IdApplicationMg: number;
    IdLevel: number;
    IdTheme: number;
    IdLesson: number;
    IdActivity: number;
    Total: number;
    Maxscore: number;
    Score: number;
    RightAnswer: number;
  }[];
}

/** Stores each group of records at once; a group that fails leaves its rows as they were and the others go on. */
async function storeGroups<Item>(
  items: readonly Item[] | null | undefined,
  keyOf: (item: Item) => unknown,
  line: string,
  toStatements: (group: readonly [Item, ...Item[]]) => Statement[] | Promise<Statement[]>,
): Promise<void> {
  // A list that is null or missing gives no group, so nothing is deleted for it.
  for (const group of groupBy(listOf(items), keyOf).values()) {
    const statements = await toStatements(group);
    try {
      await DatabaseService.transaction(statements);
    } catch (error) {
      logger.error(line, error, group);
    }
  }
}

/**
 * Check-ups share MaterialActivityScore with activities but have null in these columns. Without
 * this condition, clearing the results of an app would also delete its check-ups.
 */
const isActivityRow = 'IdTheme IS NOT NULL AND IdLesson IS NOT NULL AND IdActivity IS NOT NULL';

/** Visits that weren't sent yet stay beside those that the server knows. */
const storeVisits = ({ Histories }: ScoreHistory) =>
  storeGroups(
    Histories,
    ({ IdBook }) => IdBook,
    'Error when Update history Usage: ',
    (group) => [
      { sql: 'DELETE FROM AccountUsageHistory WHERE IdBook = ? AND IsSend = 1', parameters: [group[0].IdBook] },
      ...insertRows(
        'AccountUsageHistory',
        group.map((item) => ({
          IdAccount: item.IdAccount,
          IdDevice: item.IdDevice,
          IdBook: item.IdBook,
          IdTheme: item.IdThemeServer,
          IdLesson: item.IdLessonServer,
          IdPage: item.IdPage,
          IdQuestion: item.IdQuestion,
          IdSlide: item.IdSlideServer,
          IdClassCD: item.IdClassCD,
          IsSend: 1,
        })),
      ),
    ],
  );

/**
 * The rows get no theme, lesson or activity, which is what marks them as check-ups. The delete
 * doesn't look at those columns and takes the sent activity results of the book too.
 */
const storeCheckUps = ({ EreaderStarScores }: ScoreHistory) =>
  storeGroups(
    EreaderStarScores,
    ({ IdBook }) => IdBook,
    'Error when Update EreaderScore: ',
    (group) => [
      { sql: 'DELETE FROM MaterialActivityScore WHERE IdBook = ? AND IsSend = 1', parameters: [group[0].IdBook] },
      ...insertRows(
        'MaterialActivityScore',
        group.map(({ IdBook, Total, RightAnswer }) => ({ IdBook, Total, Right: RightAnswer, IsSend: 1 })),
      ),
    ],
  );

/** The results of activities, and the stars that follow from them. An empty list says that these apps have none. */
async function storeResults({ HomeworkScores }: ScoreHistory, apps: readonly number[]): Promise<void> {
  // The groups below can't do this, because an empty list has no group that would name an app. So
  // the deletes go by the ids that were asked for.
  if (HomeworkScores?.length === 0) {
    await DatabaseService.transaction(
      apps.flatMap((app) => [
        { sql: `DELETE FROM MaterialActivityExtra WHERE IdBook = ? AND ${isActivityRow}`, parameters: [app] },
        { sql: `DELETE FROM MaterialActivityScore WHERE IdBook = ? AND IsSend = 1 AND ${isActivityRow}`, parameters: [app] },
      ]),
    );
  }
  // The space keeps the pairs apart: 1 with 11 gives "1 11", and 11 with 1 gives "11 1".
  await storeGroups(
    HomeworkScores,
    ({ IdApplicationMg, IdLevel }) => `${IdApplicationMg} ${IdLevel}`,
    'Error when Update RUXScore: ',
    async (group) => {
      // The order matters, since these values fill the placeholders of the lookup and of both
      // deletes below.
      const app = [group[0].IdApplicationMg, group[0].IdLevel];
      // If several rows fit, the one with the lowest Id decides. If none fits and several apps
      // were asked for, it is unclear which one the group belongs to, and IdBook stays null.
      const [material] = await DatabaseService.GetDataByQuery<{ IdBook: number }>(
        'SELECT IdBook FROM Material WHERE IdApplicationMg = ? AND IdLevelMaterial = ? ORDER BY Id LIMIT 1',
        app,
      );
      // An app that was opened before the library listed it has no row yet, but it was asked for by its id.
      const IdBook = material?.IdBook ?? (apps.length === 1 ? apps[0] : null);
      // Splits a record into where it belongs and how it went, because both tables need the same
      // place but different values.
      const rows = group.map(({ IdApplicationMg, IdLevel, IdTheme, IdLesson, IdActivity, ...result }) => ({
        place: { IdLevel, IdApplicationMg, IdBook, IdTheme, IdLesson, IdActivity },
        result,
      }));
      // Goes by application and level and not by IdBook, so it also finds rows that were stored
      // with a null IdBook.
      const where = 'WHERE IdApplicationMg = ? AND IdLevel = ?';
      // Stars are replaced whole, scores only where they were sent. The deletes have to come
      // first, or they would take the new rows along. A record with 2 of 3 right gives one row
      // with its stars and one with Right 2 and Total 3.
      return [
        { sql: `DELETE FROM MaterialActivityExtra ${where}`, parameters: app },
        { sql: `DELETE FROM MaterialActivityScore ${where} AND IsSend = 1`, parameters: app },
        ...insertRows(
          'MaterialActivityExtra',
          rows.map(({ place, result }) => ({ ...place, StarPoint: starsOf(result.RightAnswer, result.Total) })),
        ),
        ...insertRows(
          'MaterialActivityScore',
          rows.map(({ place, result }) => ({
            ...place,
            Total: result.Total,
            MaxScore: result.Maxscore,
            Score: result.Score,
            Right: result.RightAnswer,
            IsSend: 1,
          })),
        ),
      ];
    },
  );
}

/** Brings what the server knows of these apps into the tables. What wasn't sent yet stays. */
export const GetScoreApp = queued('GetScoreApp', false, async (isOver, apps: readonly number[]) => {
  // An empty list would ask for nothing, so it ends here without a request.
  if (!apps?.length) return false;
  const { code, data } = await request<Answer<ScoreHistory>>({
    server: 'mobile',
    method: 'POST',
    path: 'api/apiscore/books/history',
    headers: 'FB',
    body: { ...ownerColumn(await rowOwner()), ListId: apps.map((Id) => ({ Id })) },
  });
  // True says that the server answered, not that anything was stored. A refusal, or a run that is
  // over by now, leaves the tables untouched.
  if (code !== 1 || isOver()) return true;
  await storeVisits(data);
  // Has to run before storeResults. Its delete takes the sent rows of a book whatever their kind,
  // and would remove activity results that were just written for the same book.
  await storeCheckUps(data);
  await storeResults(data, apps);
  return true;
});

/** Stars and progress for the tiles of these apps. The table then holds no other app. */
export const GetProcessApp = operation('GetProcessApp', false, async (apps: readonly number[]) => {
  // Started before the first await, so that the watch covers both the lookup of the owner and the
  // request.
  const isOver = watchOwner();
  const { code, data } = await request<Answer<{ IdBook: number; StarPoint: number; Process: number }[]>>({
    server: 'mobile',
    method: 'POST',
    path: 'api/apiscore/listbookprocess',
    headers: 'FB',
    body: { ...ownerColumn(await rowOwner()), ListId: apps.map((Id) => ({ Id })) },
  });
  if (code !== 1 || isOver()) return undefined;
  // Picking the three fields keeps others in the answer from being taken for columns of the table.
  await DatabaseService.transaction(
    replaceRows(
      'MaterialStarProcess',
      listOf(data).map(({ IdBook, StarPoint, Process }) => ({ IdBook, StarPoint, Process })),
    ),
  );
  return true;
});

/** The latest check-up of a book. */
export interface CheckUpReport {
  IdBook: number;
  IdLevel: number;
  Total: number;
  RightAnswer: number;
  StarPoint: number;
  PlayTime: number;
  Create_Date: string;
  Details: { No: number; IsCorrect: boolean }[];
}

export const GetReportEreaderScore = operation(
  'GetReportEreaderScore',
  undefined,
  async (app: number) => {
    const { code, data } = await request<Answer<CheckUpReport>>({
      server: 'mobile',
      method: 'POST',
      path: `api/apiscore/ereaders/${app}/score`,
      headers: 'FBL',
      body: ownerColumn(await rowOwner()),
    });
    // Hands on the report without its envelope. With another code the expression is false, so a
    // refusal never looks like a report.
    return code === 1 && data;
  },
  'error GetReportEreaderScore: ',
);

/** Reading homework of a child. */
export const GetEReaderAssignment = operation(
  'GetEReaderAssignment',
  undefined,
  async (IdChildren: number, IdCourse?: number | null) =>
    request<unknown>({
      server: 'account',
      method: 'POST',
      path: 'api/apiaccount/GetEReaderAssignment',
      headers: 'FT',
      body: { IdChildren, IdCourse: IdCourse ?? undefined },
    }),
  'error GetEReaderAssignment: ',
);

/**
 * The answer is typed as unknown and passed on with its envelope, so the caller has to check its
 * code and shape.
 */
export const GetEReaderScore = operation(
  'GetEReaderScore',
  undefined,
  async (IdChildren: number) =>
    request<unknown>({
      server: 'account',
      method: 'POST',
      path: 'api/getscoreereader',
      headers: 'FT',
      body: { IdChildren, AppId: config.EReaderIdApplicationMg },
    }),
  'error GetEReaderScore: ',
);
