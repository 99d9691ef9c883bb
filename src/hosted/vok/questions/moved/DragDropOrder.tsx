/*
 * Lets the pupil drag lines into order and judges the result with judgeOrder. An order is a list
 * of line numbers, indexed by place, so the texts themselves never move. The shuffled start goes
 * through useFirstAnswer and becomes the answer at once; each drop then derives a new order from
 * the current one with moveTo and hands it to setAnswer.
 */
import { useState } from 'react';
import { shuffle } from '@/hosted/kit';
import { answersOf } from '@/hosted/questions';
import { DropField } from '@/widgets';
import type { LessonQuestion } from '../contract';
import { judgeOrder, type Order } from '../judge';
import { QuestionFrame, useReview } from '../QuestionFrame';
import { useFirstAnswer } from '../useFirstAnswer';
import { ZoomedPicture } from '../ZoomedPicture';
import styles from './DragDropOrder.module.css';
import { moveTo } from './orders';

/**
 * A record without answers gives an empty list, which hasContent then turns down.
 */
const linesOf = (record: Parameters<typeof judgeOrder>[0]) => answersOf<string[]>(record) ?? [];

/** Lines that are dragged into their order, beside the numbers of their places. */
export const dragDropOrder: LessonQuestion<Order> = {
  Widget(props) {
    const { data, setAnswer, isResultAnswerView } = props;
    const lines = linesOf(data);
    // The lines come in their right order, so 0, 1, 2 … is also the key that a review shows.
    const inOrder = lines.map((_, index) => index);
    // A review without an answer shows the lines as they came.
    const [first] = useState(() => (isResultAnswerView ? inOrder : shuffle(inOrder)));
    const own = useFirstAnswer(props, first);
    const [review, isOwn] = useReview(props, judgeOrder);
    // With a totalPoint of -1 the pupil's order stays on show even when the review asks for the
    // key.
    const order = isOwn || data.totalPoint === -1 ? own : inOrder;
    return (
      <QuestionFrame review={review} instruction={data.instruction}>
        {data.imageInstruction && <ZoomedPicture address={data.imageInstruction} />}
        <DropField
          isUpright
          hold={200}
          isDisabled={isResultAnswerView}
          onDrop={(piece, target) => {
            if (target !== undefined) setAnswer(moveTo(own, own.indexOf(Number(piece)), Number(target)));
          }}
        >
          <ol className={styles.list}>
            {order.map((line, place) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: the places stay, only what lies in them moves
              <li key={place}>
                <span className={styles.number}>{place + 1}</span>
                <div className={styles.place} data-target={place}>
                  <div key={line} className={styles.line} data-piece={line}>
                    {lines[line]}
                  </div>
                </div>
              </li>
            ))}
          </ol>
        </DropField>
      </QuestionFrame>
    );
  },
  judge: judgeOrder,
  hasContent: (record) => linesOf(record).length > 0,
};
