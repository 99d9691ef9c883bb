/*
 * Asks the servers for the content of books and levels and brings their packages into local
 * folders. The downloads all go through `fetchPackage`, which is told where the archive lies
 * meanwhile, where it is unpacked, which folder it replaces and what to remove when it comes
 * incomplete. Most downloads answer 1 for success and 0 for failure; `operation` supplies the
 * failure value when something throws. For class CDs the table ClassCD remembers the version of
 * each track, and only new or newer tracks are downloaded.
 */
import type { BookContent, ClassCDTrack, LevelContent } from '@/core';
import { device, files, logger, showAlert } from '@/platform';
import { DatabaseService } from '../DatabaseService';
import { insertRows } from '../rows';
import { below, fetchPackage, type OnProgress } from './packages';
import { type Answer, operation, request } from './request';
import { listOf, withSoundLists } from './soundRecords';

/** Structure and packages of books, file sets, class CDs and dictionaries. */

export const GetInforBookById = operation('GetInforBookById', undefined, async (book: number) =>
  withSoundLists(await request<BookContent>({ server: 'mobile', path: `api/allbytheme/${book}/m`, headers: 'FBL' })),
);

/**
 * With `compact`, level 12 is asked for as api/getdata/12/m, otherwise as api/getdata/12.
 */
export const GetInforeWBookById = operation('GetInforeWBookById', undefined, async (level: number, compact = false) =>
  withSoundLists(
    await request<LevelContent>({ server: 'content', path: `api/getdata/${level}${compact ? '/m' : ''}`, headers: 'FB' }),
  ),
);

interface BookRecord {
  IdBook: number;
  IdLevelMaterial?: number | null;
  IdLevel?: number | null;
}

const bookFolder = (book: number) => `html/App/${book}`;
/**
 * Book 7 with level material 3 gives html/App/7/L3. `IdLevelMaterial` is optional in the type but
 * needed here, as it becomes part of the path.
 */
const levelFolder = ({ IdBook, IdLevelMaterial }: BookRecord) => `${bookFolder(IdBook)}/L${IdLevelMaterial}`;

interface PackagedTheme {
  Id: number;
  FolderName: string;
}

/**
 * The archive is unpacked into the level's folder, but only the theme's own folder is named as
 * replaced, so the level's other themes aren't concerned.
 */
async function fetchTheme(book: BookRecord, theme: PackagedTheme, onProgress?: OnProgress): Promise<1> {
  const folder = below(levelFolder(book), theme.FolderName);
  await fetchPackage({
    server: 'content',
    path: `api/getdata/${theme.Id}/getfile`,
    headers: 'OB',
    zip: `${folder}/temp`,
    folder: levelFolder(book),
    replaces: folder,
    onProgress,
  });
  // Reached whenever nothing was thrown; there is no 0 from here.
  return 1;
}

/** Answers 2 when the download was given up, which deserves no error message. */
export const GetThemeMEVBookById = operation(
  'GetThemeMEVBookById',
  0 as const,
  async (book: BookRecord, theme: PackagedTheme, onProgress?: OnProgress): Promise<1 | 2> => {
    try {
      return await fetchTheme(book, theme, onProgress);
    } catch (error) {
      // AbortError is the standard name for a cancelled request. Everything else is thrown on, so
      // that `operation` turns it into 0.
      if ((error as Error).name !== 'AbortError') throw error;
      logger.error('Error in function ApiService.GetThemeMEVBookById: ', error);
      return 2;
    }
  },
);

/**
 * Doesn't set a cancelled download apart: it ends as 0 like any failure.
 */
export const GetThemeEWBookById = operation('GetThemeEWBookById', 0 as const, fetchTheme);

/**
 * Both `replaces` and `whenShort` name the whole folder. For `GetImageMEVBookById` that is the one
 * under which `fetchTheme` puts the themes, so the order of these downloads matters.
 */
async function fetchPictures(level: number | null | undefined, folder: string, onProgress?: OnProgress): Promise<0 | 1> {
  const complete = await fetchPackage({
    server: 'content',
    path: `api/level/getfile/${level}`,
    headers: 'OB',
    zip: `${folder}/temp`,
    folder,
    replaces: folder,
    whenShort: { remove: folder },
    onProgress,
  });
  return complete ? 1 : 0;
}

