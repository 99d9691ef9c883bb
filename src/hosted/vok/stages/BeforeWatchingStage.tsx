import { useState } from 'react';
import { ActivityType, SwipeCover } from '@/hosted/questions';
import { announce } from '@/platform';
import { beforeWatchingKinds, hasGreyPicture, QuestionView, useWalk } from '../questions';
import type { VideoPart } from '../records';
import styles from './BeforeWatchingStage.module.css';
import type { StageProps } from './contract';

/** Questions that lead to the film. Each ends with a highlighted instruction, a picture in its colours, or both, over which the pupil taps on. */
export function BeforeWatchingStage({ data, onEnd, isResultAnswerView, ...shown }: StageProps<VideoPart>) {
  const questions = data[0]?.data ?? [];
  // The last question is left out of a review, unless it is the only one.
  const count = isResultAnswerView ? Math.max(1, questions.length - 1) : questions.length;
  const walk = useWalk({ count, onEnd });
  /** The turn whose instruction is shown. */
  const [highlighted, setHighlighted] = useState(-1);
  const activityState = highlighted === walk.turn ? 1 : 0;
  const question = questions[walk.index];
  const instruction = question?.activityType === ActivityType.INSTRUCTIONS_ID ? '' : question?.highLightInstruction;
  /** The first Next shows something of the same question. */
  const hasMore = Boolean(instruction) || (question !== undefined && hasGreyPicture(question));

  const next = () => {
    if (hasMore && !isResultAnswerView && !activityState) {
      setHighlighted(walk.turn);
      if (instruction) announce(instruction, 'en');
    } else walk.next();
  };
  return (
    <QuestionView
      {...shown}
      isMarked
      isResultAnswerView={isResultAnswerView}
      questions={questions}
      kinds={beforeWatchingKinds}
      walk={walk}
      activityState={activityState}
      onNext={next}
    >
      {activityState === 1 && (
        <div className={styles.cover}>
          <SwipeCover onBack={() => walk.index > 0 && walk.back()} onNext={next} />
        </div>
      )}
      {instruction && (
        <div className={styles.place} inert={!activityState}>
          <p key={walk.turn} className={styles.instruction} data-shown={activityState === 1}>
            {instruction}
          </p>
        </div>
      )}
    </QuestionView>
  );
}
