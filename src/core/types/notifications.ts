import type { DataSeriesHistory } from './catalogue';

/** Where the catalogue has an app. */
export type ThemeShortcut = DataSeriesHistory & { IdTheme: number };

/** One notice of the list, or the data of a push message. Push data arrives as texts. */
export interface NotificationPayload {
  Id: number;
  /** The id by which the list marks its entries as watched. */
  IdNotification?: number;
  /** The kind; it decides where a tap leads. */
  TypeReference: number;
  IdReference?: number;
  Title?: string;
  TitleEn?: string;
  Message?: string;
  Content?: string;
  ImageURL?: string;
  ContentNotification?: string;
  ImageUrl?: string;
  IsLoaded?: boolean | number;
  IsWatched?: boolean | number;
  CreatedDate?: string;
  ThemeShortcut?: ThemeShortcut;
  [field: string]: unknown;
}

/** A row of the notifications tab: all notices of one or more kinds. */
export interface NotificationCategory {
  TypeReference: number;
  /** Key of the text table. */
  Title: string;
  ListTypeReference?: readonly number[];
  ImageType?: unknown;
  /** Notices that the user has not seen in the list. */
  MountUnRead: number;
}

/** A sign-in on another device that waits for the user's word; the data of a push message. */
export interface LoginApprovalRequest {
  /** The one-time code to type on the other device. */
  otp: string;
  /** JSON text: region, country, latitude and longitude of the other device. */
  ResponseIpGeolocation: string;
  phone: string;
  idacc?: string;
  [field: string]: unknown;
}
