/** The start screen with its tabs, and what hangs on it: notices, push messages and the language. */

export { EmptyHome } from './EmptyHome';
export { PelorinMainSc } from './PelorinMainSc';
