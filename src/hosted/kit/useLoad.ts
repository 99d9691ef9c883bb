import { useFocusEffect } from '@react-navigation/core';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { logger } from '@/platform';
import { useRuns } from '@/services';

export interface Loading<Data> {
  /** What came last; it stays when a later load fails. */
  data: Data | null;
  isFailed: boolean;
  retry(): void;
}

/** Of several loads the newest counts. */
function useLoading<Data>(load: () => Promise<Data>): Loading<Data> {
  const runs = useRuns();
  const [state, setState] = useState({ data: null as Data | null, isFailed: false });

  const begin = async () => {
    const isOld = runs.begin();
    setState((last) => ({ ...last, isFailed: false }));
    try {
      const data = await load();
      if (!isOld()) setState({ data, isFailed: false });
    } catch (error) {
      logger.warn('Loading failed:', error);
      if (!isOld()) setState((last) => ({ ...last, isFailed: true }));
    }
  };
  return { ...state, retry: () => void begin() };
}

/** Loads once, when it is first drawn. */
export function useLoad<Data>(load: () => Promise<Data>): Loading<Data> {
  const loading = useLoading(load);
  const begin = useEffectEvent(loading.retry);
  useEffect(() => begin(), []);
  return loading;
}

/** Loads whenever the screen comes to the front. */
export function useLoadWhenShown<Data>(load: () => Promise<Data>): Loading<Data> {
  const loading = useLoading(load);
  const begin = useEffectEvent(loading.retry);
  useFocusEffect(useCallback(() => begin(), []));
  return loading;
}
