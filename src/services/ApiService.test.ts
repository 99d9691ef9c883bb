/*
 * Runs ApiService against a local sandbox that stands for its servers, records the requests and
 * lets a test replace answers. A table of operations checks the request of each one and its result
 * after a failure; the tests that follow go through whole flows, from signing in to rewriting the
 * library and the structure of a lesson app. Config, AppGlobals, the stored account and the
 * sandbox are shared, and are set back before each test. Errors are read from the mocked logger,
 * so a test can tell which operation complained.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { AppGlobals, config } from '@/core';
import { device, keyValue, logger, network } from '@/platform';
import { ApiService } from './ApiService';
import { openSandbox } from './api/testSandbox';
import { DatabaseService } from './DatabaseService';

let sandbox: Awaited<ReturnType<typeof openSandbox>>;
let settings: typeof config;
/**
 * The tests of a dead server rely on nothing listening on this port.
 */
const unusedPort = 9149;
const errors = vi.spyOn(logger, 'error').mockImplementation(() => {});
vi.spyOn(logger, 'info').mockImplementation(() => {});

beforeAll(async () => {
  sandbox = await openSandbox();
  // The copy is made after the sandbox is open, so that settings it may have changed are part of
  // what each test starts with.
  settings = { ...config };
});
afterAll(() => sandbox.stop());

beforeEach(async () => {
  await sandbox.reset();
  // Writes the values back into the same object, since ApiService works with that object and a new
  // one would not reach it. It undoes the addresses that the failure tests replace.
  Object.assign(config, settings);
  errors.mockClear();
  // Without an account the requests name the device as owner; tests that need an account set one
  // themselves.
  keyValue.remove('IdAccount');
  keyValue.set('Authorization', 'bearer the-token');
  AppGlobals.Language = 1;
  // A new object for each test, because the failure test overwrites its BaseUrl. The 101 of
  // AppInfo comes back as AppId in the requests and in the path of the level.
  AppGlobals.config = { BaseUrl: sandbox.contentServer, IdLevel: 101, IdApplicationMg: 101, AppInfo: { Id: 101, IdBook: 101 } };
});

/**
 * Looks the operation up by its name, which gives up the types of its arguments: a wrong row in
 * the table shows only when the test runs.
 */
const call = (name: string, given: unknown[]) =>
  (ApiService[name as keyof typeof ApiService] as (...values: unknown[]) => Promise<unknown>)(...given);
const rows = (sql: string) => DatabaseService.GetDataByQuery(sql);

/**
 * The servers expect the same device id under different names, DeviceId here, IdDevice and
 * deviceid in the next two, so these can't be merged.
 */
const own = { DeviceId: device.uniqueId };
const ownColumn = { IdDevice: device.uniqueId };
const phone = { deviceid: device.uniqueId, devicename: '', devicetype: '2', chassistype: 'Android', boardmarker: '' };
/** Everything that a form has to protect. */
const name = 'Lê & Con = 100%+';

