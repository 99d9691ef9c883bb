/*
 * Asks the server for the catalogue and for the place last chosen in it, and reports new choices
 * back. Most reads go through query or request and then through sound, which cleans the records of
 * an accepted answer and lets a refusal pass. Single records and banners are cleaned with
 * soundRecord directly. The one thing remembered between calls is newestPlaces, which lets
 * overlapping reports of a choice end with the latest one.
 */
import {
  type BannerGroup,
  config,
  type DataApp,
  type DataSeriesHistory,
  type GradeSubject,
  type StoreApp,
  type StoreCategory,
  type SubjectSupplements,
  type TypeScreen,
} from '@/core';
import { ownerColumn, ownerField, ownerPath, storedOwner } from '../owner';
import { type Answer, type FormRecord, operation, request } from './request';
import { listOf, soundBy } from './soundRecords';

/** The catalogue as the store shows it. Nothing of it is kept here: every operation hands on what is sound of the answer. */

const { soundRecord, soundRecords } = soundBy(
  ['Themes', 'Series', 'Supplements'],
  ['Labels', 'Grades', 'Subjects', 'Support', 'Categories', 'Votes', 'StarCounts', 'Previews', 'BannerDetails'],
);

/**
 * An unset part of a place. Request bodies turn undefined into null, so the field is still named
 * there.
 */
type Id = number | null | undefined;

const query = <Data>(path: string) => request<Answer<Data>>({ server: 'mobile', path, headers: 'FBL' });

/** An answer with the records that can be shown. A refusal has none. */
async function sound<Item extends object>(asked: Promise<Answer<Item[]>>): Promise<Answer<Item[]>> {
  const answer = await asked;
  // The data of a refusal passes through uncleaned, so callers must look at the code before they
  // use it.
  return answer?.code === 1 ? { ...answer, data: soundRecords(answer.data) } : answer;
}

export const GetAppOfSeries = operation('GetAppOfSeries', null, async (grade: number, subject: number, series: number) =>
  sound(query<StoreCategory[]>(`api/store/grades/${grade}/subjects/${subject}/series/${series}`)),
);

/**
 * With grade 3, subject 2 and supplement 5 the path ends in "3/2/5", without a grade in "2/5". A
 * grade of 0 counts as none.
 */
export const GetAppOfSupplement = operation('GetAppOfSupplement', null, async (subject: number, supplement: number, grade?: Id) =>
  sound(query<StoreCategory[]>(`api/store/supplements/${grade ? `${grade}/` : ''}${subject}/${supplement}`)),
);

/** Callers that know only the app leave its place in the catalogue empty. */
export const GetAppDetailById = operation(
  'GetAppDetailById',
  null,
  async (grade: Id, subject: Id, series: Id, app: number, supplement: Id) => {
    // Read once, so that the path and the body name the same owner.
    const owner = storedOwner();
    const answer = await request<Answer<DataApp>>({
      server: 'mobile',
      method: 'POST',
      path: `api/store/${ownerPath(owner, 'accounts')}/grades/subjects/themes`,
      headers: 'FBL',
      body: {
        ...ownerField(owner),
        GradeId: grade ?? null,
        SubjectId: subject ?? null,
        SeriesId: series ?? null,
        ThemeId: app,
        SupplementId: supplement ?? null,
      },
    });
    // Id stands after the spread and so wins over the cleaned one. If the server leaves it out,
    // the id that was asked for takes its place.
    return answer?.data ? { ...answer, data: { ...soundRecord(answer.data), Id: answer.data.Id ?? app } } : answer;
  },
);

/** `page` is "HomePage" for the store and "MyApp" for the library, `action` is "Index". */
export const GetBannerDeTail = operation(
  'GetBannerDeTail',
  null,
  async (
    page: string,
    action: string,
    position: Partial<Pick<DataSeriesHistory, 'IdSupplement' | 'IdSeries'>> | null | undefined,
  ) => {
    // Without a position there is nothing to ask for, and no request goes out.
    if (!position) return null;
    const { IdSupplement, IdSeries } = position;
    // A supplement goes before a series: with IdSupplement 4 and IdSeries 9 the path ends in
    // "supplements/4". An id of 0 counts as unset.
    const place = IdSupplement ? `supplements/${IdSupplement}` : IdSeries ? `series/${IdSeries}` : '';
    const answer = await query<BannerGroup[]>(`api/banners/${page}/${action}/${place}`);
    // Uses listOf with soundRecord and not soundRecords, which would drop banner groups without an
    // Id. The code isn't checked, so after a refusal data is still a list.
    return answer && { ...answer, data: listOf(answer.data).map(soundRecord) };
  },
);

export const GetAllGrades = operation('GetAllGrades', null, async () =>
  sound(query<{ Id: number; Name: string }[]>('api/store/grades')),
);

