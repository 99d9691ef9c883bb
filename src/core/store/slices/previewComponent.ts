import type { Preview } from '../../types';
import { defineSlice } from '../defineSlice';

export interface PreviewItem extends Preview {
  width?: number;
  height?: number;
  isRotate?: boolean;
  previewItem?: unknown[];
}

/** The full-screen preview carousel of the detail page. */
export const previewComponent = defineSlice({ list: [] as PreviewItem[], isShow: false, currentIndex: 0 }, (on) => ({
  updatePreviewItems: on('UPDATE_PREVIEWITEMS', (list: PreviewItem[]) => ({ list })),
  addPreviewItems: on(
    'ADD_PREVIEWITEMS',
    (list: unknown[]) => ({ list }),
    (state, { list }) => ({
      ...state,
      list: state.list.map((group) => ({ ...group, previewItem: [...(group.previewItem ?? []), ...list] })),
    }),
  ),
  SetshowPreviewItems: on('SHOW_PREVIEWITEMS', (isShow: boolean) => ({ isShow })),
  SetCurrentIndexPreviewItems: on('SET_CURRENT_INDEX_PREVIEWITEMS', (currentIndex: number) => ({ currentIndex })),
}));
