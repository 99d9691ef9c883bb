/*
 * Shows one card per word and lets the scroll position of an unseen strip decide everything else.
 * Each scroll event poses the cards straight through their styles and derives the index, from
 * which the announced word and the buttons follow. Buttons and restarts therefore only scroll the
 * strip. The strip and the card list must hold the same words in the same order, since a card's
 * number is also its place in the strip.
 */
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { ControlButtons, QuestionIndexBar } from '@/hosted/questions';
import { announce, device, smooth } from '@/platform';
import { usePagePull } from '@/widgets';
import type { VocabularyPart } from '../records';
import { WordCard } from '../words/WordCard';
import type { StageProps } from './contract';
import styles from './FlashcardCarousel.module.css';
import { poseOf, transformOf } from './turnCards';

/**
 * Divides a card's shift: one place away at width 300, a neighbour stands 150 aside on iOS instead
 * of 300.
 */
const closeness = device.system === 'ios' ? 2 : 1;
/**
 * A row that has no layout yet is 0 wide; 1 keeps the divisions by it finite.
 */
const widthOf = (row: HTMLElement) => row.clientWidth || 1;

/** The new words of a lesson, one card each. The cards turn with the finger that pulls an unseen row over their pictures. */
export function FlashcardCarousel({ data, onEnd, restarts }: StageProps<VocabularyPart>) {
  const words = data[0]?.data ?? [];
  const strip = useRef<HTMLDivElement>(null);
  const cards = useRef<HTMLUListElement>(null);
  const [index, setIndex] = useState(0);
  // Also true for an empty list (0 >= -1), so that Next ends the stage at once.
  const isLast = index >= words.length - 1;

  /** Straight onto the elements: nothing is drawn anew while a finger moves. */
  const turn = () => {
    const row = strip.current;
    if (!row || !cards.current) return;
    // Read once: after each change of a card the browser would have to lay out the page to tell it.
    const width = widthOf(row);
    const offset = row.scrollLeft;
    const place = offset / width;
    for (const [number, card] of [...cards.current.children].entries()) {
      const { style } = card as HTMLElement;
      // At place 1.3 cards 1 and 2 are visible; at rest on 1 only card 1 is, since a distance of
      // exactly 1 is hidden.
      const isNear = Math.abs(place - number) < 1;
      style.visibility = isNear ? 'visible' : 'hidden';
      if (isNear) style.transform = transformOf(poseOf(offset, number, width, closeness), width);
    }
    setIndex(Math.round(place));
  };
  const begin = useEffectEvent(turn);
  // Before the first paint, as no scroll event has posed the cards yet.
  useLayoutEffect(() => begin(), []);

  const goTo = (next: number) => {
    const row = strip.current;
    if (row) row.scrollTo({ left: next * widthOf(row), behavior: smooth() });
  };
  const restart = useEffectEvent(() => goTo(0));
  useEffect(() => {
    if (restarts) restart();
  }, [restarts]);

  // Starts at the first index, so the opening card isn't announced, nor is a new list at an
  // unchanged index.
  const said = useRef(index);
  useEffect(() => {
    const word = words[index]?.word;
    if (said.current !== index && word) announce(word, 'en');
    said.current = index;
  }, [index, words]);

  usePagePull(strip);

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
