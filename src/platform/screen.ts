import { keyboardTop, stageHeight, toStage } from './orientation';

type Listener<Value> = (value: Value) => void;

const inBrowser = typeof document !== 'undefined';

let wakeLock: Promise<WakeLockSentinel | null> | null = null;
let isAwake = false;

function lockAwake(): void {
  wakeLock ??= navigator.wakeLock?.request('screen').catch(() => null) ?? null;
}

/** The screen neither dims nor locks while the app is in front. */
export function keepAwake(on: boolean): void {
  isAwake = on;
  if (!inBrowser) return;
  if (on) {
    lockAwake();
  } else {
    void wakeLock?.then((lock) => lock?.release());
    wakeLock = null;
  }
}

export type AppState = 'active' | 'background';

const current = (): AppState => (inBrowser && document.visibilityState === 'hidden' ? 'background' : 'active');

/** A click into a frame takes the focus away but is no change: only the page's visibility counts. */
export const appState = {
  current,
  subscribe(listener: Listener<AppState>): () => void {
    if (!inBrowser) return () => {};
    const tell = () => listener(current());
    document.addEventListener('visibilitychange', tell);
    return () => document.removeEventListener('visibilitychange', tell);
  },
};

/** Enough for a worker to store what it is given last, and too short to be noticed. */
const farewell = 50;

/**
 * Calls `handOver` when the page is about to be closed. A browser ends the workers together with their page: if there was
 * something to hand to one, the answer true keeps the page for the moment that it takes.
 */
export function onClosing(handOver: () => boolean): void {
  if (!inBrowser) return;
  let end = 0;
  addEventListener('beforeunload', () => {
    end = handOver() ? performance.now() + farewell : 0;
  });
  addEventListener('pagehide', () => {
    while (performance.now() < end);
  });
}

// The browser drops the lock whenever the page is hidden.
appState.subscribe((state) => {
  wakeLock = null;
  if (isAwake && state === 'active') lockAwake();
});

let isLeaving = false;

export const fullScreen = {
  /** Answers whether the browser allowed it; it asks for a tap of the user just before. */
  async enter(element: Element = document.documentElement): Promise<boolean> {
    try {
      await element.requestFullscreen({ navigationUI: 'hide' });
      return true;
    } catch {
      return false;
    }
  },
  leave(): void {
    if (!document.fullscreenElement) return;
    isLeaving = true;
    const finish = () => {
      isLeaving = false;
    };
    // Every listener of this event may ask who has left.
    document.addEventListener('fullscreenchange', () => setTimeout(finish), { once: true });
    document.exitFullscreen().catch(finish);
  },
  /** True while the app itself leaves the full screen, false when the user does. */
  isLeaving: () => isLeaving,
};

/** How much of the stage's lower end the keyboard covers, in stage units. */
function keyboardHeight(): number {
  const top = keyboardTop();
  return top === null ? 0 : Math.max(0, Math.round(stageHeight() - toStage({ clientX: 0, clientY: top }).y));
}

export const keyboard = {
  height: keyboardHeight,
  subscribe(listener: Listener<number>): () => void {
    const view = inBrowser ? window.visualViewport : null;
    if (!view) return () => {};
    let last = keyboardHeight();
    const tell = () => {
      const height = keyboardHeight();
      if (height !== last) listener(height);
      last = height;
    };
    const events = new AbortController();
    view.addEventListener('resize', tell, events);
    // Some browsers move the page up behind the keyboard.
    view.addEventListener('scroll', tell, events);
    return () => events.abort();
  },
};
