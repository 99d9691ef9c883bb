/*
 * Explains in three steps how a word is saved, below a drawing of a half-filled shelf. SavedWords
 * shows it in place of the list when a folder holds nothing and no search is typed.
 */
import { ImageAssets, useDictionary } from '@/hosted/dictionary';
import styles from './SavedWordsHint.module.css';

/** Stands where no word is saved yet, and says how to save one. */
export function SavedWordsHint() {
  // The drawing and the bookmark are hidden from screen readers, so these texts have to carry the
  // whole message.
  const t = useDictionary().I18n.useTexts();
  // The icon in the third step is the one SubjectWords puts on words not yet saved; change both
  // together. EmptyShelf may be defined further down because it is read only when this renders.
  return (
    <div className={styles.hint}>
      <EmptyShelf />
      <h2>{t('no_saved_word')}</h2>
      <p>{t('easy_to_saved_word')}</p>
      <ol>
        <li>{t('save_word_1')}</li>
        <li>{t('save_word_2')}</li>
        <li>
          {t('save_word_3')} <ImageAssets.ic_book_mark aria-hidden="true" />
        </li>
      </ol>
    </div>
  );
}

/** Two books lean on each other; there is room for more. */
const EmptyShelf = () => (
  <svg viewBox="0 0 240 128" aria-hidden="true">
    <path d="M34 104c-22-14-20-44 4-54 8-30 44-42 70-26 30-18 74-8 82 22 26 6 32 42 10 58z" fill="#eaf2fe" />
    <rect x="30" y="100" width="180" height="9" rx="4" fill="#c98a52" />
    <rect x="46" y="109" width="8" height="12" rx="2" fill="#a86b38" />
    <rect x="186" y="109" width="8" height="12" rx="2" fill="#a86b38" />
    <rect x="50" y="40" width="20" height="60" rx="3" fill="#2a73e0" />
    <path d="M50 52h20M50 88h20" stroke="#a9caf9" strokeWidth="3" />
    <rect x="73" y="48" width="16" height="52" rx="3" fill="#ffa43a" />
    <g transform="rotate(-17 112 100)">
      <rect x="104" y="44" width="18" height="56" rx="3" fill="#5fae4e" />
      <path d="M104 56h18" stroke="#d6f0b8" strokeWidth="3" />
    </g>
    <path
      d="M146 58h32v40l-16-12-16 12z"
      fill="#fff"
      stroke="#7fb0f3"
      strokeWidth="3"
      strokeDasharray="6 5"
      strokeLinejoin="round"
    />
  </svg>
);
