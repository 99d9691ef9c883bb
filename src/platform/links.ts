type Listener = (url: string) => void;

const listeners = new Set<Listener>();
let first = read();

/** The browser hands a link on in the address, with the prefix that it asks of links registered by a page. */
function read(): string | null {
  if (typeof document === 'undefined') return null;
  const address = new URL(location.href);
  const link = address.searchParams.get('link');
  if (link === null) return null;
  // A reload must not follow the link again.
  address.searchParams.delete('link');
  history.replaceState(history.state, '', address);
  return link.replace(/^web\+/, '') || null;
}

export const links = {
  /** The link that the app was opened with. */
  initial: (): string | null => first,
  /** Links opened while the app runs. */
  subscribe(listener: Listener): () => void {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};

export function tellLink(url: string): void {
  for (const listener of [...listeners]) listener(url);
}

/** Gives the first link away, so that only one tab follows it. */
export function takeFirstLink(): string | null {
  const link = first;
  first = null;
  return link;
}
