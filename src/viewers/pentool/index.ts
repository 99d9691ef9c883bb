/**
 * The pen over pages and slides. A tool is one record in `tools.ts` (name, label, picture, effect), which bars and floating panel
 * show, with its drawing in `images.ts`.
 */
export { ActivityTools } from './ActivityTools';
export { ToolBtnImages } from './images';
export { PenTool } from './PenTool';
export { PenToolControl } from './PenToolControl';
export { PenToolButtons } from './tools';
export type * from './types';
