/*
 * Shows left halves in fixed rows and lets the pupil exchange the right halves and connect them.
 * The answer has two lists indexed by row: the piece that lies there and whether it is connected.
 * Both go to setAnswer together, since a drop changes both.
 */
import { initNullArray, MatchingRows } from '@/hosted/questions';
import type { LessonQuestion } from '../contract';
import { isPartner, judgeMatched, type Matched, pairsOf, piecesIn, rowsOf } from '../judge';
import { QuestionFrame, useReview } from '../QuestionFrame';
import { useFirstAnswer } from '../useFirstAnswer';

/** Halves of sentences are brought together, row by row. */
export const matching: LessonQuestion<Matched> = {
  Widget(props) {
    const { data, setAnswer, isResultAnswerView } = props;
    const pairs = pairsOf(data);
    const lefts = rowsOf(pairs);
    const { connectedList, order } = useFirstAnswer<Matched>(props, {
      connectedList: initNullArray(lefts, false),
      order: piecesIn(pairs),
    });
    const [review, isOwn] = useReview(props, judgeMatched);
    // Row and pair are different numbers: lefts gives the pair whose left half stands in a row.
    const own = order.map((piece, row) => ({ pair: lefts[row], piece, isConnected: Boolean(connectedList[row]) }));
    // The solution: each left half with its right answer's position, or its own pair number where
    // none is given.
    const key = lefts.map((pair) => ({ pair, piece: pairs[pair]?.rightAnswerPosition ?? pair, isConnected: true }));
    const rows = (isOwn ? own : key).map(({ pair, piece, isConnected }) => ({
      left: pairs[pair ?? -1]?.left,
      right: pairs[piece]?.right ?? '',
      piece,
      isConnected,
      isCorrect: isResultAnswerView && isConnected ? isPartner(pairs, pair ?? -1, piece) : undefined,
    }));
    // Copies the list with one row changed. When pieces are exchanged, only the target row becomes
    // connected: from row 0 to row 2, [2, 0, 1] becomes [1, 0, 2], and row 0 keeps its state.
    const connect = (row: number, isConnected: boolean) =>
      connectedList.map((wasConnected, each) => (each === row ? isConnected : wasConnected));

    return (
      <QuestionFrame review={review} instruction={data.instruction}>
        <MatchingRows
          rows={rows}
          isDisabled={isResultAnswerView}
          onToggle={(row) => setAnswer({ order, connectedList: connect(row, !connectedList[row]) })}
          onExchange={(from, to) =>
            setAnswer({
              order: order.map((piece, row) => (row === from ? order[to] : row === to ? order[from] : piece) ?? piece),
              connectedList: connect(to, true),
            })
          }
        />
      </QuestionFrame>
    );
  },
  judge: judgeMatched,
  hasContent: (record) => rowsOf(pairsOf(record)).length > 0,
};
