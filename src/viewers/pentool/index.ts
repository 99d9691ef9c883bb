export { ToolBtnImages, type ToolPicture, type ToolPictureName } from './images';
export { funcButtons, funcButtons1, PenToolButtons, supportedColor } from './tools';
export type * from './types';
