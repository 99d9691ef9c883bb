import type { LibraryCategory } from '../../types';
import { defineSlice } from '../defineSlice';

/** The library's apps with their stars and percents. */
export const appProcess = defineSlice({ AppProcess: [] as LibraryCategory[] }, (on) => ({
  updateAppProcess: on(
    'UPDATE_APP_PROCESS',
    (list: LibraryCategory[]) => ({ list }),
    (_, { list }) => ({ AppProcess: list }),
  ),
}));
