/*
 * Shows a picture and a button that names the current language and opens the language popup
 * through its global ref. Until that ref is set, a press does nothing.
 */
import { ChevronRight, Languages } from 'lucide-react';
import { AppGlobals, ArrayLanguage, UIStrings, useLanguage } from '@/core';
import { Mascot } from '@/img';
import styles from './MePage.module.css';

/** The tab "Me", with the one setting that everybody needs. */
export function MePage({ valuePaddingTop }: { valuePaddingTop: number }) {
  const language = useLanguage();
  // If no entry has this code, the button is drawn without a language name.
  const current = ArrayLanguage.find(({ code }) => code === language);
  return (
    <main className={styles.page} style={{ paddingTop: valuePaddingTop }}>
      <Mascot className={styles.picture} />
      <button type="button" onClick={() => AppGlobals.Ref.PopupLanguage?.show()}>
        <Languages />
        <span>{UIStrings.Language[language]}</span>
        {current && <b>{UIStrings[current.ISO_Code][language]}</b>}
        <ChevronRight />
      </button>
    </main>
  );
}
