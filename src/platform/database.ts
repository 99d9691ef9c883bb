import { DatabaseError, type Parameter, type Result, type SqlValue, type Statement, type Trouble } from './databaseEngine';
import { startDatabaseWorker } from './databaseProcess';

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

/**
 * Opens a database file of the app, which lives as long as the app is installed.
 * One tab can hold it at a time, so the app claims its tab first.
 * `prefilled` is the address of the file that a first start begins with.
 */
export async function openDatabase(name: string, options: { prefilled?: string } = {}): Promise<Database> {
  try {
    const { execute, close } = import.meta.env.SSR ? await openForTests() : await openInWorker(name, options.prefilled);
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

async function openInWorker(name: string, prefilled?: string): Promise<{ execute: Execute; close(): void }> {
  const { ask, stop } = startDatabaseWorker();
  try {
    await ask('open', name, prefilled && new URL(prefilled, document.baseURI).href);
  } catch (error) {
    stop();
    throw error;
  }
  return { execute: (statements) => ask('execute', statements), close: stop };
}
