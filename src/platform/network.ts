import { logger } from './logger';
import { overrides } from './overrides';

export interface NetworkState {
  type: 'wifi' | 'cellular' | 'none' | 'unknown';
  isConnected: boolean;
  /** Null until the first probe has answered. */
  isInternetReachable: boolean | null;
}

interface Probe {
  address(): string;
  isReachable(status: number): boolean;
  /** Times in milliseconds: between two probes, and after which one is abandoned. */
  whileReachable: number;
  whileNot: number;
  timeout: number;
}

const offline: NetworkState = { type: 'none', isConnected: false, isInternetReachable: false };
const online: NetworkState = { type: 'wifi', isConnected: true, isInternetReachable: true };
const chosen: Record<string, NetworkState> = { offline, wifi: online, cellular: { ...online, type: 'cellular' } };

const inBrowser = typeof document !== 'undefined';
const listeners = new Set<(state: NetworkState) => void>();

let probe: Probe | null = null;
let forced: NetworkState | null = chosen[overrides.network ?? ''] ?? (inBrowser ? null : online);
let isReachable: boolean | null = null;
let running: Promise<void> | null = null;
let timer: ReturnType<typeof setTimeout> | undefined;
let last = read();

/** "wifi" when the browser doesn't tell. */
function connectionType(): 'wifi' | 'cellular' {
  const { connection } = navigator as Navigator & { connection?: { type?: string } };
  return connection?.type === 'cellular' ? 'cellular' : 'wifi';
}

function read(): NetworkState {
  if (forced) return forced;
  if (!navigator.onLine) return offline;
  return { type: connectionType(), isConnected: true, isInternetReachable: isReachable };
}

function update(): void {
  const state = read();
  const isSame = (['type', 'isConnected', 'isInternetReachable'] as const).every((name) => state[name] === last[name]);
  last = state;
  if (!isSame) for (const listener of [...listeners]) listener(state);
}

async function ask({ address: addressOf, isReachable, timeout }: Probe): Promise<boolean> {
  const address = addressOf();
  const request = { cache: 'no-store', credentials: 'omit', signal: AbortSignal.timeout(timeout) } as const;
  try {
    return isReachable((await fetch(address, request)).status);
  } catch {
    // A site that doesn't let its answer be read still answers.
    return fetch(address, { ...request, mode: 'no-cors' }).then(
      () => true,
      () => false,
    );
  }
}

function runProbe(): Promise<void> {
  clearTimeout(timer);
  const asked = probe;
  if (!asked || forced || !navigator.onLine) return Promise.resolve();
  running ??= ask(asked).then((answer) => {
    running = null;
    isReachable = answer;
    timer = setTimeout(runProbe, answer ? asked.whileReachable : asked.whileNot);
    update();
  });
  return running;
}

if (inBrowser) {
  window.addEventListener('offline', () => {
    // What was known before the break says nothing about the next connection.
    isReachable = null;
    update();
  });
  window.addEventListener('online', () => {
    update();
    void runProbe();
  });
  const { connection } = navigator as Navigator & { connection?: EventTarget };
  connection?.addEventListener?.('change', update);
}

export const network = {
  /** The first question begins the probes. */
  configure(next: Probe): void {
    probe = next;
  },

  /** What is known without a probe: false where nothing can be asked at all. */
  isConnected: (): boolean => read().isConnected,

  /** Ends when a break is over: something answers, which can be seconds after the device says that it is connected. */
  whenConnected: (): Promise<void> =>
    new Promise((resolve) => {
      const look = ({ isInternetReachable }: NetworkState) => {
        if (!isInternetReachable) return;
        listeners.delete(look);
        resolve();
      };
      network.subscribe(look);
    }),

  /** For what has just failed: does `again` after the break that is to blame. With a network it was something else. */
  afterBreak(again: () => void): void {
    if (!read().isInternetReachable) void network.whenConnected().then(again);
  },

  /** The present state, or that of one kind of connection; waits for the first probe. */
  async fetch(type?: 'wifi' | 'cellular'): Promise<NetworkState> {
    if (read().isInternetReachable === null) await runProbe();
    const state = read();
    return !type || type === state.type ? state : { type, isConnected: false, isInternetReachable: false };
  },

  /** Tells the present state at once, then every change. */
  subscribe(listener: (state: NetworkState) => void): () => void {
    listeners.add(listener);
    listener(read());
    return () => listeners.delete(listener);
  },

  /** For tests: holds a state until null gives the real one back. */
  set(state: NetworkState | null): void {
    forced = state ?? (inBrowser ? null : online);
    logger.info('Network set to', state);
    update();
    void runProbe();
  },
};
