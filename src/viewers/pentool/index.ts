export { ActivityTools } from './ActivityTools';
export { ToolBtnImages, type ToolPicture, type ToolPictureName } from './images';
export { PenTool } from './PenTool';
export { PenToolControl } from './PenToolControl';
export { SwapImage } from './SwapImage';
export { funcButtons, funcButtons1, PenToolButtons, supportedColor } from './tools';
export type * from './types';
