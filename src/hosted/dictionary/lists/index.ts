export { EmptyList } from './EmptyList';
export { ListFooter } from './ListFooter';
export { RowList } from './RowList';
export { SwipeActionButton } from './SwipeActionButton';
export { type EntrySettings, useEntry } from './useEntry';
export { useOpenRow } from './useOpenRow';
export { type Pages, usePages } from './usePages';
export { WordList } from './WordList';
export { WordButton, WordRow } from './WordRow';
