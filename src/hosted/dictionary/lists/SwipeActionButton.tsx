import type { Picture } from '../pictures';
import styles from './SwipeActionButton.module.css';

interface SwipeActionButtonProps {
  backgroundColor: string;
  icon: Picture;
  title: string;
  onPress(): void;
}

/** Width of one, in pixels that were drawn for a phone. */
export const actionWidth = 70;

/** Behind the right edge of a row. */
export const SwipeActionButton = ({ backgroundColor, icon: Icon, title, onPress }: SwipeActionButtonProps) => (
  <button type="button" className={styles.button} style={{ backgroundColor }} onClick={onPress}>
    <Icon />
    {title}
  </button>
);

/** Of the actions, each dark enough for white letters. */
export const actionColors = { delete: '#e65656', move: '#0a9873', rename: '#198ff7' } as const;