export const GetGradeId = operation('GetGradeId', null, async (grade: number) => {
  const answer = await sound(query<GradeSubject[]>(`api/v2/store/grades/${grade}`));
  // Unlike the other lists of the catalogue, a refusal reaches the caller as null and not as an
  // envelope.
  return answer.code === 1 ? answer : null;
});

/** The place of the catalogue that was chosen last on that screen, without an envelope. */
export const GetSeriesUsageHistory = operation(
  'GetSeriesUsageHistory',
  undefined,
  async (screen: TypeScreen) => {
    // Without an envelope there is no code to tell success from failure, so the names of the
    // fields have to serve for that.
    const answer = await request<DataSeriesHistory | null>({
      server: 'mobile',
      method: 'POST',
      path: 'api/apiaccount/getseriesusagehistory',
      headers: 'FBL',
      body: { ...ownerColumn(storedOwner()), TypeScreen: screen },
    });
    // Nothing chosen is an empty answer. A broken server's has fields, but none of a place.
    const fields = Object.keys(answer ?? {});
    // Null and {} pass as nothing chosen, and { IdSeries: 3 } passes as a place. An object with
    // just a message is thrown out, or callers would take it for a place.
    if (fields.length > 0 && !fields.some((name) => name.startsWith('Id'))) throw new Error('The answer is no place.');
    return answer;
  },
  'error GetSeriesUsageHistory: ',
);

const setPlace = (body: FormRecord) =>
  request<Answer>({ server: 'mobile', method: 'POST', path: 'api/apiaccount/setseriesusagehistory', headers: 'FBL', body });

/** By their screens. */
const newestPlaces = new Map<TypeScreen, FormRecord>();

export const SetSeriesUsageHistory = operation(
  'SetSeriesUsageHistory',
  undefined,
  async (screen: TypeScreen, subject: Id, grade: Id, series: Id, supplement: Id) => {
    // The series goes out under the plain name Id, unlike the other parts.
    const place = {
      ...ownerColumn(storedOwner()),
      TypeScreen: screen,
      IdSubject: subject ?? null,
      IdGrade: grade ?? null,
      Id: series ?? null,
      IdSupplement: supplement ?? null,
    };
    // Noted before the request starts, so that an older call for the same screen finds this choice
    // when it ends.
    newestPlaces.set(screen, place);
    try {
      // The await is needed: without it the finally block would run while the request is still on
      // its way.
      return await setPlace(place);
    } finally {
      // On a slow network what was given up may reach the server after what was chosen in its stead.
      const newest = newestPlaces.get(screen);
      // Objects are compared by identity, so choosing the same place again counts as newer too. If
      // A is still under way when B is chosen, the call for A sends B once more at its end, also
      // when A failed.
      if (newest && newest !== place) await setPlace(newest);
    }
  },
  'error SetSeriesUsageHistory: ',
);

interface SeriesDetail {
  Name: string;
  NameGrade: string;
  NameSubject: string;
  ColorBg: string | null;
  ColorText: string | null;
}

export const GetGradeSubjectSeries = operation(
  'GetGradeSubjectSeries',
  null,
  async (grade: number, subject: number, series: number) => {
    const answer = await query<SeriesDetail>(`api/store/grades/${grade}/subjects/${subject}/series/${series}/detail`);
    // The detail is a single record, so it is cleaned directly and without regard to the code.
    // Missing data stays as it is.
    return { ...answer, data: soundRecord(answer.data) };
  },
);

export const GetSuggestionsBySeries = operation('GetSuggestionsBySeries', null, async (grade: Id, subject: Id, series: Id) => {
  const owner = storedOwner();
  // Not awaited here, because sound takes the promise and waits for it.
  const asked = request<Answer<StoreApp[]>>({
    server: 'mobile',
    method: 'POST',
    path: `api/store/${ownerPath(owner, 'accounts')}/suggestions`,
    headers: 'FBL',
    body: { ...ownerField(owner), GradeId: grade ?? null, SubjectId: subject ?? null, SeriesId: series ?? null },
  });
  return sound(asked);
});

export const GetAllSupplement = operation('GetAllSupplement', undefined, async () =>
  sound(query<SubjectSupplements[]>('api/store/supplements')),
);

/**
 * A missing text is sent as an empty key, so the field is there in either case.
 */
export const GetAppForSearchKey = operation(
  'GetAppForSearchKey',
  undefined,
  async (text?: string) =>
    sound(
      request<Answer<StoreApp[]>>({
        server: 'mobile',
        method: 'POST',
        path: 'api/store/themes/search',
        headers: 'FBL',
        body: { Key: text ?? '', Platform: config.IdPlatform },
      }),
    ),
  (text) => `Error in function ApiService.GetAppForSearchKey: ${text ?? ''} `,
);

/** Where an app sits in the catalogue. */
export const GetAppShortcut = operation('GetAppShortcut', null, async (app: number) =>
  query<DataSeriesHistory>(`api/store/themes/${app}/shortcut`),
);
