import {
  type CSSProperties,
  type Key,
  type ReactNode,
  startTransition,
  type UIEvent,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { UIStrings, useLanguage } from '@/core';
import { LmsMediaIcons } from '@/img';
import { device, keyboard, smooth, stage } from '@/platform';
import { ListEntry, PullToRefresh } from '@/widgets';
import styles from './CoursePage.module.css';
import { LmsClassHeader } from './LmsClassHeader';
import { LmsSearchBar } from './LmsSearchBar';
import { classInfoH, limitLoad } from './sizes';
import { slideHeader } from './slideHeader';

interface Props<Entry> {
  /** Null before they are known. */
  entries: readonly Entry[] | null | undefined;
  /** Draws this many parts of an entry. */
  draw(entry: Entry, parts: number): ReactNode;
  /** How many parts a whole entry has. Each comes in a frame of its own. */
  parts?: number;
  onRefresh(): void;
  onSearch(text: string): void;
  /** The end of the list is reached; true when there is more of it now. */
  onEnd(): boolean;
  /** Above the search bar. */
  top?: ReactNode;
  /** The list is what a search has found. */
  isSearch: boolean;
}

const nearEnd = 20;

/** A searched list of the class, under a header that makes room for it. */
export function CoursePage<Entry extends { Id: Key }>({
  entries,
  draw,
  parts = 1,
  onRefresh,
  onSearch,
  onEnd,
  top,
  isSearch,
}: Props<Entry>) {
  const page = useRef<HTMLDivElement>(null);
  const header = useRef<HTMLDivElement>(null);
  const slide = useRef({ shift: 0, offset: 0 });
  /** Where the list stood when more of it was asked for, until that is there. */
  const endedAt = useRef<number | null>(null);
  const covered = useSyncExternalStore(keyboard.subscribe, keyboard.height);

  const followScroll = ({ target }: UIEvent) => {
    const list = page.current;
    if (!list || target !== list) return;
    const { scrollTop, clientHeight, scrollHeight } = list;
    slide.current = slideHeader(slide.current, scrollTop, classInfoH);
    if (header.current) header.current.style.transform = `translateY(${slide.current.shift}px)`;
    if (endedAt.current !== null || scrollTop + clientHeight < scrollHeight - nearEnd) return;
    if (onEnd()) endedAt.current = scrollTop;
  };
  const count = useOneByOne((entries?.length ?? 0) * parts, limitLoad * parts);
  const whole = Math.floor(count / parts);
  // biome-ignore lint/correctness/useExhaustiveDependencies: what was asked for is there with the next whole entry
  useLayoutEffect(() => {
    if (endedAt.current !== null) page.current?.scrollTo({ top: endedAt.current + stage.long / 4, behavior: smooth() });
    endedAt.current = null;
  }, [whole]);
  const drawn = entries?.slice(0, Math.ceil(count / parts));

  return (
    <div className={styles.view} style={{ '--pull-from': `${classInfoH}px` } as CSSProperties} onScrollCapture={followScroll}>
      <div ref={header} className={styles.header}>
        <LmsClassHeader />
      </div>
      <PullToRefresh ref={page} className={styles.page} onRefresh={onRefresh}>
        <div className={styles.content} style={{ paddingTop: classInfoH, marginBottom: covered }}>
          {top}
          <LmsSearchBar onPressContinue={onSearch} />
          {entries?.length === 0 ? (
            <NothingFound isSearch={isSearch} />
          ) : (
            drawn?.map((entry, place) => (
              <ListEntry key={entry.Id} item={entry} draw={() => draw(entry, Math.min(parts, count - place * parts))} />
            ))
          )}
        </div>
      </PullToRefresh>
    </div>
  );
}

/** From `first` on it counts up by one with each frame at most: much that is new at once would hold up the finger that scrolls. */
function useOneByOne(length: number, first: number): number {
  const [count, setCount] = useState(0);
  if (count > length || (count === 0 && length > 0)) setCount(Math.min(length, first));
  useEffect(() => {
    if (count >= length) return;
    const next = requestAnimationFrame(() => startTransition(() => setCount(count + 1)));
    return () => cancelAnimationFrame(next);
  }, [count, length]);
  return count;
}

function NothingFound({ isSearch }: { isSearch: boolean }) {
  const language = useLanguage();
  return (
    <div className={styles.empty} data-tablet={device.isTablet || undefined}>
      <img src={LmsMediaIcons.iconSearchNoData.src} alt="" />
      {isSearch && (
        <p style={{ backgroundImage: `url("${LmsMediaIcons.bgTitleSearchNoData.src}")` }}>
          {UIStrings.lms_search_no_data[language]}
        </p>
      )}
    </div>
  );
}
