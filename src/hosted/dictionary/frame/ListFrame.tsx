/*
 * Puts a title bar, a search field and a card together into the screen of a list. It does no
 * filtering: the text goes to the caller through `onSearchTextChange`, and the caller passes the
 * resulting list as `children`.
 */
import type { CSSProperties, ReactNode } from 'react';
import { leaveField } from '@/hosted/kit';
import styles from './ListFrame.module.css';
import { ScreenFrame } from './ScreenFrame';
import { SearchBox } from './SearchBox';

export interface ListFrameProps {
  title: string;
  backButtonVisiable?: boolean;
  /**
   * Not called where `edition.arrowLeaves` is set, as `ScreenFrame` then leaves the dictionary
   * instead.
   */
  onBack(): void;
  /**
   * Called as a plain function while the title bar renders, so hooks in it would count as hooks of
   * `ScreenFrame`.
   */
  rightComponentHeader?(): ReactNode;
  hideSearchBar?: boolean;
  onSearchTextChange?(text: string): void;
  placeHolderSearch?: string;
  /** What the search field holds at first. */
  initValueSearchKey?: string;
  contentStyle?: CSSProperties;
  children: ReactNode;
}

/** A list's screen: title bar, search field, and a white card with the list. */
export function ListFrame({
  title,
  backButtonVisiable,
  onBack,
  rightComponentHeader,
  hideSearchBar = false,
  onSearchTextChange,
  placeHolderSearch,
  initValueSearchKey,
  contentStyle,
  children,
}: ListFrameProps) {
  return (
    <div className={styles.frame} onPointerDown={leaveField}>
      <ScreenFrame {...{ title, backButtonVisiable, onBack }} rightComponent={rightComponentHeader} />
      {!hideSearchBar && (
        <SearchBox value={initValueSearchKey} placeHolderSearch={placeHolderSearch} onSearchChange={onSearchTextChange} />
      )}
      <main className={styles.card} style={contentStyle}>
        {children}
      </main>
    </div>
  );
}
