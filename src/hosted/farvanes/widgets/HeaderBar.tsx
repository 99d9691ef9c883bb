/*
 * Draws the bar with the back button, the title and up to two icons on the right. The caller
 * decides what each button does; the height left free at the top is worked out once, when the
 * module loads, and reaches the stylesheet as a custom property.
 */
import { ChevronLeft, Settings } from 'lucide-react';
import type { CSSProperties, ReactNode } from 'react';
import { I18n } from '../farvanes';
import { isIOS, isIphoneX } from '../sizes';
import styles from './HeaderBar.module.css';

interface HeaderBarProps {
  /**
   * The back button is drawn even without a handler, and then does nothing.
   */
  onBack?(): void;
  title: string;
  /**
   * Leaving it out doesn't hide the settings icon; only `hideRight` does, together with the second
   * one.
   */
  onSettingClick?(): void;
  /** Neither the second icon nor the settings. */
  hideRight?: boolean;
  /**
   * Without an icon there is no second button, whatever the label and handler say.
   */
  secondIcon?: ReactNode;
  /** What the second icon does, for those who don't see it. */
  secondLabel?: string;
  onSecondClick?(): void;
  className?: string;
}

/** Room for the status bar. */
const top = isIphoneX() ? 60 : isIOS() ? 40 : 30;

/** Top of most screens. */
export function HeaderBar({ onBack, title, hideRight, secondIcon, secondLabel, className = '', ...actions }: HeaderBarProps) {
  const t = I18n.useTexts();
  return (
    <header className={`${styles.bar} ${className}`} style={{ '--top': `${top}px` } as CSSProperties}>
      <button type="button" className={styles.icon} aria-label={t('Go_Back')} onClick={onBack}>
        <ChevronLeft />
      </button>
      <h1>{title}</h1>
      {!hideRight && (
        <>
          {secondIcon && (
            <button type="button" className={styles.icon} aria-label={secondLabel} onClick={actions.onSecondClick}>
              {secondIcon}
            </button>
          )}
          <button type="button" className={styles.icon} aria-label={t('Settings')} onClick={actions.onSettingClick}>
            <Settings />
          </button>
        </>
      )}
    </header>
  );
}
