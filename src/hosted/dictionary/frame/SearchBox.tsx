/*
 * Holds the text of a search field and reports it to `onSearchChange` on typing and clearing. The
 * field owns its text; `value` is only an offer, compared with the last one during rendering and
 * taken when nothing is in the field.
 */
import { type CSSProperties, type ReactNode, useRef, useState } from 'react';
import { keepField } from '@/hosted/kit';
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
  const field = useRef<HTMLInputElement>(null);
  // True from the focus to the next click, so that only the click that enters the field can select
  // its text.
  const isEntered = useRef(false);
  // Remembering the offer ends the repeated rendering. If "cat" is offered to an empty field, it
  // shows "cat"; if "do" stands there, "do" stays. After clearing, the same "cat" doesn't come
  // back, as it is no new offer.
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
    <label className={styles.box} onMouseDown={keepField}>
      <ImageAssets.ic_search aria-hidden="true" />
      <input
        ref={field}
        type="search"
        enterKeyHint="search"
        autoComplete="off"
        autoCorrect="off"
        autoCapitalize={edition.ignoresCapitals ? undefined : 'none'}
        spellCheck={false}
        placeholder={label}
        style={{ '--letters': label.length } as CSSProperties}
        aria-label={label}
        value={text}
        onChange={(event) => change(event.target.value)}
        onFocus={() => {
          isEntered.current = true;
        }}
        onClick={({ currentTarget }) => {
          // What nobody has typed gives way to the first letter.
          if (isEntered.current && text === value) currentTarget.select();
          // From the second click on, the cursor goes where the user puts it.
          isEntered.current = false;
        }}
      />
      <button
        type="button"
        aria-label={I18n.inLanguage('Clear', 'Xoá chữ')}
        disabled={!text}
        onClick={() => {
          // Clearing is reported like typing, with an empty text, and the field gets the focus
          // back from the button.
          change('');
          field.current?.focus();
        }}
      >
        <ImageAssets.ic_clear />
      </button>
      {children}
    </label>
  );
}
