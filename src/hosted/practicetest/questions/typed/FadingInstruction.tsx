import { QuestionInstruction } from '../blocks';
import styles from './FadingInstruction.module.css';

/** While something below it is typed into, it leaves its room to that. */
export const FadingInstruction = ({ instruction }: { instruction?: string }) => (
  <div className={styles.fading}>
    <div>
      <QuestionInstruction instruction={instruction} />
    </div>
  </div>
);
