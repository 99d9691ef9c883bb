import { type DataApp, type DataSeriesHistory, Tab, type TypeScreen } from '@/core';
import { ApiService, DatabaseService, watchOwner } from '@/services';

/** A position of four zeros is none. */
const isChosen = (position: Partial<DataSeriesHistory> | null | undefined): position is DataSeriesHistory =>
  !!position && !!(position.IdGrade || position.IdSubject || position.IdSeries || position.IdSupplement);

export const isSamePosition = (one: DataSeriesHistory, other: DataSeriesHistory): boolean =>
  (['IdGrade', 'IdSubject', 'IdSeries', 'IdSupplement'] as const).every((id) => (one[id] || 0) === (other[id] || 0));

/** Keeps the library's position on the device, for the time without network. */
export async function keepPosition(position: DataSeriesHistory | null): Promise<void> {
  const { IdGrade, IdSubject, IdSeries, IdSupplement } = position ?? {};
  await DatabaseService.UpdateDataByQuery('UPDATE GeneralInfo SET IdGrade = ?, IdSubject = ?, IdSeries = ?, IdSupplement = ?', [
    IdGrade || 0,
    IdSubject || 0,
    IdSeries || 0,
    IdSupplement || 0,
  ]);
}

async function keptPosition(): Promise<DataSeriesHistory | null> {
  const [row] = await DatabaseService.GetDataByQuery<DataSeriesHistory>(
    'SELECT IdGrade, IdSubject, IdSeries, IdSupplement FROM GeneralInfo LIMIT 1',
  );
  return isChosen(row) ? row : null;
}

/** Where the library opens without network when its user has never chosen a place for it: at the app that was added. */
export async function suggestPosition({ IdGrade, IdSubject, IdSeries, IdSupplement }: Partial<DataApp>): Promise<void> {
  if (await keptPosition()) return;
  await keepPosition({
    IdGrade: IdGrade ?? 0,
    IdSubject: IdSubject ?? 0,
    IdSeries: IdSeries ?? 0,
    IdSupplement: IdSupplement ?? 0,
  });
}

/**
 * The place of the catalogue that was chosen last on that screen; null when nothing was chosen,
 * undefined when nobody knows: a request that failed is no answer.
 */
export async function readPosition(screen: TypeScreen, isOnline: boolean): Promise<DataSeriesHistory | null | undefined> {
  const isOver = watchOwner();
  const answer = isOnline ? await ApiService.GetSeriesUsageHistory(screen) : undefined;
  if (answer === undefined) return screen === Tab.Library ? keptPosition() : undefined;
  const position = isChosen(answer) ? answer : null;
  if (screen === Tab.Library && !isOver()) await keepPosition(position);
  return position;
}
