import { Search } from 'lucide-react';
import { useRef } from 'react';
import { UIStrings, useLanguage } from '@/core';
import styles from './LmsSearchBar.module.css';

/** Hands its text on, as it was typed, whenever its editing ends or its magnifier is pressed. */
export function LmsSearchBar({ onPressContinue }: { onPressContinue(text: string): void }) {
  const language = useLanguage();
  const field = useRef<HTMLInputElement>(null);
  const report = () => onPressContinue(field.current?.value ?? '');
  return (
    <search className={styles.bar}>
      <form
        onSubmit={(event) => {
          event.preventDefault();
          // Leaving the field ends its editing, which reports the text.
          if (document.activeElement === field.current) field.current?.blur();
          else report();
        }}
      >
        <input
          ref={field}
          type="search"
          enterKeyHint="search"
          placeholder={UIStrings.Search[language]}
          aria-label={UIStrings.Search[language]}
          onBlur={() => {
            // Another program has come to the front: the user is still typing.
            if (document.hasFocus()) report();
          }}
        />
        {/* Pressed, it would take the focus, and the same text would be reported twice. */}
        <button type="submit" aria-label={UIStrings.Search[language]} onMouseDown={(event) => event.preventDefault()}>
          <Search />
        </button>
      </form>
    </search>
  );
}
