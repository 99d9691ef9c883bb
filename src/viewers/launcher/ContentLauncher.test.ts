/*
 * Opens apps through the launcher, with only fetch, the alert and navigation replaced, so that the
 * services and list builders take part too. A test sets `content`, which answers every request
 * except the one for the app's record, and `asked` keeps the requests in order. The checks then
 * look at the route, the state in `AppGlobals.config` and what the user was told.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { AppGlobals, config, NavigationService } from '@/core';
import { network, showAlert } from '@/platform';
import { type ContentApp, handleTouchApp, openContent } from './ContentLauncher';

vi.mock('@/platform', async (original) => ({ ...(await original<object>()), showAlert: vi.fn() }));

Object.assign(config, { BaseUrlVerizizAzirivApi: 'https://api.test/' });
const navigate = vi.spyOn(NavigationService, 'navigate').mockReturnValue();

/** What the servers answer about the app's content, and what they were asked for. */
let content: unknown;
let asked: string[];

beforeEach(() => {
  vi.clearAllMocks();
  // The launcher navigates from a 50 ms timeout, so nothing reaches `navigate` until a test runs
  // the timers.
  vi.useFakeTimers();
  network.set(null);
  // Stands for an app opened earlier. Its `dataFromURL` must go with it, while `IsOnlineGame` is
  // not among the fields that `enterApp` sets and must stay.
  AppGlobals.config = { AppInfo: { Id: 8, Name: 'The app before', dataFromURL: { IdTheme: 1 } }, IsOnlineGame: true };
  asked = [];
  vi.stubGlobal('fetch', async (address: string | URL) => {
    // `new URL` throws on a relative address without a base, so one is given; only the path is
    // compared.
    const { pathname } = new URL(address, 'https://main.test');
    if (pathname.endsWith('grades/subjects/themes')) {
      asked.push('record');
      return Response.json({ code: 1, data: { Id: 7, Name: 'Atlas', IdServerData: 5, LinkAPI: 'https://data.test/' } });
    }
    asked.push(pathname.replace('/api/', ''));
    return Response.json(content);
  });
});

const page = { Id: 1, IdTheme: null, IdLesson: null, Name: '1', FolderName: 'a/1.png', PageIndex: 0, Priority: 1 };
/** An empty place in a list costs no more than itself. */
const story = {
  Pages: [null, page],
  Answers: [{}, null],
  Questions: [{}],
  SentenceInPages: [null, {}],
  WordInPages: [{}, null],
  Slides: [null],
  Themes: [null],
};

// An address ending in `/m` after `getdata/70` marks the compact request, which `loadSlideBook`
// makes for all but template books and practice areas. The class CD opens even without tracks, and
// the practice area with an empty answer.
test.each([
  { what: 'a read-along book', Type: 1, content: story, route: 'BookSc', from: 'allbytheme/7/m' },
  { what: 'a page book', Type: 2, content: story, route: 'eWBSc', from: 'allbytheme/7/m' },
  { what: 'a book with a template', Type: 4, TemplateForKOB: 2, content: story, route: 'BookTemplateSC', from: 'getdata/70' },
  { what: 'a practice area', Type: 4, TemplateForKOB: 6, content: {}, route: 'KetPracticeSc', from: 'getdata/70' },
  { what: 'any other content app', Type: 4, TemplateForKOB: 4, content: story, route: 'eWBSc', from: 'getdata/70/m' },
  { what: 'a slide book', Type: 5, content: story, route: 'eWBSc', from: 'getdata/70/m' },
  { what: 'a workbook', Type: 6, content: story, route: 'eWBSc', from: 'getdata/70' },
  { what: 'a class CD without tracks', Type: 8, content: { code: 0 }, route: 'CDRomScreenSc', from: 'theme/classcd/getdata/7' },
  { what: 'files', Type: 10, content: { Themes: [{ Id: 1, Priority: 1 }] }, route: 'FileSc', from: 'getdata/70' },
])('$what opens in $route', async ({ content: answer, route, from, Type, TemplateForKOB }) => {
  content = answer;
  await handleTouchApp(7, 70, Type, TemplateForKOB, { Name: 'Own name' });
  vi.runAllTimers();
  // The order counts too: the record names the data server, so it has to come before the content.
  expect(asked).toEqual(['record', from]);
  const dataApp = expect.objectContaining({ Id: 7, Name: 'Own name', IdServerData: 5 });
  expect(navigate).toHaveBeenCalledExactlyOnceWith('FlashSc', expect.objectContaining({ NextScreen: route, dataApp }));
  // Nothing of the app that was open before; what is no app's stays.
  expect(AppGlobals.config).toMatchObject({ BaseUrl: 'https://data.test/', IdServerData: 5, IsOnlineGame: true });
  // `toMatchObject` overlooks extra fields, so a leftover of the app before needs a check of its
  // own.
  expect(AppGlobals.config.AppInfo?.dataFromURL).toBeUndefined();
});

/**
 * Passes an `IdServerData`, which makes `prepare` skip the request for the record.
 */
const open = (app: Partial<ContentApp>, settings = {}) =>
  openContent({ IdBook: 7, IdLevel: 70, Type: 2, ...app }, { Id: 7, IdServerData: 5, LinkAPI: 'https://data.test/' }, settings);

test('a record that the server has just given is not asked for again', async () => {
  content = story;
  await open({ Type: 6 });
  expect(asked).toEqual(['getdata/70']);
});

const noData = ['Thông báo', 'Không có dữ liệu.'];

// Empty page books and files end as 'entries', which `tellMissing` passes over in silence. An
// empty slide book ends as 'pages', which is told unless the caller wants quiet.
test.each([
  { what: 'a read-along book without questions', Type: 1, content: { ...story, Questions: [] }, said: noData },
  { what: 'a workbook without an answer', Type: 6, content: {}, said: noData },
  { what: 'a page book without pages', Type: 2, content: { Pages: [] }, said: null },
  { what: 'a slide book without pages', Type: 5, content: { Pages: [] }, said: ['', 'No data'] },
  { what: 'the same from a notice', Type: 5, content: { Pages: [] }, said: null, isQuietWithoutPages: true },
  { what: 'files without themes', Type: 10, content: { Themes: [] }, said: null },
])('$what opens nothing', async ({ Type, content: answer, said, isQuietWithoutPages }) => {
  content = answer;
  await open({ Type }, { isQuietWithoutPages });
  // Without this a navigation still waiting in its timeout would go unnoticed, and the next check
  // would pass for the wrong reason.
  vi.runAllTimers();
  expect(navigate).not.toHaveBeenCalled();
  expect(vi.mocked(showAlert).mock.calls).toEqual(said ? [said] : []);
});

test('without network nothing is asked for', async () => {
  network.set({ type: 'none', isConnected: false, isInternetReachable: false });
  await open({});
  expect(asked).toEqual([]);
  expect(showAlert).toHaveBeenCalledExactlyOnceWith('Cảnh báo', 'Bạn đang ngoại tuyến.', undefined, expect.anything());
});
