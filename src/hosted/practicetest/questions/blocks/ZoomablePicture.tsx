import type { TestQuestionProps } from '../contract';
import { QuestionPicture } from './QuestionPicture';
import styles from './ZoomablePicture.module.css';

interface ZoomablePictureProps extends Pick<TestQuestionProps, 'setZoomedQuestion'> {
  address?: string;
}

/** A wide picture. Tapped, it fills the tall screen, lying on its side. */
export const ZoomablePicture = ({ address, setZoomedQuestion }: ZoomablePictureProps) =>
  address && (
    <button
      type="button"
      className={styles.picture}
      aria-label="Enlarge"
      onClick={() => setZoomedQuestion(<QuestionPicture address={address} className={styles.zoomed} />)}
    >
      <QuestionPicture address={address} />
    </button>
  );
