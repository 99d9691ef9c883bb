import { useEffect } from 'react';
import type { DataApp } from '@/core';
import { logger } from '@/platform';
import { restoreTopBar } from '@/viewers/launcher';
import { showRating } from '@/viewers/scores';

/** Counts the use of the app behind its viewer, and gives the home's top bar its colour back at the end. */
export function useOpened(IdBook: number, dataApp: DataApp): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: one opening is one use
  useEffect(() => {
    showRating(IdBook, dataApp).catch((error) => logger.error('The use of an app could not be counted:', error));
    return restoreTopBar;
  }, []);
}
