/**
 * Entries of the browser's history that its Back uses up, one a press, before it leaves the app. Each knows how many of
 * them lie below it. Browsers skip entries that a page adds without the user, so they are added while the user taps.
 */

/** So many presses in a row are answered after a single tap. */
const ahead = 10;
/** Firefox skips an entry on which nobody has tapped, so every tap adds one, up to here. */
const most = 20;

/** How many entries lie below the present one. */
let depth = 0;
let leave: (() => void) | null = null;

const readDepth = (state: unknown): number => (typeof state === 'number' ? state : 0);

function addEntries(): void {
  const target = Math.min(Math.max(ahead, depth + 1), most);
  while (depth < target) {
    depth += 1;
    history.pushState(depth, '');
  }
}

/** Tells of every press of the browser's Back inside the app. */
export function watchHistory(onBack: () => void): void {
  // After a reload the entries are still there.
  depth = readDepth(history.state);
  window.addEventListener('click', addEntries, { capture: true });
  window.addEventListener('popstate', ({ state }) => {
    const before = depth;
    depth = readDepth(state);
    if (leave) leave();
    else if (depth < before) onBack();
  });
}

/** Goes below the app's entries, so that the next Back leaves its page. */
export function leaveHistory(): Promise<void> {
  window.removeEventListener('click', addEntries, { capture: true });
  if (depth === 0) return Promise.resolve();
  return new Promise((resolve) => {
    leave = resolve;
    history.go(-depth);
  });
}
