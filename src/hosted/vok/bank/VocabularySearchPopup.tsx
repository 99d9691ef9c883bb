/*
 * Loads the whole word list once and searches it on the device as the pupil types. The outer
 * component waits for both the words and the first opening before it mounts `WordSearch`, which
 * holds the typed text, the chosen word and whether its card is open. List and card are both kept
 * in the page, and `inert` shuts off whichever is not in use.
 */
import { ChevronLeft, Search, X } from 'lucide-react';
import { useRef, useState } from 'react';
import { keepField, RowList, removeWhiteSpace, useLoad, Waiting } from '@/hosted/kit';
import { useBackHandler } from '@/platform';
import { listOf } from '@/services';
import { ScaleButton } from '@/widgets';
import { answerTo } from '../answerTo';
import type { WordRecord } from '../records';
import { vok } from '../vok';
import { findWords } from '../words/meanings';
import { WordCard } from '../words/WordCard';
import { WordRow } from '../words/WordRow';
import styles from './bank.module.css';

/** Looks a word up among all words of the course, which are asked for once. */
export function VocabularySearchPopup({ isPopupShow }: { isPopupShow: boolean }) {
  // `answerTo` turns the callbacks of the action into a promise and rejects when `find` gives
  // something falsy. An empty array is truthy, so a course without words would not count as a
  // failure by that test.
  const loading = useLoad(() => answerTo(vok.actions.course.fetchAllWord, (body) => listOf(body as WordRecord[])));
  // Each row asks for its picture: none is drawn before somebody looks for a word.
  const [wasShown, setShown] = useState(isPopupShow);
  // Set while rendering, so React renders again before it paints; `!wasShown` keeps this from
  // looping. It never goes back to false, so `WordSearch` stays mounted and the typed text
  // outlives a closing.
  if (isPopupShow && !wasShown) setShown(true);
  return (
    <div className={styles.search}>
      {!loading.data && <Waiting loading={loading} />}
      {loading.data && wasShown && <WordSearch words={loading.data} isPopupShow={isPopupShow} />}
    </div>
  );
}

function WordSearch({ words, isPopupShow }: { words: readonly WordRecord[]; isPopupShow: boolean }) {
  const [search, setSearch] = useState('');
  // Kept apart from `isOpen` and not cleared on closing, so the card still has a word to draw
  // while it slides out of use.
  const [chosen, choose] = useState<WordRecord>();
  const [isOpen, setOpen] = useState(false);
  // The next opening begins with the list. The word stays to be seen while the popup leaves.
  const isWordShown = isOpen && isPopupShow;
  if (isOpen && !isPopupShow) setOpen(false);
  // Back closes the card and returns to the list. The handler is on only while a word is shown,
  // and takes no part while the list is in view.
  useBackHandler(
    () => {
      setOpen(false);
      return true;
    },
    { isOn: isWordShown },
  );

  // Worked out on each render instead of being stored, so the results can't fall behind the text
  // or the words.
  const found = findWords(words, search, removeWhiteSpace);
  return (
    <>
      <div className={styles.list} inert={isWordShown}>
        <WordSearchBar value={search} onChange={setSearch} />
        {found.length > 0 ? (
          <RowList
            className={styles.results}
            items={found}
            searchText={search}
            keyOf={({ id }) => String(id)}
            rowHeight={90}
            render={(word) => (
              <WordRow
                word={word}
                onPress={() => {
                  choose(word);
                  setOpen(true);
                }}
              />
            )}
          />
        ) : (
          <p className={styles.nothing}>No result</p>
        )}
      </div>
      <div className={styles.detail} data-shown={isWordShown} inert={!isWordShown}>
        {chosen && (
          <WordCard
            word={chosen}
            form="detail"
            isShown={isWordShown}
            backButton={
              <ScaleButton className={styles.back} aria-label="Back" onPress={() => setOpen(false)}>
                <ChevronLeft />
              </ScaleButton>
            }
          />
        )}
      </div>
    </>
  );
}

function WordSearchBar({ value, onChange }: { value: string; onChange(value: string): void }) {
  const field = useRef<HTMLInputElement>(null);
  return (
    <label className={styles.bar} data-filled={value !== ''} onMouseDown={keepField}>
      <Search />
      <input
        ref={field}
        value={value}
        enterKeyHint="search"
        aria-label="Word"
        placeholder="Please enter your word here"
        onChange={({ target }) => onChange(target.value)}
      />
      {value && (
        <ScaleButton
          aria-label="Clear"
          delayTime={0}
          onPress={() => {
            onChange('');
            // The button is drawn only while there is text, so clearing removes it; the field
            // takes the focus so that typing can go on.
            field.current?.focus();
          }}
        >
          <X />
        </ScaleButton>
      )}
    </label>
  );
}
