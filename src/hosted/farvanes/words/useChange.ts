import { useState } from 'react';
import { logger } from '@/platform';
import { useRuns } from '@/services';

/**
 * Asks the server for a change, and goes on once it is made. Whoever closes the sheet before that is left alone: another one may
 * be open by then.
 */
export function useChange(change: () => Promise<void>, onDone: () => void) {
  const runs = useRuns();
  const [state, setState] = useState<'open' | 'saving' | 'failed'>('open');

  const begin = async () => {
    const isOld = runs.begin();
    setState('saving');
    try {
      await change();
      if (!isOld()) onDone();
    } catch (error) {
      logger.warn('A memo was not changed:', error);
      if (!isOld()) setState('failed');
    }
  };
  return { state, begin };
}
