/*
 * Holds the colours in one slice, with actions that set the background or text colour singly or
 * put both back.
 */
import { defineSlice, setData } from '../defineSlice';

/**
 * A reset spreads only these two over the state, so `ColorCategoryName` keeps its value.
 */
const plain = { ColorBg: '#00aaec', ColorText: '#1F899C' };

/** Colours of the current series or supplement. */
export const seriesColors = defineSlice({ ...plain, ColorCategoryName: '#5a6166' }, (on) => ({
  ResetSeriesColor: on(
    'RESET_seriesColor',
    (data?: unknown) => ({ data }),
    (state) => ({ ...state, ...plain }),
  ),
  updateSeriesColorBg: on('UPDATE_seriesColorBg', (data: string) => ({ data }), setData('ColorBg')),
  updateSeriesColorText: on('UPDATE_seriesColorText', (data: string) => ({ data }), setData('ColorText')),
}));
