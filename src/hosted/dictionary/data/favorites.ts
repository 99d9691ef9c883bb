/*
 * Keeps saved words and a tree of folders in two tables, and answers with promises. Reads turn the
 * stored milliseconds into dates, and writes put milliseconds back. A word without a class is
 * stored with '' and compared that way throughout, so that a plain `=` finds it again. Folders
 * point to their parent by id, which is why removing one has to walk down the tree first.
 */
import type { Statement } from '@/platform';
import { foldings } from '../package/order';
import type { FavoriteItem, FavoriteTopic, WordName } from '../records';
import type { DictionaryDatabase } from './database';

/**
 * The other columns are passed on as they are: 0 becomes the first moment of 1970.
 */
const withDate = <Row extends { created_time: number }>(row: Row) => ({ ...row, created_time: new Date(row.created_time) });

/** A folder with all that lie in it, however deep. */
const branch = `WITH RECURSIVE branch (id) AS (
  SELECT id FROM FavoriteTopicsSchema WHERE id = ? UNION
  SELECT inner.id FROM FavoriteTopicsSchema AS inner JOIN branch ON inner.parent_id = branch.id)`;

/**
 * Meant to stand inside the INSERT of `addWord`, whose numbered parameters it shares: ?1 is the
 * word, ?2 its class, ?5 the foldings as a JSON list. The fold narrows the search, then the exact
 * spelling and class decide. CROSS JOIN makes SQLite start from the few places found instead of
 * from all entries.
 */
const soundOfEntry = `SELECT audio FROM EnglishOrder AS place CROSS JOIN WordSchema AS entry ON entry.id = place.id
  WHERE place.fold IN (SELECT value FROM json_each(?5)) AND place.head_word = ?1 AND ifnull(place.word_class, '') = ?2 LIMIT 1`;

/** Saved words and their folders. What fails leaves everything as it was. */
export function makeFavorites({ read, write }: Pick<DictionaryDatabase, 'read' | 'write'>) {
  // The condition becomes part of the SQL, so it has to be fixed text; values belong in
  // `parameters`.
  const readTopics = async (condition = '', parameters: Statement['parameters'] = []): Promise<FavoriteTopic[]> => {
    type Stored = Omit<FavoriteTopic, 'created_time'> & { created_time: number };
    const rows = await read<Stored>(
      `SELECT id, name, created_time, parent_id FROM FavoriteTopicsSchema ${condition}`,
      parameters,
    );
    return rows.map(withDate);
  };

  return {
    topics: () => readTopics(),
    // Only the folders directly inside the parent, not those further down.
    topicsIn: (parent: number) => readTopics('WHERE parent_id = ?', [parent]),

    async wordsIn(topic: number): Promise<FavoriteItem[]> {
      type Stored = Omit<FavoriteItem, 'created_time'> & { created_time: number };
      // The column is renamed so that a row can be used wherever a `WordName` is asked for.
      const sql = 'SELECT id, word AS head_word, word_class, created_time, audio FROM FavoritesSchema WHERE topic_id = ?';
      return (await read<Stored>(sql, [topic])).map(withDate);
    },

    // Compares exactly, and only within one parent: beside "Verbs" the name "verbs" is free, and
    // so is "Verbs" in another folder. The table itself puts no constraint on names.
    async isNameFree(name: string, parent: number): Promise<boolean> {
      const sql = 'SELECT 1 FROM FavoriteTopicsSchema WHERE parent_id = ? AND name = ? LIMIT 1';
      return (await read(sql, [parent, name])).length === 0;
    },

    async addTopic(name: string, parent_id: number): Promise<FavoriteTopic> {
      // Taken once, so that the folder handed back carries the very time that is stored.
      const created_time = new Date();
      const sql = 'INSERT INTO FavoriteTopicsSchema (name, created_time, parent_id) VALUES (?, ?, ?)';
      const id = await write({ sql, parameters: [name, created_time.getTime(), parent_id] });
      return { id, name, created_time, parent_id };
    },

    rename: (id: number, name: string) =>
      write({ sql: 'UPDATE FavoriteTopicsSchema SET name = ? WHERE id = ?', parameters: [name, id] }),

    // The words have to go first: both statements find the branch through the folders, so once
    // those are deleted there would be nothing left to lead to the words. If folder 1 holds 2 and
    // 2 holds 3, removing 1 clears all three. UNION drops ids that were found before, which also
    // ends the walk if folders should form a ring.
    removeTopic: (id: number) =>
      write(
        { sql: `${branch} DELETE FROM FavoritesSchema WHERE topic_id IN branch`, parameters: [id] },
        { sql: `${branch} DELETE FROM FavoriteTopicsSchema WHERE id IN branch`, parameters: [id] },
      ),

    /** One that is saved already stays in its folder. Its sound is that of its entry, if it has one. */
    addWord: ({ head_word, word_class }: WordName, topic: number, withSound = false) =>
      write({
        sql: `INSERT OR IGNORE INTO FavoritesSchema (word, word_class, topic_id, created_time, audio)
          VALUES (?1, ?2, ?3, ?4, ${withSound ? `ifnull((${soundOfEntry}), '')` : "''"})`,
        parameters: [head_word, word_class || '', topic, Date.now(), ...(withSound ? [JSON.stringify(foldings(head_word))] : [])],
      }),

    removeWord: ({ head_word, word_class }: WordName) =>
      write({ sql: 'DELETE FROM FavoritesSchema WHERE word = ? AND word_class = ?', parameters: [head_word, word_class || ''] }),

    moveWord: (id: number, topic: number) =>
      write({ sql: 'UPDATE FavoritesSchema SET topic_id = ? WHERE id = ?', parameters: [topic, id] }),

    /** Which of these are saved. */
    async marked<Word extends WordName>(words: Word[]): Promise<(Word & { favorite?: true })[]> {
      // One query for all saved words, then a look into a set for each given word, however long
      // the list is.
      const rows = await read<{ word: string; word_class: string }>('SELECT word, word_class FROM FavoritesSchema');
      // The line break keeps word and class apart; without it "ab" with "c" would equal "a" with
      // "bc".
      const saved = new Set(rows.map(({ word, word_class }) => `${word}\n${word_class}`));
      // Order and length stay the same, and words that aren't saved are handed back as the same
      // objects.
      return words.map((word) =>
        saved.has(`${word.head_word}\n${word.word_class || ''}`) ? { ...word, favorite: true as const } : word,
      );
    },
  };
}
