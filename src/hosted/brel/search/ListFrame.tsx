import { type CSSProperties, type ReactNode, useRef, useState } from 'react';
import { brelFonts, ImageAssets, type ListFrameProps, ScreenFrame, SearchBox, useDictionary } from '@/hosted/dictionary';
import { leaveField } from '@/hosted/kit';
import { stage, useBackHandler, useSettling } from '@/platform';
import { useDrag } from '@/widgets';
import styles from './ListFrame.module.css';
import { type SearchType, SearchTypeBar } from './SearchTypeBar';

interface BrelListFrameProps extends ListFrameProps {
  searchByType?: SearchType;
  /** With it the kinds of a search can be unfolded. */
  onSearchTypeChange?(type: SearchType): void;
}

/** Whatever scrolls sideways by itself, such as a wide table, is no place to swipe. */
function scrollsSideways(target: EventTarget | null, frame: Element | null): boolean {
  for (let element = target as Element | null; element && element !== frame; element = element.parentElement) {
    if (element.scrollWidth > element.clientWidth && /auto|scroll/.test(getComputedStyle(element).overflowX)) return true;
  }
  return false;
}

/**
 * A list's screen: title bar, search field, and a white card. The arrow in the title bar leaves the dictionary; what is open in
 * the card goes back by an arrow of its own, or when the card is swiped to the right.
 */
export function ListFrame({
  title,
  backButtonVisiable = false,
  onBack,
  hideSearchBar = false,
  onSearchTextChange,
  searchByType,
  onSearchTypeChange,
  contentStyle: { paddingBottom, ...contentStyle } = {},
  children,
}: BrelListFrameProps) {
  const [isFilterOpen, setFilterOpen] = useState(false);
  useSettling(isFilterOpen);
  const card = useRef<HTMLElement>(null);
  useDrag(card, {
    isFollowed: ({ target }) => backButtonVisiable && !scrollsSideways(target, card.current),
    isMeant: ({ x, y }) => x > Math.abs(y),
    onDrop({ way }, isLost) {
      if (!isLost && way.x > stage.short / 2) onBack();
    },
  });
  const { inLanguage } = useDictionary().I18n;
  useBackHandler(() => {
    if (backButtonVisiable) onBack();
    return backButtonVisiable;
  });
  return (
    <div
      className={styles.frame}
      style={{ '--light-italic': brelFonts.LightItalic } as CSSProperties}
      data-filter={isFilterOpen || undefined}
      data-search={!hideSearchBar || undefined}
      onPointerDown={leaveField}
    >
      <ScreenFrame title={title} backButtonVisiable={backButtonVisiable} canBackPelorin />
      {!hideSearchBar && (
        <SearchBox onSearchChange={onSearchTextChange}>
          {onSearchTypeChange && <FilterButton isOpen={isFilterOpen} onToggle={setFilterOpen} />}
        </SearchBox>
      )}
      {searchByType && onSearchTypeChange && (
        <SearchTypeBar isOpen={isFilterOpen} selected={searchByType} onSelect={onSearchTypeChange} />
      )}
      {/* Rows go on below the bar of tabs; only the last one has to end above it. */}
      <main
        ref={card}
        className={styles.card}
        style={{ ...contentStyle, ...(paddingBottom && { '--list-end': `${paddingBottom}px` }) } as CSSProperties}
      >
        {backButtonVisiable && (
          <button
            type="button"
            className={styles.back}
            aria-label={inLanguage('Back to the list', 'Về danh sách')}
            onClick={onBack}
          >
            <ImageAssets.ic_back />
          </button>
        )}
        {children}
      </main>
    </div>
  );
}

function FilterButton({ isOpen, onToggle }: { isOpen: boolean; onToggle(isOpen: boolean): void }): ReactNode {
  const { inLanguage } = useDictionary().I18n;
  const Picture = isOpen ? ImageAssets.ic_humberger_sort : ImageAssets.ic_humberger;
  return (
    <button
      type="button"
      className={styles.filter}
      aria-expanded={isOpen}
      aria-label={inLanguage('Search for', 'Tìm theo')}
      onClick={() => onToggle(!isOpen)}
    >
      <Picture />
    </button>
  );
}
