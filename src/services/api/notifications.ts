/*
 * Talks to the servers about notices: lists and counts them, marks them as seen or read, and ties
 * a push token to this device. Calls for the user's own notices go through `requestAs` with the
 * stored owner, while the token calls name device and account in the body. Notices of a child's
 * course go to the account server and are found by the child's id instead. Owner and account are
 * looked up at each call, so a change of account counts from the next call on.
 */
import { AppGlobals, config, type DataAssign, type NotificationPayload, type ThemeShortcut } from '@/core';
import { device, keyValue } from '@/platform';
import { storedOwner } from '../owner';
import { type Answer, languageTag, operation, patienceOfSession, request, requestAs } from './request';
import { soundBy } from './soundRecords';

/**
 * Both lists of field names are empty, so no lists inside a notice are named for checking.
 */
const { soundRecords } = soundBy([], []);

export const GetNotifications = operation('GetNotifications', null, async () => {
  const answer = await requestAs<NotificationPayload[] | null>(storedOwner(), 'POST', 'm/notifications', {
    Platform: config.IdPlatform,
  });
  // Data that is null stays null instead of turning into an empty list, and the other fields of
  // the answer pass through unchanged.
  return { ...answer, data: answer.data && soundRecords(answer.data) };
});

/** Where a tap on a notice leads. The nested record belongs to notices of the online course. */
export interface NotificationRouting {
  ThemeShortcut?: ThemeShortcut;
  Message?: string;
  data?: DataAssign;
}

/**
 * The answer to marking a notice also says where it leads, so a tap needs no second request.
 */
export const UpdateNotificationWatch = operation('UpdateNotificationWatch', null, async (id: number) =>
  requestAs<NotificationRouting>(storedOwner(), 'PATCH', 'notifications/watch', {
    Notification: { Id: id },
    Platform: config.IdPlatform,
  }),
);

export const GetNumberNotificationUnload = operation('GetNumberNotificationUnload', null, async () =>
  requestAs<number>(storedOwner(), 'POST', 'unloaded-notifications/count', { Platforms: [config.IdPlatform] }),
);

/** Marks all notices of these kinds as seen in the list. */
export const UpdateLoadedNotifications = operation(
  'UpdateLoadedNotifications',
  null,
  async (kinds: readonly number[] | null | undefined) => {
    // Without kinds there is nothing to mark, so no request goes out and the result is null.
    if (!kinds?.length) return null;
    return requestAs(storedOwner(), 'POST', 'm/UpdateLoadedNotifications', {
      Platforms: [config.IdPlatform],
      ListType: [...kinds],
    });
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

/**
 * Sends no token: the device and the account stored at that moment have to identify it. To name
 * the account, this must run while `IdAccount` is still stored.
 */
export const removeTokenNotification = operation('removeTokenNotification', null, async () =>
  request<Answer>({
    server: 'mobile',
    method: 'POST',
    path: 'api/apiaccount/removetokennotification',
    patience: patienceOfSession,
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

/**
 * The notice is identified by child and assignment, not by an id of its own as in
 * `UpdateNotificationWatch`.
 */
export const UpdateRead = operation('UpdateRead', null, async (IdChildren: number, IdAssignment: number) =>
  request<Answer>({
    server: 'account',
    method: 'POST',
    path: 'api/apinotification/updateread',
    headers: 'FT',
    body: { IdChildren, IdAssignment },
  }),
);
