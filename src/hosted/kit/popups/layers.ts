import type { PopupProps } from './types';

export const PRIORITY_BOTTOMSHEET = 0;
export const PRIORITY_POPUP = 3;
export const REF_LOADINGPOPUP = 'REF_LOADING_POPUP';

/** Each layer shows one popup, and lets the others wait. From the lowest. */
export const layers = ['popups', 'loading', 'sheets'] as const;
export type Layer = (typeof layers)[number];

type Rank = Pick<PopupProps, 'refId' | 'isUnique' | 'priority'>;

/** Null for a popup that is to be shown nowhere. */
export function layerOf({ refId, priority = PRIORITY_POPUP }: Rank): Layer | null {
  if (refId === REF_LOADINGPOPUP) return 'loading';
  if (priority >= PRIORITY_POPUP) return 'popups';
  return priority >= PRIORITY_BOTTOMSHEET ? 'sheets' : null;
}

/** A unique popup isn't filed while another of its name is open, whether it is shown or waits. */
export const isRepeat = ({ isUnique, refId }: Rank, open: readonly Rank[]): boolean =>
  Boolean(isUnique && refId && open.some((other) => other.refId === refId));

/** The oldest of those that matter most. */
export const chooseShown = <Popup extends Rank>(open: readonly Popup[]): Popup | undefined =>
  open.reduce<Popup | undefined>((best, next) => (best && rank(next) <= rank(best) ? best : next), undefined);

const rank = ({ priority = PRIORITY_POPUP }: Rank): number => priority;
