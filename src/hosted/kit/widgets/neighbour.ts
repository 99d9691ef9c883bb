const pressable = 'button, a, input, select, textarea, label, [role="button"]';

type Point = Pick<MouseEvent, 'clientX' | 'clientY'>;

/** Two fields need different things: a press for the one, the caret for the other. */
const press = (element: HTMLElement) => {
  element.focus();
  element.click();
};

/**
 * A wide margin makes a small button easy to hit, but may lie over another one. Hands such a press on to the one that was
 * meant; answers whether it did.
 */
export function leaveToNeighbour(button: HTMLElement, { clientX, clientY }: Point): boolean {
  const { left, right, top, bottom } = button.getBoundingClientRect();
  if (clientX >= left && clientX <= right && clientY >= top && clientY <= bottom) return false;
  const meant = document
    .elementsFromPoint(clientX, clientY)
    .map((element) => element.closest<HTMLElement>(pressable))
    .find((element) => element && element !== button && isOver(element, { clientX, clientY }));
  if (meant) press(meant);
  return Boolean(meant);
}

/** On the thing itself, not on a margin of its own. */
function isOver(element: Element, { clientX, clientY }: Point): boolean {
  const { left, right, top, bottom } = element.getBoundingClientRect();
  return clientX >= left && clientX <= right && clientY >= top && clientY <= bottom;
}
