import { defineSlice, setData } from '../defineSlice';

/** What a place of the catalogue without colours of its own takes. */
export const plainColors = { ColorBg: '#00aaec', ColorText: '#1F899C' };

/** Colours of the current series or supplement. */
export const seriesColors = defineSlice({ ...plainColors, ColorCategoryName: '#5a6166' }, (on) => ({
  ResetSeriesColor: on(
    'RESET_seriesColor',
    (data?: unknown) => ({ data }),
    (state) => ({ ...state, ...plainColors }),
  ),
  updateSeriesColorBg: on('UPDATE_seriesColorBg', (data: string) => ({ data }), setData('ColorBg')),
  updateSeriesColorText: on('UPDATE_seriesColorText', (data: string) => ({ data }), setData('ColorText')),
}));
