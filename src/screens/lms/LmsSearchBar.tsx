import { Search } from 'lucide-react';
import { useEffect, useRef } from 'react';
import { UIStrings, useLanguage } from '@/core';
import styles from './LmsSearchBar.module.css';

/** Hands its text on, as it was typed, whenever its editing ends or its magnifier is pressed. */
export function LmsSearchBar({ onPressContinue }: { onPressContinue(text: string): void }) {
  const language = useLanguage();
  const field = useRef<HTMLInputElement>(null);
  /** A mouse button is held down. Of a finger the page learns no earlier than it is lifted. */
  const isPressing = useRef(false);
  useEffect(() => {
    const listening = new AbortController();
    const follow = ({ type }: Event) => {
      isPressing.current = type === 'mousedown';
    };
    for (const type of ['mousedown', 'mouseup'])
      window.addEventListener(type, follow, { capture: true, signal: listening.signal });
    return () => listening.abort();
  }, []);
  const report = () => onPressContinue(field.current?.value ?? '');
  /** The list is loaded anew under a busy card, which would take the press that has ended the editing. */
  const reportAfterPress = () => {
    const begin = () => setTimeout(() => field.current && report());
    if (isPressing.current) window.addEventListener('mouseup', begin, { once: true });
    else begin();
  };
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
            if (document.hasFocus()) reportAfterPress();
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
