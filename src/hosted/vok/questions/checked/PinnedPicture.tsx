import { LoadingImage } from '@/hosted/kit';
import { Mark } from '@/hosted/questions';
import styles from './PinnedPicture.module.css';

interface PinnedPictureProps {
  source?: string;
  look?: 'chosen' | 'right' | 'wrong';
  mark?: 'right' | 'wrong';
  /** The whole picture is shown, in a square. */
  isSquare?: boolean;
}

/** A picture on a card that a pin holds. As large as its place allows. */
export const PinnedPicture = ({ source, look, mark, isSquare = false }: PinnedPictureProps) => (
  <span className={styles.card} data-look={look} data-square={isSquare}>
    <LoadingImage address={source} resizeMode={isSquare ? 'contain' : 'cover'} />
    <svg viewBox="0 0 32 32" className={styles.pin} aria-hidden="true">
      <path d="M15 18l-6 12 9-10z" fill="#8a97a8" />
      <circle cx="18" cy="12" r="9" fill="#f2483a" />
      <circle cx="15" cy="9" r="3" fill="#fff" opacity=".6" />
    </svg>
    <Mark kind={mark} className={styles.mark} />
  </span>
);