/** Operation, arguments, request, form as the server reads it, and the result when nothing can be read. */
const operations: [name: string, given: unknown[], request: string, body: unknown, empty: unknown][] = [
  ['GetAppOfSeries', [3, 1, 31], 'mobile GET /api/store/grades/3/subjects/1/series/31', null, null],
  ['GetAppOfSupplement', [1, 7, 0], 'mobile GET /api/store/supplements/1/7', null, null],
  ['GetAppOfSupplement', [1, 7, 3], 'mobile GET /api/store/supplements/3/1/7', null, null],
  [
    'GetAppDetailById',
    [null, null, undefined, 101, 0],
    'mobile POST /api/store/devices/grades/subjects/themes',
    { ...own, GradeId: 'null', SubjectId: 'null', SeriesId: 'null', ThemeId: '101', SupplementId: '0' },
    null,
  ],
  [
    'GetBannerDeTail',
    ['HomePage', 'Index', { IdSupplement: 0, IdSeries: 31 }],
    'mobile GET /api/banners/HomePage/Index/series/31',
    null,
    null,
  ],
  [
    'GetBannerDeTail',
    ['MyApp', 'Index', { IdSupplement: 7, IdSeries: 31 }],
    'mobile GET /api/banners/MyApp/Index/supplements/7',
    null,
    null,
  ],
  ['GetBannerDeTail', ['MyApp', 'Index', {}], 'mobile GET /api/banners/MyApp/Index/', null, null],
  ['GetAllGrades', [], 'mobile GET /api/store/grades', null, null],
  ['GetGradeId', [3], 'mobile GET /api/v2/store/grades/3', null, null],
  [
    'GetSeriesUsageHistory',
    [1],
    'mobile POST /api/apiaccount/getseriesusagehistory',
    { ...ownColumn, TypeScreen: '1' },
    undefined,
  ],
  [
    'SetSeriesUsageHistory',
    [0, 1, 3, 31, 0],
    'mobile POST /api/apiaccount/setseriesusagehistory',
    { ...ownColumn, TypeScreen: '0', IdSubject: '1', IdGrade: '3', Id: '31', IdSupplement: '0' },
    undefined,
  ],
  ['GetGradeSubjectSeries', [3, 1, 31], 'mobile GET /api/store/grades/3/subjects/1/series/31/detail', null, null],
  [
    'GetSuggestionsBySeries',
    [3, 1, 31],
    'mobile POST /api/store/devices/suggestions',
    { ...own, GradeId: '3', SubjectId: '1', SeriesId: '31' },
    null,
  ],
  ['GetAllSupplement', [], 'mobile GET /api/store/supplements', null, undefined],
  ['GetAppForSearchKey', [name], 'mobile POST /api/store/themes/search', { Key: name, Platform: '3' }, undefined],
  ['GetAppShortcut', [101], 'mobile GET /api/store/themes/101/shortcut', null, null],

  ['GetDataMyApp', [], 'mobile POST /api/v2/user/my-app', own, undefined],
  ['AddModule', [0, 0, 0, 107, 7], 'mobile PUT /api/devices/modules', { ...own, ThemeId: '107', SupplementId: '7' }, null],

  ['GetInforBookById', [107], 'mobile GET /api/allbytheme/107/m', null, undefined],
  ['GetInforeWBookById', [104], 'content GET /api/getdata/104', null, undefined],
  ['GetInforeWBookById', [104, true], 'content GET /api/getdata/104/m', null, undefined],
  ['GetDataClassCDById', [999], 'mobile GET /api/theme/classcd/getdata/999', null, false],
  [
    'CheckUpdateTheme',
    [[{ IdTheme: 5, Version: 1 }]],
    'content POST /api/checkupdatetheme',
    [{ IdTheme: '5', Version: '1' }],
    null,
  ],

  ['GetNotifications', [], 'mobile POST /api/devices/m/notifications', { ...own, Platform: '3' }, null],
  [
    'UpdateNotificationWatch',
    [4],
    'mobile PATCH /api/devices/notifications/watch',
    { ...own, Notification: { Id: '4' }, Platform: '3' },
    null,
  ],
  [
    'GetNumberNotificationUnload',
    [],
    'mobile POST /api/devices/unloaded-notifications/count',
    { ...own, Platforms: ['3'] },
    null,
  ],
  [
    'UpdateLoadedNotifications',
    [[12, 13]],
    'mobile POST /api/devices/m/UpdateLoadedNotifications',
    { ...own, Platforms: ['3'], ListType: ['12', '13'] },
    null,
  ],
  [
    'updateTokenNotification',
    ['push-token'],
    'mobile POST /api/apiaccount/tokennotification',
    { ...ownColumn, TokenNotification: 'push-token', Language: 'vi-VN' },
    null,
  ],
  [
    'removeTokenNotification',
    [],
    'mobile POST /api/apiaccount/removetokennotification',
    { ...ownColumn, Language: 'vi-VN' },
    null,
  ],
  [
    'GetListNotification',
    [8, 9],
    'account POST /api/apinotification/getlist',
    { AppId: '101', IdLevel: '101', IdChildren: '8', IdCourse: '9' },
    null,
  ],
  ['UpdateRead', [8, 9], 'account POST /api/apinotification/updateread', { IdChildren: '8', IdAssignment: '9' }, null],

  [
    'Login',
    ['0912345678', name],
    'account POST /login',
    { grant_type: 'password', username: '0912345678', password: name, ...phone },
    undefined,
  ],
  ['Logout', [], 'account POST /api/apiaccount/logout', { AppId: '101', ...own }, []],
  ['ForgotPassword', ['0912345678'], 'account POST /api/apiaccount/forgotPasswordPelorin', { Phone: '0912345678' }, null],
  ['SyncAccount', [], 'mobile POST /api/apiaccount/syncdata', { Token: 'bearer the-token', ...ownColumn }, null],
  [
    'CheckOTP',
    [{ Phone: '0912345678', OTP: '123456', Transactionid: 't', SendMethod: 1 }],
    'account POST /api/checkotpdevice',
    { Phone: '0912345678', OTP: '123456', Transactionid: 't', ...phone, SendMethod: '1' },
    false,
  ],
  [
    'SignUp',
    [name, '0987654321', '', 'a', 'b', 5],
    'mobile POST /api/signup',
    { Fullname: name, Login: '0987654321', Email: '', Role: '5', NewPassword: 'a', ConfirmPassword: 'b' },
    undefined,
  ],
  ['GetInfoAccount', [], 'mobile POST /api/apiaccount/profile', { Token: 'bearer the-token' }, null],
  ['GetInfoAccountV2', [], 'main POST /api/v2/user/profile', { AccountId: 'null' }, null],
  [
    'UpdateInfoAccountAndImage',
    [{ FullName: name, Email: 'a@b.vn', RoleId: 5 }],
    'main PATCH /api/v2/user/profile',
    { FullName: name, Email: 'a@b.vn', RoleId: '5', AccountId: 'null' },
    false,
  ],
  [
    'UpdateInfoAccount',
    [{ Phone: '1', FullName: name, Email: '', OldPassword: 'a', NewPassword: 'b', RoleId: 5 }],
    'main PATCH /api/apiaccount/null/profile',
    { Phone: '1', FullName: name, Email: '', OldPassword: 'a', NewPassword: 'b', RoleId: '5' },
    false,
  ],
  ...['UpdateAccountToken', 'DeleteAccountToken'].map((each): (typeof operations)[number] => [
    each,
    [8, 9, 'id'],
    `account POST /api/apiaccount/${each.toLowerCase()}`,
    { AppId: '101', IdLevel: '101', IdChildren: '8', IdCourse: '9', TokenId: 'id' },
    null,
  ]),
  ['GetEReaderAssignment', [8], 'account POST /api/apiaccount/GetEReaderAssignment', { IdChildren: '8' }, undefined],
  ['GetEReaderScore', [8], 'account POST /api/getscoreereader', { IdChildren: '8', AppId: '3' }, undefined],
  ['GetCourseInfo', [9], 'account GET /api/apiaccount/getcourseinfo/9', null, null],
];

