import { X } from 'lucide-react';
import type { CSSProperties, ReactNode } from 'react';
import { I18n } from '../farvanes';
import styles from './GameHeader.module.css';

interface GameHeaderProps {
  onPressClose(): void;
  /** The question that is played, counted from 1. Without it the title is shown. */
  progress?: number;
  maxProgress?: number;
  title?: ReactNode;
  progressColor?: string;
}

/** Top of a game: the way out, and how far the player is. */
export function GameHeader({ onPressClose, progress = 0, maxProgress = 0, title, progressColor = 'green' }: GameHeaderProps) {
  const t = I18n.useTexts();
  const share = `${Math.min(100, (100 * progress) / Math.max(1, maxProgress))}%`;
  return (
    <header
      className={styles.header}
      lang={I18n.language}
      style={{ '--color': progressColor, '--share': share } as CSSProperties}
    >
      <button type="button" aria-label={t('Quit_Game')} onClick={onPressClose}>
        <X />
      </button>
      {progress ? (
        <>
          <span className={styles.bar} />
          <span className={styles.count}>
            {progress}/{maxProgress}
          </span>
        </>
      ) : (
        <h1>{title}</h1>
      )}
    </header>
  );
}
