export { AddToFolderSheet } from './AddToFolderSheet';
export { createFolder, type Refusal, renameFolder } from './changeFolder';
export { FolderNameInput } from './FolderNameInput';
export { FolderRow } from './FolderRow';
export { TopicNamePopup } from './TopicNamePopup';
export { TopicRow } from './TopicRow';
export { useFolder } from './useFolder';
export { useHeart } from './useHeart';
