/** The start screen with its tabs, and what hangs on it: notices, push messages and the language. */
export { PelorinMainSc } from './PelorinMainSc';
export { TopToolBar } from './TopToolBar';
