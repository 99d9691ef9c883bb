import { appState, logger, onClosing, sleep } from '@/platform';
import { DatabaseService } from '@/services';
import { emptyDrawing, joinDrawings } from './drawing';
import { SaveQueue } from './saveQueue';
import type { ActivityKey, PenDrawing } from './types';

type ListName = 'LinesSinglePage' | 'LinesDoublePage' | 'LinesActivity';
type Lists = Partial<Record<ListName, readonly PenDrawing[]>>;

/** Where a drawing is kept: an entry of one of its owner's lists. */
export interface DrawingPlace {
  list: ListName;
  index: number;
}

/** A book, with its pages and its spreads, or one activity or slide. */
export type DrawingOwner = { IdBook: number } | ActivityKey;

const keysOf = (owner: DrawingOwner) =>
  Object.entries('IdActivity' in owner ? pickKeys(owner) : { IdBook: owner.IdBook }) as [column: string, value: number | null][];

const pickKeys = ({ IdBook, IdActivity, IdTheme, IdLesson }: ActivityKey) => ({
  IdBook,
  IdActivity: IdActivity ?? null,
  IdTheme: IdTheme ?? null,
  IdLesson: IdLesson ?? null,
});

const nameOf = (owner: DrawingOwner) => JSON.stringify(keysOf(owner));

/** IS, since an activity may have no theme or lesson. */
const conditionOf = (owner: DrawingOwner) =>
  keysOf(owner)
    .map(([column]) => `${column} IS ?`)
    .join(' AND ');

const texts = new WeakMap<object, string>();

/** Made once for each value, since a page with hundreds of strokes is written after every one of them. */
function textOf<Value extends object>(value: Value, write: (value: Value) => string = JSON.stringify): string {
  const text = texts.get(value) ?? write(value);
  texts.set(value, text);
  return text;
}

const writeDrawing = ({ listLine, listShape, listActionUndo, listActionRedo }: PenDrawing) =>
  `{"listLine":[${listLine.map((stroke) => textOf(stroke)).join()}],"listShape":${JSON.stringify(listShape)},` +
  `"listActionUndo":${JSON.stringify(listActionUndo)},"listActionRedo":${JSON.stringify(listActionRedo)}}`;

/** One transaction, so that two first saves can't both insert a row. */
function writeLists({ owner, lists }: { owner: DrawingOwner; lists: Lists }): Promise<unknown> {
  const keys = keysOf(owner);
  const texts = Object.entries(lists).map(
    ([column, list]) => [column, `[${list.map((drawing) => textOf(drawing, writeDrawing)).join()}]`] as const,
  );
  const keyValues = keys.map(([, value]) => value);
  const textValues = texts.map(([, text]) => text);
  const columns = [...keys, ...texts].map(([column]) => column);
  return DatabaseService.transaction([
    {
      sql: `UPDATE PenToolHistory SET ${texts.map(([column]) => `${column} = ?`).join(', ')} WHERE ${conditionOf(owner)}`,
      parameters: [...textValues, ...keyValues],
    },
    {
      sql: `INSERT INTO PenToolHistory (${columns.join(', ')}) SELECT ${columns.map(() => '?').join(', ')}
            WHERE NOT EXISTS (SELECT 1 FROM PenToolHistory WHERE ${conditionOf(owner)})`,
      parameters: [...keyValues, ...textValues, ...keyValues],
    },
  ]);
}

async function readLists(owner: DrawingOwner, names: readonly ListName[]): Promise<Lists> {
  const lists: Lists = {};
  for (const name of names) lists[name] = await readList(owner, name);
  return lists;
}

/** Every row of a book holds its pages: the first that can be read counts. */
async function readList(owner: DrawingOwner, name: ListName): Promise<readonly PenDrawing[] | undefined> {
  const [row] = await DatabaseService.GetDataByQuery<{ Id: number; text: string }>(
    `SELECT Id, ${name} AS text FROM PenToolHistory WHERE ${conditionOf(owner)} AND ${name} <> '' ORDER BY Id LIMIT 1`,
    keysOf(owner).map(([, value]) => value),
  );
  if (!row) return undefined;
  const list = parseDrawings(row.text);
  if (list) return list;
  await setAside(name, row.Id);
  logger.warn(`A stored drawing can't be read and was set aside: ${nameOf(owner)} ${name}`);
  return readList(owner, name);
}

function parseDrawings(text: string): PenDrawing[] | null {
  try {
    const list: PenDrawing[] = JSON.parse(text);
    const isWhole = list.every(({ listLine, listShape, listActionUndo, listActionRedo }) =>
      [listLine, listShape, listActionUndo, listActionRedo].every(Array.isArray),
    );
    return isWhole ? list : null;
  } catch {
    return null;
  }
}

