/*
 * Draws the strip that picks what is searched for. It keeps no state: the parent passes the chosen
 * type and whether the bar is open. Closed, it stays mounted but inert, so it takes neither focus
 * nor taps.
 */
import { brelConstants } from '@/hosted/dictionary';
import { TypeStrip } from '../TypeStrip';
import styles from './SearchTypeBar.module.css';

const { SearchType: types } = brelConstants;
/**
 * The union of the constants' values; a new constant also needs a row in SearchWord's categories.
 */
export type SearchType = (typeof types)[keyof typeof types];

const labels = [
  { type: types.HEAD_WORD, label: 'headword', widths: { vi: 130, en: 125 }, end: 'start' },
  { type: types.IDIOM, label: 'idiom', widths: { vi: 100, en: 80 } },
  { type: types.PHRASAL_VERBS, label: 'phrasal_verbs', widths: { vi: 138, en: 138 } },
  { type: types.EXAMPLE, label: 'example', widths: { vi: 190, en: 200 }, end: 'end' },
] as const;

interface SearchTypeBarProps {
  selected: SearchType;
  onSelect(type: SearchType): void;
  isOpen: boolean;
}

/** What is searched for. */
export const SearchTypeBar = ({ selected, onSelect, isOpen }: SearchTypeBarProps) => (
  <div className={styles.bar} data-open={isOpen || undefined} inert={!isOpen}>
    <TypeStrip labels={labels} selected={selected} onSelect={onSelect} />
  </div>
);
