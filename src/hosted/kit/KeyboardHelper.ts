const isField = (element: Element | null): element is HTMLElement =>
  element instanceof HTMLInputElement || element instanceof HTMLTextAreaElement;

/** A browser has no modes for the keyboard: what lies over the screen stays above it by itself. */
export const KeyboardConstants = {
  SOFT_INPUT_ADJUST_NOTHING: undefined,
  SOFT_INPUT_ADJUST_PAN: undefined,
  SOFT_INPUT_ADJUST_RESIZE: undefined,
};

export const KeyboardHelper = {
  /** The field in use lets go of it. */
  dismiss(): void {
    if (isField(document.activeElement)) document.activeElement.blur();
  },
  setKeyboardFlag(_mode?: undefined): void {},
};
