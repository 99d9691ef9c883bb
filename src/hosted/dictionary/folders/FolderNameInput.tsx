/*
 * Draws the row in which a folder's name is typed, with a cancel button and the text of a refusal.
 * It keeps no state: name and refusal come from the caller, which hears of changes, Enter and
 * cancelling through the callbacks.
 */
import { useDictionary } from '../DictionaryProvider';
import { ImageAssets } from '../pictures';
import type { Refusal } from './changeFolder';
import styles from './FolderNameInput.module.css';
import { NameField } from './NameField';

interface FolderNameInputProps {
  name: string;
  onChange(name: string): void;
  /** Shown until the name changes. */
  refusal: Refusal | null;
  /**
   * Passes no name: the caller uses the one it holds, which has not been trimmed or checked for
   * being blank.
   */
  onSubmit(): void;
  onClose(): void;
}

/** In place of a folder's row, as long as it gets its name. */
export function FolderNameInput({ name, refusal, onChange, onSubmit, onClose }: FolderNameInputProps) {
  const { I18n } = useDictionary();
  const t = I18n.useTexts();
  const label = t('add_favorite_word_folder_name_empty');
  return (
    <div className={styles.row}>
      <ImageAssets.ic_folder className={styles.folder} />
      <NameField value={name} placeholder={label} aria-label={label} onChange={onChange} onSubmit={onSubmit} />
      <button type="button" aria-label={I18n.inLanguage('Cancel', 'Huỷ')} onClick={onClose}>
        <ImageAssets.ic_clear_border />
      </button>
      {refusal && <p role="alert">{t(refusal)}</p>}
    </div>
  );
}
