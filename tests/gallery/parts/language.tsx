/*
 * Offers two languages and sets the chosen one in the app that is handed over. On mounting, the
 * stored language is applied first, so screen and storage agree.
 */
import { useEffect } from 'react';
import { ImageAssets, storedLanguage, storeLanguage } from '@/hosted/dictionary';
import type { GalleryApp } from '../apps';

export const title = 'Language';

const languages = [
  ['vi', 'setting_lang_vi', ImageAssets.ic_flag_vietnam],
  ['en', 'setting_lang_en', ImageAssets.ic_flag_us],
] as const;

/** A choice shows at once, and is there after a reload. */
export function Part({ app: { I18n } }: { app: GalleryApp }) {
  const t = I18n.useTexts();
  useEffect(() => I18n.changeLanguage(storedLanguage()), [I18n]);
  return (
    <>
      <h2>{t('setting_select_language')}</h2>
      {languages.map(([code, name, Flag]) => (
        <button
          key={code}
          type="button"
          aria-pressed={I18n.language === code}
          onClick={() => {
            // Both calls are needed: the stored code is what the effect reads at the next
            // mounting, while changeLanguage acts on the running app.
            storeLanguage(code);
            I18n.changeLanguage(code);
          }}
        >
          <Flag height={16} style={{ marginRight: 10, verticalAlign: 'middle' }} />
          {t(name)}
        </button>
      ))}
    </>
  );
}
