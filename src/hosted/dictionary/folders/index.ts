export { FolderRow } from './FolderRow';
export { TopicRow } from './TopicRow';
export { useFolder } from './useFolder';
export { useHeart } from './useHeart';
