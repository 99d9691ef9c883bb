import { createContext, useCallback, useContext, useEffect, useState } from 'react';
import { device, type NetworkState, network } from '@/platform';

/** An unknown connection counts as none. */
const isOfflineBy = ({ isConnected, isInternetReachable }: NetworkState): boolean =>
  device.system === 'ios' ? !isConnected : !isInternetReachable;

/** Whether the course is covered by its offline screen. */
export const OfflineContext = createContext(false);
export const useIsOffline = () => useContext(OfflineContext);

/** Follows the connection, from the first answer on: before it nobody knows. */
export function useOffline() {
  const [isOffline, setOffline] = useState(false);
  useEffect(() => {
    let stop = () => {};
    let isLeft = false;
    void network.fetch().then(() => {
      if (!isLeft) stop = network.subscribe((state) => setOffline(isOfflineBy(state)));
    });
    return () => {
      isLeft = true;
      stop();
    };
  }, []);
  const retry = useCallback(async () => setOffline(isOfflineBy(await network.fetch())), []);
  return { isOffline, retry };
}
