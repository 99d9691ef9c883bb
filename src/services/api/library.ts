import { AppGlobals, type DataSeriesHistory, type Label } from '@/core';
import { device, logger, type Parameter, type Statement } from '@/platform';
import { DatabaseService } from '../DatabaseService';
import { inTurn } from '../inTurn';
import { type Owner, ownerField, rowOwner, storedOwner } from '../owner';
import { insertRows, type NewRow, replaceRows } from '../rows';
import { watchOwner } from './queue';
import { type Answer, operation, request, requestAs } from './request';
import { soundBy } from './soundRecords';

/** The user's library, with the share of the catalogue that the library and its filter need without network. */

interface Named {
  Id: number;
  Name: string;
  NameEn?: string | null;
  Priority?: number | null;
}

interface SubjectRecord extends Named {
  ColorBg: string | null;
  ColorBgSelect: string | null;
  ColorText: string | null;
  ColorTextSelect: string | null;
  ImageIconURL: string | null;
  ImageIconSelectURL: string | null;
}

interface SeriesRecord extends Named {
  IdGrade: number;
  IdSubject: number;
  ImageName?: string | null;
  Version: number;
  Type: number;
}

interface SupplementRecord extends Named {
  ImageName: string | null;
  ImageNameSecond: string | null;
  Version: number;
  IsEreader?: boolean | number | null;
}

interface MaterialRecord {
  Id: number;
  IdLevelRUX: number;
  NameEn: string | null;
  NameVN: string | null;
  DescriptionVN: string | null;
  LinkAPI: string | null;
  SoldQuantity: number | null;
  [field: string]: string | number | null | undefined;
}

/** Any list may be missing or empty. */
export interface LibraryData {
  Grades?: Named[];
  Subjects?: SubjectRecord[];
  GradeSubjects?: { IdGrade: number; IdSubject: number; Priority: number }[];
  Series?: SeriesRecord[];
  Supplements?: SupplementRecord[];
  Labels?: Label[];
  LabelDetails?: { IdLabel: number; IdSeries?: number | null }[];
  Modules?: (Partial<DataSeriesHistory> & { IdTheme: number })[];
  Materials?: MaterialRecord[];
  Categories?: (Named & { IsEreader?: boolean | number | null })[];
  CategoryDetails?: { IdCategory: number; IdTheme: number }[];
}

const { soundRecord } = soundBy(
  ['Grades', 'Subjects', 'Series', 'Supplements', 'Labels', 'Materials', 'Categories'],
  ['GradeSubjects', 'LabelDetails', 'Modules', 'CategoryDetails'],
);

const inVietnamese = () => AppGlobals.Language === 1;

function find<Item extends { Id: number }>(list: readonly Item[], id: number, kind: string): Item {
  const item = list.find(({ Id }) => Id === id);
  if (!item) throw new Error(`The answer lacks the ${kind} ${id}.`);
  return item;
}

/** Ids of the rows whose pictures are on the device; the mark outlives a rewrite of the table. */
async function downloaded(table: 'Series' | 'Supplement', idColumn: string): Promise<Set<unknown>> {
  const rows = await DatabaseService.GetDataByQuery(`SELECT ${idColumn} AS id FROM ${table} WHERE HasData = 1`);
  return new Set(rows.map(({ id }) => id));
}

const gradeRows = (grades: Named[]): NewRow[] =>
  grades.map(({ Id, Name, NameEn, Priority }) => ({ IdGrade: Id, Name: inVietnamese() ? Name : NameEn || Name, Priority }));

const subjectRows = (subjects: SubjectRecord[], places: NonNullable<LibraryData['GradeSubjects']>): NewRow[] =>
  places.map(({ IdGrade, IdSubject, Priority }) => {
    const subject = find(subjects, IdSubject, 'subject');
    return {
      IdGrade,
      IdSubject,
      Name: inVietnamese() ? subject.Name : subject.NameEn || subject.Name,
      ColorBg: subject.ColorBg,
      ColorBgSelect: subject.ColorBgSelect,
      ColorText: subject.ColorText,
      ColorTextSelect: subject.ColorTextSelect,
      ImageIconURL: subject.ImageIconURL,
      ImageIconSelectURL: subject.ImageIconSelectURL,
      Priority,
    };
  });