/** Moves a text that can't be read to a row of its own, under a negative book where no viewer finds it, before anything is written over it. */
const setAside = (name: ListName, id: number): Promise<unknown> =>
  DatabaseService.transaction([
    {
      sql: `INSERT INTO PenToolHistory (IdBook, IdTheme, IdLesson, IdActivity, ${name})
            SELECT -1 - ifnull(IdBook, 0), IdTheme, IdLesson, IdActivity, ${name} FROM PenToolHistory WHERE Id = ?`,
      parameters: [id],
    },
    { sql: `UPDATE PenToolHistory SET ${name} = NULL WHERE Id = ?`, parameters: [id] },
  ]);

/** Somebody who draws quickly is written once a second: a full book is a megabyte each time. */
const writePause = 1000;

const saves = new SaveQueue(
  (state: Parameters<typeof writeLists>[0]) => writeLists(state).then(() => sleep(writePause)),
  (error) => logger.error('Error in function PenToolComponent.SavePenToolHistory:', error),
);

appState.subscribe((state) => {
  if (state === 'background') saves.flush();
});

onClosing(() => saves.flush());

const retryPauses = [1000, 3000, 10_000, 30_000];

/** One book can lie open twice: in a homework, and below it. */
const openHistories = new Set<DrawingHistory>();

/**
 * The drawings of one owner. They can be changed before they have been read: what is drawn meanwhile is laid over
 * the stored drawing, and nothing is written until the stored one is known.
 * What another open layer has drawn for the same owner shows here too, and isn't written over.
 */
export class DrawingHistory {
  private isRead = false;
  private reading: Promise<void> | null = null;
  private failures = 0;

  /**
   * `lists` are the lists that the owner has, as they stand without a stored row. `onChange` is told when they are read, and
   * when another layer changes them.
   */
  constructor(
    readonly owner: DrawingOwner,
    private lists: Lists,
    private readonly onChange: () => void,
  ) {
    openHistories.add(this);
  }

  /** Its layer shows it no more. */
  close(): void {
    openHistories.delete(this);
  }

  isOf(owner: DrawingOwner): boolean {
    return nameOf(this.owner) === nameOf(owner);
  }

  at({ list, index }: DrawingPlace): PenDrawing {
    return this.lists[list]?.[index] ?? emptyDrawing;
  }

  /** The drawing is written with the next `save`. */
  put({ list, index }: DrawingPlace, drawing: PenDrawing): void {
    const drawings = [...(this.lists[list] ?? [])];
    // The book may have gained pages since its drawings were stored.
    while (drawings.length < index) drawings.push(emptyDrawing);
    drawings[index] = drawing;
    this.lists = { ...this.lists, [list]: drawings };
  }

  /** Ends when the drawings are written. Before they could be read it tries that again instead. */
  save(): Promise<void> {
    if (!this.isRead) return this.read();
    for (const other of openHistories) if (other !== this && other.isOf(this.owner)) other.take(this.lists);
    return saves.save(nameOf(this.owner), { owner: this.owner, lists: this.lists });
  }

  /** One that isn't read yet finds them where it reads. */
  private take(lists: Lists): void {
    if (!this.isRead) return;
    this.lists = lists;
    this.onChange();
  }

  /** Ends after the first try; further ones follow by themselves. */
  read(): Promise<void> {
    if (this.isRead) return Promise.resolve();
    this.reading ??= this.tryToRead().finally(() => {
      this.reading = null;
    });
    return this.reading;
  }

  private async tryToRead(): Promise<void> {
    const names = Object.keys(this.lists) as ListName[];
    try {
      const read = await readLists(this.owner, names);
      // Another layer may have drawn meanwhile.
      const stored = saves.newest(nameOf(this.owner))?.lists ?? read;
      const drawn = this.lists;
      this.isRead = true;
      this.lists = Object.fromEntries(names.map((name) => [name, joinLists(stored[name], drawn[name] ?? [])]));
      if (Object.values(drawn).some((list) => list.some((drawing) => drawing !== emptyDrawing))) void this.save();
      this.onChange();
    } catch (error) {
      logger.error('Error in function PenTool.componentDidMount: ', error);
      const pause = retryPauses[this.failures++];
      if (pause) setTimeout(() => this.read(), pause);
    }
  }
}

/** A stored list keeps its length, unless something was drawn beyond its end. */
function joinLists(stored: readonly PenDrawing[] | undefined, drawn: readonly PenDrawing[]): readonly PenDrawing[] {
  if (!stored) return drawn;
  const last = drawn.findLastIndex((drawing) => drawing !== emptyDrawing);
  return Array.from({ length: Math.max(stored.length, last + 1) }, (_, index) =>
    joinDrawings(stored[index] ?? emptyDrawing, drawn[index] ?? emptyDrawing),
  );
}
