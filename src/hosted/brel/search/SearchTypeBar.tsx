import { useEffect, useRef } from 'react';
import { brelConstants, getWidthTab, useDictionary } from '@/hosted/dictionary';
import styles from './SearchTypeBar.module.css';

const { SearchType: types } = brelConstants;
export type SearchType = (typeof types)[keyof typeof types];

/** The widths are those of the labels in Vietnamese, and in English. */
const labels = [
  { type: types.HEAD_WORD, label: 'headword', widths: { vi: 130, en: 125 } },
  { type: types.IDIOM, label: 'idiom', widths: { vi: 100, en: 80 } },
  { type: types.PHRASAL_VERBS, label: 'phrasal_verbs', widths: { vi: 138, en: 138 } },
  { type: types.EXAMPLE, label: 'example', widths: { vi: 190, en: 200 } },
] as const;

interface SearchTypeBarProps {
  selected: SearchType;
  onSelect(type: SearchType): void;
  isOpen: boolean;
}

/** What is searched for: a strip that is longer than the screen. */
export function SearchTypeBar({ selected, onSelect, isOpen }: SearchTypeBarProps) {
  const { I18n, use } = useDictionary();
  const t = I18n.useTexts();
  const textSize = use(({ instruction }) => instruction.textSizeApp);
  const strip = useRef<HTMLDivElement>(null);
  // Once the label has grown.
  useEffect(() => {
    const { current } = strip;
    if (selected === types.HEAD_WORD) current?.scrollTo({ left: 0, behavior: 'smooth' });
    if (selected === types.EXAMPLE) current?.scrollTo({ left: current.scrollWidth, behavior: 'smooth' });
  }, [selected]);
  return (
    <div className={styles.bar} data-open={isOpen || undefined} inert={!isOpen}>
      <div ref={strip} className={styles.strip} role="tablist">
        {labels.map(({ type, label, widths }) => (
          <button
            key={type}
            type="button"
            role="tab"
            aria-selected={type === selected}
            style={{ minWidth: `calc(${getWidthTab(widths[I18n.language], textSize)} * var(--unit))` }}
            onClick={() => type !== selected && onSelect(type)}
          >
            {t(label)}
          </button>
        ))}
      </div>
    </div>
  );
}
