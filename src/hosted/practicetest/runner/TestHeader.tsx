/*
 * Draws the title row and, outside a review, the timer bar beneath it. Props that the header
 * doesn't use itself go on to TimerBar unchanged, so the time, the clock's state and both of its
 * callbacks merely pass through.
 */
import { Menu, X } from 'lucide-react';
import { TouchableScale } from '@/hosted/kit';
import styles from './TestHeader.module.css';
import { TimerBar, type TimerBarProps } from './TimerBar';

interface TestHeaderProps extends TimerBarProps {
  title: string;
  /** The clock is gone. */
  isViewAnswer: boolean;
  isDrawerOpen: boolean;
  onMenuPressed(): void;
  /** Where the pupil can leave. */
  onClosePressed?(): void;
}

/**
 * In a review TimerBar is not mounted, so its timeout is cleared and its remaining time forgotten.
 */
export const TestHeader = ({ title, isViewAnswer, isDrawerOpen, onMenuPressed, onClosePressed, ...timer }: TestHeaderProps) => (
  <header className={styles.header}>
    <div className={styles.top}>
      <TouchableScale
        className={styles.menu}
        hitSlop={10}
        aria-label="Parts"
        aria-expanded={isDrawerOpen}
        onPress={onMenuPressed}
      >
        <Menu strokeWidth={2.5} />
      </TouchableScale>
      <h1>{title}</h1>
      {onClosePressed && (
        <TouchableScale className={styles.close} hitSlop={10} aria-label="Close" onPress={onClosePressed}>
          <X strokeWidth={2.5} />
        </TouchableScale>
      )}
    </div>
    {!isViewAnswer && <TimerBar {...timer} />}
  </header>
);
