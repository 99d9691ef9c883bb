import { useLayoutEffect, useRef, useState } from 'react';
import { DropField } from '@/widgets';
import { QuestionInstruction, QuestionPage } from '../blocks';
import type { TestQuestion } from '../contract';
import styles from './OrderWords.module.css';
import { carryTile, correctOrder, judgeTiles, type Order, tapTile, tilesOf } from './tiles';

/** A sentence is built from tiles, which are tapped or dragged. */
export const orderWords: TestQuestion<Order> = {
  Widget({ data, answer: [stored], setAnswer, isResultAnswerView, isViewYourAnswer }) {
    const tiles = tilesOf(data);
    /** As long as a tile is carried: the answer is stored when the finger lets go. */
    const [carried, setCarried] = useState<Order | null>(null);
    const order = isViewYourAnswer ? (carried ?? stored ?? []) : correctOrder(data);
    // A finger can be quicker than the next drawing.
    const latest = useRef(carried);
    const carry = (next: Order | null) => {
      latest.current = next;
      setCarried(next);
    };

    const area = useRef<HTMLDivElement>(null);
    // It grows with its lines and stays so, or the pool would jump below the finger.
    useLayoutEffect(() => {
      const element = area.current;
      if (element) element.style.minHeight = `${element.offsetHeight}px`;
    });

    const tile = (number: number) => (
      <button
        key={number}
        type="button"
        className={styles.tile}
        data-piece={number}
        disabled={isResultAnswerView}
        onClick={() => setAnswer([tapTile(order, number)])}
      >
        {tiles[number]}
      </button>
    );

    return (
      <QuestionPage>
        <QuestionInstruction instruction={data.instruction} />
        <DropField
          isDisabled={isResultAnswerView}
          onOver={(piece, target) => carry(carryTile(latest.current ?? stored ?? [], Number(piece), target))}
          onLost={() => carry(null)}
          onDrop={() => {
            setAnswer([latest.current ?? stored ?? []]);
            carry(null);
          }}
        >
          <div ref={area} className={styles.answer} data-target="answer">
            {order.map((number) => (
              <span key={number} className={styles.place}>
                <span data-target={`before ${number}`} />
                <span data-target={`after ${number}`} />
                {tile(number)}
              </span>
            ))}
          </div>
          <div className={styles.pool}>
            {tiles.map((text, number) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: each tile has its home
              <span key={number} className={styles.home}>
                {order.includes(number) ? <span aria-hidden="true">{text}</span> : tile(number)}
              </span>
            ))}
          </div>
        </DropField>
      </QuestionPage>
    );
  },
  judge: judgeTiles,
};
