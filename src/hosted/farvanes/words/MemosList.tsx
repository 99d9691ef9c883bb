/*
 * Lists the words that have a memo, with buttons to edit and delete it and a tap on the memo to
 * open the cards. The words come from a load, the texts from the shared notes, so the list follows
 * each change of the notes without loading again. Editing and deleting happen in sheets shown by
 * the popup manager, which close when the change is done or called off.
 */
import { SquarePen, Trash2 } from 'lucide-react';
import { useLoad } from '@/hosted/kit';
import { Mascot } from '@/img';
import { Parts } from '@/widgets';
import { I18n, inLanguage, PopupComponentManager } from '../farvanes';
import type { UnitVocab } from '../server/records';
import { ConfirmSheet } from '../widgets/ConfirmSheet';
import { FarvanesWaiting } from '../widgets/FarvanesWaiting';
import { Sheet } from '../widgets/Sheet';
import { EmptyView } from './EmptyView';
import { MemoEditor } from './MemoEditor';
import styles from './MemosList.module.css';
import { deleteMemo, loadMemos, useNotes } from './notes';
import { useChange } from './useChange';
import { showWordCards } from './WordCardSheet';

/**
 * Repeated down the list by the index: the fifth memo has index 4, and 4 % 4 = 0 gives it the
 * first colour again.
 */
const colors = ['#FCF0CF', '#D4F4FA', '#F5D7ED', '#DCF5EC'];
/**
 * Shared by both sheets for calling off and for success.
 */
const close = () => PopupComponentManager.hide();

/** The words to which the user has written something. */
export function MemosList({ backToWordList }: { backToWordList(): void }) {
  const t = I18n.useTexts();
  const loading = useLoad(loadMemos);
  // Stands above the early return because React needs the same hooks in the same order on each
  // render.
  const notes = useNotes();
  if (!loading.data) return <FarvanesWaiting loading={loading} />;

  // A word whose note has no memo, or an empty one, drops out here, so a deleted memo takes its
  // row along. The cards get this filtered array, in which the row's index counts. The colours
  // count in it too: when a row goes, those below it move up by one colour.
  const words = loading.data.filter(({ id }) => notes[id]?.memo);
  if (words.length === 0) {
    return (
      <EmptyView
        picture="read"
        title={t('No_Memos')}
        lines={[t('Memos_Go_Back')]}
        button={{ text: t('Back_To_Word_List'), onPress: backToWordList }}
      />
    );
  }
  return (
    <ul className={styles.list}>
      <Parts>
        {words.map((word, index) => (
          <li key={word.id} style={{ background: colors[index % colors.length] }}>
            <button type="button" className={styles.memo} onClick={() => showWordCards(words, index)}>
              <b>{word.word}</b> <small>{word.word_form}</small>
              <span>{notes[word.id]?.memo}</span>
            </button>
            <button
              type="button"
              className={styles.icon}
              aria-label={inLanguage(`Edit the memo on ${word.word}`, `Sửa ghi chú của ${word.word}`)}
              onClick={() => PopupComponentManager.show(<EditMemoSheet word={word} />)}
            >
              <SquarePen />
            </button>
            <button
              type="button"
              className={styles.icon}
              aria-label={inLanguage(`Delete the memo on ${word.word}`, `Xoá ghi chú của ${word.word}`)}
              onClick={() => PopupComponentManager.show(<DeleteMemoSheet word={word} />)}
            >
              <Trash2 />
            </button>
          </li>
        ))}
      </Parts>
    </ul>
  );
}

/**
 * The editor alone in a sheet. There are no cards to go back to here, so both ways out hide the
 * popup, unlike in the card sheet, where the editor gives way to the cards.
 */
function EditMemoSheet({ word }: { word: UnitVocab }) {
  const t = I18n.useTexts();
  return (
    <Sheet>
      <MemoEditor title={t('Edit_Memo')} word={word} onBack={close} onSave={close} />
    </Sheet>
  );
}

/**
 * Asks before the memo is deleted. The cross and the left button both hide the sheet and leave the
 * memo alone.
 */
function DeleteMemoSheet({ word }: { word: UnitVocab }) {
  const t = I18n.useTexts();
  // `close` is handed over to follow a successful deletion. After a failure the sheet stays open
  // with the error in place of the second line, and the right button can be pressed again.
  const { state, begin: remove } = useChange(() => deleteMemo(word.id), close);
  return (
    <ConfirmSheet
      data={{
        title: t('Delete_Memo'),
        image: <Mascot pose="oops" />,
        question: t('Are_You_Sure'),
        questionDes1: t('Confirm_Desc_1'),
        questionDes2: t('Confirm_Desc_2'),
        leftButton: t('No_Keep_It'),
        rightButton: t('Yes_Delete'),
      }}
      failure={state === 'failed' ? t('Delete_Failed') : undefined}
      onClose={close}
      onPressLeft={close}
      onPressRight={remove}
    />
  );
}
