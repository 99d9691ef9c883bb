import { kept, union } from './kept.ts';

export const notices = {
  loadedNotices: kept<number[]>(() => [], union),
  openedNotices: kept<number[]>(() => [], union),
  /** The device tells its token again once it has signed in. */
  pushToken: kept<string | null>(
    () => null,
    (own) => own,
  ),
};
