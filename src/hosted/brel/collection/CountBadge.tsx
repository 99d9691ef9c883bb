/*
 * Shows a number with its noun beside a small drawn sheet, whose lines take the text colour that
 * className may set.
 */
import { useDictionary } from '@/hosted/dictionary';
import styles from './CountBadge.module.css';

/** How many words a card leads to. */
export function CountBadge({ count, className = '' }: { count: number; className?: string }) {
  const t = useDictionary().I18n.useTexts();
  // Counts of 0 and 1 take the singular text, 2 and more the plural.
  return (
    <span className={`${styles.badge} ${className}`}>
      <svg viewBox="0 0 14 16" aria-hidden="true">
        <path d="M2 1h8l3 3v11H2z" fill="#fff" />
        <path d="M4.5 6h6M4.5 9h6M4.5 12h4" stroke="currentcolor" strokeWidth="1.4" strokeLinecap="round" />
      </svg>
      {count} {t(count > 1 ? 'words' : 'word')}
    </span>
  );
}
