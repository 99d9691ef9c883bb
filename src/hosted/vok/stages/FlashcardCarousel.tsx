import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { ControlButtons, QuestionIndexBar } from '@/hosted/questions';
import { device } from '@/platform';
import { useDrag } from '@/widgets';
import type { StageProps } from '../playground/stages';
import type { VocabularyPart } from '../records';
import { WordCard } from '../words/WordCard';
import styles from './FlashcardCarousel.module.css';
import { poseOf, transformOf } from './turnCards';

const closeness = device.system === 'ios' ? 2 : 1;
const widthOf = (row: HTMLElement) => row.clientWidth || 1;
/** Share of a card's width that a mouse has to pull it before the next one comes. */
const pull = 0.2;

/** The new words of a lesson, one card each. The cards turn with the finger that pulls an unseen row over their pictures. */
export function FlashcardCarousel({ data, onEnd, restarts }: StageProps<VocabularyPart>) {
  const words = data[0]?.data ?? [];
  const strip = useRef<HTMLDivElement>(null);
  const cards = useRef<HTMLUListElement>(null);
  const [index, setIndex] = useState(0);
  const isLast = index >= words.length - 1;

  /** Straight onto the elements: nothing is drawn anew while a finger moves. */
  const turn = () => {
    const row = strip.current;
    if (!row || !cards.current) return;
    const width = widthOf(row);
    const place = row.scrollLeft / width;
    for (const [number, card] of [...cards.current.children].entries()) {
      const { style } = card as HTMLElement;
      const isNear = Math.abs(place - number) < 1;
      style.visibility = isNear ? 'visible' : 'hidden';
      if (isNear) style.transform = transformOf(poseOf(row.scrollLeft, number, width, closeness), width);
    }
    setIndex(Math.round(place));
  };
  const begin = useEffectEvent(turn);
  useLayoutEffect(() => begin(), []);

  const goTo = (next: number) => {
    const row = strip.current;
    if (row) row.scrollTo({ left: next * widthOf(row), behavior: 'smooth' });
  };
  const restart = useEffectEvent(() => goTo(0));
  useEffect(() => {
    if (restarts) restart();
  }, [restarts]);

  const from = useRef(0);
  useDrag(strip, {
    // Fingers scroll by themselves.
    isFollowed: ({ pointerType }) => pointerType === 'mouse',
    onLift() {
      from.current = index;
      // Rests on a card again only when it is let go.
      if (strip.current) strip.current.style.scrollSnapType = 'none';
    },
    onMove({ way }) {
      const row = strip.current;
      if (!row) return;
      const width = widthOf(row);
      row.scrollLeft = from.current * width - Math.max(-width, Math.min(width, way.x));
    },
    onDrop({ way }) {
      const row = strip.current;
      if (!row) return;
      const step = Math.abs(way.x) > pull * widthOf(row) ? -Math.sign(way.x) : 0;
      goTo(Math.max(0, Math.min(words.length - 1, from.current + step)));
      row.addEventListener('scrollend', () => row.style.removeProperty('scroll-snap-type'), { once: true });
    },
  });

  return (
    <>
      <QuestionIndexBar data={words} questionIndex={index} />
      <div className={styles.carousel}>
        <ul ref={cards} className={styles.cards}>
          {words.map((word, number) => (
            <li key={word.id} aria-hidden={number !== index}>
              <WordCard word={word} form="flashcard" isShown={number === index} />
            </li>
          ))}
        </ul>
        <div ref={strip} className={styles.strip} onScroll={turn}>
          {words.map(({ id }) => (
            <i key={id} />
          ))}
        </div>
      </div>
      <ControlButtons
        isBackDisabled={index === 0}
        onBackButtonPressed={() => goTo(index - 1)}
        onNextButtonPressed={() => (isLast ? onEnd() : goTo(index + 1))}
      />
    </>
  );
}
