/*
 * Searches the whole word list and opens a hit as a card, from which its memo can be edited. The
 * text filters the list, the chosen word brings up the second face, and isEdited switches that
 * face between card and editor. The list's face stays rendered meanwhile, so text and hits are
 * there on return.
 */
import { useState } from 'react';
import { useLoad } from '@/hosted/kit';
import { I18n, PopupComponentManager } from '../farvanes';
import type { UnitVocab } from '../server/records';
import { FarvanesWaiting } from '../widgets/FarvanesWaiting';
import { Sheet, SheetFace, SheetTitle } from '../widgets/Sheet';
import { MemoEditor } from './MemoEditor';
import { loadAllWords } from './notes';
import { findWords } from './search';
import { WordCardPager } from './WordCardPager';
import { WordListView } from './WordListView';
import { WordSearchBar } from './WordSearchBar';
import styles from './WordSearchSheet.module.css';

/** All words of the course, found by their beginning. A card and its memo lie over the list, which stays as it was. */
export function WordSearchSheet() {
  const t = I18n.useTexts();
  // The search bar does not wait for this: text typed during loading filters the words as soon as
  // they are there.
  const loading = useLoad(loadAllWords);
  // Kept as typed, spaces included, and trimmed only for searching and marking: " ap " finds and
  // marks "ap".
  const [text, setText] = useState('');
  const [chosen, setChosen] = useState<UnitVocab | null>(null);
  // Matters only with a chosen word. The card's back button exists only while this is false, so
  // the next word opens as a card.
  const [isEdited, setEdited] = useState(false);
  return (
    <Sheet>
      <SheetFace shown="list" data-covered={Boolean(chosen) || undefined}>
        <WordSearchBar value={text} onSearchChange={setText} onCancel={() => PopupComponentManager.hide()} />
        {loading.data ? (
          <WordListView words={findWords(loading.data, text)} searchText={text.trim()} onSelectItem={setChosen} />
        ) : (
          <FarvanesWaiting loading={loading} />
        )}
      </SheetFace>
      <SheetFace shown={chosen ? (isEdited ? 'memo' : 'card') : 'none'}>
        {chosen && !isEdited && (
          <>
            <div className={styles.title}>
              <SheetTitle title={t('Back_To_Search')} onBack={() => setChosen(null)} />
            </div>
            <WordCardPager data={[chosen]} onPressMemo={() => setEdited(true)} />
          </>
        )}
        {chosen && isEdited && (
          <MemoEditor title={t('Add_Memo')} word={chosen} onBack={() => setEdited(false)} onSave={() => setEdited(false)} />
        )}
      </SheetFace>
    </Sheet>
  );
}
