import type { ThemeRecord } from '../../types';
import { defineSlice, layOverRecords } from '../defineSlice';

/** Themes of the open lesson app. */
export const themes = defineSlice([] as ThemeRecord[], (on) => ({
  updateListThemes: on(
    'UPDATE_LIST_THEME',
    (themes: ThemeRecord[]) => ({ themes }),
    (_, { themes }) => themes,
  ),
  updateTheme: on(
    'UPDATE_THEME',
    (id: number, data: Partial<ThemeRecord>) => ({ id, data }),
    (state, { id, data }) => layOverRecords(state, (theme) => theme.Id === id, data),
  ),
}));
