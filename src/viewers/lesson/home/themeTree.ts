/*
 * Reads the themes of a lesson app from the local database and builds the tree of lessons,
 * activities and earned stars beneath them. `readThemes` comes first, and its list goes into
 * `buildThemeTree`, which fetches the rest in one round of queries. The tree is then joined in
 * memory from the bottom up: results are judged into activities, activities summed into lessons,
 * and lessons into themes. Order comes from the queries alone, as nothing is sorted afterwards.
 */
import { type ActivityRecord, config, type LessonRecord, type ThemeRecord } from '@/core';
import { DatabaseService, groupBy, starsOf } from '@/services';

/** What names an app's rows in the tables of its content. */
interface AppKey {
  IdBook: number;
  IdApplicationMg: number;
  IdLevel: number;
}

/** The themes of a lesson app as they are stored, in their order. */
export async function readThemes(IdBook: number): Promise<ThemeRecord[]> {
  const rows = await DatabaseService.GetDataByQuery<ThemeRecord>(
    'SELECT * FROM MaterialTheme WHERE IdBook = ? ORDER BY Priority',
    [IdBook],
  );
  return rows.map((theme, index) => {
    // The picture number is the theme's place in the sorted list, counted from 1, not its id.
    // Changing the order or filtering the rows before this step would give themes other pictures.
    const picture = `${config.BaseUrlPelorin}Content/images/KOB/App${theme.IdApplicationMg}/Level${theme.IdLevel}/${index + 1}`;
    // `Id` repeats `IdTheme`, and `buildThemeTree` looks up lessons and visits by it.
    return { ...theme, Id: theme.IdTheme, ImageUrl: `${picture}.gif`, ImageBg: `${picture}-bg.png`, BackgroundURL: '' };
  });
}

/** An activity's best attempt. */
interface Result {
  IdActivity: number;
  Right: number;
  /**
   * Belongs to the same attempt as `Right`: of 1 of 1 and 2 of 4, the second is kept whole, so
   * stars are judged from 2 and 4.
   */
  Total: number;
}

async function readStructure({ IdBook, IdApplicationMg, IdLevel }: AppKey) {
  // Binds the same three values in this order for each query, so the plain question marks and the
  // numbered ?1 to ?3 both depend on it.
  const read = <Row>(sql: string) => DatabaseService.GetDataByQuery<Row>(sql, [IdBook, IdApplicationMg, IdLevel]);
  // `IS` also matches when both sides are null, where `=` would drop the row.
  const ofApp = 'IdBook = ? AND IdApplicationMg IS ? AND IdLevel = ?';
  // The four reads don't depend on each other and run together; if one fails, the whole tree
  // fails. Grouping the activities by theme, lesson and id folds rows stored twice into one, which
  // would otherwise inflate the totals.
  const [results, lessons, activities, visits] = await Promise.all([
    // Beside MAX stand the columns of the row that holds it. Results fetched before the library listed the app name no book.
    read<Result>(
      `SELECT IdActivity, MAX("Right") AS "Right", Total FROM MaterialActivityScore
       WHERE IFNULL(IdBook, ?1) = ?1 AND IdApplicationMg IS ?2 AND IdLevel = ?3 GROUP BY IdTheme, IdLesson, IdActivity`,
    ),
    read<Omit<LessonRecord, 'Assign' | 'activities' | 'LessonInfo'>>(
      `SELECT *, (
         SELECT Percent FROM MaterialLessonExtra extra
         WHERE extra.IdLesson = lesson.IdLesson AND extra.IdTheme = lesson.IdTheme AND extra.IdBook = lesson.IdBook
           AND extra.IdApplicationMg IS lesson.IdApplicationMg AND extra.IdLevel = lesson.IdLevel
       ) AS Percent
       FROM MaterialLesson lesson WHERE ${ofApp} ORDER BY IdTheme, Priority`,
    ),
    read<Omit<ActivityRecord, 'StarPoint' | 'hasPlay'>>(
      `SELECT * FROM MaterialActivity WHERE ${ofApp} GROUP BY IdTheme, IdLesson, IdActivity ORDER BY IdTheme, Priority`,
    ),
    DatabaseService.GetDataByQuery<{ IdTheme: number | null }>('SELECT IdTheme FROM AccountUsageHistory WHERE IdBook = ?', [
      IdBook,
    ]),
  ]);
  return { results, lessons, activities, visits };
}

const sum = <Item>(items: readonly Item[], count: (item: Item) => number) =>
  items.reduce((total, item) => total + count(item), 0);

/** An attempt with nothing right counts as not played. */
const judge = (result: Result | undefined): Pick<ActivityRecord, 'StarPoint' | 'hasPlay'> =>
  result?.Right ? { StarPoint: starsOf(result.Right, result.Total), hasPlay: true } : { StarPoint: 0, hasPlay: false };

/**
 * Gives every theme its lessons, their activities and what the user has earned in them.
 * Content apps (`countsVisits`) count visited lessons in place of played activities.
 */
export async function buildThemeTree(themes: readonly ThemeRecord[], app: AppKey, countsVisits: boolean): Promise<ThemeRecord[]> {
  const { results, lessons, activities, visits } = await readStructure(app);
  // Activities without an entry here are judged as not played, with no stars.
  const resultOf = new Map(results.map((result) => [result.IdActivity, result]));
  const activitiesOf = groupBy(
    activities.map((activity): ActivityRecord => ({ ...activity, ...judge(resultOf.get(activity.IdActivity)) })),
    ({ IdLesson }) => IdLesson,
  );
  // Needs `activitiesOf` to be complete, because each lesson takes its activities and totals from
  // it.
  const lessonsOf = groupBy(
    lessons.map((lesson): LessonRecord => {
      // A lesson without activities keeps an empty list and totals of 0.
      const own = activitiesOf.get(lesson.IdLesson) ?? [];
      const LessonInfo = {
        totalActInLesson: own.length,
        totalStarUserInLesson: sum(own, ({ StarPoint }) => StarPoint),
        totalhasPlayInLesson: own.filter(({ hasPlay }) => hasPlay).length,
      };
      return { ...lesson, Assign: true, activities: own, LessonInfo };
    }),
    ({ IdTheme }) => IdTheme,
  );
  // Visits without a theme gather under null, apart from those of the numbered themes.
  const visitsOf = groupBy(visits, ({ IdTheme }) => IdTheme);

  return themes.map((theme) => {
    const LessonsList = lessonsOf.get(theme.Id) ?? [];
    // For a theme with two lessons of three and one activities, this is 2 in a content app and 4
    // otherwise.
    const totalAct = countsVisits ? LessonsList.length : sum(LessonsList, ({ LessonInfo }) => LessonInfo.totalActInLesson);
    const done = countsVisits
      ? (visitsOf.get(theme.Id)?.length ?? 0)
      : sum(LessonsList, ({ LessonInfo }) => LessonInfo.totalhasPlayInLesson);
    const totalStarUser = sum(LessonsList, ({ LessonInfo }) => LessonInfo.totalStarUserInLesson);
    // The cap matters for visits, which can outnumber the lessons: 3 visits to a theme of 2
    // lessons count as 2. The theme is copied, so the list passed in stays unchanged.
    return { ...theme, ThemeInfo: { totalAct, totalStarUser, totalhasPlay: Math.min(done, totalAct), LessonsList } };
  });
}
