/*
 * Draws the top panel of the first screen, with the user's progress and a handle that opens the
 * shortcuts to the word lists. Both heights are handed to the styles as custom properties, so
 * opening only changes `isOpen` and the `data-open` mark that follows from it. While closed, the
 * shortcuts stay in the page but are inert, so neither focus nor a tap reaches them.
 */
import { ChevronDown } from 'lucide-react';
import { type CSSProperties, useState } from 'react';
import { ColorIcon } from '@/img';
import { I18n } from '../farvanes';
import { useCourse } from '../navigation';
import { isIOS, isIphoneX, isTablet, normalize } from '../sizes';
import { HeaderBar } from '../widgets/HeaderBar';
import { Heart } from '../widgets/Heart';
import styles from './HomeHeader.module.css';
import { ProgressHeader, type ProgressHeaderProps } from './ProgressHeader';

/** Heights of the panel, closed and open. On tablets it grows with what it holds. */
function panelHeights(): [closed: number, open: number] {
  // Tablets are asked for first: an iPad runs iOS as well and would otherwise get the heights of a
  // phone.
  if (isTablet()) return [normalize(160), normalize(265)];
  if (!isIOS()) return [160, 265];
  return isIphoneX() ? [180, 290] : [155, 250];
}

/**
 * The order matters: the place in this list is passed to the word list as `activeType`, so
 * Favorites opens it with 1. Moving an entry changes what its button opens.
 */
const shortcuts = [
  { text: 'Full_Word_List', picture: <ColorIcon name="book" /> },
  { text: 'Favorites', picture: <Heart isOn /> },
  { text: 'Memos', picture: <ColorIcon name="pencil" /> },
] as const;

/** Top of the first screen. Pulled down, it shows the ways to the word lists. */
export function HomeHeader({ onBack, ...progress }: ProgressHeaderProps & { onBack(): void }) {
  const { push } = useCourse();
  const t = I18n.useTexts();
  const [isOpen, setOpen] = useState(false);
  const [closed, open] = panelHeights();
  return (
    <div
      className={styles.panel}
      style={{ '--closed': `${closed}px`, '--open': `${open}px` } as CSSProperties}
      data-open={isOpen || undefined}
    >
      <div className={styles.inside}>
        <HeaderBar title={t('Farvanes_Grade_6')} onBack={onBack} onSettingClick={() => push('Settings')} />
        <ProgressHeader {...progress} onPressAvatar={() => push('Profile')} />
        <div className={styles.shortcuts} inert={!isOpen}>
          {shortcuts.map(({ text, picture }, activeType) => (
            <button key={text} type="button" onClick={() => push('Word List', { activeType })}>
              {picture}
              {t(text)}
            </button>
          ))}
        </div>
      </div>
      <button
        type="button"
        className={styles.handle}
        aria-label={t('WordList')}
        aria-expanded={isOpen}
        onClick={() => setOpen(!isOpen)}
      >
        <ChevronDown />
      </button>
    </div>
  );
}
