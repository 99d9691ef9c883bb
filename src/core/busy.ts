import { addBackHandler, openScreens } from '@/platform';
import { AppGlobals } from './AppGlobals';
import { hostActions, hostStore } from './store';
import { type TextKey, UIStrings } from './UIStrings';

const cards = {
  busy: { show: hostActions.showLoading, say: hostActions.messageLoading },
  download: { show: hostActions.showLoadingDownload, say: hostActions.messageLoadingDownload },
};

type Card = keyof typeof cards;

/** What keeps the user waiting. */
interface Work {
  card: Card;
  text: TextKey;
  /** Key of the screen that asked for the card; none before there is a screen. */
  screen: string | undefined;
  /** Back leaves the screen at once, in place of waiting. */
  passesBack: boolean;
  onGivenUp(): void;
}

let works: Work[] = [];
/** When a card came up. What begins below it doesn't begin the time anew. */
let since: number | null = null;

/** The works whose screen is shown. */
function covering(): Work[] {
  const shown = openScreens.list().at(-1);
  return works.filter(({ screen }) => !screen || screen === shown);
}

/** The cards name the newest of what they stand for. */
function draw(): void {
  since = covering().length > 0 ? (since ?? performance.now()) : null;
  for (const card of ['busy', 'download'] as const) {
    const newest = covering().findLast((work) => work.card === card);
    if (newest) cards[card].say(UIStrings[newest.text][AppGlobals.Language]);
    cards[card].show(Boolean(newest));
  }
}

function giveUp(given: Work[]): void {
  works = works.filter((work) => !given.includes(work));
  draw();
  for (const { onGivenUp } of given) onGivenUp();
}

// A card goes with its screen.
openScreens.subscribe(() => giveUp(works.filter(({ screen }) => screen && !openScreens.list().includes(screen))));

type Cover = Partial<Work>;

interface Rest {
  (): void;
  /** Gives the card another text. */
  say(text: TextKey): void;
}

/**
 * Covers the screen with the busy card, or with the download card, until the answer is called. Other work that ends meanwhile
 * leaves the card. It covers only the screen that is shown at this moment, or the one that is named, and goes with it. For work
 * whose result nobody wants once he has gone back, `whileBusy` does it all.
 */
export function busy(cover: Cover = {}): Rest {
  const work: Work = {
    card: 'busy',
    text: 'Please_wait',
    passesBack: false,
    onGivenUp() {},
    ...cover,
    screen: cover.screen ?? openScreens.list().at(-1),
  };
  works.push(work);
  draw();
  const rest = () => {
    works = works.filter((other) => other !== work);
    // What begins at once keeps the card, which would blink otherwise.
    setTimeout(draw);
  };
  const say = (next: TextKey) => {
    work.text = next;
    draw();
  };
  return Object.assign(rest, { say });
}

/**
 * Covers the screen until the work has ended in one way or another, and answers its result; undefined as soon as the user has
 * given it up or left the screen. So the work reads and answers; what it shows, opens, closes or says comes after this. One with
 * several steps asks `isGivenUp` before the next.
 */
export async function whileBusy<Result>(
  work: (isGivenUp: () => boolean) => Promise<Result>,
  cover?: Pick<Cover, 'card' | 'passesBack'>,
): Promise<Result | undefined> {
  let isOver = false;
  let rest = () => {};
  const end = new Promise<undefined>((resolve) => {
    const onGivenUp = () => {
      isOver = true;
      resolve(undefined);
    };
    rest = busy({ ...cover, onGivenUp });
  });
  try {
    return await Promise.race([work(() => isOver), end]);
  } finally {
    rest();
  }
}

/** Takes every card away from the shown screen, such as from a broken one, where they would cover the way out. */
export const uncover = (): void => giveUp(covering());

/** For how long a press of Back does nothing under what keeps the user waiting, in milliseconds. */
export const backPatience = 2000;

// The card takes a press of Back from what it covers: at first for nothing, and after 2 s it gives up what it stands for.
addBackHandler(() => {
  if (covering().every(({ passesBack }) => passesBack)) return false;
  if (performance.now() - (since ?? 0) >= backPatience) uncover();
  return true;
}, 'card');

/** How long a slow phone may take to draw what a card has covered, in milliseconds. */
const drawing = 100;

/** Ends when no card covers the screen any more, and what lay below it has been drawn. */
export function whenRested(): Promise<void> {
  return new Promise((resolve) => {
    const look = () => {
      if (covering().length > 0) return;
      release();
      setTimeout(resolve, drawing);
    };
    const release = hostStore.subscribe(look);
    look();
  });
}
