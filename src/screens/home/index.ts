/** The start screen with its tabs, and what hangs on it: notices, push messages and the language. */

export { TopToolBar } from '@/widgets/TopToolBar';
export { PelorinMainSc } from './PelorinMainSc';
