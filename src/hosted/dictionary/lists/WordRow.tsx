import type { ReactNode } from 'react';
import type { OpenRow } from '@/hosted/kit';
import { SwipeRow } from '@/widgets';
import { useDictionary } from '../DictionaryProvider';
import { ImageAssets } from '../pictures';
import type { ViWordListItem, WordName } from '../records';
import { actionColors, actionWidth, SwipeActionButton } from './SwipeActionButton';
import styles from './WordRow.module.css';

type Word = WordName & Partial<Pick<ViWordListItem, 'head_word_en'>>;

interface WordRowProps {
  data: Word;
  onPressItem(): void;
  /** Without it the row can't be pulled open. */
  onDelete?(): void;
  deleteText?: string;
  openRow: OpenRow;
  /** At the right end, such as a heart. */
  children?: ReactNode;
}

/** A word that can be deleted. */
export function WordRow({ data, onPressItem, onDelete, deleteText, openRow, children }: WordRowProps) {
  const { DeviceUtils, I18n } = useDictionary();
  const t = I18n.useTexts();
  return (
    <SwipeRow
      isOpen={openRow.isOpen}
      onToggle={openRow.onToggle}
      isLocked={!onDelete}
      width={DeviceUtils.normalize(actionWidth)}
      className={styles.row}
      actions={
        <SwipeActionButton
          backgroundColor={actionColors.delete}
          icon={ImageAssets.ic_trash}
          title={deleteText ?? t('common_text_delete')}
          onPress={() => {
            openRow.onToggle(false);
            onDelete?.();
          }}
        />
      }
    >
      <WordButton data={data} onPress={onPressItem} />
      {children}
    </SwipeRow>
  );
}

/** A word with its class. A Vietnamese text has the English word that it leads to below it. */
export const WordButton = ({ data, onPress }: { data: Word; onPress(): void }) => (
  <button type="button" className={styles.word} onClick={onPress}>
    <b lang={data.head_word_en ? 'vi' : 'en'}>{data.head_word}</b>
    {data.head_word_en && (
      <span className={styles.english} lang="en">
        {data.head_word_en}
      </span>
    )}
    <i>{data.word_class}</i>
  </button>
);
