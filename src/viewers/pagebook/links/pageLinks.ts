import { DatabaseService, ownerKey, storedOwner } from '@/services';
import type { LinkPlace } from '../types';

/** A web address that a user has pinned to a page or slide. */
export interface PageLink extends LinkPlace {
  Id: number;
  Name: string;
  URL: string;
  /** Of its upper left corner, in percent of the page or slide. */
  Left: number;
  Top: number;
}

/** Page links have no slide, and some slides have no page. */
const hereOf = ({ IdBook, IdPage, IdSlide }: LinkPlace) => [IdBook, IdPage, IdSlide ?? null];
const isHere = 'IdBook = ? AND IdPage IS ? AND IdSlide IS ?';

/** The links of whoever uses the app now, in the order in which they were made. */
export async function readLinks(place: LinkPlace): Promise<PageLink[]> {
  const { column, value } = ownerKey(storedOwner());
  const rows = await DatabaseService.GetDataByQuery<PageLink>(
    `SELECT * FROM AppPageLink WHERE ${isHere} AND ${column} = ? ORDER BY Id`,
    [...hereOf(place), value],
  );
  return rows.map((row) => ({ ...row, Left: Number(row.Left), Top: Number(row.Top) }));
}

export const findLink = async (place: LinkPlace, id: number): Promise<PageLink | undefined> =>
  (await readLinks(place)).find(({ Id }) => Id === id);

type Text = Pick<PageLink, 'Name' | 'URL'>;

export async function addLink(place: LinkPlace, { Name, URL }: Text, at: { Left: number; Top: number }): Promise<void> {
  const { IdAccount, IdDevice } = storedOwner();
  await DatabaseService.UpdateDataByQuery(
    `INSERT INTO AppPageLink (IdAccount, IdDevice, IdBook, IdPage, IdSlide, Name, URL, "Left", "Top")
     VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?)`,
    [IdAccount, IdDevice, ...hereOf(place), Name, URL, `${at.Left}`, `${at.Top}`],
  );
}

export async function changeLink({ Id, Name, URL }: Pick<PageLink, 'Id'> & Text): Promise<void> {
  const { column, value } = ownerKey(storedOwner());
  await DatabaseService.UpdateDataByQuery(`UPDATE AppPageLink SET Name = ?, URL = ? WHERE Id = ? AND ${column} = ?`, [
    Name,
    URL,
    Id,
    value,
  ]);
}

/** It may have been dropped on another page. */
export async function moveLink({ Id, IdPage, Left, Top }: Pick<PageLink, 'Id' | 'IdPage' | 'Left' | 'Top'>): Promise<void> {
  await DatabaseService.UpdateDataByQuery('UPDATE AppPageLink SET IdPage = ?, "Left" = ?, "Top" = ? WHERE Id = ?', [
    IdPage,
    `${Left}`,
    `${Top}`,
    Id,
  ]);
}

export async function deleteLink(id: number): Promise<void> {
  await DatabaseService.UpdateDataByQuery('DELETE FROM AppPageLink WHERE Id = ?', [id]);
}
