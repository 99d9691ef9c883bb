import type { KeyboardEvent, MouseEvent } from 'react';
import { keyboard } from '@/platform';

const isField = (element: Element | null): element is HTMLElement =>
  element instanceof HTMLInputElement || element instanceof HTMLTextAreaElement;

/** `height` is that of the keyboard, 0 once it has gone. */
type KeyboardHandler = (keyboard: { height: number }) => void;

/** Tells when the keyboard comes or goes. One that only grows, such as by a row of suggestions, has come before. */
function follow(isWanted: (isUp: boolean) => boolean, handler: KeyboardHandler): { remove(): void } {
  let wasUp = keyboard.height() > 0;
  const remove = keyboard.subscribe((height) => {
    const isUp = height > 0;
    if (isUp !== wasUp && isWanted(isUp)) handler({ height });
    wasUp = isUp;
  });
  return { remove };
}

/** A browser has no modes for the keyboard: what lies over the screen stays above it by itself. */
export const KeyboardConstants = {
  SOFT_INPUT_ADJUST_NOTHING: undefined,
  SOFT_INPUT_ADJUST_PAN: undefined,
  SOFT_INPUT_ADJUST_RESIZE: undefined,
};

export const KeyboardHelper = {
  addListenerKeyboardShow: (handler: KeyboardHandler) => follow((isUp) => isUp, handler),
  addListenerKeyboardDismiss: (handler: KeyboardHandler) => follow((isUp) => !isUp, handler),
  /** The field in use lets go of it. */
  dismiss(): void {
    if (isField(document.activeElement)) document.activeElement.blur();
  },
  setKeyboardFlag(_mode?: undefined): void {},
};

/** For what lies around a field: a press beside all that can be pressed takes the keyboard away. Not every browser does that. */
export function leaveField({ target }: { target: EventTarget }): void {
  if (!(target as Element).closest('label, input, textarea, button')) KeyboardHelper.dismiss();
}

/** For the box around a field: a press beside the text, as on the cross that empties it, leaves the keyboard where it is. */
export function keepField(event: MouseEvent): void {
  if (!isField(event.target as Element)) event.preventDefault();
}

/** The keyboard's own key closes it, unless it only completes a letter with its accents. It writes no line break. */
export function endTyping(event: KeyboardEvent<HTMLElement>): void {
  if (event.key !== 'Enter' || event.nativeEvent.isComposing) return;
  event.preventDefault();
  event.currentTarget.blur();
}
