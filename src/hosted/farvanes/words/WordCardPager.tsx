/*
 * Lays the cards side by side in a row that scrolls sideways, one page for each word. The scroll
 * position is the source of truth: scrolling sets the index, and the index decides which cards are
 * built and which one can be used.
 */
import { useLayoutEffect, useRef, useState } from 'react';
import { ScreenBoundary, usePagePull } from '@/widgets';
import type { UnitVocab } from '../server/records';
import { WordCard } from './WordCard';
import styles from './WordCardPager.module.css';

interface WordCardPagerProps {
  data: UnitVocab[];
  /** Where it opens. From then on only the user turns the cards. */
  initActiveIndex?: number;
  onIndexChange?(index: number): void;
  onPressMemo(word: UnitVocab): void;
  /** The server has removed the word from the favourites. */
  onRemoveFavorite?(id: number): void;
}

/** A card for each word, turned sideways. */
export function WordCardPager({ data, initActiveIndex = 0, onIndexChange, onPressMemo, onRemoveFavorite }: WordCardPagerProps) {
  const row = useRef<HTMLDivElement>(null);
  // Frozen at the first render. A parent may feed the reported index back as `initActiveIndex`;
  // were that followed, the row would be scrolled again under the user's finger. With pages 400
  // wide, opening at 2 sets the scroll to 800, before the first paint.
  const [first] = useState(initActiveIndex);
  const [index, setIndex] = useState(first);
  usePagePull(row);
  useLayoutEffect(() => {
    if (row.current) row.current.scrollLeft = first * row.current.clientWidth;
  }, [first]);

  const follow = () => {
    // The nearest page wins: 620 / 400 = 1.55 gives page 2. A width of 0 is replaced by 1, which
    // avoids dividing by zero.
    const next = Math.round((row.current?.scrollLeft ?? 0) / (row.current?.clientWidth || 1));
    // Scrolling fires many events within one page; only a change of page goes on.
    if (next === index) return;
    setIndex(next);
    onIndexChange?.(next);
  };
  // Each word keeps its page, even an empty one, so that the scroll positions stay right. Only the
  // current card and its neighbours are built, and all but the current one are inert.
  return (
    <div ref={row} className={styles.pages} onScroll={follow}>
      {data.map((word, place) => (
        <div key={word.id} inert={place !== index}>
          {Math.abs(place - index) <= 1 && (
            <ScreenBoundary isPart>
              <WordCard word={word} onPressMemo={() => onPressMemo(word)} onRemoveFavorite={onRemoveFavorite} />
            </ScreenBoundary>
          )}
        </div>
      ))}
    </div>
  );
}
