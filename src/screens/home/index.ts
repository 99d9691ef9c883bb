/** The start screen with its tabs, and what hangs on it: notices, push messages, the language and the content launcher. */
export { PelorinMainSc } from './PelorinMainSc';
export { TopToolBar } from './TopToolBar';
