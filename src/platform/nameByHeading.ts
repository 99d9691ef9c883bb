const isSeen = (element: Element): boolean =>
  element.getClientRects().length > 0 && getComputedStyle(element).visibility === 'visible';

/** The cards beside the shown one lie in the page as well, but can't be used. */
export const headingOf = (box: Element): HTMLElement | undefined =>
  [...box.querySelectorAll<HTMLElement>(':is(h1, h2, h3):not(:scope [inert] *)')].find(isSeen);

/** A screen reader says what comes up by its heading. */
export function nameByHeading(box: Element | null): void {
  const heading = box && headingOf(box)?.textContent;
  if (heading) box.ariaLabel = heading;
}
