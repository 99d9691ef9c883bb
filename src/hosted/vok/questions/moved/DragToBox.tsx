import { useLayoutEffect, useRef, useState } from 'react';
import { DropField } from '@/widgets';
import type { LessonQuestion } from '../contract';
import { type Boxes, judgeBoxes, placedOf } from '../judge';
import { QuestionFrame, useReview } from '../QuestionFrame';
import { inBox, rightBoxes } from './boxes';
import styles from './DragToBox.module.css';

const empty: Boxes = [[], []];

/** Where a card lies that is in no box. */
const pool = -1;

/** Cards are dragged from a pool into two boxes. */
export const dragToBox: LessonQuestion<Boxes> = {
  Widget(props) {
    const { data, answer = empty, setAnswer, isResultAnswerView } = props;
    const { content: cards = [], label = [] } = placedOf(data) ?? {};
    const [review, isOwn] = useReview(props, judgeBoxes);
    const [over, setOver] = useState<string>();
    const row = useRef<HTMLDivElement>(null);
    // Once grown, the boxes keep their height: the cards below them don't jump up and down.
    useLayoutEffect(() => {
      if (row.current) row.current.style.minHeight = `${row.current.offsetHeight}px`;
    });
    const boxes = isOwn ? answer : rightBoxes(cards, answer);
    const draw = (card: number) => (
      <span key={card} className={styles.card} data-piece={card}>
        {cards[card]?.text}
      </span>
    );
    return (
      <QuestionFrame review={review} instruction={data.instruction}>
        <DropField
          hold={200}
          isDisabled={isResultAnswerView}
          onOver={(_, target) => setOver(target)}
          onDrop={(card, target) => {
            setOver(undefined);
            setAnswer(inBox(answer, Number(card), Number(target ?? pool)));
          }}
        >
          <div ref={row} className={styles.boxes}>
            {boxes.map((inside, box) => (
              <section
                // biome-ignore lint/suspicious/noArrayIndexKey: there are always these two
                key={box}
                className={styles.box}
                data-target={box}
                data-over={over === String(box) || undefined}
                aria-label={label[box]}
              >
                <p>{label[box]}</p>
                <div>{inside.map(draw)}</div>
              </section>
            ))}
          </div>
          {/* A finger may let a card go anywhere beside the boxes; the keyboard brings it back here. */}
          <section className={styles.pool} data-target={pool} aria-label="Cards">
            {[...cards.keys()].map((card) =>
              boxes.some((box) => box.includes(card)) ? (
                // Its place stays free: a card that comes back finds it.
                <span key={`place ${card}`} className={styles.left}>
                  {cards[card]?.text}
                </span>
              ) : (
                draw(card)
              ),
            )}
          </section>
        </DropField>
      </QuestionFrame>
    );
  },
  judge: judgeBoxes,
  hasContent: (record) => Boolean(placedOf(record)?.content?.length),
};
