/*
 * A search field with buttons to clear and to cancel. The text belongs to the parent: typing and
 * clearing are reported through onSearchChange, and the field shows what comes back as value. The
 * bar itself knows only whether the focus is within it, which decides if the cancel button is
 * shown.
 */
import { Search, X } from 'lucide-react';
import { useRef, useState } from 'react';
import { keepField } from '@/hosted/kit';
import { I18n, inLanguage } from '../farvanes';
import styles from './WordSearchBar.module.css';

interface WordSearchBarProps {
  /** The text as it is typed. */
  value: string;
  onSearchChange(text: string): void;
  /** The search is given up. */
  onCancel(): void;
}

export function WordSearchBar({ value, onSearchChange, onCancel }: WordSearchBarProps) {
  const t = I18n.useTexts();
  // Set on the form, because focus and blur bubble in React. A move from the field to the clear
  // button has a relatedTarget inside the form and keeps this true; a null one, when nothing else
  // takes the focus, makes it false.
  const [isUsed, setUsed] = useState(false);
  const bar = useRef<HTMLFormElement>(null);
  const field = useRef<HTMLInputElement>(null);
  return (
    <form
      ref={bar}
      className={styles.bar}
      onFocus={() => setUsed(true)}
      onBlur={({ relatedTarget }) => setUsed(bar.current?.contains(relatedTarget) ?? false)}
      onSubmit={(event) => event.preventDefault()}
    >
      <label className={styles.field} onMouseDown={keepField}>
        <Search />
        <input
          ref={field}
          type="text"
          enterKeyHint="search"
          autoCapitalize="none"
          autoComplete="off"
          aria-label={t('Search_For_Words')}
          placeholder={t('Search_For_Words')}
          value={value}
          onChange={({ target }) => onSearchChange(target.value)}
        />
        {value && (
          <button
            type="button"
            aria-label={inLanguage('Clear', 'Xoá chữ')}
            onClick={() => {
              onSearchChange('');
              // The clear button vanishes with the text, so the focus goes back to the field for
              // typing on.
              field.current?.focus();
            }}
          >
            <X />
          </button>
        )}
      </label>
      {isUsed && (
        // On iPhones the field would lose the focus, and this button go before it is pressed.
        <button type="button" className={styles.cancel} onMouseDown={keepField} onClick={onCancel}>
          Cancel
        </button>
      )}
    </form>
  );
}
