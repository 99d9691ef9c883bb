/*
 * Lists the settings in rows, with a row that opens the page about the publisher and one that
 * switches the language, above a footer with the current year.
 */
import { ChevronRight, Info, Languages, Star } from 'lucide-react';
import { chooseLanguage, I18n } from '../farvanes';
import { useCourse } from '../navigation';
import { HeaderBar } from '../widgets/HeaderBar';
import { PublisherMark } from './aboutPictures';
import { publisher } from './publisher';
import styles from './SettingsScreen.module.css';

export function SettingsScreen() {
  const { goBack, push } = useCourse();
  const t = I18n.useTexts();
  // Any language but `en` is treated as Vietnamese. The pill names the current language while a
  // press chooses the other: with `en` it reads English and the press asks for `vi`.
  const isEnglish = I18n.language === 'en';
  return (
    <div className={styles.screen}>
      <HeaderBar hideRight title={t('Settings')} onBack={goBack} />
      <div className={styles.rows}>
        <button type="button" onClick={() => push('About')}>
          <Info />
          <span>{t('About')}</span>
          <ChevronRight />
        </button>
        <button type="button" onClick={() => chooseLanguage(isEnglish ? 'vi' : 'en')}>
          <Languages />
          <span>{t('Language')}</span>
          <span className={styles.pill}>{isEnglish ? 'English' : 'Tiếng Việt'}</span>
        </button>
        <button type="button">
          <Star />
          <span>{t('Review_App')}</span>
          <ChevronRight />
        </button>
      </div>
      <footer className={styles.footer}>
        <PublisherMark />
        <small>
          © {new Date().getFullYear()} {publisher.name}
        </small>
      </footer>
    </div>
  );
}
