/*
 * Draws two columns whose right halves can be exchanged and joined to the left ones, and judges
 * the pairs with judgePairs. The column lists, for each row, which entry's right half lies there.
 * Toggling and exchanging both go through store, which writes the whole column back into the
 * answer, so the next drawing starts from what was stored.
 */
import { SoundManager } from '@/hosted/kit';
import { type MatchingRow, MatchingRows } from '@/hosted/questions';
import { QuestionInstruction, QuestionPage, ScrollableReading, SoundBar } from '../blocks';
import type { TestQuestion } from '../contract';
import { columnOf, entriesOf, judgePairs, type PairAnswer } from './pairs';

/** Halves are brought together, row by row. */
export const matching: TestQuestion<PairAnswer> = {
  Widget(props) {
    const { data, answer, setAnswer, scores, isResultAnswerView, isViewYourAnswer } = props;
    const entries = entriesOf(data);
    const column = columnOf(data, answer);
    // A slot that is still null counts as not joined.
    const isJoined = (row: number) => answer[row]?.isConnected ?? false;

    // Only joined rows get a colour in a review; a loose one stays undefined, neither right nor
    // wrong.
    const own = column.map((piece, row): MatchingRow => {
      const isConnected = isJoined(row);
      const isCorrect = isResultAnswerView && isConnected ? scores[row] === 1 : undefined;
      return { left: entries[row]?.left || undefined, right: entries[piece]?.right ?? '', piece, isConnected, isCorrect };
    });
    // An entry whose rightAnswerPosition is missing or negative belongs to the half in its own
    // row.
    const key = entries.map(({ left, rightAnswerPosition = -1 }, row): MatchingRow => {
      const piece = rightAnswerPosition < 0 ? row : rightAnswerPosition;
      return { left: left || undefined, right: entries[piece]?.right ?? '', piece, isConnected: true, isCorrect: true };
    });

    // Every slot is written, even if one row changed, because a move shifts two pieces and the
    // answer must hold the full order.
    const store = (pieces: readonly number[], joined: (row: number) => boolean) =>
      setAnswer(answer.map((_, row) => ({ choice: pieces[row] ?? -1, isConnected: joined(row) })));
    // Moving row 0 to row 2 turns the column [0, 1, 2] into [2, 1, 0] and joins row 2; row 0 keeps
    // the state it had. Both must be rows of the column, since `with` throws past its end.
    const exchange = (from: number, to: number) => {
      SoundManager.play(SoundManager.SoundTypes.GameSkills.Click);
      const [moved = -1, other = -1] = [column[from], column[to]];
      store(column.with(from, other).with(to, moved), (row) => row === to || isJoined(row));
    };

    return (
      <QuestionPage
        head={
          <>
            <QuestionInstruction instruction={data.instruction} />
            {data.questionInstruction && <ScrollableReading instruction={data.questionInstruction} />}
          </>
        }
        sound={data.audioInstruction && <SoundBar {...props} />}
      >
        <MatchingRows
          rows={isViewYourAnswer ? own : key}
          isDisabled={isResultAnswerView}
          onToggle={(toggled) => store(column, (row) => (row === toggled ? !isJoined(row) : isJoined(row)))}
          onExchange={exchange}
        />
      </QuestionPage>
    );
  },
  judge: judgePairs,
  seemsAnswered: (_, __, wasShown) => wasShown,
};
