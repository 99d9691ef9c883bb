import {
  DatabaseError,
  lookForFiles,
  type Parameter,
  type Result,
  type SqlValue,
  type Statement,
  type Trouble,
} from './databaseEngine';
import { startDatabaseWorker } from './databaseProcess';
import type { Renewal } from './databaseRenewal';

export type { Renewal };
export { DatabaseError, type Parameter, type Result, type SqlValue, type Statement, type Trouble };

/** One connection; statements run one at a time, in the order in which they were issued. */
export interface Database {
  run<Row = Record<string, SqlValue>>(sql: string, parameters?: readonly Parameter[]): Promise<Result<Row>>;
  /** All statements take effect, or none. Nobody else's statement runs between them. */
  transaction(statements: readonly Statement[]): Promise<Result[]>;
  close(): void;
}

type Execute = (statements: readonly Statement[]) => Promise<Result[]>;

const listeners = new Set<(error: DatabaseError) => void>();
let trouble: DatabaseError | null = null;

/** Tells of each new trouble that concerns the whole database; one from before is told at once. */
export function onDatabaseTrouble(listener: (error: DatabaseError) => void): () => void {
  listeners.add(listener);
  if (trouble) listener(trouble);
  return () => listeners.delete(listener);
}

function report(error: unknown): void {
  if (!(error instanceof DatabaseError) || !error.trouble || error.trouble === trouble?.trouble) return;
  trouble = error;
  for (const listener of listeners) listener(error);
}

interface Options {
  /** The address of the file that a first start begins with. */
  prefilled?: string;
  /** What a new file gets besides the rows that can still be read, when the old one is damaged. */
  renewal?: () => Renewal;
}

/**
 * Opens a database file of the app, which lives as long as the app is installed.
 * One tab can hold it at a time, so the app claims its tab first.
 */
export async function openDatabase(name: string, options: Options = {}): Promise<Database> {
  try {
    const { execute, close } = import.meta.env.SSR ? await openForTests() : await openInWorker(name, options);
    const watched: Execute = async (statements) => {
      try {
        return await execute(statements);
      } catch (error) {
        report(error);
        throw error;
      }
    };
    return {
      async run<Row>(sql: string, parameters?: readonly Parameter[]) {
        const [result] = await watched([{ sql, parameters }]);
        return result as Result<Row>;
      },
      transaction: watched,
      close,
    };
  } catch (error) {
    report(error);
    throw error;
  }
}

async function openForTests(): Promise<{ execute: Execute; close(): void }> {
  const { openInMemory } = await import('./databaseInMemory');
  const { execute, close } = await openInMemory();
  return { execute: async (statements) => execute(statements), close };
}

async function openInWorker(name: string, { prefilled, renewal }: Options): Promise<{ execute: Execute; close(): void }> {
  await lookForFiles();
  const { ask, stop } = startDatabaseWorker();
  let renewed: Promise<void> | undefined;
  /** A damaged page shows only when a statement meets it. What is damaged again after that waits for the next start. */
  const renew = async (error: unknown) => {
    if (!renewal || !(error instanceof DatabaseError) || error.trouble !== 'broken') throw error;
    renewed ??= ask('renew', renewal()).then(() => report(new DatabaseError('renewed')));
    await renewed;
  };
  try {
    await ask('open', name, prefilled && new URL(prefilled, document.baseURI).href).catch(renew);
  } catch (error) {
    stop();
    throw error;
  }
  return {
    async execute(statements) {
      try {
        return await ask('execute', statements);
      } catch (error) {
        await renew(error);
        return ask('execute', statements);
      }
    },
    close: stop,
  };
}