export const GetImageMEVBookById = operation(
  'GetImageMEVBookById',
  0 as const,
  async (book: BookRecord, onProgress?: OnProgress) => fetchPictures(book.IdLevelMaterial, levelFolder(book), onProgress),
);

/**
 * Takes `IdLevel` where the level material is missing or 0, and uses the folder of the book, not
 * that of a level.
 */
export const GetImageEWBookById = operation('GetImageEWBookById', 0 as const, async (book: BookRecord, onProgress?: OnProgress) =>
  fetchPictures(book.IdLevelMaterial || book.IdLevel, bookFolder(book.IdBook), onProgress),
);

/** The tracks of a class CD as its player lists them; none where the server has none. */
export const GetTracksClassCD = operation('GetTracksClassCD', null, async (book: number): Promise<ClassCDTrack[]> => {
  const { code, data } = await request<Answer<ClassCDTrack[] | null>>({
    server: 'mobile',
    path: `api/theme/classcd/getdata/${book}`,
    headers: 'FB',
  });
  // An empty list means that the server has none, while null means that the request failed.
  return code === 1 ? listOf(data) : [];
});

/** Brings the track list of a class CD up to date, then fetches the sounds of the new and changed tracks. */
export const GetDataClassCDById = operation('GetDataClassCDById', false, async (book: number, onProgress?: OnProgress) => {
  const { code, data } = await request<Answer<ClassCDTrack[] | null>>({
    server: 'mobile',
    path: `api/theme/classcd/getdata/${book}`,
    headers: 'FBL',
  });
  // Without a track list there is nothing to bring up to date, which doesn't count as a failure.
  if (code !== 1) return true;

  const rows = await DatabaseService.GetDataByQuery('SELECT IdClassCD, Version FROM ClassCD WHERE IdBook = ?', [book]);
  // Converted to numbers so that versions are compared by value: as texts, "10" would come before
  // "9".
  const known = new Map(rows.map((row) => [row.IdClassCD, Number(row.Version)]));
  const changed: number[] = [];
  for (const track of listOf(data)) {
    const { IdClassCD, IdBook, NameAudio, FileName, Priority, TimeAudio, Version } = track;
    const version = known.get(IdClassCD);
    // With version 3 stored, a track of version 3 is skipped and one of version 4 updated. A track
    // that isn't stored yet goes on to be inserted.
    if (version !== undefined && version >= Version) continue;
    try {
      // Each track has its own transaction, so one that can't be written doesn't undo the others.
      // It keeps its old version and is tried again by the next call.
      await DatabaseService.transaction(
        version === undefined
          ? insertRows('ClassCD', [{ IdClassCD, IdBook, NameAudio, FileName, Priority, TimeAudio, Version }])
          : [
              {
                sql: `UPDATE ClassCD SET NameAudio = ?, FileName = ?, Priority = ?, TimeAudio = ?, Version = ?
                      WHERE IdBook = ? AND IdClassCD = ?`,
                parameters: [NameAudio, FileName, Priority, TimeAudio, Version, book, IdClassCD],
              },
            ],
      );
      // Only after the write, so no sound is fetched for a track whose row failed.
      changed.push(IdClassCD);
    } catch (error) {
      logger.error('Error in function ApiService.GetDataClassCDById insert ClassCD: ', error);
    }
  }
  if (changed.length) await GetFileClassCDById(book, changed, onProgress);
  return true;
});

export const GetFileClassCDById = operation(
  'GetFileClassCDById',
  0 as const,
  async (book: number, tracks: readonly number[], onProgress?: OnProgress): Promise<0 | 1> => {
    const folder = bookFolder(book);
    const zip = `${folder}/download.zip`;
    try {
      // The ids 4 and 9 are sent as [{ Id: 4 }, { Id: 9 }]. There is no `replaces` here, because
      // the folder belongs to the whole book and holds its levels and pictures as well.
      const complete = await fetchPackage({
        server: 'mobile',
        method: 'POST',
        path: 'api/theme/classcd/getdatafile',
        headers: 'FBL',
        body: { ListId: tracks.map((Id) => ({ Id })) },
        zip,
        folder,
        whenShort: {},
        onProgress,
      });
      return complete ? 1 : 0;
    } catch (error) {
      // Clears away what may be left of the archive, then throws on so that the caller gets 0.
      await files.remove(zip);
      throw error;
    }
  },
);

