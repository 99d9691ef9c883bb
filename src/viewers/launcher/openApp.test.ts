/*
 * Checks where openApp leads for each kind of record: to the content launcher, to a route, or
 * nowhere. The launcher, the alert and the navigation are replaced, so a test only reads which of
 * them was called and with what. Key-value storage stays real and shows what is handed to a hosted
 * app. These recorded calls, the storage and the global config are shared, so they are reset
 * before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { AppGlobals, NavigationService } from '@/core';
import { keyValue, showAlert } from '@/platform';
import { openContent } from './ContentLauncher';
import { toDataApp } from './enterApp';
import { openApp } from './openApp';

// Only showAlert is swapped; the rest of the platform module, keyValue included, keeps working.
vi.mock('@/platform', async (original) => ({ ...(await original<object>()), showAlert: vi.fn() }));
vi.mock('./ContentLauncher', () => ({ openContent: vi.fn() }));

const navigate = vi.spyOn(NavigationService, 'navigate').mockReturnValue();
beforeEach(() => {
  // This forgets recorded calls but keeps mocked implementations, so the navigation spy can be set
  // up once outside.
  vi.clearAllMocks();
  // The hosted case writes this entry, and the last table expects it to be null.
  keyValue.remove('DataTranfer');
  AppGlobals.config = {};
});

/**
 * The three level numbers differ so that the result reveals which field was read: 11 can only come
 * from IdLevelRUX.
 */
const levels = { IdLevelRUX: 11, IdLevelCategory: 12, IdLevel: 13, LinkAPI: 'content' };
/**
 * The case is spread last and can override the defaults, as the practice test does when it
 * replaces Id 7 with 622.
 */
const open = (app: object, settings = {}) => openApp({ Id: 7, ...levels, ...app }, settings);

test.each([
  { what: 'read-along book', Type: 1, IdLevel: 12 },
  { what: 'workbook', Type: 6, IdLevel: 11 },
  { what: 'class CD', Type: 8, IdLevel: 13 },
  { what: 'content app that is a page book', Type: 4, TemplateForKOB: 4, IdLevel: 11 },
  { what: 'content app for practising', Type: 4, TemplateForKOB: 6, IdLevel: 11 },
])('$what: the content launcher, with the level that it needs', async ({ Type, TemplateForKOB, IdLevel }) => {
  // IdLevel in a row is the expected outcome and is not passed in; the input levels stay 11, 12
  // and 13.
  await open({ Type, TemplateForKOB });
  const app = { IdBook: 7, IdLevel, Type, TemplateForKOB };
  expect(openContent).toHaveBeenCalledExactlyOnceWith(app, expect.objectContaining({ Id: 7 }), expect.anything());
});

test('the library names things in its own way', () => {
  // Without an Id in the record, both Id and IdBook have to come from IdBook, and both level
  // fields from IdLevelMaterial.
  const owned = { IdBook: 7, IdLevelMaterial: 11, LinkApi: 'content', ImageUrl: 'cover.png' };
  expect(toDataApp(owned as never)).toMatchObject({
    Id: 7,
    IdBook: 7,
    IdLevelRUX: 11,
    IdLevel: 11,
    LinkAPI: 'content',
    ImageURL: 'cover.png',
  });
});

test.each([
  { what: 'lesson app', Type: 3, route: 'FlashSc', params: { IsKOB: false, NextScreen: 'GameScreenSc' } },
  { what: 'content app without a template', Type: 4, route: 'FlashSc', params: { IsKOB: true, NextScreen: 'GameScreenSc' } },
  { what: 'video lessons', Type: 11, route: 'FlashSc', params: { IsKOB: true, IsVideoLesson: true } },
  { what: 'class', Type: 14, route: 'LmsOnlineCourseSc', params: {} },
  { what: 'third practice test', Type: 9, Id: 622, route: 'PrTScreen', params: {} },
])('$what: $route', async ({ route, params, ...app }) => {
  await open(app);
  expect(navigate).toHaveBeenCalledWith(route, expect.objectContaining(params));
  // The mode has to be stored as well as the route opened, so the entry is read back from storage.
  if (app.Type === 9) expect(JSON.parse(keyValue.get('DataTranfer') ?? '')).toMatchObject({ AppId: 622, Mode: 'Active' });
});

// The rows leave openApp at different points: no route for app 7, no way for type 15, and the
// ignored list for type 14. The setting 'hosted' silences the unknown kind, while the default
// speaks up.
test.each([
  { what: 'a hosted app that the app doesn’t know', app: { Type: 9 }, settings: {}, messages: 1 },
  { what: 'an unknown kind', app: { Type: 15 }, settings: {}, messages: 1 },
  { what: 'an unknown kind on the detail page', app: { Type: 15 }, settings: { saysComingSoon: 'hosted' }, messages: 0 },
  { what: 'a class in a banner', app: { Type: 14 }, settings: { ignored: [14] }, messages: 0 },
])('$what opens nothing', async ({ app, settings, messages }) => {
  await open(app, settings);
  expect(showAlert).toHaveBeenCalledTimes(messages);
  expect(navigate).not.toHaveBeenCalled();
  // Null proves that an app without a route is turned away before its mode is stored.
  expect(keyValue.get('DataTranfer')).toBeNull();
});
