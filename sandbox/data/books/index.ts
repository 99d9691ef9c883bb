import { appById } from '../apps/index.ts';
import { ketTests, quickTests } from './ketTests.ts';
import type { LeveledBook } from './kit.ts';
import { numberBook } from './numberBook.ts';
import { numberFun } from './numberFun.ts';
import { phonics } from './phonics.ts';
import { reader } from './reader.ts';
import { slideBook } from './slideBook.ts';
import { studentBook } from './studentBook.ts';
import { workbook } from './workbook.ts';

/** Books that a content server keeps by their level, by the app's id. */
export const leveledBooks: Record<number, LeveledBook> = {
  104: slideBook,
  105: workbook,
  106: studentBook,
  109: numberFun,
  110: reader,
  111: ketTests(),
  113: phonics,
  806: numberBook,
  811: quickTests(),
};

const kinds: Record<number, string> = { 5: 'MEV', 6: 'EWB', 7: 'ESB', 10: 'PPT' };

/** Where the files of a book lie; those of content apps lie elsewhere. */
export const bookFolder = (app: number): string => `${kinds[appById(app)?.type ?? 0]}/App${app}`;
