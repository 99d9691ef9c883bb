import { ListChecks } from 'lucide-react';
import styles from './MenuViewAnswer.module.css';

interface MenuViewAnswerProps {
  isUserCorrect: boolean;
  /** The question shows what the pupil answered, not what is right. */
  isViewYourAnswer: boolean;
  onPressViewAnswer(isViewYourAnswer: boolean): void;
}

/** Stands above a question that is looked at again. */
export const MenuViewAnswer = ({ isUserCorrect, isViewYourAnswer, onPressViewAnswer }: MenuViewAnswerProps) => (
  <div className={styles.bar} data-own={isViewYourAnswer}>
    <strong data-correct={isUserCorrect}>{isUserCorrect ? 'Correct' : 'Incorrect'}</strong>
    <button type="button" onClick={() => onPressViewAnswer(!isViewYourAnswer)}>
      <ListChecks />
      {isViewYourAnswer ? 'View correct answers' : 'View my answers'}
    </button>
  </div>
);
