export { CloseIcon } from './CloseIcon';
export { makeOverlays } from './makeOverlays';
export { SlideUpPopup } from './SlideUpPopup';
export type * from './types';
