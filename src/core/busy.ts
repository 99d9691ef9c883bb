import { AppGlobals } from './AppGlobals';
import { hostActions, hostStore } from './store';
import { type TextKey, UIStrings } from './UIStrings';

/**
 * Shows the busy card. Whoever calls it calls `rest` on every way out, or hands the card on to a screen that does;
 * `whileBusy` takes it away by itself.
 */
export function busy(text: TextKey = 'Please_wait'): void {
  hostActions.messageLoading(UIStrings[text][AppGlobals.Language]);
  hostActions.showLoading(true);
}

export const rest = (): void => {
  hostActions.showLoading(false);
};

/** A card covers the screen: what lies below takes no press of Back. */
export function isBusy(): boolean {
  const { loading, loadingDownload } = hostStore.getState();
  return loading.isShow || loadingDownload.isShow;
}

const cards = {
  busy: { show: hostActions.showLoading, say: hostActions.messageLoading },
  download: { show: hostActions.showLoadingDownload, say: hostActions.messageLoadingDownload },
};

/** Covers the screen with the busy card, or with the download card, until the work has ended in one way or another. */
export async function whileBusy<Result>(work: () => Promise<Result>, card: keyof typeof cards = 'busy'): Promise<Result> {
  const { show, say } = cards[card];
  say(UIStrings.Please_wait[AppGlobals.Language]);
  show(true);
  try {
    return await work();
  } finally {
    show(false);
  }
}
