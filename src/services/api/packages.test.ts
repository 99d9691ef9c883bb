/*
 * Runs the download operations of `ApiService` against a local HTTP server and compares the paths
 * that are left with the expected ones. Only some platform calls are replaced, so addresses,
 * headers, zips and the database take part for real. The tests steer both sides through shared
 * state: `answer` is what the server says next, `device` holds the stored paths, the free space
 * and the alerts. `beforeEach` puts both back, and `beforeAll` must have set the server's address
 * before an operation runs.
 */
import { createServer, type IncomingMessage } from 'node:http';
import type { AddressInfo } from 'node:net';
import { BlobReader, BlobWriter, TextReader, ZipReader, ZipWriter } from '@zip.js/zip.js';
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { AppGlobals, applySettings, config } from '@/core';
import settings from '../../../settings.json';
import { ApiService } from '../ApiService';
import { checkTable, DatabaseService } from '../DatabaseService';
import { below } from './packages';

// The documents folder lives in a browser; here it is a list of paths, filled by real downloads of real zips.
const device = vi.hoisted(() => ({ stored: new Map<string, Blob>(), free: 1e9, alerts: [] as string[], isAllowed: true }));
vi.mock('@/platform', async (original) => {
  const { stored } = device;
  // A folder exists only as the beginning of stored paths. The slash keeps `L70/T1` from matching
  // a neighbour such as `L70/T10`.
  const inside = (path: string) => [...stored.keys()].filter((name) => name === path || name.startsWith(`${path}/`));
  const files = {
    exists: async (path: string) => inside(path).length > 0,
    remove: async (path: string) => {
      for (const name of inside(path)) stored.delete(name);
    },
    async download(
      url: string,
      path: string,
      { onProgress, ...request }: RequestInit & { onProgress(...sizes: number[]): void },
    ) {
      const answer = await fetch(url, request);
      const body = await answer.blob();
      // Reports the whole size as missing before anything is stored. `fetchPackage` compares twice
      // that with the free space, so this first call is what reveals a shortage.
      onProgress(0, body.size);
      if (answer.ok) stored.set(path, body);
      onProgress(body.size, body.size);
      return { status: answer.status, headers: {} };
    },
    async unzip(path: string, folder: string) {
      // Zero plays a device that can't tell its free space: `freeSpace` gives null and the write
      // fails instead. `fetchPackage` recognises the error by this name.
      if (device.free === 0) throw new DOMException('There is no room.', 'QuotaExceededError');
      const zip = stored.get(path);
      if (!zip) throw new Error('There is no such file.');
      for (const { filename } of await new ZipReader(new BlobReader(zip)).getEntries()) {
        stored.set(folder ? `${folder}/${filename}` : filename, new Blob());
      }
    },
  };
  return {
    ...(await original<object>()),
    files,
    freeSpace: async () => device.free || null,
    showAlert: (title: string, text: string, buttons?: { text: string; onPress(): void }[]) => {
      device.alerts.push(`${title}: ${text}`);
      // Answers a question at once: the third button allows, the second refuses. The alert about
      // space comes without buttons and is only recorded.
      buttons?.[device.isAllowed ? 2 : 1]?.onPress();
    },
  };
});

const requests: { address: string; headers: IncomingMessage['headers']; body: string }[] = [];
let answer: { status: number; body: Uint8Array | string };
let zip: Uint8Array;
/**
 * Reads `answer` anew for each request, so a test can change it between two runs.
 */
const server = createServer(async (request, response) => {
  let body = '';
  for await (const part of request) body += part;
  requests.push({ address: `${request.method} ${request.url}`, headers: request.headers, body });
  response.writeHead(answer.status).end(answer.body);
});

beforeAll(async () => {
  const writer = new ZipWriter(new BlobWriter());
  await writer.add('T1/index.html', new TextReader('hello'));
  zip = new Uint8Array(await (await writer.close()).arrayBuffer());
  // Port 0 lets the system choose a free one, which is known only once the server listens.
  await new Promise<void>((done) => server.listen(0, done));
  const address = `http://localhost:${(server.address() as AddressInfo).port}`;
  applySettings({ ...settings, BaseUrlVerizizAzirivApi: `${address}/` });
  AppGlobals.config.BaseUrl = address;
  await checkTable();
});
afterAll(() => server.close());

