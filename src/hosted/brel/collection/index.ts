export { Collection } from './Collection';
export { VisualContainer } from './VisualContainer';
