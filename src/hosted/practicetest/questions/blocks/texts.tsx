import { formatText, hasMarks } from '@/hosted/questions';
import styles from './texts.module.css';

export const QuestionInstruction = ({ instruction = '' }: { instruction?: string }) => (
  <p className={styles.instruction}>{instruction}</p>
);

/** Line breaks that an editor wrote as two characters each. */
const writtenBreaks = /(\\r|\\n)+/g;
export const withBreaks = (text = '') => text.replace(writtenBreaks, '\n');

interface QuestionDescriptionProps {
  description?: string;
  /** Look of a text without marks; one with marks brings its own. */
  className?: string;
}

export const QuestionDescription = ({ description = '', className = '' }: QuestionDescriptionProps) => (
  <div className={`${styles.description} ${hasMarks(description) ? '' : className}`}>
    {formatText(description.replace(writtenBreaks, ''))}
  </div>
);
