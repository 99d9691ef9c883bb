import { AppGlobals } from './AppGlobals';
import { hostActions, hostStore } from './store';
import { type TextKey, UIStrings } from './UIStrings';

const cards = {
  busy: { show: hostActions.showLoading, say: hostActions.messageLoading },
  download: { show: hostActions.showLoadingDownload, say: hostActions.messageLoadingDownload },
};

type Card = keyof typeof cards;

/** What keeps the user waiting at this moment. The card names the newest. */
let works: { card: Card; text: TextKey }[] = [];

function draw(card: Card): void {
  const newest = works.findLast((work) => work.card === card);
  if (newest) cards[card].say(UIStrings[newest.text][AppGlobals.Language]);
  cards[card].show(Boolean(newest));
}

/**
 * Covers the screen with the busy card, or with the download card, until the answer is called. Other work that ends
 * meanwhile leaves the card. For work that may be given up before it has ended, `whileBusy` does for all other.
 */
export function busy(text: TextKey = 'Please_wait', card: Card = 'busy'): () => void {
  const work = { card, text };
  works.push(work);
  draw(card);
  return () => {
    works = works.filter((other) => other !== work);
    draw(card);
  };
}

/** Covers the screen until the work has ended in one way or another. */
export async function whileBusy<Result>(work: () => Promise<Result>, card?: Card): Promise<Result> {
  const rest = busy('Please_wait', card);
  try {
    return await work();
  } finally {
    rest();
  }
}

/** Takes every card away, such as from a broken screen, where they would cover the way out. */
export function uncover(): void {
  works = [];
  draw('busy');
  draw('download');
}

/** How long a slow phone may take to draw what a card has covered, in milliseconds. */
const drawing = 100;

/** Ends when no card covers the screen any more, and what lay below it has been drawn. */
export function whenRested(): Promise<void> {
  return new Promise((resolve) => {
    const look = () => {
      if (isBusy()) return;
      release();
      setTimeout(resolve, drawing);
    };
    const release = hostStore.subscribe(look);
    look();
  });
}

/** A card covers the screen: what lies below takes no press of Back. */
export function isBusy(): boolean {
  const { loading, loadingDownload } = hostStore.getState();
  return loading.isShow || loadingDownload.isShow;
}
