/*
 * Holds each owner's library entries and chosen catalogue positions, with the rules for joining a
 * device's to an account's.
 */
import { kept, ownFirst } from './kept.ts';

export interface Position {
  IdGrade: number;
  IdSubject: number;
  IdSeries: number;
  IdSupplement: number;
}

type LibraryEntry = Position & { IdTheme: number };

export const library = {
  library: kept<LibraryEntry[]>(
    () => [{ IdGrade: 3, IdSubject: 1, IdSeries: 31, IdSupplement: 0, IdTheme: 116 }],
    (own, gathered) => {
      // Both sides begin with theme 116 of series 31, which therefore stays one entry after
      // joining.
      const isOwn = (entry: LibraryEntry) =>
        own.some((other) => other.IdTheme === entry.IdTheme && other.IdSeries === entry.IdSeries);
      return [...own, ...gathered.filter((entry) => !isOwn(entry))];
    },
  ),
  /** The catalogue position last chosen in the store (0) and in the library (1). */
  positions: kept<Record<string, Position>>(() => ({}), ownFirst),
};