// Each row goes through three rounds: a working server, one that answers 502 with HTML, and a port
// where nobody listens. The last column is the result of both failures. It differs between null,
// undefined, false and an empty list, and callers may depend on which one it is.
test.each(operations)(
  '%s %j asks %s; offline or with a broken answer nothing changes',
  async (operation, given, request, body, empty) => {
    await call(operation, given);
    // Only the first request is compared. The forms carry text, which is why the table has '3' for
    // the number 3 and 'null' for a missing value.
    const [sent] = await sandbox.requests();
    expect(`${sent?.server} ${sent?.method} ${sent?.path}`).toBe(request);
    // As text, since the order of the fields is part of the agreement.
    expect(JSON.stringify(sent?.body)).toBe(JSON.stringify(body));

    // total_changes() counts the rows that the connection has changed since it was opened. It is
    // read after the successful call, which may write, so that an equal number later proves that
    // the failures wrote nothing.
    const [before] = await rows('SELECT total_changes() AS count');
    const fails = async () => {
      // The helper runs twice, and each failure must log exactly one line of its own that names
      // the operation.
      errors.mockClear();
      expect(await call(operation, given)).toEqual(empty);
      expect(errors.mock.calls.map(([line]) => line)).toEqual([expect.stringContaining(operation)]);
      expect(await rows('SELECT total_changes() AS count')).toEqual([before]);
    };
    // The path '/' makes this answer hold for whichever operation the row names.
    await sandbox.answer({ path: '/', status: 502, body: '<h1>Bad gateway</h1>' });
    await fails();
    const nobody = `http://localhost:${unusedPort}/`;
    // The operations are spread over several servers, so all of these addresses and the BaseUrl
    // below have to point to the dead port.
    Object.assign(config, { BaseUrlPelorin: nobody, BaseUrlVerizizAzirivApi: nobody, AccmgrUrl: nobody });
    AppGlobals.config.BaseUrl = nobody;
    await fails();
  },
);

test('requests carry the language, the right secret and the owner of their moment', async () => {
  // The first request goes out as a device with Vietnamese, the later ones as account 1001 with
  // English. A language or owner remembered from the first call would show in the lists below.
  await ApiService.GetNotifications();
  keyValue.set('IdAccount', '1001');
  AppGlobals.Language = 0;
  await ApiService.GetNotifications();
  await ApiService.updateTokenNotification('push-token');
  await ApiService.Login('0912345678', 'secret');
  await ApiService.Logout();

  const sent = await sandbox.requests();
  // Login goes out without an authorization, Logout with the token of the user, and the other
  // three with the value from config.
  expect(sent.map(({ path, headers }) => [path, headers['accept-language'], headers.authorization])).toEqual([
    ['/api/devices/m/notifications', 'vi-VN', config.AuthorizeAPI],
    ['/api/apiaccount/m/notifications', 'en-US', config.AuthorizeAPI],
    ['/api/apiaccount/tokennotification', 'en-US', config.AuthorizeAPI],
    ['/login', 'en-US', undefined],
    ['/api/apiaccount/logout', 'en-US', 'bearer the-token'],
  ]);
  // With an account the request names AccountId in place of the device, and its path changes from
  // devices to apiaccount.
  expect(sent[1]?.body).toEqual({ AccountId: '1001', Platform: '3' });
  // The push token is registered for both, the account and the device.
  expect(sent[2]?.body).toMatchObject({ IdAccount: '1001', IdDevice: device.uniqueId, Language: 'en-US' });
});

