import { logger } from '@/platform';
import { ApiService, DatabaseService, isOnline, ownerKey, storedOwner } from '@/services';
import { type ProgressRule, type Sizes, UpdateReduxProcessApp } from './UpdateReduxProcessApp';

type Key = 'IdTheme' | 'IdLesson' | 'IdPage' | 'IdQuestion' | 'IdSlide' | 'IdClassCD';

/** What counts as one visit in each viewer, and how the app's progress is brought up to date after a new one. */
const viewers = {
  activityPlayer: { keys: ['IdTheme', 'IdLesson'], progress: 'visitedLessons' },
  lessonTab: { keys: ['IdTheme', 'IdLesson'], progress: 'lessonTab' },
  page: { keys: ['IdPage'], progress: null },
  question: { keys: ['IdQuestion'], progress: null },
  slide: { keys: ['IdTheme', 'IdLesson', 'IdSlide'], progress: null },
  track: { keys: ['IdClassCD'], progress: 'classCD' },
} as const satisfies Record<string, { keys: readonly Key[]; progress: ProgressRule | null }>;

export type VisitRule = keyof typeof viewers;
export type Visit<Rule extends VisitRule> = { IdBook: number } & Record<(typeof viewers)[Rule]['keys'][number], number | null>;

/** Sends the new visit, and counts it for the app's entry in the library, however slow the server is. */
async function report(IdBook: number, progress: ProgressRule | null, sizes: Sizes): Promise<void> {
  const sending = (await isOnline()) && ApiService.SendScoreApp();
  if (progress) await UpdateReduxProcessApp(IdBook, progress, sizes);
  await sending;
}

const fail = (error: unknown) => logger.error('Error in function SaveScore: ', error);

/**
 * Records once for each user that something was visited. Ends when the device has it: it is sent behind the pupil, also
 * when it can't be stored.
 * `sizes` says how much the app holds, where its progress is counted by that.
 */
export async function SaveScore<Rule extends VisitRule>(item: Visit<Rule>, rule: Rule, sizes: Sizes = {}): Promise<void> {
  try {
    const { keys, progress }: { keys: readonly Key[]; progress: ProgressRule | null } = viewers[rule];
    const owner = ownerKey(storedOwner());
    const columns = ['IdBook', ...keys, owner.column];
    const values = [item.IdBook, ...keys.map((key) => (item as Partial<Record<Key, number | null>>)[key] ?? null), owner.value];
    // One statement, so that two hasty visits leave one row.
    const { changes } = await DatabaseService.UpdateDataByQuery(
      `INSERT INTO AccountUsageHistory (${columns.join(', ')}, IsSend) SELECT ${columns.map(() => '?').join(', ')}, 0
       WHERE NOT EXISTS (SELECT 1 FROM AccountUsageHistory WHERE ${columns.map((column) => `${column} IS ?`).join(' AND ')})`,
      [...values, ...values],
    );
    if (changes > 0) report(item.IdBook, progress, sizes).catch(fail);
  } catch (error) {
    fail(error);
    void ApiService.SendUnstoredVisit(item);
  }
}
