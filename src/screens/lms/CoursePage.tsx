import { type ReactNode, type UIEvent, useRef, useSyncExternalStore } from 'react';
import { UIStrings, useLanguage } from '@/core';
import { LmsMediaIcons } from '@/img';
import { keyboard, stage } from '@/platform';
import { PullToRefresh } from '@/widgets';
import styles from './CoursePage.module.css';
import { LmsClassHeader } from './LmsClassHeader';
import { LmsSearchBar } from './LmsSearchBar';
import { classInfoH } from './sizes';
import { slideHeader } from './slideHeader';

interface Props {
  onRefresh(): void;
  onSearch(text: string): void;
  /** The end of the list is reached; true when there is more of it now. */
  onEnd(): boolean;
  /** Above the search bar. */
  top?: ReactNode;
  isEmpty: boolean;
  /** The list is what a search has found. */
  isSearch: boolean;
  children: ReactNode;
}

const nearEnd = 20;

/** A searched list of the class, under a header that makes room for it. */
export function CoursePage({ onRefresh, onSearch, onEnd, top, isEmpty, isSearch, children }: Props) {
  const page = useRef<HTMLDivElement>(null);
  const header = useRef<HTMLDivElement>(null);
  const slide = useRef({ shift: 0, offset: 0 });
  const covered = useSyncExternalStore(keyboard.subscribe, keyboard.height);

  const followScroll = ({ target }: UIEvent) => {
    const list = page.current;
    if (!list || target !== list) return;
    const { scrollTop, clientHeight, scrollHeight } = list;
    slide.current = slideHeader(slide.current, scrollTop, classInfoH);
    if (header.current) header.current.style.transform = `translateY(${slide.current.shift}px)`;
    if (scrollTop + clientHeight < scrollHeight - nearEnd || !onEnd()) return;
    requestAnimationFrame(() => list.scrollTo({ top: scrollTop + stage.long / 4, behavior: 'smooth' }));
  };

  return (
    <div className={styles.view} onScrollCapture={followScroll}>
      <PullToRefresh ref={page} className={styles.page} onRefresh={onRefresh}>
        <div className={styles.content} style={{ paddingTop: classInfoH, marginBottom: covered }}>
          {top}
          <LmsSearchBar onPressContinue={onSearch} />
          {isEmpty ? <NothingFound isSearch={isSearch} /> : children}
        </div>
      </PullToRefresh>
      <div ref={header} className={styles.header}>
        <LmsClassHeader />
      </div>
    </div>
  );
}

function NothingFound({ isSearch }: { isSearch: boolean }) {
  const language = useLanguage();
  return (
    <div className={styles.empty}>
      <img src={LmsMediaIcons.iconSearchNoData.src} alt="" />
      {isSearch && (
        <p style={{ backgroundImage: `url("${LmsMediaIcons.bgTitleSearchNoData.src}")` }}>
          {UIStrings.lms_search_no_data[language]}
        </p>
      )}
    </div>
  );
}