test('the place chosen in the store is given back, and each app knows its own', async () => {
  const place = { IdGrade: 3, IdSubject: 1, IdSeries: 31, IdSupplement: 0 };
  // The arguments are screen, subject, grade, series and supplement: subject 1 stands before grade
  // 3, unlike in the record above.
  await ApiService.SetSeriesUsageHistory(0, 1, 3, 31, 0);
  expect(await ApiService.GetSeriesUsageHistory(0)).toEqual(place);
  // One failing answer, after which the sandbox answers as usual. The result must be undefined and
  // not null, because readPosition takes null as "nothing chosen" and would overwrite the
  // library's kept place with zeros.
  await sandbox.answer({ path: 'usagehistory', status: 500, body: { message: 'An error has occurred.' }, times: 1 });
  expect(await ApiService.GetSeriesUsageHistory(0), 'a failure is not "nothing chosen"').toBeUndefined();
  expect((await ApiService.GetAppShortcut(101))?.data).toEqual(place);
  expect((await ApiService.GetAppDetailById(3, 1, 31, 101, 0))?.data).toMatchObject({ Id: 101, Type: 3, Owned: false });
  expect(await ApiService.GetGradeId(99)).toBeNull();
});

test('nothing is sent when there is nothing to ask for', async () => {
  expect(await ApiService.GetBannerDeTail('HomePage', 'Index', null)).toBeNull();
  expect(await ApiService.UpdateLoadedNotifications([])).toBeNull();
  // An empty list of themes gives undefined here, where the same operation gives null after a
  // failed request.
  expect(await ApiService.CheckUpdateTheme([])).toBeUndefined();
  expect(await ApiService.UpdateInfoAccountAndImage(null)).toBe(false);
  expect(await ApiService.UpdateInfoAccount(null)).toBe(false);
  // The empty record of requests shows that the operations returned before sending, not that a
  // server refused them.
  expect(await sandbox.requests()).toEqual([]);
});

test('a one-time code is asked for with the address of this device, if it can be learnt', async () => {
  // Two answers for the same path are used in order: the first serves one time, then the second
  // takes over. So the first code is asked for with the address and the second one without.
  await sandbox.answer({ path: '/ip', body: { query: '203.0.113.9' }, times: 1 }, { path: '/ip', status: 500, body: 'down' });
  await ApiService.SendMessageOTP('0912345678');
  await ApiService.ReSendMessageOTP('0912345678', 2);
  // Leaves out the requests that look up the address, since they don't go to the account server.
  const sent = (await sandbox.requests()).filter(({ server }) => server === 'account');
  expect(sent.map(({ path, body }) => [path, body])).toEqual([
    ['/api/sendmessage/', { phone: '0912345678', IpAddress: '203.0.113.9' }],
    ['/api/retrysendmessage/', { phone: '0912345678', SendMethod: '2' }],
  ]);

  // When sending a code fails, the caller gets a record with a message in the user's language
  // instead of null, ready to be shown.
  await sandbox.answer({ path: '/api', status: 500, body: 'down' });
  expect(await ApiService.SendMessageOTP('0912345678')).toEqual({ Message: 'Có lỗi xảy ra trong quá trình xử lý!' });
  AppGlobals.Language = 0;
  expect(await ApiService.ReSendMessageOTP('0912345678')).toEqual({ Message: 'An error occurred during processing!' });
});

test('signing in by phone: the code leads to a token, and what this device gathered joins the account', async () => {
  // Added before signing in, so the app belongs to the device at first. The end of the test checks
  // that it has moved to the account.
  await ApiService.AddModule(3, 1, 31, 102, 0);
  const sent = await ApiService.SendMessageOTP('0912345678');
  const code = { Phone: '0912345678', Transactionid: sent?.Obj?.TransactionId ?? '', SendMethod: sent?.Obj?.SendMethod ?? 1 };
  // A wrong code must not use up the transaction: the right code is sent with the same
  // Transactionid just after.
  expect(await ApiService.CheckOTP({ ...code, OTP: 'wrong' })).not.toMatchObject({ Code: 0 });
  const checked = await ApiService.CheckOTP({ ...code, OTP: await sandbox.codeFor('0912345678') });
  // CheckOTP gives false on failure; turning that into undefined lets the optional chaining end in
  // an empty record, which the next check then reports.
  const token = (checked || undefined)?.Obj?.Obj ?? {};
  expect(token).toMatchObject({ access_token: expect.any(String), UserLogin: '0912345678' });

  // Token and account have to be stored before SyncAccount, which takes the token from there and
  // sends it along with the device id.
  keyValue.set('Authorization', `${token.token_type} ${token.access_token}`);
  keyValue.set('IdAccount', String(token.IdAccount));
  expect(await ApiService.SyncAccount()).toMatchObject({ code: 1 });
  await ApiService.UpdateInfoAccountAndImage({ FullName: name, Email: 'a@b.vn', RoleId: 5 });
  expect((await ApiService.GetInfoAccountV2())?.data).toMatchObject({ FullName: name, Phone: '0912345678' });
  await ApiService.GetDataMyApp();
  // The row now has the account as its owner and no device, so it is found by account alone.
  expect(await rows('SELECT IdAccount, IdDevice FROM Modules WHERE IdBook = 102')).toEqual([
    { IdAccount: String(token.IdAccount), IdDevice: null },
  ]);
  expect(await ApiService.Logout()).toMatchObject({ code: 1 });
});

