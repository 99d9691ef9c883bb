import {
  config,
  type DataSeriesHistory,
  type GradeSubject,
  type SeriesEntry,
  type SubjectSupplements,
  type SupplementEntry,
  Tab,
  type TypeScreen,
} from '@/core';
import type { Parameter } from '@/platform';
import { ApiService, DatabaseService, ownerKey, rowOwner } from '@/services';

export interface GradeEntry {
  Id: number;
  Name: string;
  /** For the library alone: the store asks for them when the grade is pressed. */
  Subjects?: GradeSubject[];
}

/** What the filter offers: grades with subjects and series, and supplements by subject. */
interface FilterLists {
  grades: GradeEntry[];
  supplements: SubjectSupplements[];
}

export async function storeLists(): Promise<FilterLists> {
  const [grades, supplements] = await Promise.all([ApiService.GetAllGrades(), ApiService.GetAllSupplement()]);
  return {
    grades: (grades?.code === 1 && grades.data) || [],
    supplements: (supplements?.code === 1 && supplements.data) || [],
  };
}

/** The device's own copy of the catalogue, as far as the filter reads it, with the places of the user's apps. */
export interface LocalTables {
  Modules: DataSeriesHistory[];
  Grade: { IdGrade: number; Name: string }[];
  Subject: (Omit<SubjectSupplements, 'Id' | 'ImageIcon' | 'ImageIconSelect' | 'Supplements'> & {
    IdSubject: number;
    ImageIconURL: string;
    ImageIconSelectURL: string;
  })[];
  Series: { IdSeries: number; Name: string; ImageName: string; Type: number }[];
  Supplement: { IdSupplement: number; Name: string; FileName: string; FileNameInSeries: string; Priority: number }[];
  Labels: { IdSeries: number; Name: string }[];
}

async function readTables(): Promise<LocalTables> {
  const { column, value } = ownerKey(await rowOwner());
  const read = <Name extends keyof LocalTables>(table: Name, rest = '', parameters: Parameter[] = []) =>
    DatabaseService.GetDataByQuery<LocalTables[Name][number]>(`SELECT * FROM ${table} ${rest}`, parameters);
  return {
    Modules: await read('Modules', `WHERE ${column} = ? ORDER BY Id`, [value]),
    Grade: await read('Grade', 'ORDER BY Priority'),
    Subject: await read('Subject', 'ORDER BY Id'),
    Series: await read('Series'),
    Supplement: await read('Supplement'),
    Labels: await read('Labels'),
  };
}

/** The entry of that id; made and added where the list lacks it. */
function entryOf<Entry extends { Id: number }>(list: Entry[], made: Entry): Entry {
  const found = list.find(({ Id }) => Id === made.Id);
  if (!found) list.push(made);
  return found ?? made;
}

const subjectEntry = ({ IdSubject, ImageIconURL, ImageIconSelectURL, ...subject }: LocalTables['Subject'][number]) => ({
  ...subject,
  Id: IdSubject,
  ImageIcon: ImageIconURL,
  ImageIconSelect: ImageIconSelectURL,
});

const supplementEntry = (row: LocalTables['Supplement'][number], file: string): SupplementEntry => ({
  Id: row.IdSupplement,
  Name: row.Name,
  Priority: row.Priority,
  ImageURL: `${config.BaseUrlPelorin}Content/images/Supplement/${file}`,
  ImageName: file,
  ColorBg: null,
  ColorText: null,
});

/** Grades, subjects, series and supplements of which the user holds apps. */
export function libraryLists({ Modules, Grade, Subject, Series, Supplement, Labels }: LocalTables): FilterLists {
  const subjects = new Map<number, GradeSubject[]>();
  const supplements: SubjectSupplements[] = [];
  const plainSeries = new Set(Modules.filter(({ IdSupplement }) => !IdSupplement).map(({ IdSeries }) => IdSeries));

  for (const { IdGrade, IdSubject, IdSeries, IdSupplement } of Modules) {
    const subject = Subject.find((row) => row.IdSubject === IdSubject);
    const series = Series.find((row) => row.IdSeries === IdSeries);
    const supplement = IdSupplement ? Supplement.find((row) => row.IdSupplement === IdSupplement) : undefined;
    if (!subject) continue;
    if (supplement) {
      const { Supplements } = entryOf(supplements, { ...subjectEntry(subject), Supplements: [] });
      entryOf(Supplements, supplementEntry(supplement, supplement.FileNameInSeries));
    }

    // A supplement stands under a grade only if the series that it goes with is in the library.
    if (!Grade.some((row) => row.IdGrade === IdGrade) || !plainSeries.has(IdSeries)) continue;
    const ofGrade = subjects.get(IdGrade) ?? [];
    subjects.set(IdGrade, ofGrade);
    const shown = entryOf<GradeSubject>(ofGrade, { ...subjectEntry(subject), Series: [], Supplements: [] });
    if (supplement) entryOf(shown.Supplements ?? [], supplementEntry(supplement, supplement.FileName));
    if (series)
      entryOf<SeriesEntry>(shown.Series, {
        Id: IdSeries,
        Name: series.Name,
        ImageURL: `${config.BaseUrlPelorin}Content/images/Series/${series.ImageName}`,
        Type: series.Type,
        IdSubject,
        Labels: Labels.filter((label) => label.IdSeries === IdSeries && label.Name !== 'New'),
      });
  }
  const grades = Grade.filter(({ IdGrade }) => subjects.has(IdGrade)).map(({ IdGrade, Name }) => ({
    Id: IdGrade,
    Name,
    Subjects: subjects.get(IdGrade),
  }));
  return { grades, supplements };
}

/**
 * Where the filter opens: at the choice, else at the first grade. A supplement chosen on the supplements' own tab
 * has no grade, and a library of supplements alone has no grades at all.
 */
export function openingView(kind: TypeScreen, choice: DataSeriesHistory | null, { grades, supplements }: FilterLists) {
  if (choice?.IdSupplement && !choice.IdGrade) {
    const { IdSupplement: Id, IdSubject } = choice;
    return { isGradeTab: false, Selected: null, SelectedSupplement: { Id, IdSubject } };
  }
  if (kind === Tab.Library && grades.length === 0) {
    return { isGradeTab: false, Selected: null, SelectedSupplement: { IdSubject: supplements[0]?.Id } };
  }
  return { isGradeTab: true, Selected: choice, SelectedSupplement: null };
}

export const readLibraryLists = async (): Promise<FilterLists> => libraryLists(await readTables());

/** The series of a subject under their headings; headings without series are left out. */
export function groupSeries(series: readonly SeriesEntry[]) {
  const books = series.filter(({ Type }) => Type === 1);
  const labelsOf = ({ Labels }: SeriesEntry) => Labels ?? [];
  const isTextbook = ({ Name }: { Name: string }) => Name === 'Textbook';
  return (
    [
      { heading: 'Textbooks', members: books.filter((book) => labelsOf(book).some(isTextbook)) },
      // A book with another label besides stands under both headings.
      { heading: 'Curriculum', members: books.filter((book) => !labelsOf(book).length || !labelsOf(book).every(isTextbook)) },
      { heading: 'CLILL', members: series.filter(({ Type }) => Type === 2) },
    ] as const
  ).filter(({ members }) => members.length > 0);
}
