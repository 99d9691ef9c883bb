/*
 * Edits the memo of one word in a text field. The field starts with the memo from the shared notes
 * and keeps its own text from then on; saving sends that text, and the state of the change drives
 * the error line and the save button. Cancel leaves without sending anything.
 */
import { useState } from 'react';
import { cursorToEnd } from '@/widgets';
import { I18n } from '../farvanes';
import type { UnitVocab } from '../server/records';
import { GradientButton } from '../widgets/GradientButton';
import { SheetTitle } from '../widgets/Sheet';
import styles from './MemoEditor.module.css';
import { saveMemo, useNote } from './notes';
import { useChange } from './useChange';

interface MemoEditorProps {
  title: string;
  word: UnitVocab;
  onBack(): void;
  /** The server has the memo. */
  onSave(): void;
}

/**
 * The field's `maxLength`, which limits what the user types, not a memo that is longer already.
 */
const longest = 300;

/** What the user writes about a word. It stays open until the server has it. */
export function MemoEditor({ title, word, onBack, onSave }: MemoEditorProps) {
  const t = I18n.useTexts();
  const { memo } = useNote(word.id);
  // The memo is only the initial value, so a note that changes while the editor is open doesn't
  // overwrite what was typed.
  const [text, setText] = useState(memo);
  // Made anew on each render, so it sends the text as last typed. Saving is barred while the text
  // is empty: a memo is removed by deleting it, not by saving nothing.
  const { state, begin: save } = useChange(() => saveMemo(word.id, text), onSave);
  return (
    <div className={styles.editor}>
      <SheetTitle title={title} onBack={onBack} />
      <p className={styles.word}>
        <b>{word.word}</b> {word.word_form}
      </p>
      <textarea
        autoFocus
        ref={cursorToEnd}
        maxLength={longest}
        aria-label={title}
        placeholder={t('Placeholder_Memo')}
        value={text}
        onChange={({ target }) => setText(target.value)}
      />
      {state === 'failed' && <p role="alert">{t('Save_Failed')}</p>}
      <div className={styles.buttons}>
        <GradientButton colors={['#EFEEFA', '#D5D4FC']} color="#4E4CD4" onPress={onBack}>
          {t('Cancel')}
        </GradientButton>
        <GradientButton colors={['#9E9DE3', '#4D4BD1']} disabled={!text || state === 'saving'} onPress={save}>
          {t('Save')}
        </GradientButton>
      </div>
    </div>
  );
}
