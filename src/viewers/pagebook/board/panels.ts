import type { BookPage } from '@/core';

/** What lies open over the page of a template book. Never both. */
export type Panel = 'contents' | 'activities' | null;

/** After a leaf was turned. Pages of a chapter leave the board as it is; the cover opens the list of chapters. */
export function panelAfterTurn(panel: Panel, page: Pick<BookPage, 'IdTheme'>, isCover: boolean): Panel {
  if (page.IdTheme) return panel;
  if (isCover) return 'contents';
  return panel === 'activities' ? null : panel;
}

/** A jump shows the page, and not the list that it was chosen from. */
export const panelAfterJump = (panel: Panel): Panel => (panel === 'contents' ? null : panel);

/** Each button opens and closes its own panel, and has the board to itself while that is open. */
export const togglePanel = (panel: Panel, button: 'contents' | 'activities'): Panel => (panel === button ? null : button);

export const hasButton = (button: 'contents' | 'activities', panel: Panel, slides: number): boolean =>
  button === 'contents' ? panel !== 'activities' : panel === 'activities' || (panel === null && slides > 0);
