import { useFocusEffect } from '@react-navigation/core';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { logger } from '@/platform';
import { Runs } from '@/services';

export interface Loading<Data> {
  /** What came last; it stays when a later load fails. */
  data: Data | null;
  isFailed: boolean;
  retry(): void;
}

/** Loads what a screen shows when it opens, or whenever it comes to the front. Of several loads the newest counts. */
export function useLoad<Data>(load: () => Promise<Data>, when: 'opened' | 'shown' = 'opened'): Loading<Data> {
  const [runs] = useState(() => new Runs());
  const [state, setState] = useState({ data: null as Data | null, isFailed: false });

  const begin = async () => {
    const isOld = runs.begin();
    setState((last) => ({ ...last, isFailed: false }));
    try {
      const data = await load();
      if (!isOld()) setState({ data, isFailed: false });
    } catch (error) {
      logger.warn('Farvanes:', error);
      if (!isOld()) setState((last) => ({ ...last, isFailed: true }));
    }
  };
  const beginNow = useEffectEvent(() => void begin());

  const isOnce = when === 'opened';
  useEffect(() => {
    if (isOnce) beginNow();
    return () => runs.drop();
  }, [isOnce, runs]);
  useFocusEffect(
    useCallback(() => {
      if (!isOnce) beginNow();
    }, [isOnce]),
  );
  return { ...state, retry: () => void begin() };
}
