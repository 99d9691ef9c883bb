/*
 * Has the letters of a word dragged from a tray into slots and judges them when the player asks
 * for it. DropField reports the slot under the finger and the drop, which become the highlight and
 * a new board; a tap on a filled slot takes its letter back. Unlike a full board in
 * SpellTheWordGame, full slots decide nothing here: judge sets the verdict once, which locks the
 * field, shows the mark and lets useReport pass on the result with the letters.
 */
import { useState } from 'react';
import { LoadingImage } from '@/hosted/kit';
import { DropField } from '@/widgets';
import type { QuestionAnswer } from '../../server/records';
import { contentOf } from '../../server/server';
import { normalize } from '../../sizes';
import { Mark } from '../../widgets/Mark';
import type { GameProps } from '../contract';
import { PlaySound } from '../PlaySound';
import { ShuffleContinueBar } from '../ShuffleContinueBar';
import { useReport } from '../useReport';
import { deal, isPlaced, isUnscrambled, joinedText, lettersOf, mixTray, placePiece, rowsOf, takeBack } from './board';
import styles from './letters.module.css';

/** Milliseconds until a finger lifts a letter: hardly any, so that only a quick sweep over the letters scrolls the page. */
const hold = 10;

/** The letters of a word are dragged into their order. */
export function UnscrambleGame({ gameData: [answer = {}], instruction, gameId, onContinue }: GameProps<QuestionAnswer[]>) {
  const { text = '', image } = answer;
  const isRightWord = (word: string) => isUnscrambled(word, text);
  // One slot for each letter, blanks left out: 'go on' gives G, O, O, N with the ids 1, 2, 4, 5
  // and four slots. Equal letters differ by their id alone.
  const [board, setBoard] = useState(() => deal(lettersOf(text), isRightWord));
  const [over, setOver] = useState<string>();
  // Undefined until the player asks for the verdict, so false means judged and wrong, not open.
  const [isRight, setIsRight] = useState<boolean>();
  const isJudged = isRight !== undefined;
  const letters = joinedText(board);

  // Piece and slot arrive as the strings of data-piece and data-target, hence the conversions. A
  // drop outside the slots just clears the highlight. On a taken slot placePiece returns the same
  // board, and the letter stays in the tray.
  const drop = (piece: string, slot: string | undefined) => {
    setOver(undefined);
    if (slot === undefined) return;
    PlaySound.playClickSound();
    setBoard(placePiece(board, Number(piece), Number(slot)));
  };
  const remove = (slot: number) => {
    PlaySound.playClickSound();
    setBoard(takeBack(board, slot));
  };
  const mix = () => {
    PlaySound.playFlipSound();
    // Mixes the letters that lie in slots too. That is harmless to them, as a placed piece is
    // known by its id and not by its place in the tray.
    setBoard({ ...board, tray: mixTray(board.tray, isRightWord) });
  };
  const judge = () => {
    if (isJudged) return;
    // Free slots leave no trace in the letters: C and T around a gap read 'CT', so an unfinished
    // 'CAT' is judged wrong.
    const verdict = isRightWord(letters);
    setIsRight(verdict);
    if (verdict) PlaySound.playCorrectSound();
    else PlaySound.playIncorrectSound();
  };
  useReport(isJudged, 1500, () => onContinue(isRight === true, gameId, letters));

  return (
    <div className={styles.game} style={rowsOf(board, 6)}>
      <DropField className={styles.field} hold={hold} isDisabled={isJudged} onOver={(_, slot) => setOver(slot)} onDrop={drop}>
        {instruction && <p className={styles.instruction}>{instruction}</p>}
        <div className={styles.picture}>
          <LoadingImage address={contentOf(image)} isRetried={false} />
          {isJudged && <Mark isRight={isRight} size={normalize(100)} className={styles.mark} />}
        </div>
        <div className={styles.row}>
          {board.slots.map((piece, slot) => (
            <button
              // biome-ignore lint/suspicious/noArrayIndexKey: the slots stay, only what lies in them changes
              key={slot}
              type="button"
              className={styles.slot}
              data-target={slot}
              data-over={(over === String(slot) && !piece) || undefined}
              data-filled={piece !== null || undefined}
              tabIndex={piece ? undefined : -1}
              aria-disabled={!piece || isJudged}
              onClick={() => piece && !isJudged && remove(slot)}
            >
              {piece?.text}
            </button>
          ))}
        </div>
        <div className={styles.row}>
          {board.tray.map((piece) => (
            <span key={piece.id} className={styles.place}>
              {!isPlaced(board, piece) && (
                <>
                  <span className={styles.shade} aria-hidden="true">
                    {piece.text}
                  </span>
                  <span className={styles.tile} data-piece={piece.id}>
                    {piece.text}
                  </span>
                </>
              )}
            </span>
          ))}
        </div>
      </DropField>
      <ShuffleContinueBar onShuffle={mix} onContinue={judge} />
    </div>
  );
}
