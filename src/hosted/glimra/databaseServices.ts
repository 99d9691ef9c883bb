import { keyValue, logger } from '@/platform';
import { briefly, listOf } from '@/services';
import { apis, type BookRecord, type GameRecord, type ImagesRecord, type ScoreRecord, type VersionRecord } from './apis';
import { baseQuery, type Table } from './data/baseQuery';
import { parseJson } from './functions';
import { sendWaiting, takeScore } from './scores';

/** The content-status step has acknowledged every changed row. */
const downloadSuccess = {
  get: () => parseJson(keyValue.get('downloadsuccess')) === true,
  set: (isDone: boolean) => keyValue.set('downloadsuccess', JSON.stringify(isDone)),
};

const isRecord = <Row extends { Id: number }>(answer: unknown): answer is Row =>
  typeof answer === 'object' && answer !== null && 'Id' in answer;

/** The server's version, if the lists on the device belong to another one. */
async function findNewVersion(): Promise<VersionRecord | null> {
  const answer = await apis.getVersion();
  if (!isRecord<VersionRecord>(answer) || !('Version' in answer)) return null;
  try {
    const [stored] = await baseQuery.getVersionIndentities(answer.Id);
    return Number(stored?.Version ?? Number.NaN) === Number(answer.Version) ? null : answer;
  } catch (error) {
    logger.error('Error in addDB: ', error);
    return null;
  }
}

/** Stored only when every list is in, so that the next start asks again for what failed. */
async function storeVersion({ Id, Version }: VersionRecord): Promise<void> {
  await baseQuery.insertVersionIndentities(Id, Version, 0);
  await baseQuery.updateVersionIndentities(Id, Version);
}

interface Operations<Row> {
  find(record: Row): Promise<{ Version: number }[]>;
  insert(record: Row): Promise<unknown>;
  update(record: Row): Promise<unknown>;
}

/** What the server withdrew before the device had it is left out. Only a changed row asks for the content-status step. */
async function takeRecord<Row extends VersionRecord>(
  record: Row,
  { find, insert, update }: Operations<Row>,
  isWithdrawn = false,
): Promise<void> {
  const [stored] = await find(record);
  if (stored ? stored.Version === record.Version : isWithdrawn) return;
  downloadSuccess.set(false);
  await (stored ? update : insert)(record);
}

const takeList = <Row extends BookRecord>(records: Row[], operations: Operations<Row>) =>
  Promise.all(listOf(records).map((record) => takeRecord(record, operations, record.Deleted !== 0)));

const images: Operations<ImagesRecord> = {
  find: ({ Id }) => baseQuery.getImages(Id),
  insert: baseQuery.insertImages,
  update: baseQuery.updateImages,
};
const books: Operations<BookRecord> = {
  find: baseQuery.getDictionaries,
  insert: baseQuery.insertDictionaries,
  update: baseQuery.updateDictionaries,
};
const games: Operations<GameRecord> = { find: baseQuery.getGames, insert: baseQuery.insertGames, update: baseQuery.updateGames };

async function takeHighScores(): Promise<void> {
  await briefly(sendWaiting());
  const waiting = await baseQuery.getSendScores();
  const scores = await apis.getHighScore();
  if (scores === undefined) throw new Error('The high scores did not come.');
  for (const record of listOf(scores as ScoreRecord[])) {
    const isAhead = waiting.some(({ IdGame, IdLevel }) => IdGame === record.IdGame && IdLevel === record.IdLevel);
    takeScore(record, isAhead).catch((error) => logger.warn('High score:', error));
  }
}

/** Brings the lists of this device up to the server's. Answers whether all have come: without the games the app can go on. */
async function synchronise(): Promise<boolean> {
  const pack = await apis.getImages();
  if (!isRecord<ImagesRecord>(pack)) throw new Error('The picture pack did not come.');
  await takeRecord(pack, images);

  const bookList = await apis.getDictionary();
  if (!Array.isArray(bookList)) throw new Error('The books did not come.');
  await takeList(bookList as BookRecord[], books);

  const gameList = await apis.getGame();
  if (Array.isArray(gameList)) await takeList(gameList as GameRecord[], games);

  await takeHighScores();
  return Array.isArray(gameList);
}

/**
 * Follows the server's catalogue. Answers whether the content-status step must run; fails when a list doesn't come. At a
 * second try the app goes on with the lists that it has.
 */
async function addDB({ isSecondTry = false } = {}): Promise<boolean> {
  sendWaiting().catch((error) => logger.warn('Waiting scores:', error));
  const version = await findNewVersion();
  if (version) {
    try {
      if (await synchronise()) await storeVersion(version);
    } catch (error) {
      logger.error('Error in addDB: ', error);
      if (!isSecondTry) throw error;
    }
  }
  return !downloadSuccess.get();
}

/** The content-status step: removes what the server withdrew, and marks the changed rows as seen. */
async function acknowledge(): Promise<void> {
  const changed = [...(await baseQuery.getDeletedDictionary()), ...(await baseQuery.getDeletedGames())];
  for (const { Table, Id, Deleted } of changed) if (Deleted === 1) await baseQuery.deleted(Table, Id);

  for (const status of ['INSERT', 'UPDATE'] as const) {
    const tables: Table[] = ['Dictionary', 'Images', 'Game'];
    const rows = (await Promise.all(tables.map((table) => baseQuery.getTotalDownload(status, table)))).flat();
    for (const { Id, Table } of rows) {
      if (!(await baseQuery.getStatusDown(Id, Table))) await baseQuery.updateStatusDown(Id, Table);
    }
    if (rows.length > 0) downloadSuccess.set(true);
  }
}

export const databaseServices = { addDB, acknowledge };
