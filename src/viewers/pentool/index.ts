/**
 * The pen over pages and slides. A tool is one record in `tools.ts` (name, label, picture, effect), which bars and floating panel
 * show, with its drawing in `images.ts`. A new shape also has its outline in `Shapes.tsx`, or the finger draws a square.
 */
export { ActivityTools } from './ActivityTools';
export { ToolBtnImages } from './images';
export { PenTool } from './PenTool';
export { PenToolControl } from './PenToolControl';
export { PenToolButtons } from './tools';
export type * from './types';