test('the online course is told only what is given', async () => {
  // The functions are taken out of their object, so they have to work without "this".
  const { getAddComment, getUpdateReaction, getInfoPost } = ApiService.lmsAppApi;
  const text = 'Cô ơi & bạn = 1+1, 100%';
  await getAddComment('1001', 6006, text);
  await getAddComment('1001', 6006, text, 7);
  await getUpdateReaction({ AccountId: '1001', IdPost: 6006, IdReaction: 2 });
  // Both optional fields are given here, and -1 must arrive as it is. In the call before they are
  // left out, and the expected text shows that their keys are then missing altogether, not sent as
  // null.
  await getUpdateReaction({ AccountId: '1001', IdPost: 6006, IdReaction: 2, IdPostComment: 7, Deleted: -1 });
  await getInfoPost(6006, '1003', 116);
  const sent = await sandbox.requests();
  const reaction = { AccountId: '1001', IdPost: '6006', IdReaction: '2' };
  // Compared as text, so the order of the fields counts too. A GET has no form, which reads as
  // null.
  expect(sent.map(({ method, path, body }) => `${method} ${path} ${JSON.stringify(body)}`)).toEqual([
    `POST /api/LMSOnlineCourse/addcomment ${JSON.stringify({ AccountId: '1001', IdPost: '6006', Content: text })}`,
    `POST /api/LMSOnlineCourse/addcomment ${JSON.stringify({ AccountId: '1001', IdPost: '6006', Content: text, IdPostComment: '7' })}`,
    `POST /api/LMSOnlineCourse/updateReaction ${JSON.stringify(reaction)}`,
    `POST /api/LMSOnlineCourse/updateReaction ${JSON.stringify({ ...reaction, IdPostComment: '7', Deleted: '-1' })}`,
    'GET /api/LMSOnlineCourse/infopost/6006/1003/116 null',
  ]);
});

test('a class gets lists wherever its screens draw one, whatever the server sends in their place', async () => {
  const { getPostCourse, getHomeworkList, getListAssignRemindHomework, getReport } = ApiService.lmsAppApi;
  const answerWith = (data: unknown) => sandbox.answer({ path: '/api/LMSOnlineCourse/', body: { code: 1, data } });
  // Three things that aren't a usable list: nothing, a record, and a list whose only entry is
  // null. Each must come out as an empty list, so that a screen can go through it without a check.
  for (const nothing of [null, {}, [null]]) {
    await answerWith(nothing);
    const answers = [
      await getPostCourse('1003', 116),
      await getHomeworkList('1001', 116),
      await getListAssignRemindHomework(116),
    ];
    expect(answers.map((answer) => answer?.data)).toEqual([[], [], []]);
  }
  const series = { Id: 31, Name: 'Sunny Road' };
  // The repair reaches into the records: PostFiles given as a record becomes an empty list, the
  // null among the comments is dropped, and the empty text in ReactionsComment becomes an empty
  // list. Series is a record by nature and has to stay one.
  await answerWith([{ Id: 1, Series: series, PostFiles: {}, PostComments: [null, { Id: 2, ReactionsComment: '' }] }]);
  expect((await getPostCourse('1003', 116))?.data).toEqual([
    { Id: 1, Series: series, PostFiles: [], PostComments: [{ Id: 2, ReactionsComment: [] }] },
  ]);
  // In a report the data itself is a record, and only Ranking inside the rating is turned into a
  // list; the score next to it is kept.
  await answerWith({ rating: { score: 3, Ranking: {} } });
  expect((await getReport('1001', 116, 1))?.data).toEqual({ rating: { score: 3, Ranking: [] } });
});

test('the online course answers as a record, and as null after an error', async () => {
  // The first answer is used up by the first two calls. After that the text 'x' is served, which
  // can't be read as JSON, so the three calls below fail.
  await sandbox.answer(
    { path: '/api/LMSOnlineCourse/', body: { code: 1, data: { IdCourseTheme: 114 } }, times: 2 },
    { path: '/', body: 'x' },
  );
  const { getInfoAssignHomework, getInfoCourseByIdTheme, GetLocationInfo } = ApiService.lmsAppApi;
  expect([await getInfoAssignHomework(5), await getInfoCourseByIdTheme(114)]).toEqual([
    { code: 1, data: { IdCourseTheme: 114 } },
    { code: 1, data: { IdCourseTheme: 114 } },
  ]);
  expect([await getInfoAssignHomework(5), await getInfoCourseByIdTheme(114), await GetLocationInfo()]).toEqual([
    null,
    null,
    null,
  ]);
  // The log names an operation of the course with the prefix lmsAppApi; GetLocationInfo is logged
  // without it.
  expect(errors.mock.calls.map(([line]) => line)).toEqual([
    'Error in function lmsAppApi.getInfoAssignHomework: ',
    'Error in function lmsAppApi.getInfoCourseByIdTheme: ',
    'Error in function GetLocationInfo: ',
  ]);
});