async function seriesRows(series: SeriesRecord[]): Promise<NewRow[]> {
  const kept = await downloaded('Series', 'IdSeries');
  return series.map((item) => ({
    IdGrade: item.IdGrade,
    IdSubject: item.IdSubject,
    IdSeries: item.Id,
    Name: (inVietnamese() ? item.Name : item.NameEn || item.Name) || '',
    Priority: item.Priority,
    ImageName: item.ImageName ?? '',
    Version: item.Version,
    Type: item.Type,
    HasData: kept.has(item.Id) ? 1 : 0,
  }));
}

async function supplementRows(supplements: SupplementRecord[]): Promise<NewRow[]> {
  const kept = await downloaded('Supplement', 'IdSupplement');
  return supplements.map((item, position) => ({
    IdSupplement: item.Id,
    Name: (inVietnamese() ? item.Name : item.NameEn) || '',
    FileName: item.ImageName,
    FileNameInSeries: item.ImageNameSecond,
    Priority: item.Priority ?? position,
    Version: item.Version,
    IsEreader: item.IsEreader ? 1 : 0,
    HasData: kept.has(item.Id) ? 1 : 0,
  }));
}

const labelRows = (labels: Label[], places: NonNullable<LibraryData['LabelDetails']>): NewRow[] =>
  places
    .filter(({ IdSeries }) => IdSeries)
    .map(({ IdLabel, IdSeries }) => {
      const { Name, Position } = find(labels, IdLabel, 'label');
      return { IdLabel, IdSeries, Name, Position };
    });

const moduleRows = (modules: NonNullable<LibraryData['Modules']>, owner: Owner): NewRow[] =>
  modules.map((item) => ({
    ...owner,
    IdGrade: item.IdGrade ?? 0,
    IdSubject: item.IdSubject ?? 0,
    IdSeries: item.IdSeries ?? 0,
    IdSupplement: item.IdSupplement ?? 0,
    IdBook: item.IdTheme,
  }));

/** Columns of `Material` that carry the names of the server's fields. */
const sameNames = [
  'IdLevel',
  'IdLevelCategory',
  'IdGrade',
  'IdSubject',
  'IdSeries',
  'IdMaterial',
  'IdApplicationMg',
  'IdServer',
  'Type',
  'ImageName',
  'Price',
  'Author',
  'PublishingHouse',
  'Description',
  'Priority',
  'Version',
  'Memory',
  'TemplateForKOB',
];

/** The row of an app; `id` is that of the row which has it already. Filled field by field: a library has thousands. */
function materialRow(item: MaterialRecord, id: Parameter): NewRow {
  const row: NewRow = {
    Id: id,
    IdLevelMaterial: item.IdLevelRUX,
    IdBook: item.Id,
    Name: item.NameEn,
    NameVn: item.NameVN,
    DescriptionVn: item.DescriptionVN,
    LinkApi: item.LinkAPI,
    Star: 0,
    NumberInstall: item.SoldQuantity,
    HasData: 0,
  };
  for (const name of sameNames) row[name] = item[name];
  return row;
}

/**
 * Apps that are known are written over, row by row, and keep their mark of what is on the device; new ones are added.
 * Apps that the answer doesn't name stay.
 */
async function storeMaterials(items: MaterialRecord[]): Promise<Statement[]> {
  const known = await DatabaseService.GetDataByQuery('SELECT Id, IdBook FROM Material');
  const rowIds = new Map(known.map(({ Id, IdBook }) => [IdBook, Id]));
  const rows = [...new Map(items.map((item) => [item.Id, materialRow(item, rowIds.get(item.Id))])).values()];
  const changes = Object.keys(rows[0] ?? {})
    .filter((column) => column !== 'Id' && column !== 'HasData')
    .map((column) => `${column} = excluded.${column}`);
  return insertRows('Material', rows, `ON CONFLICT (Id) DO UPDATE SET ${changes.join(', ')}`);
}

const categoryRows = (categories: NonNullable<LibraryData['Categories']>): NewRow[] =>
  categories.map(({ Id, Name, NameEn, Priority, IsEreader }) => ({
    IdMaterialCategory: Id,
    Name: inVietnamese() ? Name : NameEn || Name,
    PriorityHome: Priority,
    IsEreader: IsEreader ? 1 : 0,
  }));

