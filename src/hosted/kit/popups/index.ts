export { BasePopup } from './BasePopup';
export { REF_LOADINGPOPUP } from './layers';
export { makePopups } from './makePopups';
export { Balloon } from './pictures';
export { TYPES_RESULT } from './sheets/ChooseImageBottomSheet';
export { CancelButton, ConfirmButton } from './sheets/PillButtons';
export { type ShownPopup, usePopup } from './shown';
export type * from './types';
