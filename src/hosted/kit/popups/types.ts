import type { ComponentType, CSSProperties, ReactElement, ReactNode } from 'react';
import type { GamePopups } from '../game/types';

export type Answer = 'confirm' | 'cancel';

/** What every popup of the layer takes; a popup's own properties stand beside these. */
export interface PopupProps {
  /** Names the popup: a unique one isn't filed while another of this name is open. */
  refId?: string;
  isUnique?: boolean;
  /** From 3 a popup, from 0 to below 3 a bottom sheet. Of those that wait, the highest is shown, then the oldest. */
  priority?: number;
  /** Back, and a tap beside it, close it. */
  cancelable?: boolean;
  /** Neither backdrop nor fading in. */
  isTransparent?: boolean;
  /** A press of Back is left to the screen below. */
  passesBack?: boolean;
  onClose?(): void;
}

export interface MessageOptions {
  icon?: ReactNode;
  iconStyle?: CSSProperties;
  title?: string;
  message?: string;
  titleConfirm?: string;
  titleCancel?: string;
  cancelable?: boolean;
}

export interface SheetButton {
  title: string;
  callback?(): void;
}

/** Properties of a sheet. They reach its content too. */
export interface SheetProps extends PopupProps {
  title?: string;
  heightContainer?: number;
  backgroundColor?: string;
  /** Told as soon as the sheet begins to close. */
  close?(): void;
  overlay?: boolean | string;
  customContainerStyle?: CSSProperties;
  /** False: the keyboard may cover the sheet. */
  needAdjustKeyboardView?: boolean;
}

/** What the content of a sheet is given besides the sheet's own properties. */
export interface SheetContentProps extends Omit<SheetProps, 'close'> {
  /** Ends the sheet; the callback is called once it is gone. */
  close(after?: () => void): void;
  updateData(...change: [key: 'heightContainer', value: number] | [key: 'cancelable', value: boolean]): void;
  /** Hands over what a tap beside the sheet does instead of closing it. */
  handlePressClose(handler: (() => void) | null): void;
}

export interface NoticeOptions extends SheetProps {
  message?: string;
  imageLeft?: ReactNode;
  imgLeftStyle?: CSSProperties;
  /** Caption of a round button; without it the notice only goes by itself. */
  titleSubmit?: string;
  /** Milliseconds that it stays. */
  duration?: number;
}

export interface DateOptions extends SheetProps {
  date?: Date | number | string;
  minDate?: Date;
  maxDate?: Date;
}

/** The one door to an app's popups. While the app isn't open nothing is shown, and nothing is kept for later. */
export interface PopupManager extends GamePopups {
  /** The popup that is shown under this name. */
  getInstance(refId: string): object | null;

  /** Apps that wait with a balloon: a spinner on a veil or without one, else the balloon. Dictionaries: the plain spinner. */
  showLoading(hasVeil?: boolean, hasSpinner?: boolean, isAnimated?: boolean, text?: string, subText?: string): void;
  /** Nothing to see, but no touch gets through. */
  showPopupTransparent(): void;
  /** One call ends the waiting, however often it was asked for; `false` at once, else not before it stood for 600 ms. */
  hideLoading(isAnimated?: boolean, after?: () => void): void;

  /** Of these, and of the lost connection, only one is open at a time. */
  showPopupNotify(options: MessageOptions, callback?: (answer: Answer) => void): void;
  showPopupError(options: MessageOptions, callback?: (answer: Answer) => void): void;
  showPopupSuccess(options: MessageOptions, callback?: (answer: Answer) => void): void;
  showPopupNeedLogin(options?: MessageOptions, callback?: (answer: Answer) => void): void;
  showAuthenError(message: string | undefined, callback?: (answer: Answer) => void): void;
  /** "Try again" on the start screen, which then starts anew; elsewhere "Close". */
  showConnectionErrorPopup(cancelable?: boolean): void;

  /** Can't be cancelled. Each request has its own, one after another, and is sent again from there. */
  showConnectionError(retry?: () => void): void;
  showPopupUpdateApp(): void;

  showBottomSheetInfo(title: string, message: string, picture: ReactNode, confirm: SheetButton, cancel?: SheetButton): void;
  showBottomSheet<Props extends SheetContentProps>(
    Content: ComponentType<Props>,
    props?: Omit<Props, keyof SheetContentProps> & SheetProps,
  ): void;
  showBottomSheetNotice(options: NoticeOptions, callback?: () => void): void;
  showBottomSheetNoticeFeedback(title?: string, message?: string, callback?: () => void): void;
  showBottomSheetNoticeAddLesson(title?: string, message?: string, callback?: () => void): void;
  showBottomSheetChooseImage(options?: SheetProps & { needShowProfile?: boolean; callback?(choice: number): void }): void;
  showDatePicker(callback: (date: Date) => void, options?: DateOptions): void;

  showPopup(popup: ReactElement<PopupProps>): void;
  /** Everything: waiting, sheets and popups. */
  clearPopup(after?: () => void): void;
}
