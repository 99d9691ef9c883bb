import { Menu } from 'lucide-react';
import { UIStrings, useLanguage } from '@/core';
import { Logo } from '@/img';
import { ScaleButton } from '@/widgets';
import styles from './EmptyLibrary.module.css';
import { words } from './words';

interface Props {
  onGoToStore(): void;
  /** Leads to the series of which the user holds apps, if there are any. */
  onPressFilter?: () => void;
}

/** Shown while the user holds no app of the chosen series. */
export function EmptyLibrary({ onGoToStore, onPressFilter }: Props) {
  const language = useLanguage();
  return (
    <div className={styles.page}>
      {onPressFilter && (
        <ScaleButton className={styles.menu} aria-label={words.chooseSeries[language]} onPress={onPressFilter}>
          <Menu />
        </ScaleButton>
      )}
      <span className={styles.badge}>
        <Logo />
      </span>
      <p>{UIStrings.requireBuyOneApp[language]}</p>
      <ScaleButton className={styles.button} onPress={onGoToStore}>
        {UIStrings.AppStore[language]}
      </ScaleButton>
    </div>
  );
}
