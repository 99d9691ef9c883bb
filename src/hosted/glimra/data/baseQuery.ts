/*
 * Builds the SQL for the device's catalogue and runs it over the shared connection. Records of the
 * server are mapped to column values, and insert and update make their statements from the keys of
 * those objects, so the keys must be column names. Images, Dictionary and Game rows carry marks:
 * Status tells whether the last write was an insert or an update, and StatusDown starts at 0 with
 * it and becomes 1 through updateStatusDown. The queries for pending work select by these marks
 * and by Deleted.
 */
import type { BookRecord, GameRecord, ImagesRecord, ScoreRecord } from '../apis';
import { constant } from '../constant';
import { run } from './catalogue';

/** Tables that follow the server. */
export type Table = 'Images' | 'Dictionary' | 'Game';

/**
 * Table is no column: the queries add it as a constant, so a row still tells where it came from.
 */
interface Changed {
  Id: number;
  Table: Table;
  Deleted: number;
}

/**
 * A score kept together with the form text to send. Id is not given on insertion but left to the
 * database.
 */
export interface WaitingScore extends ScoreRecord {
  Id: number;
  strSendScore: string;
}

type Values = Record<string, string | number>;

/** An entry that is there already stays as it is. */
const insert = (table: string, values: Values) => {
  // Keys and values come in the same order, so each place meets its value: { Id: 3, Version: 2 }
  // gives (Id, Version) VALUES (?, ?) with [3, 2]. Only values are bound; the names become part of
  // the statement and must come from code.
  const names = Object.keys(values);
  const places = names.map(() => '?').join(', ');
  return run(`INSERT OR IGNORE INTO ${table} (${names.join(', ')}) VALUES (${places})`, Object.values(values));
};

/**
 * SET stands before WHERE, so the values are bound before the key. Score 50 for game 4, level 2
 * gives SET Score = ? WHERE IdGame = ? AND IdLevel = ? with [50, 4, 2]. Where no row matches,
 * nothing changes and nothing fails.
 */
const update = (table: string, values: Values, key: Values) => {
  const each = (part: Values, between: string) =>
    Object.keys(part)
      .map((name) => `${name} = ?`)
      .join(between);
  return run(`UPDATE ${table} SET ${each(values, ', ')} WHERE ${each(key, ' AND ')}`, [
    ...Object.values(values),
    ...Object.values(key),
  ]);
};

const byId = (table: string, id: number) => run<{ Id: number; Version: number }>(`SELECT * FROM ${table} WHERE Id = ?`, [id]);

const inserted = { StatusDown: 0, Status: 'INSERT' };
const updated = { StatusDown: 0, Status: 'UPDATE' };

/**
 * An images record has no Deleted of its own, so 0 is written; books and games take theirs from
 * the server.
 */
const imagesValues = ({ FolderName, SizeFolder, Version }: ImagesRecord) => ({ FolderName, SizeFolder, Version, Deleted: 0 });
const bookValues = ({ Name, FolderName, Url, Version, SizeFolder, Deleted }: BookRecord) => ({
  Name: Name ?? '',
  FolderName,
  Url,
  Version,
  SizeFolder,
  Deleted,
});
/**
 * The one column named differently from the record: ImgName is stored as ImageName.
 */
const gameValues = (record: GameRecord) => ({ ...bookValues(record), ImageName: record.ImgName });

