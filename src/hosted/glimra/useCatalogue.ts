import { useRoute } from '@react-navigation/core';
import { useEffect, useEffectEvent, useState } from 'react';
import { logger } from '@/platform';
import { glimra } from './glimra';
import { tellFailure } from './widgets/tellFailure';

type Answer<Found> = { key: string; found?: Found };

/**
 * What a screen reads from the catalogue: nothing until it is there, and anew for another `key`. `isAwaited` while the user
 * has only to wait.
 */
export function useCatalogue<Found>(read: () => Promise<Found>, key = ''): { found?: Found; isAwaited: boolean } {
  const [answer, setAnswer] = useState<Answer<Found> | null>(null);
  const [tries, setTries] = useState(0);
  const ask = useEffectEvent(read);
  const screen = useRoute().key;

  // biome-ignore lint/correctness/useExhaustiveDependencies: another try reads again
  useEffect(() => {
    let isLeft = false;
    const retry = () => {
      setAnswer(null);
      setTries((count) => count + 1);
    };
    ask().then(
      (found) => isLeft || setAnswer({ key, found }),
      (error) => {
        logger.error('Catalogue:', error);
        if (isLeft) return;
        setAnswer({ key });
        tellFailure(() => glimra.OrvoRootNavigation.close(screen), retry);
      },
    );
    return () => {
      isLeft = true;
    };
  }, [key, tries]);

  return answer?.key === key ? { found: answer.found, isAwaited: false } : { isAwaited: true };
}
