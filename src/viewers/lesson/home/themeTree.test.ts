/*
 * Runs the theme tree against real tables, filled once before the tests, which then only read
 * them. Most rows belong to book 101; a few belong to book 5 and must not show up in any result.
 * The same stored data is then built twice, once counting played activities and once counting
 * visited lessons.
 */
import { beforeAll, expect, test } from 'vitest';
import { checkTable, DatabaseService, insertRows, type Row, type TableName } from '@/services';
import { buildThemeTree, readThemes } from './themeTree';

const app = { IdBook: 101, IdApplicationMg: 7, IdLevel: 9 };

/**
 * Each row starts from the key in `app` and its own fields come last, so a row with `IdBook: 5`
 * moves to another app.
 */
const add = <Table extends TableName>(table: Table, ...rows: Partial<Row<Table>>[]) =>
  DatabaseService.transaction(rows.flatMap((row) => insertRows(table, [{ ...app, ...row } as Record<string, number>])));

const attempt = (IdActivity: number, Right: number, Total: number) => ({ IdTheme: 1, IdLesson: 11, IdActivity, Right, Total });

beforeAll(async () => {
  await checkTable();
  // Inserted out of order on purpose: priorities 3, 8 and 9 must bring the themes back as 1, 2, 3.
  await add('MaterialTheme', { IdTheme: 2, Priority: 8 }, { IdTheme: 1, Priority: 3 }, { IdTheme: 3, Priority: 9 });
  // With priority 1 this theme would come first and shift every picture number if the book were
  // not filtered.
  await add('MaterialTheme', { IdTheme: 4, Priority: 1, IdBook: 5 });
  await add(
    'MaterialLesson',
    { IdLesson: 12, IdTheme: 1, Priority: 2 },
    { IdLesson: 11, IdTheme: 1, Priority: 1 },
    { IdLesson: 21, IdTheme: 2, Priority: 1 },
  );
  // The second row has the right lesson but another book, so lesson 12 must end with a `Percent`
  // of null, not 9.
  await add(
    'MaterialLessonExtra',
    { IdLesson: 11, IdTheme: 1, Percent: 50 },
    { IdLesson: 12, IdTheme: 1, Percent: 9, IdBook: 5 },
  );
  // Activity 111 is stored twice and must be counted once; 113 comes first here but last by
  // priority.
  await add(
    'MaterialActivity',
    { IdActivity: 113, IdLesson: 11, IdTheme: 1, Priority: 3 },
    { IdActivity: 111, IdLesson: 11, IdTheme: 1, Priority: 1 },
    { IdActivity: 111, IdLesson: 11, IdTheme: 1, Priority: 1 },
    { IdActivity: 112, IdLesson: 11, IdTheme: 1, Priority: 2 },
    { IdActivity: 121, IdLesson: 12, IdTheme: 1, Priority: 1 },
  );
  // For activity 111 the attempt with more right answers wins, 2 of 4 over 1 of 1. Activity 112
  // has nothing right, and 113 has more right than its total.
  await add('MaterialActivityScore', attempt(111, 1, 1), attempt(111, 2, 4), attempt(112, 0, 4), attempt(113, 9, 4), {
    ...attempt(121, 3, 3),
    IdBook: 5,
  });
  // These rows carry no application or level, since visits are looked up by book alone. Lesson 13
  // has no row in `MaterialLesson`, which makes three visits for a theme of two lessons.
  const visit = (IdTheme: number, IdLesson: number) => insertRows('AccountUsageHistory', [{ IdBook: 101, IdTheme, IdLesson }]);
  await DatabaseService.transaction([visit(1, 11), visit(1, 12), visit(1, 13)].flat());
});

test('themes come in their order, with the pictures of their place in it', async () => {
  const themes = await readThemes(101);
  expect(themes.map(({ Id, ImageBg }) => [Id, ImageBg.split('/').slice(-3).join('/')])).toEqual([
    [1, 'App7/Level9/1-bg.png'],
    [2, 'App7/Level9/2-bg.png'],
    [3, 'App7/Level9/3-bg.png'],
  ]);
});

test('the tree counts the best attempt of each activity, and nothing of other apps', async () => {
  const [first, second, third] = await buildThemeTree(await readThemes(101), app, false);
  // Three activities in lesson 11 and one in lesson 12 make 4; the stars are 2 + 0 + 3.
  expect(first?.ThemeInfo).toMatchObject({ totalAct: 4, totalStarUser: 5, totalhasPlay: 2 });
  const [lesson, other] = first?.ThemeInfo?.LessonsList ?? [];
  expect(lesson).toMatchObject({ IdLesson: 11, Percent: 50, Assign: true });
  expect(lesson?.LessonInfo).toEqual({ totalActInLesson: 3, totalStarUserInLesson: 5, totalhasPlayInLesson: 2 });
  expect(lesson?.activities.map(({ IdActivity, StarPoint, hasPlay }) => [IdActivity, StarPoint, hasPlay])).toEqual([
    [111, 2, true],
    [112, 0, false],
    [113, 3, true],
  ]);
  // The only result for activity 121 belongs to book 5, so this lesson counts as unplayed.
  expect(other).toMatchObject({ IdLesson: 12, Percent: null, LessonInfo: { totalhasPlayInLesson: 0 } });
  expect(second?.ThemeInfo?.LessonsList).toHaveLength(1);
  // A theme without lessons still gets zeros and an empty list, not a missing `ThemeInfo`.
  expect(third?.ThemeInfo).toEqual({ totalAct: 0, totalStarUser: 0, totalhasPlay: 0, LessonsList: [] });
});

test('a content app counts visited lessons, never more than it has', async () => {
  const themes = await buildThemeTree(await readThemes(101), app, true);
  // Theme 1 has three visits but two lessons, so it stops at 2 of 2. The totals are lessons here,
  // not activities.
  expect(themes.map(({ ThemeInfo }) => [ThemeInfo?.totalhasPlay, ThemeInfo?.totalAct])).toEqual([
    [2, 2],
    [0, 1],
    [0, 0],
  ]);
});