/** Everything that is asked of the catalogue on this device. */
export const baseQuery = {
  getVersionIndentities: (id: number) => byId('VersionIndentities', id),
  insertVersionIndentities: (Id: number, Version: number, StatusDown: number) =>
    insert('VersionIndentities', { Id, Version, StatusDown }),
  updateVersionIndentities: (Id: number, Version: number) => update('VersionIndentities', { Version, StatusDown: 0 }, { Id }),

  getImages: (id: number) => byId('Images', id),
  insertImages: (record: ImagesRecord) => insert('Images', { Id: record.Id, ...imagesValues(record), ...inserted }),
  updateImages: (record: ImagesRecord) => update('Images', { ...imagesValues(record), ...updated }, { Id: record.Id }),

  getDictionaries: ({ Id }: BookRecord) => byId('Dictionary', Id),
  insertDictionaries: (record: BookRecord) => insert('Dictionary', { Id: record.Id, ...bookValues(record), ...inserted }),
  updateDictionaries: (record: BookRecord) => update('Dictionary', { ...bookValues(record), ...updated }, { Id: record.Id }),

  getGames: ({ Id }: GameRecord) => byId('Game', Id),
  insertGames: (record: GameRecord) => insert('Game', { Id: record.Id, ...gameValues(record), ...inserted }),
  updateGames: (record: GameRecord) => update('Game', { ...gameValues(record), ...updated }, { Id: record.Id }),

  getHighScore: (idGame: number, idLevel: number) =>
    run<ScoreRecord & Values>('SELECT * FROM HighScore WHERE IdGame = ? AND IdLevel = ?', [idGame, idLevel]),
  insertHighScore: (IdGame: number, IdLevel: number, Score: number) => insert('HighScore', { IdGame, IdLevel, Score }),
  updateHighScore: (IdGame: number, IdLevel: number, Score: number) => update('HighScore', { Score }, { IdGame, IdLevel }),
  // Looks first, because an insert skips an existing row and an update does nothing without one.
  // The score is not compared with the old one: 80 followed by 50 leaves 50, so the caller decides
  // what counts as higher.
  async addHighScore(idGame: number, idLevel: number, score: number): Promise<true> {
    const isThere = (await baseQuery.getHighScore(idGame, idLevel)).length > 0;
    await (isThere ? baseQuery.updateHighScore : baseQuery.insertHighScore)(idGame, idLevel, score);
    return true;
  },

  // Besides withdrawn entries this gives updated ones until updateStatusDown marks them with 1.
  getDeletedDictionary: () =>
    run<Changed>(`SELECT Id, 'Dictionary' AS "Table", Deleted FROM Dictionary
      WHERE Deleted = 1 OR (Status = 'UPDATE' AND StatusDown = 0)`),
  getDeletedGames: () => run<Changed>(`SELECT Id, 'Game' AS "Table", Deleted FROM Game WHERE Deleted = 1 OR Status = 'UPDATE'`),
  deleted: (table: Table, id: number) => run(`DELETE FROM ${table} WHERE Id = ?`, [id]),

  // The table's name is needed twice, as text after FROM and as the bound value of the Table
  // column. That place comes first in the statement, hence the order of the parameters.
  getTotalDownload: (status: 'INSERT' | 'UPDATE', table: Table) =>
    run<{ Id: number; FolderName: string; SizeFolder: number; StatusDown: number; Status: string; Table: Table }>(
      `SELECT Id, FolderName, SizeFolder, StatusDown, Status, ? AS "Table" FROM ${table}
        WHERE StatusDown IN (0, 1) AND Status = ? AND Deleted = 0`,
      [table, status],
    ),
  /** True for a row that is gone, or withdrawn. */
  getStatusDown: async (id: number, table: Table) =>
    (await run(`SELECT Id FROM ${table} WHERE Id = ? AND Deleted = 0`, [id])).length === 0,
  // Withdrawn rows are left alone by the key. True comes back even if no row matched.
  async updateStatusDown(id: number, table: Table): Promise<true> {
    await update(table, { StatusDown: 1 }, { Id: id, Deleted: 0 });
    return true;
  },

  async getAllGame() {
    const games = await run<{ Id: number; Name: string; ImageName: string; Url: string }>(
      'SELECT Id, Name, ImageName, Url FROM Game WHERE Deleted = 0',
    );
    // The server takes the doubled slash.
    const folder = `${constant.URL_Glimra}/ImagesData/1/`;
    return games.map(({ ImageName, ...game }) => ({ ...game, UrlImage: `${folder}${ImageName}` }));
  },
  getAllDictionary: () => run<{ Id: number; Name: string }>('SELECT Id, Name FROM Dictionary WHERE Deleted = 0'),

  /** The start page below the content's address. Fails for a row that is gone, or withdrawn. */
  async getUrl(table: 'Dictionary' | 'Game', id: number): Promise<string> {
    const [row] = await run<{ Url: string }>(`SELECT Url FROM ${table} WHERE Deleted = 0 AND Id = ?`, [id]);
    if (!row) throw new Error(`${table} ${id} is gone.`);
    // Game 12 with the Url "index.html" gives "GameData/12/index.html".
    return `${table}Data/${id}/${row.Url}`;
  },

  async addSendScore(IdGame: number, IdLevel: number, Score: number, form: string): Promise<true> {
    await insert('SendScore', { IdGame, IdLevel, Score, strSendScore: form });
    return true;
  },
  // Oldest first, if ids grow with each insertion; reading removes nothing, so a row stays until
  // removeSendScore is called for it.
  getSendScores: () => run<WaitingScore>('SELECT * FROM SendScore ORDER BY Id'),
  removeSendScore: (id: number) => run('DELETE FROM SendScore WHERE Id = ?', [id]),
};
