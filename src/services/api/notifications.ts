import { AppGlobals } from '@/app/AppGlobals';
import { config } from '@/app/config';
import type { DataSeriesHistory, NotificationPayload } from '@/app/types';
import { device, keyValue } from '@/platform';
import { ownerField, ownerPath, storedOwner } from '../owner';
import { type Answer, type FormRecord, languageTag, operation, request } from './request';

/** Sends a request in the name of the owner; the path stands below the owner's word. */
function ask<Data>(method: 'POST' | 'PATCH', path: string, body: FormRecord) {
  const owner = storedOwner();
  return request<Answer<Data>>({
    server: 'mobile',
    method,
    path: `api/${ownerPath(owner)}/${path}`,
    headers: 'FBL',
    body: { ...ownerField(owner), ...body },
  });
}

export const GetNotifications = operation('GetNotifications', null, async () =>
  ask<NotificationPayload[]>('POST', 'm/notifications', { Platform: config.IdPlatform }),
);

/** Where a tap on a notice leads. The nested record belongs to notices of the online course. */
export interface NotificationRouting {
  ThemeShortcut?: DataSeriesHistory & { IdTheme: number };
  Message?: string;
  data?: Record<string, unknown>;
}

export const UpdateNotificationWatch = operation('UpdateNotificationWatch', null, async (id: number) =>
  ask<NotificationRouting>('PATCH', 'notifications/watch', { Notification: { Id: id }, Platform: config.IdPlatform }),
);

export const GetNumberNotificationUnload = operation('GetNumberNotificationUnload', null, async () =>
  ask<number>('POST', 'unloaded-notifications/count', { Platforms: [config.IdPlatform] }),
);

/** Marks all notices of these kinds as seen in the list. */
export const UpdateLoadedNotifications = operation(
  'UpdateLoadedNotifications',
  null,
  async (kinds: readonly number[] | null | undefined) => {
    if (!kinds?.length) return null;
    return ask('POST', 'm/UpdateLoadedNotifications', { Platforms: [config.IdPlatform], ListType: [...kinds] });
  },
);

/** The device is always named; with an account its notices come to this device too. */
const pushOwner = () => ({ IdAccount: keyValue.get('IdAccount') || undefined, IdDevice: device.uniqueId });

export const updateTokenNotification = operation('updateTokenNotification', null, async (token: string) =>
  request<Answer>({
    server: 'mobile',
    method: 'POST',
    path: 'api/apiaccount/tokennotification',
    headers: 'FBL',
    body: { ...pushOwner(), TokenNotification: token, Language: languageTag() },
  }),
);

export const removeTokenNotification = operation('removeTokenNotification', null, async () =>
  request<Answer>({
    server: 'mobile',
    method: 'POST',
    path: 'api/apiaccount/removetokennotification',
    headers: 'FBL',
    body: { ...pushOwner(), Language: languageTag() },
  }),
);

/** Notices of a child's course. */
export const GetListNotification = operation('GetListNotification', null, async (IdChildren: number, IdCourse: number) =>
  request<Answer>({
    server: 'account',
    method: 'POST',
    path: 'api/apinotification/getlist',
    headers: 'FT',
    body: { AppId: AppGlobals.config.IdApplicationMg, IdLevel: AppGlobals.config.IdLevel, IdChildren, IdCourse },
  }),
);

export const UpdateRead = operation('UpdateRead', null, async (IdChildren: number, IdAssignment: number) =>
  request<Answer>({
    server: 'account',
    method: 'POST',
    path: 'api/apinotification/updateread',
    headers: 'FT',
    body: { IdChildren, IdAssignment },
  }),
);
