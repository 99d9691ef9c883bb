const isSeen = (element: Element): boolean =>
  element.getClientRects().length > 0 && getComputedStyle(element).visibility === 'visible';

/** A screen reader says what comes up by its heading. */
export function nameByHeading(box: Element | null): void {
  const heading = [...(box?.querySelectorAll('h1, h2, h3') ?? [])].find(isSeen)?.textContent;
  if (box && heading) box.ariaLabel = heading;
}
