import styles from './SwipeCover.module.css';

interface SwipeCoverProps {
  onBack(): void;
  onNext(): void;
}

/** Lies unseen over a question that is done: a tap on its left half leads back, one on its right half leads on. */
export const SwipeCover = ({ onBack, onNext }: SwipeCoverProps) => (
  <div className={styles.cover}>
    <button type="button" tabIndex={-1} aria-label="Back to the question before" onClick={onBack} />
    <button type="button" tabIndex={-1} aria-label="On to the next question" onClick={onNext} />
  </div>
);
