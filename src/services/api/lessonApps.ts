import {
  AppGlobals,
  type ContentActivity,
  type ContentLesson,
  type ContentTheme,
  type LevelContent,
  type ThemeContent,
} from '@/core';
import { files, logger } from '@/platform';
import { DatabaseService } from '../DatabaseService';
import { NetworkStatus } from '../NetworkStatus';
import { insertRows, type NewRow } from '../rows';
import { below } from './packages';
import { operation, request } from './request';
import { soundBy } from './soundRecords';

/** The structure of lesson apps: themes, lessons and activities, kept so that the app can list them without network. */

/** What names the opened app in the tables. */
function openedApp() {
  const { AppInfo, IdApplicationMg, IdLevel } = AppGlobals.config;
  const IdBook = AppInfo?.IdBook;
  if (!IdBook || !IdLevel) throw new Error('No lesson app is open.');
  return { IdApplicationMg: IdApplicationMg ?? null, IdLevel, IdBook };
}

type OpenedApp = ReturnType<typeof openedApp>;

const { soundRecords } = soundBy([], []);

/**
 * Those of the named lists that an answer has, each without the records that can't be told apart. Throws when it is no record,
 * or has something else where a list belongs: that is no answer to store.
 */
function readLists<Name extends keyof LevelContent>(answer: unknown, names: readonly Name[]): Partial<Pick<LevelContent, Name>> {
  if (typeof answer !== 'object' || !answer) throw new Error('The answer is no record.');
  const lists = answer as Partial<LevelContent>;
  const given = names.filter((name) => lists[name] != null);
  const broken = given.find((name) => !Array.isArray(lists[name]));
  if (broken) throw new Error(`"${broken}" of the answer is no list.`);
  return Object.fromEntries(given.map((name) => [name, soundRecords(lists[name] as object[])])) as Partial<LevelContent>;
}

const lessonRow = (app: OpenedApp, lesson: ContentLesson): NewRow => ({
  IdLesson: lesson.Id,
  Name: lesson.Name,
  IdLevel: lesson.IdLevel ?? app.IdLevel,
  IdTheme: lesson.IdTheme,
  FolderName: lesson.FolderName,
  Priority: lesson.Priority,
  IdApplicationMg: app.IdApplicationMg,
  IdBook: app.IdBook,
});

const activityRow = (app: OpenedApp, activity: ContentActivity): NewRow => ({
  IdActivity: activity.Id,
  Name: activity.Name,
  IdLevel: activity.IdLevel ?? app.IdLevel,
  IdTheme: activity.IdTheme,
  IdLesson: activity.IdLesson,
  FolderName: activity.FolderName,
  ImageName: activity.ImageName,
  Priority: activity.Priority,
  IdApplicationMg: app.IdApplicationMg,
  IdBook: app.IdBook,
});

const themeRow = (app: OpenedApp, theme: ContentTheme): NewRow => ({
  IdTheme: theme.Id,
  FolderName: theme.FolderName,
  Priority: theme.Priority,
  Name: theme.Name,
  Title: theme.Title,
  Version: 0,
  HasData: 2,
  ...app,
});

/** A slide is played like any other activity. */
const insertStructure = (app: OpenedApp, { Lessons, Activities, Slides }: Partial<ThemeContent>) => [
  ...insertRows(
    'MaterialLesson',
    (Lessons ?? []).map((lesson) => lessonRow(app, lesson)),
  ),
  ...insertRows(
    'MaterialActivity',
    [...(Activities ?? []), ...(Slides ?? [])].map((activity) => activityRow(app, activity)),
  ),
];

/** Asks for the structure of the opened app, which `GetDataInit` stores. */
export const askForStructure = (): Promise<unknown> =>
  request({ server: 'content', path: `api/getdata/${openedApp().IdLevel}`, headers: 'B' });

/**
 * Loads the structure of the opened app, or takes the answer that was asked for before. Answers 2 without network and 1 when it
 * is stored. Unlike other operations it lets a failure reach its caller; what was stored before is then still there.
 */
