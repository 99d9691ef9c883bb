/*
 * A lesson entry that shows a picture with a note and fits the same contract as real questions.
 */
import { LoadingImage } from '@/hosted/kit';
import { BoxContainer } from '@/hosted/questions';
import type { LessonQuestion } from './contract';
import styles from './InstructionCard.module.css';

/** A picture and a text to read; nothing is asked. */
export const instructionCard: LessonQuestion = {
  Widget: ({ data }) => (
    <section className={styles.card}>
      <div className={styles.picture}>
        <LoadingImage address={data.imageInstruction} />
      </div>
      <BoxContainer className={styles.note}>
        <p>{data.listContent?.[0]?.question}</p>
      </BoxContainer>
    </section>
  ),
  // The verdict ignores the answer and brings 0 points, so a card leaves a sum of points as it
  // was.
  judge: () => ({ isCorrect: false, points: 0 }),
  hasContent: (record) => Boolean(record.listContent?.[0]?.question || record.imageInstruction),
};
