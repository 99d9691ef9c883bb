export * from './connect';
export { Actions, type HostState, hostRootReducer, hostStore } from './hostStore';
export type { PreviewItem } from './slices/previewComponent';
export type { Insets } from './slices/SafeAreaInsets';
export { plainColors } from './slices/seriesColors';
