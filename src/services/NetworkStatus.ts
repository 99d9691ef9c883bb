import { config } from '@/core';
import { device, logger, type NetworkState, network, sleep } from '@/platform';

type Listener = (state: NetworkState) => void;

const step = 100;
const patience = 5000;

/** Connected, and something answers. */
export const isUsable = (state: NetworkState): boolean => state.isConnected && state.isInternetReachable === true;

let last: NetworkState | null = null;
const listeners: Listener[] = [];
let check: ReturnType<typeof setInterval> | undefined;

function report(state: NetworkState): void {
  last = state;
  for (const listener of [...listeners]) listener(state);
}

/**
 * Reports a change of reachability. The last known state, with which it is compared, is renewed by every query as well:
 * so a change that seems to be none is compared again for a few seconds.
 */
function onChange(state: NetworkState): void {
  clearInterval(check);
  if (!last) {
    report(state);
    return;
  }
  let elapsed = 0;
  check = setInterval(() => {
    elapsed += step;
    const isNew = last?.isInternetReachable !== state.isInternetReachable;
    if (isNew || elapsed >= patience) clearInterval(check);
    if (isNew) report(state);
  }, step);
}

async function ask(type?: 'wifi' | 'cellular'): Promise<NetworkState> {
  last = await network.fetch(type);
  return last;
}

network.configure({
  // Without one the app asks its own host.
  address: () => config.probeAddress || '/files.json',
  isReachable: (status) => status === 200,
  whileReachable: 30_000,
  whileNot: 5000,
  timeout: 15_000,
});

// The first event only tells the state of this moment.
let isFirst = true;
let unsubscribe: (() => void) | null = network.subscribe((state) => {
  if (isFirst) isFirst = false;
  else onChange(state);
});

export const NetworkStatus = {
  getNetInfo: () => ask(),

  /**
   * The state to rely on before a request. On Android the default answer lags behind
   * when the device changes between Wi-Fi and mobile data, so each of them is asked.
   */
  async getNetInfoCustom(): Promise<NetworkState> {
    let state: NetworkState;
    if (device.system === 'ios') {
      state = await ask();
    } else if (last?.type === 'wifi' || last?.type === 'cellular') {
      state = await ask(last.type);
      if (!isUsable(state) && state.type === 'wifi') state = await ask('cellular');
      else if (!isUsable(state) && state.type === 'cellular') state = await ask('wifi');
    } else {
      state = await ask();
      if (!isUsable(state)) state = await ask('wifi');
      if (!isUsable(state)) state = await ask('cellular');
    }
    logger.info('getNetInfoCustom: ', state);
    return state;
  },

  /** Tells every confirmed change of reachability. */
  addEventListener(listener: Listener): void {
    listeners.push(listener);
  },

  removeEventListener(listener: Listener): void {
    const index = listeners.indexOf(listener);
    if (index >= 0) listeners.splice(index, 1);
  },

  destroy(): void {
    unsubscribe?.();
    unsubscribe = null;
  },
};

export const isOnline = async (): Promise<boolean> => isUsable(await NetworkStatus.getNetInfoCustom());

/** The longest that the first tab waits for the first probe: a firewall may swallow it. */
const patienceOfStart = 2000;
let late: Promise<false> | null = null;

/** The same for who can do without network meanwhile: as long as nobody knows, there is none. */
export function isOnlineSoon(): Promise<boolean> {
  late ??= sleep(patienceOfStart).then(() => false);
  const answer = isOnline().finally(() => {
    late = null;
  });
  return Promise.race([answer, late]);
}

/** Asks a server if there is network. Whoever gives up waiting for the answer has not waited for this check either. */
export const ifOnline = async <Answer>(ask: () => Promise<Answer>): Promise<Answer | undefined> =>
  (await isOnline()) ? ask() : undefined;

/** Asks once a second, without limit, until there is network. */
export async function whenOnline(): Promise<void> {
  const look = () => isOnline().catch((error) => logger.error('Waiting for the network:', error));
  while (!(await look())) await sleep(1000);
}
