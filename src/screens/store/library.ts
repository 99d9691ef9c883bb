/*
 * Reads from the device's database which apps the user owns at a place of the catalogue, and
 * groups them by category. loadLibrary collects the owned books, waits online for GetProcessApp,
 * and only then runs the large query, which takes the progress from MaterialStarProcess. Ownership
 * is decided by the column and value that ownerKey gives for the current owner.
 */
import { AppGlobals, AppType, config, type DataSeriesHistory, type LibraryApp, type LibraryCategory } from '@/core';
import { ApiService, DatabaseService, ownerKey, percentOf, rowOwner } from '@/services';

/** The app's progress: what the server knows, or what the device counted since, whichever is more. */
export const appPercent = (known: number, visited: number, pages: number | null): number =>
  Math.min(100, Math.max(known, percentOf(visited, pages ?? 0)));

export async function ownsApps(): Promise<boolean> {
  const { column, value } = ownerKey(await rowOwner());
  // A column name can't be a bound parameter, so it becomes part of the SQL text, while the value
  // is bound. One row is enough to know.
  return (await DatabaseService.GetDataByQuery(`SELECT Id FROM Modules WHERE ${column} = ? LIMIT 1`, [value])).length > 0;
}

/** Name of the chosen series or supplement, as the device knows it. */
export async function localName({ IdSeries, IdSupplement }: Partial<DataSeriesHistory>): Promise<string> {
  // A supplement wins when both ids are set. The final 0 keeps undefined from being bound when
  // neither is.
  const [row] = await DatabaseService.GetDataByQuery<{ Name: string | null }>(
    IdSupplement ? 'SELECT Name FROM Supplement WHERE IdSupplement = ?' : 'SELECT Name FROM Series WHERE IdSeries = ?',
    [IdSupplement || IdSeries || 0],
  );
  // An unknown id and a row without a name both give an empty text.
  return row?.Name ?? '';
}

/** Apps that the user holds at that place of the catalogue. */
async function ownedBooks({ IdGrade, IdSubject, IdSeries, IdSupplement }: DataSeriesHistory): Promise<number[]> {
  const { column, value } = ownerKey(await rowOwner());
  // For supplement 7 with grade 0, the grade condition becomes 7 <> 0 AND 0 = 0 and holds for any
  // grade, while the last condition demands supplement 7. For a series the supplement is 0, so the
  // grade must match and the last condition is true. DISTINCT names a book once even if several
  // rows hold it.
  const rows = await DatabaseService.GetDataByQuery<{ IdBook: number }>(
    `SELECT DISTINCT IdBook FROM Modules
      WHERE ${column} = ? AND IdSubject = ? AND IdSeries = ?
        -- A supplement chosen on the filter's own tab belongs to no grade, and then to all of them.
        AND (IdGrade = ? OR (? <> 0 AND ? = 0))
        AND (? = 0 OR IdSupplement = ?)`,
    [value, IdSubject, IdSeries || 0, IdGrade || 0, IdSupplement || 0, IdGrade || 0, IdSupplement || 0, IdSupplement || 0],
  );
  return rows.map(({ IdBook }) => IdBook);
}

/**
 * The query selects more columns than are named here, such as Version and HasData; toApp hands
 * them on. The nullable fields are null where a LEFT JOIN found nothing, and pages also for types
 * outside the CASE.
 */
type Row = Pick<LibraryApp, 'IdBook' | 'Name' | 'NameVn' | 'Type' | 'ImageName'> & {
  IdCategory: number;
  CategoryName: string;
  PriorityHome: number;
  StarPoint: number | null;
  Process: number | null;
  visited: number | null;
  pages: number | null;
};

/** One row for each place of a book in a category, with what its stars and its progress are made of. */
const placesOfBooks = `
  SELECT category.IdMaterialCategory AS IdCategory, category.Name AS CategoryName, category.PriorityHome,
         app.IdBook, app.Name, app.NameVn, app.Type, app.Version, app.ImageName, app.HasData, app.TemplateForKOB,
         app.IdLevelMaterial, app.IdApplicationMg, app.LinkApi,
         process.StarPoint, process.Process, usage.visited,
         CASE WHEN app.Type IN (${AppType.ReadAlong}, ${AppType.PageBook}) THEN book.pages
              WHEN app.Type IN (${AppType.SlideBook}, ${AppType.Workbook}, ${AppType.StudentBook}) THEN material.pages END AS pages
    FROM MaterialCategoryDetail AS place
    JOIN MaterialCategory AS category ON category.IdMaterialCategory = place.IdMaterialCategory
    JOIN Material AS app ON app.IdBook = place.IdBook
    LEFT JOIN MaterialStarProcess AS process ON process.IdBook = app.IdBook
    LEFT JOIN (SELECT IdBook, COUNT(*) AS visited FROM AccountUsageHistory GROUP BY IdBook) AS usage ON usage.IdBook = app.IdBook
    LEFT JOIN (SELECT IdBook, COUNT(*) AS pages FROM Page GROUP BY IdBook) AS book ON book.IdBook = app.IdBook
    LEFT JOIN (SELECT IdBook, COUNT(*) AS pages FROM MaterialPage GROUP BY IdBook) AS material ON material.IdBook = app.IdBook
   WHERE place.IdBook IN (SELECT value FROM json_each(?))
     AND category.IsEreader = COALESCE((SELECT IsEreader FROM Supplement WHERE IdSupplement = ?), 0)
   ORDER BY place.Id`;

function toApp(row: Row): LibraryApp {
  // Takes out what belongs to the category or is only needed for computing, so that the rest can
  // be spread into the app.
  const { IdCategory, CategoryName, PriorityHome, StarPoint, Process, visited, pages, ...app } = row;
  return {
    ...(app as LibraryApp),
    Name: (AppGlobals.Language === 1 && row.NameVn) || row.Name,
    Dimension: { width: 1, height: 1 },
    StarScore: StarPoint ?? 0,
    // An app that the server keeps no progress of stands at the start.
    Percent: Process === null ? 0 : appPercent(Process, visited ?? 0, pages),
    ImageUrl: `${config.BaseUrlPelorin}Content/CoverAllTheme/${row.ImageName}`,
  };
}

/** The user's apps at that place of the catalogue, by category. */
export async function loadLibrary(position: DataSeriesHistory, isOnline: boolean): Promise<LibraryCategory[]> {
  const books = await ownedBooks(position);
  // Without books there is nothing to ask the server or the large query for.
  if (books.length === 0) return [];
  if (isOnline) await ApiService.GetProcessApp(books);

  // The ids travel as one JSON text that json_each unpacks, so the statement has two parameters
  // however many books there are.
  const rows = await DatabaseService.GetDataByQuery<Row>(placesOfBooks, [JSON.stringify(books), position.IdSupplement || 0]);
  const categories = new Map<number, LibraryCategory>();
  // A book in two categories comes as two rows and becomes two separate app objects.
  for (const row of rows) {
    const { IdCategory, CategoryName: Name, PriorityHome } = row;
    const category = categories.get(IdCategory) ?? { IdCategory, Name, PriorityHome, Apps: [] };
    categories.set(IdCategory, category);
    category.Apps.push(toApp(row));
  }
  // The sort is stable: categories of equal priority keep the order in which their first row came.
  return [...categories.values()].sort((a, b) => a.PriorityHome - b.PriorityHome);
}
