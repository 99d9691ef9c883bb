/*
 * Wraps a saved word or a folder in a row that swipes open to two actions. Deleting and moving are
 * left to the caller, while renaming happens here: `name` turns from null to the folder's name,
 * the row becomes an input, and `onRename` gets the folder once the new name is stored.
 */
import { type ReactNode, useState } from 'react';
import type { OpenRow } from '@/hosted/kit';
import { SwipeRow } from '@/widgets';
import { useDictionary } from '../DictionaryProvider';
import { actionColors, actionWidth, SwipeActionButton } from '../lists/SwipeActionButton';
import { ImageAssets } from '../pictures';
import type { FavoriteItem, FavoriteTopic } from '../records';
import { type Refusal, renameFolder } from './changeFolder';
import { FolderNameInput } from './FolderNameInput';
import styles from './TopicRow.module.css';

interface TopicRowProps {
  /**
   * Told apart by the `name` field, which folders have and words don't.
   */
  data: FavoriteItem | FavoriteTopic;
  openRow: OpenRow;
  onDelete(): void;
  /** Of a word. */
  onMove(): void;
  /** The folder has its new name. */
  onRename(topic: FavoriteTopic): void;
  deleteText?: string;
  children: ReactNode;
}

/** A saved word or a folder with its two actions. A folder gets its new name in its own row. */
export function TopicRow({ data, openRow, onDelete, onMove, onRename, deleteText, children }: TopicRowProps) {
  const dictionary = useDictionary();
  const t = dictionary.I18n.useTexts();
  // Null as long as the folder is not being renamed; an empty string is a name that was deleted
  // while typing.
  const [name, setName] = useState<string | null>(null);
  const [refusal, setRefusal] = useState<Refusal | null>(null);
  // Every change of the name, also to null, drops the refusal, which belonged to the name before.
  const change = (next: string | null) => {
    setName(next);
    setRefusal(null);
  };

  // One thing at a time: as soon as the actions of a row come up, the name stays as it was.
  if (name !== null && openRow.isAnyOpen) change(null);
  if ('name' in data && name !== null) {
    return (
      <FolderNameInput
        name={name}
        refusal={refusal}
        onChange={change}
        onClose={() => change(null)}
        onSubmit={() => {
          const trimmed = name.trim();
          // A blank name is not sent, and the input stays open.
          if (!trimmed) return;
          renameFolder(dictionary, data, trimmed, (topic, refused) => {
            // The input stays with the refused name, so that it can be corrected.
            if (!topic) return setRefusal(refused ?? null);
            change(null);
            onRename(topic);
          });
        }}
      />
    );
  }

  // Closes the row before the action runs. For renaming this matters: the check above drops the
  // name while a row is open, so the input would vanish at once.
  const close = (after: () => void) => () => {
    openRow.onToggle(false);
    after();
  };
  const { ic_trash, ic_edit, ic_move } = ImageAssets;
  // The width has room for exactly two buttons, so it has to change along with their number.
  return (
    <SwipeRow
      isOpen={openRow.isOpen}
      onToggle={openRow.onToggle}
      width={2 * dictionary.DeviceUtils.normalize(actionWidth)}
      className={styles.row}
      actions={
        <>
          <SwipeActionButton
            backgroundColor={actionColors.delete}
            icon={ic_trash}
            title={deleteText ?? t('common_text_delete')}
            onPress={close(onDelete)}
          />
          {'name' in data ? (
            <SwipeActionButton
              backgroundColor={actionColors.rename}
              icon={ic_edit}
              title={t('common_text_rename')}
              onPress={close(() => change(data.name))}
            />
          ) : (
            <SwipeActionButton
              backgroundColor={actionColors.move}
              icon={ic_move}
              title={t('common_text_move')}
              onPress={close(onMove)}
            />
          )}
        </>
      }
    >
      {children}
    </SwipeRow>
  );
}
