import { useEffect, useRef } from 'react';
import { type brelWords, getWidthTab, useDictionary } from '@/hosted/dictionary';
import { smooth } from '@/platform';
import styles from './TypeStrip.module.css';

interface TypeLabel<Type> {
  type: Type;
  label: keyof typeof brelWords;
  /** In Vietnamese, and in English. */
  widths: { vi: number; en: number };
  /** To which end the strip moves when it is chosen. */
  end?: 'start' | 'end';
}

interface TypeStripProps<Type> {
  labels: readonly TypeLabel<Type>[];
  selected: Type;
  onSelect(type: Type): void;
  className?: string;
}

/** Kinds of what a list shows, in a strip that is longer than the screen. */
export function TypeStrip<Type extends string>({ labels, selected, onSelect, className = '' }: TypeStripProps<Type>) {
  const { I18n, use } = useDictionary();
  const t = I18n.useTexts();
  const textSize = use(({ instruction }) => instruction.textSizeApp);
  const strip = useRef<HTMLDivElement>(null);
  const end = labels.find(({ type }) => type === selected)?.end;
  // Once the label has grown.
  // biome-ignore lint/correctness/useExhaustiveDependencies: for each choice
  useEffect(() => {
    const { current } = strip;
    if (end) current?.scrollTo({ left: end === 'start' ? 0 : current.scrollWidth, behavior: smooth() });
  }, [selected, end]);
  return (
    <div ref={strip} className={`${styles.strip} ${className}`} role="tablist">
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
  );
}
