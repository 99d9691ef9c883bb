/*
 * Sets up the tables for saved words and folders, and clears out saved words that a new package
 * has no entry for. Creating can be repeated, since tables that exist are left alone. The clearing
 * reads `EnglishOrder`, so the new package has to be in place before it runs.
 */
import type { DatabaseFolder, Statement } from '@/platform';
import { foldings } from '../package/order';

/** The words and folders that a user saved. Times are milliseconds since 1970. */
export const createOwnTables: Statement[] = [
  `CREATE TABLE IF NOT EXISTS FavoritesSchema (
    id INTEGER PRIMARY KEY, word TEXT NOT NULL, word_class TEXT NOT NULL, topic_id INTEGER NOT NULL,
    created_time INTEGER NOT NULL, audio TEXT NOT NULL DEFAULT '', UNIQUE (word, word_class))`,
  `CREATE TABLE IF NOT EXISTS FavoriteTopicsSchema (
    id INTEGER PRIMARY KEY, name TEXT NOT NULL, created_time INTEGER NOT NULL, parent_id INTEGER NOT NULL)`,
].map((sql) => ({ sql }));

/** After an update: those that the new package doesn't have. */
export async function removeLostWords({ run, transaction }: DatabaseFolder): Promise<void> {
  const { rows } = await run<{ id: number; word: string; word_class: string }>(
    'SELECT id, word, word_class FROM FavoritesSchema',
  );
  // The foldings are worked out here and not in SQL, hence a statement with its own list for each
  // word. The fold only narrows the search; spelling and class must match exactly, with a missing
  // class counting as ''.
  const sql = `DELETE FROM FavoritesSchema WHERE id = ? AND NOT EXISTS
    (SELECT 1 FROM EnglishOrder
      WHERE fold IN (SELECT value FROM json_each(?)) AND head_word = ? AND ifnull(word_class, '') = ?)`;
  // All in one transaction, so a failure halfway doesn't leave the list partly cleared.
  await transaction(
    rows.map(({ id, word, word_class }) => ({ sql, parameters: [id, JSON.stringify(foldings(word)), word, word_class] })),
  );
}
