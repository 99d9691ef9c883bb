import { beforeEach, expect, test, vi } from 'vitest';
import { AppGlobals, NavigationService } from '@/core';
import { keyValue, showAlert } from '@/platform';
import { openApp } from './openApp';

vi.mock('@/platform', async (original) => ({ ...(await original<object>()), showAlert: vi.fn() }));

const navigate = vi.spyOn(NavigationService, 'navigate').mockReturnValue();
const onTouchMyBook = vi.fn(async () => {});
beforeEach(() => {
  vi.clearAllMocks();
  keyValue.remove('DataTranfer');
  AppGlobals.config = { BaseUrl: 'before' };
});

const levels = { IdLevelRUX: 11, IdLevelCategory: 12, IdLevel: 13, LinkAPI: 'content' };
const open = (app: object, settings = {}) =>
  openApp({ Id: 7, ...levels, ...app }, { Path: '/html/', onTouchMyBook, ...settings });

test.each([
  { what: 'read-along book', Type: 1, launched: [7, 12, 1, undefined], address: 'before' },
  { what: 'workbook', Type: 6, launched: [7, 11, 6, undefined], address: 'content' },
  { what: 'class CD', Type: 8, launched: [7, 13, 8, undefined], address: 'before' },
  { what: 'content app that is a page book', Type: 4, TemplateForKOB: 4, launched: [7, 11, 4, undefined], address: 'content' },
  { what: 'content app for practising', Type: 4, TemplateForKOB: 6, launched: [7, 11, 4, 6], address: 'content' },
])('$what: the content launcher', async ({ Type, TemplateForKOB, launched, address }) => {
  await open({ Type, TemplateForKOB });
  expect(onTouchMyBook).toHaveBeenCalledWith(...launched, expect.objectContaining({ Id: 7 }));
  expect(AppGlobals.config.BaseUrl).toBe(address);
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
  if (app.Type === 9) expect(JSON.parse(keyValue.get('DataTranfer') ?? '')).toMatchObject({ AppId: 622, Mode: 'Active' });
});

test.each([
  { what: 'a hosted app that the app doesn’t know', app: { Type: 9 }, settings: {}, messages: 1 },
  { what: 'an unknown kind', app: { Type: 15 }, settings: {}, messages: 1 },
  { what: 'an unknown kind on the detail page', app: { Type: 15 }, settings: { saysComingSoon: 'hosted' }, messages: 0 },
  { what: 'a class in a banner', app: { Type: 14 }, settings: { ignored: [14] }, messages: 0 },
])('$what opens nothing', async ({ app, settings, messages }) => {
  await open(app, settings);
  expect(showAlert).toHaveBeenCalledTimes(messages);
  expect(navigate).not.toHaveBeenCalled();
  expect(keyValue.get('DataTranfer')).toBeNull();
});