export async function GetDataInit(asked?: Promise<unknown>): Promise<1 | 2> {
  let early = asked;
  // What has failed by the time that the network is known is asked for again; a silent server would take twice as long.
  asked?.catch(() => {
    early = undefined;
  });
  const { isConnected } = await NetworkStatus.getNetInfoCustom();
  if (!isConnected) return 2;

  const app = openedApp();
  const answer = (await early) ?? (await askForStructure());
  const content = readLists(answer, ['Lessons', 'Activities', 'Slides', 'Themes']);
  if (Object.keys(content).length === 0) throw new Error('The answer holds no content.');

  const { Themes } = content;
  await DatabaseService.transaction([
    { sql: 'DELETE FROM MaterialLesson WHERE IdBook = ?', parameters: [app.IdBook] },
    { sql: 'DELETE FROM MaterialActivity WHERE IdBook = ?', parameters: [app.IdBook] },
    ...insertStructure(app, content),
    ...(Themes?.length
      ? [
          { sql: 'DELETE FROM MaterialTheme WHERE IdBook = ?', parameters: [app.IdBook] },
          ...insertRows(
            'MaterialTheme',
            Themes.map((theme) => themeRow(app, theme)),
          ),
        ]
      : []),
  ]);
  return 1;
}

/** Activities are played from the content server: a copy unpacked in earlier times only takes up room. */
async function removeThemeFolder(book: number, folder: string | null): Promise<void> {
  if (!folder) return;
  try {
    await files.remove(below(`html/App/${book}`, folder));
  } catch (error) {
    logger.warn('The old folder of a theme stays:', error);
  }
}

/**
 * Loads one theme of the opened app. Answers 1 when it is stored and marked ready, 0 when the server has no content for it.
 * A failed request and failed data steps reach the caller.
 */
export async function getDataTheme(theme: { IdTheme: number; FolderName: string | null }): Promise<0 | 1> {
  const app = openedApp();
  const { IdTheme } = theme;
  const content = await request<ThemeContent | null>({ server: 'content', path: `api/getdatatheme/${IdTheme}`, headers: 'B' });
  if (!content || content.Version === 0) return 0;
  const lists = readLists(content, ['Lessons', 'Activities', 'Slides']);
  if (typeof content.Version !== 'number') throw new Error('The answer has no version.');

  const key = 'IdTheme = ? AND IdApplicationMg IS ? AND IdLevel = ? AND IdBook = ?';
  const parameters = [IdTheme, app.IdApplicationMg, app.IdLevel, app.IdBook];
  const [known] = await DatabaseService.GetDataByQuery(`SELECT Id FROM MaterialTheme WHERE ${key}`, parameters);
  await DatabaseService.transaction([
    { sql: `DELETE FROM MaterialLesson WHERE ${key}`, parameters },
    { sql: `DELETE FROM MaterialActivity WHERE ${key}`, parameters },
    ...(known
      ? [{ sql: `UPDATE MaterialTheme SET HasData = 2 WHERE ${key}`, parameters }]
      : insertRows('MaterialTheme', [{ IdTheme, Version: 0, HasData: 2, ...app }])),
    ...insertStructure(app, lists),
  ]);
  void removeThemeFolder(app.IdBook, theme.FolderName);

  try {
    await DatabaseService.UpdateDataByQuery(`UPDATE MaterialTheme SET HasData = 1, Version = ? WHERE ${key}`, [
      content.Version,
      ...parameters,
    ]);
    return 1;
  } catch (error) {
    logger.error('Error in function ApiService.getDataTheme: ', error);
    return 0;
  }
}

/** Answers those of the themes that have a newer version on the server. */
export const CheckUpdateTheme = operation(
  'CheckUpdateTheme',
  null,
  async (themes: readonly { IdTheme: number; Version: number }[]) => {
    if (themes.length === 0) return undefined;
    return request<{ Id: number }[]>({
      server: 'content',
      method: 'POST',
      path: 'api/checkupdatetheme',
      headers: 'FB',
      body: themes.map(({ IdTheme, Version }) => ({ IdTheme, Version })),
    });
  },
);
