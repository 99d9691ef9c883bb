/** What one types into, or chooses in by arrow keys. The focus there brings up the keyboard. */
export const isField = (element: Element): boolean => element.matches('input, textarea, select');

/**
 * Moves the focus to what has just come up, so that a screen reader says it: to its beginning, or back to what the user left
 * there. What took the focus by itself keeps it.
 */
export function takeFocus(box: HTMLElement, left?: Element | null): void {
  if (box.contains(document.activeElement)) return;
  const isThere = left instanceof HTMLElement && left.isConnected && !isField(left);
  (isThere ? left : box).focus({ preventScroll: true });
}

/** As the `ref` of a field that takes the focus as it comes up: whoever changes a text goes on behind it. */
export const cursorToEnd = (field: HTMLTextAreaElement | null): void =>
  field?.setSelectionRange(field.value.length, field.value.length);
