import { device, push } from '@/platform';
import { registry } from './registry';
import type { DataApp } from './types';
import type { LanguageCode } from './UIStrings';

/** The learning app being opened: written by whoever opens it, read by its viewer and the web client. */
export interface OpenedApp {
  AppInfo?: DataApp;
  BaseUrl?: string;
  IdApplicationMg?: number;
  IdLevel?: number;
  IdServerData?: number;
  IsOnlineGame?: boolean;
  IsShowAppDetail?: boolean;
  MaxDimensionBanner?: { width: number; height: number };
  MaxDimensionPromotion?: { width: number; height: number };
  CurrentSeriesName?: string;
}

type Release = (() => void) | null;

/** What lives once for the whole process. Nothing of it is stored. */
export const AppGlobals = {
  config: {} as OpenedApp,
  Ref: registry,
  /** The store's slice `language` holds the same. */
  Language: 1 as LanguageCode,
  HasNotch: undefined as boolean | undefined,
  isDevice: null as boolean | null,
  isLocal: true,
  FirebaseNotificationOnNotificationEvent: null as Release,
  FirebaseNotificationOnNotificationOpenedEvent: null as Release,
  FirebaseInitialNotification: null as Promise<unknown> | null,
  /** Android counts its notices itself. */
  globalFunctionUpdateBadgeNumber(count: number): void {
    if (device.system === 'ios') push.setBadge(count);
  },
};
