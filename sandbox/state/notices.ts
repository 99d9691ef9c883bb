import { kept, union } from './kept.ts';

export const notices = {
  loadedNotices: kept<number[]>(() => [], union),
  openedNotices: kept<number[]>(() => [], union),
  /** By device. A device tells its token again once it has signed in. */
  pushTokens: kept<Record<string, string>>(
    () => ({}),
    (own) => own,
  ),
};
