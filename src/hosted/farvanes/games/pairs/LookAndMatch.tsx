/*
 * Shows pictures in fixed rows with words beside them that can change rows and be joined to their
 * picture. All moves go through change as new rows: a drag exchanges two words, a tap joins or
 * parts a row. Results are worked out from the rows on each render; judge sums them up in one
 * verdict, after which the field is locked and useReport passes on the results and the order of
 * the words.
 */
import { useRef, useState } from 'react';
import { LoadingImage } from '@/hosted/kit';
import { DropField } from '@/widgets';
import type { QuestionAnswer } from '../../server/records';
import { contentOf } from '../../server/server';
import { getDimensions } from '../../sizes';
import { Mark } from '../../widgets/Mark';
import type { GameProps } from '../contract';
import { PlaySound } from '../PlaySound';
import { JigsawPiece } from '../pictures';
import { ShuffleContinueBar } from '../ShuffleContinueBar';
import { useReport } from '../useReport';
import styles from './LookAndMatch.module.css';
import { dealRows, exchangeRows, judgeRows, type Rows, toggleRow } from './rows';

/** Milliseconds: a finger that leaves sooner has tapped, however far it slipped. */
const tap = 100;

/**
 * Grows with the screen: 128 at a width of 375, 256 at 750. It is measured once, when the module
 * loads.
 */
const markSize = (128 * getDimensions().width) / 375;

/** Words are dragged to their pictures, and joined to them like pieces of a jigsaw. */
export function Matching({ gameData, instruction, gameId, onContinue }: GameProps<QuestionAnswer[]>) {
  // Row r shows the picture of gameData[r] and the text of gameData[words[r]]: with words [2, 0,
  // 1] the first picture stands beside the third text.
  const [rows, setRows] = useState(() => dealRows(gameData.length));
  const [isRight, setIsRight] = useState<boolean>();
  // A ref, as the time of a touch changes nothing on the screen and needs no render.
  const touchedAt = useRef(0);
  const isJudged = isRight !== undefined;
  const results = judgeRows(rows);

  const change = (next: Rows) => {
    PlaySound.playFlipSound();
    setRows(next);
  };
  const drop = (word: string, target: string | undefined) => {
    const from = rows.words.indexOf(Number(word));
    // Time decides before place: a drop 60 ms after the touch toggles the row it came from, even
    // if it ended over another. After 300 ms it exchanges the two rows, or does nothing on its own
    // row or outside.
    if (performance.now() - touchedAt.current < tap) change(toggleRow(rows, from));
    else if (target !== undefined && Number(target) !== from) change(exchangeRows(rows, from, Number(target)));
  };
  const judge = () => {
    if (isJudged) return;
    // One wrong row makes the whole verdict wrong, while onContinue still gets a result for each.
    const verdict = results.every(Boolean);
    setIsRight(verdict);
    if (verdict) PlaySound.playCorrectSound();
    else PlaySound.playIncorrectSound();
  };
  useReport(isJudged, 300, () => onContinue(results, gameId, [...rows.words]));

  return (
    <div
      className={styles.game}
      onPointerDownCapture={() => {
        // Noted in the capture phase, before the event reaches the handlers inside, so that drop
        // finds the time of its own touch.
        touchedAt.current = performance.now();
      }}
    >
      <p className={styles.instruction}>{instruction || 'Drag each word on the right to its definition pair on the left'}</p>
      <DropField isUpright className={styles.area} isDisabled={isJudged} onDrop={drop}>
        <ul>
          {rows.words.map((word, row) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the rows stay, only the words change theirs
            <li key={row} data-target={row}>
              <span className={styles.picture}>
                <JigsawPiece side="left" />
                <LoadingImage address={contentOf(gameData[row]?.image)} isRetried={false} />
              </span>
              <button
                key={word}
                type="button"
                className={styles.word}
                data-piece={word}
                aria-pressed={rows.isConnected[row]}
                disabled={isJudged}
                onClick={() => change(toggleRow(rows, row))}
              >
                <JigsawPiece side="right" />
                <span>{gameData[word]?.text}</span>
              </button>
            </li>
          ))}
        </ul>
        {isJudged && <Mark isRight={isRight} size={markSize} className={styles.mark} />}
      </DropField>
      <ShuffleContinueBar hideShuffle onContinue={judge} />
    </div>
  );
}
