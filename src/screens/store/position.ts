import { type DataSeriesHistory, Tab, type TypeScreen } from '@/core';
import { ApiService, DatabaseService, ownerKey, rowOwner, watchOwner } from '@/services';

/** A position of four zeros is none. */
const isChosen = (position: Partial<DataSeriesHistory> | null | undefined): position is DataSeriesHistory =>
  !!position && !!(position.IdGrade || position.IdSubject || position.IdSeries || position.IdSupplement);

export const isSamePosition = (one: DataSeriesHistory, other: DataSeriesHistory): boolean =>
  (['IdGrade', 'IdSubject', 'IdSeries', 'IdSupplement'] as const).every((id) => (one[id] || 0) === (other[id] || 0));

/** Tells the server what was chosen on that screen. */
export const sendPosition = (screen: TypeScreen, { IdSubject, IdGrade, IdSeries, IdSupplement }: DataSeriesHistory) =>
  ApiService.SetSeriesUsageHistory(screen, IdSubject, IdGrade, IdSeries, IdSupplement);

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

/**
 * The library's position without network. Nobody can choose one then, so that a user who never did finds the app that he added
 * last.
 */
async function keptPosition(): Promise<DataSeriesHistory | null> {
  const { column, value } = ownerKey(await rowOwner());
  const ids = 'IdGrade, IdSubject, IdSeries, IdSupplement';
  const chosen = await DatabaseService.GetDataByQuery<DataSeriesHistory>(`SELECT ${ids} FROM GeneralInfo LIMIT 1`);
  const owned = await DatabaseService.GetDataByQuery<DataSeriesHistory>(
    `SELECT ${ids} FROM Modules WHERE ${column} = ? ORDER BY Id DESC`,
    [value],
  );
  return [...chosen, ...owned].find(isChosen) ?? null;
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
