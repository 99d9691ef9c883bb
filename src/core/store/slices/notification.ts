import type { NotificationCategory, NotificationPayload } from '../../types';
import { defineSlice } from '../defineSlice';

interface NotificationState {
  isShow: boolean;
  list: NotificationCategory[];
  /** The notices of the open category. */
  detail: NotificationPayload[];
  /** Unread notices, on the badge of the tab bar. */
  num: number | string | null;
}

export const notification = defineSlice({ isShow: false, list: [], detail: [], num: 0 } as NotificationState, (on) => ({
  showNotification: on('SHOW_NOTIFICATION_DIALOG', (isShow: boolean) => ({ isShow })),
  updateNotification: on('UPDATE_NOTIFICATION_LIST', (list: NotificationCategory[]) => ({ list })),
  updateNotificationDetail: on('UPDATE_NOTIFICATION_DETAIL', (detail: NotificationPayload[]) => ({ detail })),
  addNotification: on(
    'ADD_NOTIFICATION_LIST',
    (items: NotificationCategory[], isTop = false) => ({ items, isTop }),
    (state, { items, isTop }) => ({ ...state, list: isTop ? [...items, ...state.list] : [...state.list, ...items] }),
  ),
  updateNotificationNum: on('UPDATE_NOTIFICATION_NUM', (num: number | string | null) => ({ num })),
  // Each call stands for one new notice, whatever number it names.
  addNotificationNum: on(
    'ADD_NOTIFICATION_NUM',
    (num?: number) => ({ num }),
    (state) => ({ ...state, num: Number(state.num) + 1 }),
  ),
}));