beforeEach(() => {
  // Emptied, not replaced: the mocked platform took hold of this very map when it was made.
  // `alerts` may be replaced, since it is read from `device` at each call.
  device.stored.clear();
  device.stored.set('html/App/7/L70/T0/old.html', new Blob());
  device.stored.set('html/App/7/L70/T1/old.html', new Blob());
  Object.assign(device, { free: 1e9, alerts: [], isAllowed: true });
  requests.length = 0;
  answer = { status: 200, body: zip };
});

/**
 * The two levels differ so that a request or a folder shows which of them was used: 70 wherever
 * `IdLevelMaterial` is given.
 */
const book = { IdBook: 7, IdLevelMaterial: 70, IdLevel: 71 };
const { GetThemeMEVBookById, GetThemeEWBookById, GetImageMEVBookById, GetImageEWBookById } = ApiService;
const { GetFileClassCDById, FileDownLoad, GetFileDUZ, GetDataClassCDById } = ApiService;
const kept = ['html/App/7/L70/T0/old.html', 'html/App/7/L70/T1/old.html'];

test.each([
  {
    name: 'theme of a slide book',
    // Only the theme's own folder is replaced: `T0` stays, while `T1/old.html` gives way to the
    // `T1/index.html` of the zip.
    run: () => GetThemeMEVBookById(book, { Id: 5, FolderName: 'T1' }),
    request: 'GET /api/getdata/5/getfile',
    files: ['html/App/7/L70/T0/old.html', 'html/App/7/L70/T1/index.html'],
  },
  {
    name: 'theme of a workbook',
    run: () => GetThemeEWBookById(book, { Id: 5, FolderName: 'T1' }),
    request: 'GET /api/getdata/5/getfile',
    files: ['html/App/7/L70/T0/old.html', 'html/App/7/L70/T1/index.html'],
  },
  {
    name: 'pictures of a slide book',
    // Pictures replace the whole level folder, so both old files go. After a shortage nothing is
    // left there, not even the zip.
    run: () => GetImageMEVBookById(book),
    request: 'GET /api/level/getfile/70',
    files: ['html/App/7/L70/T1/index.html'],
    whenShort: [],
  },
  {
    name: 'pictures of a workbook, whose record names only its level',
    // Without `IdLevelMaterial` the request names level 71 and the zip is unpacked right below the
    // book, whose old files are all removed.
    run: () => GetImageEWBookById({ IdBook: 7, IdLevel: 71 }),
    request: 'GET /api/level/getfile/71',
    files: ['html/App/7/T1/index.html'],
    whenShort: [],
  },
  {
    name: 'sounds of a class CD',
    // Sounds are added beside what is there. `fetchPackage` removes a zip only after trying to
    // unpack it or when told to clear a place, so after a shortage this one is still stored.
    run: () => GetFileClassCDById(7, [12, 15]),
    request: 'POST /api/theme/classcd/getdatafile',
    files: [...kept, 'html/App/7/T1/index.html'],
    whenShort: [...kept, 'html/App/7/download.zip'],
  },
  {
    name: 'file set',
    run: () => FileDownLoad({ Id: 9, Name: 'Slides', NameSeries: 'Sunny Road' }),
    request: 'GET /api/theme/fileupload/9/download',
    files: [...kept, 'Download/Pelorin/Sunny Road/Slides/T1/index.html'],
    whenShort: kept,
  },
])('package: $name', async ({ run, request, files, whenShort }) => {
  expect(await run()).toBe(1);
  expect(requests.map(({ address }) => address)).toEqual([request]);
  expect(requests[0]?.headers.authorization).toBe(config.AuthorizeAPI);
  expect([...device.stored.keys()].sort()).toEqual(files.sort());

  // The first run has already changed the folder, so the old files are laid out again. Ten free
  // bytes are less than twice the size of the zip. The theme packages have no `whenShort` and skip
  // this part.
  if (whenShort) {
    device.stored.clear();
    for (const path of kept) device.stored.set(path, new Blob());
    device.free = 10;
    expect(await run()).toBe(0);
    expect(device.alerts.at(-1)).toBe('Thông báo: Thiết bị của bạn sắp hết dung lượng!');
    expect([...device.stored.keys()].sort()).toEqual(whenShort.sort());
  }

  // With room again, the 0 below can only come from the refused download.
  device.free = 1e9;
  answer = { status: 404, body: 'nothing here' };
  expect(await run()).toBe(0);
});

