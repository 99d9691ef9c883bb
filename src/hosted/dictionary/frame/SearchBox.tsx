import { type ReactNode, useState } from 'react';
import { say } from '@/platform';
import { useDictionary } from '../DictionaryProvider';
import { ImageAssets } from '../pictures';
import styles from './SearchBox.module.css';

interface SearchBoxProps {
  /** Adopted while the field is empty, without a report. */
  value?: string;
  placeHolderSearch?: string;
  onSearchChange?(text: string): void;
  /** At the right end of the field. */
  children?: ReactNode;
}

/** A field that reports every change, also while a letter is being put together. */
export function SearchBox({ value = '', placeHolderSearch, onSearchChange, children }: SearchBoxProps) {
  const { edition, I18n } = useDictionary();
  const t = I18n.useTexts();
  const [text, setText] = useState(value);
  const [offered, setOffered] = useState(value);
  if (value !== offered) {
    setOffered(value);
    if (!text) setText(value);
  }
  const change = (next: string) => {
    setText(next);
    onSearchChange?.(next);
  };
  const label = placeHolderSearch ?? t('favorite_topic_place_holder_search_word');
  return (
    <label className={styles.box}>
      <ImageAssets.ic_search aria-hidden="true" />
      <input
        type="search"
        enterKeyHint="search"
        autoComplete="off"
        autoCorrect="off"
        autoCapitalize={edition.ignoresCapitals ? undefined : 'none'}
        spellCheck={false}
        placeholder={label}
        aria-label={label}
        value={text}
        onChange={(event) => change(event.target.value)}
      />
      <button type="button" aria-label={say('Clear', 'Xoá chữ')} disabled={!text} onClick={() => change('')}>
        <ImageAssets.ic_clear />
      </button>
      {children}
    </label>
  );
}
