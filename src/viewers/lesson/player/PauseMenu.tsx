/*
 * Draws a pause button that is there all the time and, while `isOpen` is true, the back button,
 * four more buttons in the column and a cover that closes the menu when it is pressed. It keeps no
 * state: the parent decides about `isOpen`, and both the pause button and the cover just call
 * `onToggle`. All sizes follow from `buttonSize`, which is settled once, when the module loads.
 */
import { ArrowLeft, House, type LucideIcon, Pause, RotateCcw, SkipBack, SkipForward } from 'lucide-react';
import { useLanguage } from '@/core';
import { device } from '@/platform';
import { HoverButton } from '@/widgets';
import styles from './ContentSc.module.css';
import { words } from './words';

interface Props {
  isOpen: boolean;
  /**
   * False only marks the button as pale. Its handler is passed on all the same, so the parent must
   * cope with a move that leads nowhere.
   */
  isNext: boolean;
  isPrev: boolean;
  onToggle(): void;
  onBack(): void;
  onHome(): void;
  onMove(by: 1 | -1): void;
  onReload(): void;
}

/** Edge of the player's buttons. */
export const buttonSize = device.isTablet ? 56 : 40;

/**
 * The pause button spreads this first and then overrides size and colours, so the order of its
 * properties matters.
 */
const look = {
  height: buttonSize,
  width: buttonSize,
  tintColor: '#fff',
  tintColorActive: 'var(--sky-deep)',
  backgroundColor: 'rgb(255 255 255 / 20%)',
  borderWidthActive: 2,
  borderColorActive: 'var(--sky)',
  borderColorActiveTwo: '#fff',
};

/** The pause button of a lesson app's activities, and what it opens: the way back, to the neighbours, to the start and home. */
export function PauseMenu({ isOpen, isNext, isPrev, onToggle, onBack, onHome, onMove, onReload }: Props) {
  const language = useLanguage();
  // The icon takes 55 percent of the edge: 22 of 40, or 30.8 of 56 on a tablet.
  const button = (name: keyof typeof words, Icon: LucideIcon, onPress: () => void, isPale = false) => (
    <HoverButton {...look} aria-label={words[name][language]} data-pale={isPale} onPress={onPress}>
      <Icon size={buttonSize * 0.55} strokeWidth={2.6} />
    </HoverButton>
  );
  return (
    <>
      {isOpen && (
        <>
          <button type="button" className={styles.cover} aria-label={words.close[language]} onClick={onToggle} />
          <div className={styles.back}>{button('back', ArrowLeft, onBack)}</div>
        </>
      )}
      <div className={styles.column}>
        <HoverButton
          {...look}
          height={buttonSize * 1.1}
          width={buttonSize * 1.1}
          tintColor="var(--sky-deep)"
          backgroundColor="rgb(255 255 255 / 60%)"
          className={styles.pause}
          aria-label={words.pause[language]}
          aria-expanded={isOpen}
          onPress={onToggle}
        >
          <Pause size={buttonSize * 0.5} fill="currentColor" strokeWidth={1} />
        </HoverButton>
        {isOpen && (
          <>
            {button('previous', SkipBack, () => onMove(-1), !isPrev)}
            {button('next', SkipForward, () => onMove(1), !isNext)}
            {button('replay', RotateCcw, onReload)}
            {button('home', House, onHome)}
          </>
        )}
      </div>
    </>
  );
}
