import { type NetworkState, network } from '@/platform';
import type { Events } from './events';

/** The device's network as one app sees it. */
export function makeNetworkMonitor(events: Events) {
  let isListening = false;
  return {
    isConnected: async (): Promise<boolean> => (await network.fetch()).isConnected,

    /** Tells the app of every change from now on. Once is enough, however often it is opened. */
    addListenerNetworkChange(): void {
      if (isListening) return;
      isListening = true;
      let isFirst = true;
      network.subscribe((state: NetworkState) => {
        if (!isFirst) events.emitEvent('NET_WORK_CHANGED_EVENT', state);
        isFirst = false;
      });
    },
  };
}

export type NetworkMonitor = ReturnType<typeof makeNetworkMonitor>;
