/*
 * Leads through the questions in the vocabulary part's second entry until onEnd. From the second
 * turn on, a cover keyed by the turn lies with them, so each turn mounts a fresh one.
 */
import { QuestionView, useWalk, vocabularyKinds } from '../questions';
import type { VocabularyPart } from '../records';
import type { StageProps } from './contract';
import styles from './VocabularyStage.module.css';

/** Questions about the new words. */
export function VocabularyStage({ data, onEnd, ...shown }: StageProps<VocabularyPart>) {
  const questions = data[1]?.data ?? [];
  const walk = useWalk({ count: questions.length, pause: 250, onEnd });
  return (
    <QuestionView {...shown} hasOwnBar questions={questions} kinds={vocabularyKinds} walk={walk}>
      {walk.turn > 0 && <i key={`cover ${walk.turn}`} className={styles.cover} />}
    </QuestionView>
  );
}