test('the library is rewritten from the server and keeps what this device knows', async () => {
  await ApiService.AddModule(3, 1, 31, 101, 0);
  await ApiService.GetDataMyApp();
  // Book 101 was added above, while 116 comes from the sandbox's own library. Both belong to the
  // device, as nobody has signed in.
  expect(await rows('SELECT IdBook, IdSeries, IdDevice, IdAccount FROM Modules ORDER BY IdBook')).toEqual([
    { IdBook: 101, IdSeries: 31, IdDevice: device.uniqueId, IdAccount: null },
    { IdBook: 116, IdSeries: 31, IdDevice: device.uniqueId, IdAccount: null },
  ]);
  // A subject is stored once for each grade that has it, so IdSubject alone doesn't identify a
  // row.
  expect(await rows('SELECT IdGrade, Name FROM Subject WHERE IdSubject = 1')).toEqual([
    { IdGrade: 1, Name: 'Tiếng Anh' },
    { IdGrade: 3, Name: 'Tiếng Anh' },
  ]);
  // Counted before the local changes, to compare with the number after the next sync.
  const [{ apps } = { apps: 0 }] = await rows('SELECT count(*) AS apps FROM Material');

  // Makes up what a device may know: the content of 101 is loaded in an old version, and app 5000
  // exists only here. The sync has to take the newer version and still keep both HasData and the
  // unknown app, hence one app more than before.
  await DatabaseService.UpdateDataByQuery('UPDATE Material SET HasData = 1, Version = 0 WHERE IdBook = 101');
  await DatabaseService.UpdateDataByQuery('INSERT INTO Material (IdBook, Name) VALUES (5000, ?)', ["Grandma's app"]);
  await DatabaseService.UpdateDataByQuery('UPDATE Series SET HasData = 1 WHERE IdSeries = 31');
  // The second sync runs in English, so the names of the grades are written anew in that language:
  // "K1" and "Grade 3".
  AppGlobals.Language = 0;
  await ApiService.GetDataMyApp();
  const [game] = await rows('SELECT HasData, Name, NameVn, Version > 0 AS isNew FROM Material WHERE IdBook = 101');
  expect(game).toMatchObject({ HasData: 1, Name: 'Sunny Road Games', isNew: 1 });
  expect(await rows('SELECT count(*) AS apps FROM Material')).toEqual([{ apps: Number(apps) + 1 }]);
  expect(await rows('SELECT IdSeries FROM Series WHERE HasData = 1')).toEqual([{ IdSeries: 31 }]);
  expect(await rows('SELECT Name FROM Grade')).toEqual([{ Name: 'K1' }, { Name: 'Grade 3' }]);
  expect(errors).not.toHaveBeenCalled();
});

test('a sync that begins while another one runs adds no app twice', async () => {
  // With no apps stored, both syncs find every app missing, which is the case in which each of
  // them could insert it.
  await DatabaseService.UpdateDataByQuery('DELETE FROM Material');
  // The real function has to be held before the spy replaces it; otherwise the mock would call
  // itself without end.
  const { GetDataByQuery } = DatabaseService;
  // In a browser the database answers from a worker, a moment later.
  const reads = vi.spyOn(DatabaseService, 'GetDataByQuery').mockImplementation(async (sql, parameters) => {
    const found = await GetDataByQuery(sql, parameters);
    // The result is held back for 20 ms after it was read, so that the second sync reads while the
    // first one hasn't written yet.
    await new Promise((done) => setTimeout(done, 20));
    return found as never;
  });
  await Promise.all([ApiService.GetDataMyApp(), ApiService.GetDataMyApp()]);
  reads.mockRestore();
  expect(await rows('SELECT IdBook FROM Material GROUP BY IdBook HAVING count(*) > 1')).toEqual([]);
});

