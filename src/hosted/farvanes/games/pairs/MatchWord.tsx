/*
 * Lays out words and definitions as cards, of which two that belong together are to be picked.
 * pickCard takes the pairs so far and a card, and returns the next pairs with a result that
 * chooses the sound and whether the pair is shown. The game ends when all pairs are found or when
 * the ring expires, and finding the last pair pauses the ring.
 */
import { useEffect, useState } from 'react';
import type { QuestionAnswer } from '../../server/records';
import { GameTimerRing } from '../CountdownRing';
import type { GameProps } from '../contract';
import { PlaySound } from '../PlaySound';
import { useReport } from '../useReport';
import { type Card, dealCards, noPairs, pickCard } from './cards';
import { hideFoundPair, showFoundPair } from './foundPair';
import styles from './MatchWord.module.css';

/** Words and their definitions are found among each other, in a minute. */
export function MatchWordDefinition(props: GameProps<QuestionAnswer[]>) {
  const { gameData, instruction, gameId, pauseTimer, onContinue } = props;
  // Dealt once; the open card is recognised by identity, so the card objects must stay the same
  // between renders.
  const [cards] = useState(() => dealCards(gameData.length));
  const [pairs, setPairs] = useState(noPairs);
  const isDone = pairs.found.length === gameData.length;

  const pick = (card: Card) => {
    const [next, result] = pickCard(pairs, card);
    setPairs(next);
    if (result === 'first') PlaySound.playFlipSound();
    if (result === 'wrong') PlaySound.playIncorrectSound();
    if (result !== 'right') return;
    PlaySound.playCorrectSound();
    showFoundPair(gameData[card.pair] ?? {});
  };
  // Finding all pairs leaves nothing to compare, so each entry counts as right.
  useReport(isDone, 2000, () =>
    onContinue(
      gameData.map(() => true),
      gameId,
    ),
  );
  // Serves as the clean-up, so a pair still on show doesn't outlive the game.
  useEffect(() => hideFoundPair, []);
  const end = () => {
    PlaySound.playNextQuestion();
    // Compared by text: with pairs 0 and 2 of three found, the results are true, false, true,
    // unless entry 1 has the text of a found one.
    const found = pairs.found.map((pair) => gameData[pair]?.text);
    onContinue(
      gameData.map(({ text }) => found.includes(text)),
      gameId,
    );
  };

  return (
    <div className={styles.game}>
      <div className={styles.top}>
        <p>{instruction}</p>
        <GameTimerRing pauseTimer={pauseTimer || isDone} onExpired={end} />
      </div>
      <div className={styles.cards}>
        {cards.map((card) => {
          const isFound = pairs.found.includes(card.pair);
          // The open card can't be picked again, or it would be compared with itself.
          const isOver = isFound || pairs.first === card;
          return (
            <button
              key={card.id}
              type="button"
              className={styles.card}
              data-word={card.isWord || undefined}
              data-gone={isFound || undefined}
              tabIndex={isFound ? -1 : undefined}
              aria-pressed={pairs.first === card}
              aria-disabled={isOver}
              onClick={() => isOver || pick(card)}
            >
              {card.isWord ? gameData[card.pair]?.text : gameData[card.pair]?.definition}
            </button>
          );
        })}
      </div>
    </div>
  );
}
