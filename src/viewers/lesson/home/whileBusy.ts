import { AppGlobals, hostActions } from '@/app';
import { UIStrings } from '@/services/UIStrings';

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
