/** What one types into. */
export const isTextField = (target: EventTarget | null): target is HTMLElement =>
  target instanceof HTMLElement && target.matches(':read-write');

/**
 * Escape is the Back button of a keyboard, in the app as in the pages that it shows. But a list closes on it, a search field
 * empties itself, and any other field is left first, as Back on a phone closes its keyboard first: what was typed stays. Some
 * games take the focus back at once: there it leads back all the same.
 */
export function listenForEscape(goBack: () => void): void {
  window.addEventListener('keydown', ({ key, target, defaultPrevented, isComposing }) => {
    if (key !== 'Escape' || defaultPrevented || isComposing || target instanceof HTMLSelectElement) return;
    if (target instanceof HTMLInputElement && target.type === 'search' && target.value) return;
    if (isTextField(target)) target.blur();
    if (!isTextField(target) || document.activeElement === target) goBack();
  });
}
