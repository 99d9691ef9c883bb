export { ActivityTools } from './ActivityTools';
export { ToolBtnImages } from './images';
export { PenTool } from './PenTool';
export { PenToolControl } from './PenToolControl';
export { PenToolButtons } from './tools';
export type * from './types';
