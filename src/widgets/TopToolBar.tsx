import { ArrowLeft } from 'lucide-react';
import { UIStrings, useLanguage } from '@/core';
import { ScaleButton } from './ScaleButton';
import styles from './TopToolBar.module.css';

interface TopToolBarProps {
  /** The tab shows an inner page, which the button leaves. */
  showBtnBack: boolean;
  /** Takes the tab back to its first page. */
  showActivity(): void;
  /** Height of the tab's header band, in which the button sits. */
  viewHHeader: number;
  valuePaddingTop: number;
}

/** The way back from an inner page of a tab, over the tab's header. */
export function TopToolBar({ showBtnBack, showActivity, viewHHeader, valuePaddingTop }: TopToolBarProps) {
  const language = useLanguage();
  const middle = (viewHHeader + valuePaddingTop) / 2;
  return (
    <ScaleButton
      className={styles.back}
      style={{ top: `calc(${middle}px - var(--long) * 0.02)` }}
      data-shown={showBtnBack || undefined}
      disabled={!showBtnBack}
      aria-label={UIStrings.Back[language]}
      onPress={showActivity}
    >
      <ArrowLeft />
    </ScaleButton>
  );
}
