/*
 * Shows a popup with a name field and hands the trimmed name to `save`, which does the storing.
 * Until the answer comes, `isSaving` blocks a second attempt; an answer without a refusal closes
 * the popup, and one with a refusal is shown above the field.
 */
import { useState } from 'react';
import { BasePopup, type PopupProps, usePopup } from '@/hosted/kit';
import { useDictionary } from '../DictionaryProvider';
import type { Refusal } from './changeFolder';
import { NameField } from './NameField';
import styles from './TopicNamePopup.module.css';

interface TopicNamePopupProps extends PopupProps {
  /** Stores a folder of this name; told why not, the popup says so and stays. */
  save(name: string, answer: (refusal?: Refusal) => void): void;
}

/** Asks for the name of a new folder. */
export function TopicNamePopup({ save }: TopicNamePopupProps) {
  const popup = usePopup();
  const t = useDictionary().I18n.useTexts();
  const [name, setName] = useState('');
  const [refusal, setRefusal] = useState<Refusal | null>(null);
  const [isSaving, setSaving] = useState(false);
  const trimmed = name.trim();
  const submit = () => {
    // The same condition disables the button, but Enter in the field comes here without passing
    // the button.
    if (!trimmed || isSaving) return;
    setSaving(true);
    save(trimmed, (refused) => {
      // Freed on either answer, since after a refusal the popup stays and has to accept another
      // attempt.
      setSaving(false);
      if (refused) setRefusal(refused);
      else popup.close();
    });
  };
  return (
    <BasePopup className={styles.card} aria-label={t('add_topic_popup_title')}>
      <h2>{t('add_topic_popup_title')}</h2>
      <p>{t('add_topic_popup_desc')}</p>
      {refusal && (
        <p className={styles.refusal} role="alert">
          {t(refusal)}
        </p>
      )}
      <NameField
        value={name}
        placeholder={t('add_topic_popup_place_holder_title')}
        aria-label={t('add_topic_popup_place_holder_title')}
        onChange={(changed) => {
          setName(changed);
          // The refusal was about the former name, so it goes with the first change.
          setRefusal(null);
        }}
        onSubmit={submit}
      />
      <div className={styles.buttons}>
        <button type="button" onClick={() => popup.close()}>
          {t('common_text_cancel')}
        </button>
        <button type="button" disabled={!trimmed || isSaving} onClick={submit}>
          {t('common_text_save')}
        </button>
      </div>
    </BasePopup>
  );
}
