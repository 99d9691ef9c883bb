/*
 * Draws one button for each language and marks the current one. A press sends the language code
 * through the dictionary's changeLanguage action.
 */
import { useDictionary } from '../DictionaryProvider';
import { ImageAssets } from '../pictures';
import styles from './LanguagePicker.module.css';

const choices = [
  ['vi', 'setting_lang_vi', ImageAssets.ic_flag_vietnam],
  ['en', 'setting_lang_en', ImageAssets.ic_flag_us],
] as const;

/** The language of all texts of the dictionaries. It changes below the open sheet. */
export function LanguagePicker() {
  const { actions, I18n } = useDictionary();
  const t = I18n.useTexts();
  return (
    <div className={styles.sheet}>
      <h2>{t('setting_select_language')}</h2>
      {choices.map(([code, name, Flag]) => {
        // The chosen button stays enabled, but its press stops at this flag: with 'vi' current, a
        // tap on 'vi' sends no action, while a tap on 'en' does.
        const isChosen = I18n.language === code;
        return (
          <button
            key={code}
            type="button"
            aria-pressed={isChosen}
            onClick={() => isChosen || actions.instruction.changeLanguage(code)}
          >
            <Flag className={styles.flag} />
            <span>{t(name)}</span>
            {isChosen && <ImageAssets.ic_selected className={styles.mark} />}
          </button>
        );
      })}
    </div>
  );
}
