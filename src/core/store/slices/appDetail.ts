import type { DataApp } from '../../types';
import { defineSlice } from '../defineSlice';

/** The app last shown on the detail page. */
export const appDetail = defineSlice({ detail: null as DataApp | null }, (on) => ({
  updateAppDetail: on('UPDATE_APP_DETAIL', (detail: DataApp | null) => ({ detail })),
}));
