/*
 * Deals two cards for each answer and lets the player turn them over in twos until each pair is
 * found. A press runs through the guard of its card to `turn`, which asks `pickCard` for the
 * outcome and then sets timers that turn the cards back and free the board again. Which pairs are
 * found and which cards lie open are kept apart, so a pair just found stays in view for a moment
 * before it goes.
 */
import { useState } from 'react';
import { LoadingImage } from '@/hosted/kit';
import { I18n, inLanguage } from '../../farvanes';
import type { QuestionAnswer } from '../../server/records';
import { contentOf } from '../../server/server';
import { usePressGuard } from '../../widgets/usePressGuard';
import type { GameProps } from '../contract';
import { Flip } from '../Flip';
import { PlaySound } from '../PlaySound';
import { CardBack } from '../pictures';
import { useAfter } from '../useAfter';
import { useReport } from '../useReport';
import { type Card, dealCards, noPairs, pickCard } from './cards';
import styles from './MemoryGame.module.css';

/** Cards are turned over two by two, until each word has found its picture. */
export function MemoryGame({ gameData, instruction, gameId, onContinue }: GameProps<QuestionAnswer[]>) {
  // Dealt once, by the initializer: mixing again at each render would move the cards. It also
  // keeps the same card objects, which `open.includes(card)` needs, as it compares by identity.
  const [cards] = useState(() => dealCards(gameData.length));
  const [pairs, setPairs] = useState(noPairs);
  /** Cards that lie face up. */
  const [open, setOpen] = useState<readonly Card[]>([]);
  const [isLocked, setLocked] = useState(false);
  const after = useAfter();

  // A first card just stays open. A second one locks the board: after 500 ms both are turned back,
  // after 600 ms the next press counts. A wrong pair is heard at 300 ms, while it still lies open,
  // a right one as it leaves.
  const turn = (card: Card) => {
    PlaySound.playFlipSound();
    const [next, pick] = pickCard(pairs, card);
    setPairs(next);
    setOpen([...open, card]);
    if (pick === 'first') return;
    setLocked(true);
    if (pick === 'right') after(500, PlaySound.playCorrectSound);
    else after(300, PlaySound.playIncorrectSound);
    after(500, () => setOpen([]));
    after(600, () => setLocked(false));
  };
  // With no answers 0 equals 0, so an empty game reports itself done as well.
  useReport(pairs.found.length === gameData.length, 500, () => onContinue(true, gameId));

  return (
    <div className={styles.game}>
      {instruction && <p className={styles.instruction}>{instruction}</p>}
      <div className={styles.cards}>
        {cards.map((card, place) => (
          <MemoryCard
            key={card.id}
            answer={gameData[card.pair] ?? {}}
            isWord={card.isWord}
            place={place + 1}
            isOpen={open.includes(card)}
            isFound={pairs.found.includes(card.pair)}
            isLocked={isLocked}
            onTurn={() => turn(card)}
          />
        ))}
      </div>
    </div>
  );
}

interface MemoryCardProps {
  answer: QuestionAnswer;
  isWord: boolean;
  /** Counted from 1. */
  place: number;
  isOpen: boolean;
  isFound: boolean;
  /** Two others are still being turned back. */
  isLocked: boolean;
  onTurn(): void;
}

function MemoryCard({ answer: { text, image }, isWord, place, isOpen, isFound, isLocked, onTurn }: MemoryCardProps) {
  const press = usePressGuard(onTurn);
  // A pair counts as found at its second card, but goes only when `open` is emptied.
  const isGone = isFound && !isOpen;
  // Found and open cards can't be picked again, so no pair enters `found` twice. The button is
  // only marked as disabled, so it can keep the focus; its click handler does the refusing.
  const isOver = isOpen || isFound || isLocked;
  return (
    <button
      type="button"
      className={styles.card}
      lang={isOpen ? 'en' : I18n.language}
      aria-label={isOpen ? text : inLanguage(`Card ${place}`, `Thẻ ${place}`)}
      data-gone={isGone || undefined}
      tabIndex={isGone ? -1 : undefined}
      aria-disabled={isOver}
      onClick={() => isOver || press()}
    >
      <Flip
        isTurned={isOpen}
        front={<CardBack />}
        back={
          isWord ? (
            <span className={styles.word}>{text}</span>
          ) : (
            <LoadingImage address={contentOf(image)} resizeMode="contain" isRetried={false} />
          )
        }
      />
    </button>
  );
}
