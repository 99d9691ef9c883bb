export { defineSlice, joinSlices, unchanged } from './defineSlice';
export {
  Actions,
  connectHost,
  type HostState,
  hostActions,
  hostRootReducer,
  hostStore,
  useHost,
  useLanguage,
} from './hostStore';
export { type ConnectedProps, makeStore } from './makeStore';
export type { PreviewItem } from './slices/previewComponent';
export type { Insets } from './slices/SafeAreaInsets';
export { plainColors } from './slices/seriesColors';
