import type { ActivityRecord, ScoreMessage } from '@/core';
import { logger, type Statement } from '@/platform';
import { ApiService, DatabaseService, insertRows, inTurn, starsOf } from '@/services';

/** The app whose activity was played. */
export interface PlayedApp {
  IdBook: number | null;
  IdLevel: number | null;
  IdApplicationMg: number | null;
}

export interface StoredResult {
  stars: number;
  /** The best stars before this result. */
  previous: number;
  gain: number;
}

/** The share of the lesson's activities that have best stars, even none. */
const lessonPercent = `(
  SELECT COALESCE(CAST(ROUND(100.0 * SUM(EXISTS (
    SELECT 1 FROM MaterialActivityExtra extra WHERE extra.IdActivity = activity.IdActivity
  )) / COUNT(*)) AS INTEGER), 0)
  FROM MaterialActivity activity
  WHERE IdLesson = ? AND IdTheme = ? AND IdApplicationMg IS ? AND IdLevel IS ? AND IdBook IS ?
)`;

function countLesson({ IdLesson, IdTheme }: ActivityRecord, { IdApplicationMg, IdLevel, IdBook }: PlayedApp): Statement[] {
  const percentOf = [IdLesson, IdTheme, IdApplicationMg, IdLevel, IdBook];
  const keys = [IdLesson, IdApplicationMg, IdLevel, IdBook];
  const isKnown = 'IdLesson = ? AND IdApplicationMg IS ? AND IdLevel IS ? AND IdBook IS ?';
  return [
    {
      sql: `UPDATE MaterialLessonExtra SET Percent = ${lessonPercent} WHERE ${isKnown}`,
      parameters: [...percentOf, ...keys],
    },
    {
      sql: `INSERT INTO MaterialLessonExtra (IdLesson, IdApplicationMg, IdLevel, IdBook, IdTheme, Percent)
            SELECT ?, ?, ?, ?, ?, ${lessonPercent} WHERE NOT EXISTS (SELECT 1 FROM MaterialLessonExtra WHERE ${isKnown})`,
      parameters: [...keys, IdTheme, ...percentOf, ...keys],
    },
  ];
}

/**
 * Stores a result, the best stars and the lesson's percent. One result after another, or two could both be the first.
 * Ends when the device has it; `UpdateReduxProcessApp` then sends it behind the pupil. What it can't store is at least sent.
 */
export const storeResult = inTurn(
  async (
    activity: ActivityRecord,
    { total, maxscore, right, score, playtime }: ScoreMessage,
    app: PlayedApp,
    playTime: number,
  ): Promise<StoredResult> => {
    const { IdTheme, IdLesson, IdActivity, Name } = activity;
    const stars = starsOf(right, total);
    const row = {
      ...app,
      IdTheme,
      IdLesson,
      IdActivity,
      GameName: Name,
      Total: total,
      MaxScore: maxscore,
      Right: right,
      Score: score,
      CreatedDate: ApiService.formatDate(new Date()),
      IsSend: 0,
      PlayTimeInApp: playTime,
      PlayTimeInHTML: playtime,
    };
    const result = insertRows('MaterialActivityScore', [row]);

    const keys = [IdActivity, IdTheme, IdLesson, app.IdApplicationMg, app.IdLevel, app.IdBook];
    // Results that came from the server before the library knew the app name no book.
    const isActivity =
      'IdActivity = ? AND IdTheme = ? AND IdLesson = ? AND IdApplicationMg IS ? AND IdLevel IS ? AND (IdBook IS ? OR IdBook IS NULL)';
    let previous = 0;
    try {
      const [best] = await DatabaseService.GetDataByQuery<{ StarPoint: number | null }>(
        `SELECT StarPoint FROM MaterialActivityExtra WHERE ${isActivity}`,
        keys,
      );
      previous = best?.StarPoint ?? 0;
      if (!best) {
        const first = insertRows('MaterialActivityExtra', [{ ...app, IdTheme, IdLesson, IdActivity, StarPoint: stars }]);
        await DatabaseService.transaction([...result, ...first, ...countLesson(activity, app)]);
      } else if (stars > previous) {
        const raise = { sql: `UPDATE MaterialActivityExtra SET StarPoint = ? WHERE ${isActivity}`, parameters: [stars, ...keys] };
        await DatabaseService.transaction([...result, raise]);
      } else {
        await DatabaseService.transaction(result);
      }
    } catch (error) {
      logger.error('A result can’t be stored:', error);
      void ApiService.SendUnstoredResult(row);
    }
    return { stars, previous, gain: Math.max(stars - previous, 0) };
  },
);
