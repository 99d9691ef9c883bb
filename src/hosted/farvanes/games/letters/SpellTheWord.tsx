/*
 * Lets the player tap the parts of a word into slots while a timer runs. The board holds the whole
 * state: a tile goes to the first free slot, a tap on a filled slot sends the piece back, and both
 * pass a new board to change. A full board or the expired ring ends the question through report,
 * and a full board pauses the ring so that the two don't both answer.
 */
import { useState } from 'react';
import { LoadingImage } from '@/hosted/kit';
import type { QuestionAnswer } from '../../server/records';
import { contentOf } from '../../server/server';
import { GameTimerRing } from '../CountdownRing';
import type { GameProps } from '../contract';
import { PlaySound } from '../PlaySound';
import { useReport } from '../useReport';
import { type Board, deal, isFull, isPlaced, isSpelled, joinedText, placePiece, rowsOf, takeBack } from './board';
import styles from './letters.module.css';

/** A word is put together from its parts. The first time that no slot is free it counts. */
export function SpellTheWordGame(props: GameProps<QuestionAnswer[]>) {
  const { gameData, instruction, gameId, pauseTimer, onContinue } = props;
  const { image, correctText = '', numOfPart = 0, parts = [] } = gameData[0] ?? {};
  // Judges the dealt tray as well as the finished slots, whatever the case: 'ba', 'na', 'na' fit
  // 'Banana' with the two equal parts either way round.
  const isRightWord = (word: string) => isSpelled(word, correctText);
  // Dealt in an initializer, so that later renders don't shuffle again for nothing. The slots are
  // counted by numOfPart and not by the parts, so some parts may be left over.
  const [board, setBoard] = useState(() =>
    deal(
      parts.map((text, place) => ({ id: place + 1, text })),
      isRightWord,
      numOfPart,
    ),
  );
  // Also locks slots and tiles until the answer is reported; otherwise a tap in that time could
  // change the word that is about to be judged.
  const isDone = isFull(board);

  const report = (isRight: boolean) => {
    PlaySound.playNextQuestion();
    onContinue(isRight, gameId);
  };
  const change = (next: Board) => {
    PlaySound.playClickSound();
    setBoard(next);
  };
  useReport(isDone, 200, () => report(isRightWord(joinedText(board))));

  return (
    <div className={styles.game} style={rowsOf(board, 4)}>
      <div className={styles.field}>
        {instruction && <p className={styles.instruction}>{instruction}</p>}
        <div className={styles.picture}>
          <LoadingImage address={contentOf(image)} resizeMode="contain" isRetried={false} />
        </div>
        <div className={`${styles.row} ${styles.parts}`}>
          {board.slots.map((piece, slot) => (
            <button
              // biome-ignore lint/suspicious/noArrayIndexKey: the slots stay, only what lies in them changes
              key={slot}
              type="button"
              className={styles.slot}
              data-filled={piece !== null || undefined}
              tabIndex={piece ? undefined : -1}
              aria-disabled={!piece || isDone}
              onClick={() => piece && !isDone && change(takeBack(board, slot))}
            >
              {piece?.text}
            </button>
          ))}
        </div>
        <div className={`${styles.row} ${styles.parts}`}>
          {board.tray.map((piece) => {
            // The button of a placed piece stays in the tray without its text, so the other tiles
            // keep their order and the piece shows there again once it is taken back.
            const isGone = isPlaced(board, piece);
            return (
              <span key={piece.id}>
                <button
                  type="button"
                  className={styles.tile}
                  data-gone={isGone || undefined}
                  tabIndex={isGone ? -1 : undefined}
                  aria-disabled={isGone || isDone}
                  onClick={() => isGone || isDone || change(placePiece(board, piece.id, board.slots.indexOf(null)))}
                >
                  {!isGone && piece.text}
                </button>
              </span>
            );
          })}
        </div>
      </div>
      <div className={styles.timer}>
        <GameTimerRing pauseTimer={pauseTimer || isDone} onExpired={() => report(false)} />
      </div>
    </div>
  );
}
