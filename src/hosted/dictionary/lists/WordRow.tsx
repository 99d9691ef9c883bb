import type { ReactNode } from 'react';
import { SwipeRow } from '@/widgets';
import { useDictionary } from '../DictionaryProvider';
import { ImageAssets } from '../pictures';
import type { ViWordListItem, WordName } from '../records';
import { actionColors, actionWidth, SwipeActionButton } from './SwipeActionButton';
import type { OpenRow } from './useOpenRow';
import styles from './WordRow.module.css';

interface WordRowProps {
  data: WordName & Partial<Pick<ViWordListItem, 'head_word_en'>>;
  onPressItem(): void;
  /** Without it the row can't be pulled open. */
  onDelete?(): void;
  openRow: OpenRow;
  /** At the right end, such as a heart. */
  children?: ReactNode;
}

/** A word with its class. A Vietnamese text has the English word that it leads to below it. */
export function WordRow({ data, onPressItem, onDelete, openRow, children }: WordRowProps) {
  const { DeviceUtils, I18n } = useDictionary();
  const t = I18n.useTexts();
  const { head_word, head_word_en, word_class } = data;
  return (
    <SwipeRow
      {...openRow}
      isLocked={!onDelete}
      width={DeviceUtils.normalize(actionWidth)}
      className={styles.row}
      actions={
        <SwipeActionButton
          backgroundColor={actionColors.delete}
          icon={ImageAssets.ic_trash}
          title={t('common_text_delete')}
          onPress={() => {
            openRow.onToggle(false);
            onDelete?.();
          }}
        />
      }
    >
      <button type="button" className={styles.word} onClick={onPressItem}>
        <b>{head_word}</b>
        {head_word_en && <span className={styles.english}>{head_word_en}</span>}
        <i>{word_class}</i>
      </button>
      {children}
    </SwipeRow>
  );
}
