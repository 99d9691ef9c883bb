import type { DataSeriesHistory } from './catalogue';

/** One notice of the list, or the data of a push message. Push data arrives as texts. */
export interface NotificationPayload {
  Id: number;
  /** The kind; it decides where a tap leads. */
  TypeReference: number;
  IdReference?: number;
  Title?: string;
  TitleEn?: string;
  Message?: string;
  Content?: string;
  ImageURL?: string;
  IsWatched?: boolean | number;
  CreatedDate?: string;
  ThemeShortcut?: DataSeriesHistory & { IdTheme: number };
  [field: string]: unknown;
}

/** A sign-in on another device that waits for the user's word. */
export interface LoginApprovalRequest {
  [field: string]: unknown;
}
