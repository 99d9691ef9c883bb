export { RowList, useOpenRow } from '@/hosted/kit';
export { EmptyList } from './EmptyList';
export { type EntrySettings, useEntry } from './useEntry';
export { type Pages, usePages } from './usePages';
export { WordList } from './WordList';
export { WordButton, WordRow } from './WordRow';