/** The same question that the system asks before an app may write outside its own folder. */
const mayWriteDownloads = () =>
  new Promise<boolean>((resolve) => {
    // Putting it off and refusing both answer false. The choice isn't stored, so the question
    // comes with each download.
    showAlert('Pelorin yêu cầu quyền truy cập', 'Pelorin muốn truy cập thư mục Download', [
      { text: 'Hỏi lại sau', onPress: () => resolve(false) },
      { text: 'Không chấp nhận', onPress: () => resolve(false), style: 'cancel' },
      { text: 'Chấp nhận', onPress: () => resolve(true) },
    ]);
  });

interface FileRecord {
  Id: number;
  Name: string;
  NameSeries: string;
}

export const FileDownLoad = operation(
  'FileDownLoad',
  0 as const,
  async (file: FileRecord, onProgress?: OnProgress): Promise<0 | 1> => {
    const folder = below(below('Download/Pelorin', file.NameSeries), file.Name);
    // A refusal answers 0, as a failed download does, and comes before anything is requested.
    if (device.system === 'android' && !(await mayWriteDownloads())) return 0;
    const zip = `${folder}/${file.Name}.zip`;
    // When the download is incomplete, only the archive is named for removal, not the folder
    // around it.
    const complete = await fetchPackage({
      server: 'mobile',
      path: `api/theme/fileupload/${file.Id}/download`,
      headers: 'OBL',
      zip,
      folder,
      replaces: folder,
      whenShort: { remove: zip },
      onProgress,
    });
    return complete ? 1 : 0;
  },
);

/** Where the data file of a dictionary lies among `files`. All places are empty unless `status` is 1. */
export interface DictionaryPackage {
  status: 0 | 1;
  pathDir: string;
  pathFile: string;
  pathDirMReal: string;
}

/**
 * One shared object is handed to every caller, so nobody may change it.
 */
const noDictionary: DictionaryPackage = { status: 0, pathDir: '', pathFile: '', pathDirMReal: '' };

/**
 * The id "5" gives the folder 5, the file DUZ_5.realm and the full place 5/DUZ_5.realm. The
 * default dictionary has no folder of its own and lies at the top.
 */
function dictionaryPlaces(id: string): DictionaryPackage {
  if (id === 'default') return { status: 1, pathDir: '', pathFile: 'DUZ.realm', pathDirMReal: 'DUZ.realm' };
  const pathFile = `DUZ_${id}.realm`;
  return { status: 1, pathDir: id, pathFile, pathDirMReal: `${id}/${pathFile}` };
}

/**
 * Downloads a dictionary. Whoever opens it makes a working copy of its own, where no shown page can reach it, and asks only
 * while there is none. `mayTell` answers whether its user still waits.
 */
export const GetFileDUZ = operation(
  'GetFileDUZ',
  noDictionary,
  async (
    id: string,
    address: string,
    onProgress?: OnProgress,
    onUnpack?: (fraction: number) => void,
    mayTell?: () => boolean,
  ): Promise<DictionaryPackage> => {
    // Worked out from the id alone and not read from the archive, so the package has to contain a
    // file of just this name.
    const places = dictionaryPlaces(id);
    // The default dictionary's folder is empty, and joining it as usual would give a path that
    // begins with a slash.
    const temp = places.pathDir ? `${places.pathDir}/temp` : 'temp';
    const complete = await fetchPackage({
      server: 'given',
      path: address,
      headers: 'OB',
      zip: `${temp}/data.zip`,
      folder: places.pathDir,
      // Only what was downloaded: for the pupils' dictionary the package folder holds everything else too.
      whenShort: { remove: temp, mayTell },
      onProgress,
      onUnpack,
    });
    return complete ? places : noDictionary;
  },
);
