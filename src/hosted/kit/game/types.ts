import type { CSSProperties, ReactNode } from 'react';
import type { SheetProps } from '../popups/types';

/** What a game's popups know of its player: the server's record, with the two balances. */
export interface Player {
  firstName?: string;
  avatar?: string;
  diamond?: number;
  point?: number;
  [field: string]: unknown;
}

/** Which parts of a game an app has. */
export interface GameParts {
  shop: boolean;
  /** For those who come three days running. */
  dailyReward: boolean;
  /** More than medals and pass marks: what comes after a game, too. */
  longResults: boolean;
}

/** How the caller of a sheet tells it what came of the user's decision. */
export const EventsPopup = { SHOW_LOADING: 1, DISMISS: 2, UPDATE_DATA: 3, SHOW_NOTIFY: 4 } as const;
export type PopupEvent = (typeof EventsPopup)[keyof typeof EventsPopup];

/** What is unlocked. A wheel brings its own texts. */
export const TYPES_POPUP = { LESSON: 1, EXAM: 2, TOPIC: 3, WHEEL: 4 } as const;

/** Kinds of items in the shop. */
export const TYPES_ITYEM_BUY = { ticker: 'ticket', trap: 'trap', point: 'point' } as const;

/** What a sheet shows: a result with its picture, or a new question in place of the first one. */
export interface SheetContent {
  icon?: ReactNode;
  iconStyle?: CSSProperties;
  iconContainerStyle?: CSSProperties;
  title?: string;
  message?: string;
  /** Given, it is a result. */
  isSuccess?: boolean;
  buttonConfirmTitle?: string;
  buttonCancelTitle?: string;
  showButtonControl?: boolean;
  /** Kind of a shortage. */
  screenType?: number;
}

/** Each call takes effect a second later. Whoever was asked must call it in the end: a busy sheet can't be closed. */
export type HandleConfirm = (event: PopupEvent, data?: unknown, content?: SheetContent) => void;

/** "confirm" with the record the decision is about, then "finish" once the result has been shown. */
export type SheetAnswer<Data> = (answer: 'confirm' | 'finish', data?: Data, handleConfirmCallback?: HandleConfirm) => void;

export interface FeedbackOptions extends SheetProps {
  type?: 'feedback' | 'request';
  placeHolderText?: string;
  /** Further properties of the field. */
  textProps?: { maxLength?: number };
}

/** Prices, each shown if it reads as a number. */
export interface Price {
  point?: number | string;
  diamond?: number | string;
  isSuccess?: boolean;
  [field: string]: unknown;
}

export interface UnlockOptions extends SheetProps, SheetContent {
  /** One of `TYPES_POPUP`. */
  type?: number;
  topicName?: string;
  data?: Price;
  /** The sheet stays until the caller has told how it went. */
  shouldShowNotice?: boolean;
  /** Handed back where it doesn't. */
  lesson?: unknown;
  level?: unknown;
  /** Told of a cancel, by false. */
  callback?(isConfirmed: boolean): void;
}

export interface ShopItem {
  code?: string;
  name?: string;
  description?: string;
  /** In diamonds. */
  price?: number;
  /** Address of its picture. */
  icon?: string;
  isSuccess?: boolean;
  [field: string]: unknown;
}

/** What a named popup answers: each its own, such as "confirm" or true. */
export type NamedAnswer = (answer: unknown, choice?: unknown) => void;

/** The popups and sheets of a game. Their code is loaded when one of them is first called. */
export interface GamePopups {
  showBottomSheetFeedback(options: FeedbackOptions, confirm?: SheetAnswer<string>, cancel?: () => void): void;
  /** `popupData` is JSON text. */
  showEmptyPopup(popupName: string, popupData?: string, callback?: NamedAnswer, cancelable?: boolean): void;
  showTransparentPopup(popupName: string, extra?: object): void;
  showPopupCommingSoon(title?: string): void;
  showBottomSheetUnlockLevel(options?: UnlockOptions, confirm?: SheetAnswer<unknown>, cancel?: () => void): void;
  /** The kind is one of `Constants.Common`. */
  showBottomSheetEnoughCoin(kind: number): void;
  showBottomSheetPurchaseShopping(item: ShopItem, confirm?: SheetAnswer<ShopItem>): void;
}