type Step = (data: LibraryData, owner: Owner) => Statement[] | null | Promise<Statement[] | null>;

const filled = <Item>(list: Item[] | null | undefined): list is Item[] => !!list?.length;

/** What is written from which list. A list that is missing or empty leaves its table as it is. */
const catalogueSteps: [list: string, step: Step][] = [
  ['Grades', ({ Grades }) => (filled(Grades) ? replaceRows('Grade', gradeRows(Grades)) : null)],
  [
    'Subjects',
    ({ Subjects, GradeSubjects }) =>
      filled(Subjects) && filled(GradeSubjects) ? replaceRows('Subject', subjectRows(Subjects, GradeSubjects)) : null,
  ],
  ['Series', async ({ Series }) => (filled(Series) ? replaceRows('Series', await seriesRows(Series)) : null)],
  [
    'Supplements',
    async ({ Supplements }) => (filled(Supplements) ? replaceRows('Supplement', await supplementRows(Supplements)) : null),
  ],
  [
    'Labels',
    ({ Labels, LabelDetails }) =>
      filled(Labels) && filled(LabelDetails) ? replaceRows('Labels', labelRows(Labels, LabelDetails)) : null,
  ],
  ['Modules', ({ Modules }, owner) => (filled(Modules) ? replaceRows('Modules', moduleRows(Modules, owner)) : null)],
];

/** The apps and how they are grouped. A failure in one of these ends the sync. */
const appSteps: Step[] = [
  ({ Materials }) => (filled(Materials) ? storeMaterials(Materials) : null),
  ({ Categories }) => (filled(Categories) ? replaceRows('MaterialCategory', categoryRows(Categories)) : null),
  ({ CategoryDetails }) =>
    filled(CategoryDetails)
      ? replaceRows(
          'MaterialCategoryDetail',
          CategoryDetails.map(({ IdCategory, IdTheme }) => ({ IdMaterialCategory: IdCategory, IdBook: IdTheme })),
        )
      : null,
];

/**
 * Each table changes at once or not at all. One answer is stored after the other: two at once would both add the apps that
 * are new.
 */
const storeLibrary = inTurn(async (data: LibraryData, owner: Owner, isOver: () => boolean) => {
  const run = async (step: Step) => {
    const statements = await step(data, owner);
    if (statements && !isOver()) await DatabaseService.transaction(statements);
  };
  for (const [list, step] of catalogueSteps) {
    try {
      await run(step);
    } catch (error) {
      logger.error(`Error in ApiService.GetDataMyApp ${list}: `, error);
    }
  }
  for (const step of appSteps) await run(step);
});

/**
 * Rewrites the local copy of the catalogue and the library from the server's. A refusal empties the library. True once the device
 * has what the server answered.
 */
export const GetDataMyApp = operation('GetDataMyApp', undefined, async () => {
  const owner = storedOwner();
  const isOver = watchOwner();
  const { code, data } = await request<Answer<LibraryData>>({
    server: 'mobile',
    method: 'POST',
    path: 'api/v2/user/my-app',
    headers: 'FBL',
    body: ownerField(owner),
  });
  // What a broken server says is no refusal: it must not cost anybody the library.
  if (typeof code !== 'number') throw new Error('The answer has no code.');
  if (isOver()) return;
  if (code === 1) await storeLibrary(soundRecord(data ?? {}), owner, isOver);
  else await DatabaseService.UpdateDataByQuery('DELETE FROM Modules');
  return true;
});

/** Puts an app into the library of the account, or of this device. Places of the catalogue that are 0 are left out. */
export const AddModule = operation(
  'AddModule',
  null,
  async (
    grade: number | null | undefined,
    subject: number | null | undefined,
    series: number | null | undefined,
    app: number,
    supplement: number | null | undefined,
    isAccount = false,
  ) => {
    const owner = isAccount ? await rowOwner() : { IdAccount: null, IdDevice: device.uniqueId };
    return requestAs(owner, 'PUT', 'modules', {
      GradeId: grade || undefined,
      SubjectId: subject || undefined,
      SeriesId: series || undefined,
      ThemeId: app,
      SupplementId: supplement || undefined,
    });
  },
);