// Any `..` is refused, even behind a folder, and a backslash separates steps like a slash:
// `T1\..\..\8` gives T1, .., .., 8. `/etc` fails by its leading slash, `.` and the empty name
// because no step remains.
test.each([
  ['T1', 'html/App/7/T1'],
  ['Grade 3/T1', 'html/App/7/Grade 3/T1'],
  ['../8', null],
  ['T1/../../8', null],
  ['T1\\..\\..\\8', null],
  ['/etc', null],
  ['.', null],
  ['', null],
])('a folder named %j by a server stays inside its own place', (name, expected) => {
  if (expected) expect(below('html/App/7', name)).toBe(expected);
  else expect(() => below('html/App/7', name)).toThrow();
});

// From `html/App/7/L70` this name would lead to `html/App/8`. It must be refused before the old
// theme is removed, hence the look at both the files and the requests.
test('a theme whose folder leads elsewhere removes nothing and asks for nothing', async () => {
  expect(await GetThemeMEVBookById(book, { Id: 5, FolderName: '../../8' })).toBe(0);
  expect([...device.stored.keys()]).toEqual(kept);
  expect(requests).toEqual([]);
});

test('files for the download folder wait for the permission', async () => {
  device.isAllowed = false;
  expect(await FileDownLoad({ Id: 9, Name: 'Slides', NameSeries: 'Sunny Road' })).toBe(0);
  expect(requests).toEqual([]);
});

test('a dictionary is downloaded into a folder of its own', async () => {
  const address = `${config.BaseUrlVerizizAzirivApi}wordnook.zip`;
  const places = { pathDir: 'brel', pathFile: 'DUZ_brel.realm', pathDirMReal: 'brel/DUZ_brel.realm' };
  expect(await GetFileDUZ('brel', address)).toEqual({ status: 1, ...places });
  // Compared unsorted: a map keeps the order of insertion, and the zip has been removed again.
  expect([...device.stored.keys()]).toEqual([...kept, 'brel/T1/index.html']);

  // The folder of the pupils' dictionary holds everything else too, which a full device must not cost. Without a figure for
  // its free space the device shows by a failed write that it is full.
  for (const free of [10, 0]) {
    // With 10 the shortage is calculated during the download; with 0 it shows when unpacking
    // fails. Both must end alike, with only the zip gone.
    device.free = free;
    expect(await GetFileDUZ('default', address)).toMatchObject({ status: 0, pathDirMReal: '' });
    expect(device.alerts.at(-1)).toBe('Thông báo: Thiết bị của bạn sắp hết dung lượng!');
    expect([...device.stored.keys()]).toEqual([...kept, 'brel/T1/index.html']);
  }
  // Who has left by now is told nothing.
  const told = device.alerts.length;
  // The device is still full from the last round, so only the last argument, which answers false,
  // keeps the alert away.
  await GetFileDUZ('default', address, undefined, undefined, () => false);
  expect(device.alerts).toHaveLength(told);
});

test('only new and changed tracks of a class CD are stored and fetched', async () => {
  const track = (IdClassCD: number, Version: number) => ({
    IdClassCD,
    IdBook: 7,
    NameAudio: `Track ${IdClassCD}`,
    FileName: `${IdClassCD}.mp3`,
    Priority: IdClassCD,
    TimeAudio: '00:30',
    Version,
  });
  const list = (...data: object[]) => ({ status: 200, body: JSON.stringify({ code: 1, data }) });
  answer = list(track(1, 1), track(2, 1));
  expect(await GetDataClassCDById(7)).toBe(true);
  // Track 1 is unchanged, track 2 has a higher version and track 3 is new, so the second POST may
  // name only 2 and 3.
  answer = list(track(1, 1), track(2, 2), track(3, 1));
  expect(await GetDataClassCDById(7)).toBe(true);

  // The form arrives with its brackets percent-encoded.
  const fetched = requests.filter(({ address }) => address.startsWith('POST')).map(({ body }) => decodeURIComponent(body));
  expect(fetched).toEqual(['ListId[0].Id=1&ListId[1].Id=2', 'ListId[0].Id=2&ListId[1].Id=3']);
  // One row for each track: the new version of track 2 must take the place of the old one, not
  // stand beside it.
  const rows = await DatabaseService.GetDataByQuery('SELECT IdClassCD, Version FROM ClassCD ORDER BY IdClassCD');
  expect(rows.map(({ IdClassCD, Version }) => [IdClassCD, Version])).toEqual([
    [1, 1],
    [2, 2],
    [3, 1],
  ]);
});