test('a part of the library that cannot be read leaves its table alone; a refusal empties the library only', async () => {
  await ApiService.GetDataMyApp();
  // Kept for comparison: neither the broken part nor the refusal further down may change this
  // table.
  const subjects = await rows('SELECT * FROM Subject');
  // GradeSubjects points to subject 77, which isn't among the Subjects. The quotes in the name of
  // the grade test that it is stored unchanged, the supplement lacks a Priority, and the label's
  // detail names no theme.
  await sandbox.answer({
    path: '/my-app',
    body: {
      code: 1,
      data: {
        Grades: [{ Id: 9, Name: "Lớp 9 'A'", NameEn: 'Grade 9', Priority: 1 }],
        Subjects: [{ Id: 1, Name: 'Tiếng Anh' }],
        GradeSubjects: [{ IdGrade: 9, IdSubject: 77, Priority: 1 }],
        Supplements: [{ Id: 7, Name: 'Truyện' }],
        Labels: [{ Id: 1, Name: 'New', Position: 1 }],
        LabelDetails: [{ IdLabel: 1 }],
        Modules: [],
      },
    },
  });
  await ApiService.GetDataMyApp();
  // Exactly one part fails and is logged by its name, while the grades and the supplements of the
  // same answer are still written.
  expect(errors.mock.calls.map(([line]) => line)).toEqual(['Error in ApiService.GetDataMyApp Subjects: ']);
  expect(await rows('SELECT * FROM Subject')).toEqual(subjects);
  expect(await rows('SELECT Name FROM Grade')).toEqual([{ Name: "Lớp 9 'A'" }]);
  // A missing Priority is stored as 0.
  expect(await rows('SELECT IdSupplement, Priority FROM Supplement')).toEqual([{ IdSupplement: 7, Priority: 0 }]);
  expect(await rows('SELECT * FROM Labels')).toEqual([]);
  await sandbox.answer({ path: '/my-app', status: 500, body: { message: 'An error has occurred.' } });
  await ApiService.GetDataMyApp();
  // Book 116 is still owned: neither the empty list of Modules above nor the failed request has
  // removed it.
  expect(await rows('SELECT IdBook FROM Modules')).toEqual([{ IdBook: 116 }]);

  // A readable answer with code 0 is a refusal, unlike the error 500 before. It takes the user's
  // apps away but leaves the tables of the catalogue.
  await sandbox.answer({ path: '/my-app', body: { code: 0, data: null } });
  await ApiService.GetDataMyApp();
  expect(await rows('SELECT * FROM Modules')).toEqual([]);
  expect(await rows('SELECT * FROM Subject')).toEqual(subjects);
});

test('an odd record in the library costs no more than itself', async () => {
  const module = (IdTheme: number) => ({ IdGrade: 3, IdSubject: 1, IdSeries: 31, IdTheme });
  // The lists are mixed with null, with a material that has no Id and with one whose name is a
  // record. Grades isn't a list at all.
  await sandbox.answer({
    path: '/my-app',
    body: {
      code: 1,
      data: {
        Grades: 'none',
        Series: [null, { Id: 31, Name: 'Sunny Road' }],
        Modules: [null, module(101), module(102)],
        Materials: [null, { Id: 101, NameEn: { en: 'Games' } }, { NameEn: 'Nobody' }, { Id: 102, NameEn: 'Garden' }],
        Categories: [{ Id: 1, Name: 'Sách' }, null],
        CategoryDetails: [null, { IdCategory: 1, IdTheme: 102 }],
      },
    },
  });
  await DatabaseService.UpdateDataByQuery('DELETE FROM Material');
  await ApiService.GetDataMyApp();
  // Odd records are passed over without a word in the log, in contrast to a part that fails as a
  // whole.
  expect(errors).not.toHaveBeenCalled();
  expect(await rows('SELECT Name FROM Series')).toEqual([{ Name: 'Sunny Road' }]);
  // App 101 keeps its row though its name can't be used and becomes null, so that the owned module
  // still finds its app. The material without an Id leaves no row.
  expect(
    await rows('SELECT app.IdBook, app.Name FROM Modules JOIN Material AS app ON app.IdBook = Modules.IdBook ORDER BY 1'),
  ).toEqual([
    { IdBook: 101, Name: null },
    { IdBook: 102, Name: 'Garden' },
  ]);
  expect(await rows('SELECT IdBook FROM MaterialCategoryDetail JOIN MaterialCategory USING (IdMaterialCategory)')).toEqual([
    { IdBook: 102 },
  ]);
});

/**
 * The apostrophe in the name checks that such text reaches the table unchanged.
 */
const activity = (Id: number, IdTheme: number) => ({
  Id,
  Name: "Tom's game",
  IdTheme,
  IdLesson: 1,
  FolderName: `G${Id}`,
  Priority: Id,
});
/**
 * Two activities in theme 5 and one slide in theme 6. Activities and slides end up in the same
 * table, MaterialActivity.
 */
const level = {
  Lessons: [{ Id: 1, Name: '1A', IdTheme: 5, FolderName: 'L1', Priority: 1 }],
  Activities: [activity(1, 5), activity(2, 5)],
  Slides: [activity(3, 6)],
  Themes: [
    { Id: 5, FolderName: 'T1', Priority: 1, Name: 'Theme 1', Title: 'Me' },
    { Id: 6, FolderName: 'T2', Priority: 2, Name: 'Theme 2', Title: 'You' },
  ],
};
/**
 * A picture of the three tables, taken before and after a step to prove that the step changed
 * nothing.
 */
const structure = async () => ({
  lessons: await rows('SELECT * FROM MaterialLesson'),
  activities: await rows('SELECT * FROM MaterialActivity'),
  themes: await rows('SELECT * FROM MaterialTheme'),
});
/**
 * Turns each theme into a short list, in the order of the SELECT: [5, 1, 4] is theme 5 with
 * HasData 1 and Version 4.
 */
const themeStates = async () =>
  (await rows('SELECT IdTheme, HasData, Version FROM MaterialTheme ORDER BY IdTheme')).map((row) => Object.values(row));

test('a lesson app: its level is listed, a theme is loaded when opened, and listed anew the next time', async () => {
  await sandbox.answer({ path: '/api/getdata/101', body: level });
  expect(await ApiService.GetDataInit()).toBe(1);
  const names = async () => (await rows('SELECT Name FROM MaterialActivity WHERE IdBook = 101')).map(({ Name }) => Name);
  expect(await names()).toEqual(Array(3).fill("Tom's game"));
  // Of these three, null and the record without an Id are dropped. Activity 4 is kept with null as
  // its name, because its name isn't a text.
  const odd = [null, { Name: 'Nobody' }, { ...activity(4, 6), Name: { vi: 'Trò chơi' } }];
  await sandbox.answer({ path: '/api/getdata/101', body: { ...level, Slides: [...odd, ...level.Slides] } });
  expect(await ApiService.GetDataInit()).toBe(1);
  expect(await names()).toEqual(["Tom's game", "Tom's game", null, "Tom's game"]);
  await sandbox.answer({ path: '/api/getdata/101', body: level });
  // Lists the plain level again, so that activity 4 is gone before the steps below.
  await ApiService.GetDataInit();
  // A theme that is listed but not loaded yet has HasData 2 and Version 0.
  expect(await themeStates()).toEqual([
    [5, 2, 0],
    [6, 2, 0],
  ]);

  const theme = { IdTheme: 5, FolderName: null };
  await sandbox.answer({
    path: '/api/getdatatheme/5',
    body: { Version: 4, Activities: [activity(1, 5)], Slides: [activity(9, 5)] },
  });
  expect(await ApiService.getDataTheme(theme)).toBe(1);
  // Loading theme 5 replaces its own activities: 1 is kept, 2 is gone and 9 is new. Activity 3
  // belongs to theme 6 and stays.
  expect((await rows('SELECT IdActivity FROM MaterialActivity ORDER BY 1')).map(({ IdActivity }) => IdActivity)).toEqual([
    1, 3, 9,
  ]);
  expect(await themeStates()).toEqual([
    [5, 1, 4],
    [6, 2, 0],
  ]);

  const before = await structure();
  // A theme answered with Version 0 gives 0 and is not written, even though the request itself
  // succeeded.
  await sandbox.answer({ path: '/api/getdatatheme/5', body: { Version: 0, Lessons: [] } });
  expect(await ApiService.getDataTheme(theme)).toBe(0);
  await sandbox.answer({ path: '/api/getdata/101', body: { Themes: [] } });
  // Without network the call gives 2 and leaves the structure alone; the answer prepared above
  // would otherwise empty the lessons and activities.
  network.set({ type: 'none', isConnected: false, isInternetReachable: false });
  expect(await ApiService.GetDataInit()).toBe(2);
  // The network state isn't set back by beforeEach, so the test has to restore it for itself and
  // for those after it.
  network.set({ type: 'wifi', isConnected: true, isInternetReachable: true });
  expect(await structure()).toEqual(before);

  expect(await ApiService.GetDataInit()).toBe(1);
  // An empty level that did arrive clears lessons and activities, but the known themes keep their
  // rows with HasData and Version.
  expect(await structure()).toEqual({ lessons: [], activities: [], themes: before.themes });
  await sandbox.answer({ path: '/api/getdata/101', body: level });
  await ApiService.GetDataInit();
  // Listing the level again takes theme 5 back from HasData 1 and Version 4 to 2 and 0, so it
  // counts as not loaded once more.
  expect(await themeStates()).toEqual([
    [5, 2, 0],
    [6, 2, 0],
  ]);
});

test.each([
  ['text', '<h1>Bad gateway</h1>'],
  ['a refusal', { code: 0, message: 'No such level' }],
  ['a list', []],
  ['something else than a list', { ...level, Slides: { Id: 3 } }],
])('a level or theme answered as %s reaches the caller as an error and costs nothing', async (_, body) => {
  // A good level comes first, so that there is something to lose when the odd answer follows.
  await sandbox.answer({ path: '/api/getdata/101', body: level });
  await ApiService.GetDataInit();
  const before = await structure();
  await sandbox.answer({ path: '/api/getdata/101', body }, { path: '/api/getdatatheme/', body });
  // Both operations reject here, unlike those in the table above, which log the error and give an
  // empty result. The caller has to catch it.
  await expect(ApiService.GetDataInit()).rejects.toThrow();
  await expect(ApiService.getDataTheme({ IdTheme: 5, FolderName: null })).rejects.toThrow();
  // In the last case only Slides is wrong and the rest of the level could be read. Still no table
  // may change, so a level is stored as a whole or not at all.
  expect(await structure()).toEqual(before);
});
