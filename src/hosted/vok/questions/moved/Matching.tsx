import { initNullArray, MatchingRows } from '@/hosted/questions';
import type { LessonQuestion } from '../contract';
import { isPartner, judgeMatched, type Matched, pairsOf } from '../judge';
import { QuestionFrame, useReview } from '../QuestionFrame';
import { useFirstAnswer } from '../useFirstAnswer';

/** Halves of sentences are brought together, row by row. */
export const matching: LessonQuestion<Matched> = {
  Widget(props) {
    const { data, setAnswer, isResultAnswerView } = props;
    const pairs = pairsOf(data);
    const { connectedList, order } = useFirstAnswer<Matched>(props, {
      connectedList: initNullArray(pairs, false),
      order: pairs.map((_, row) => row),
    });
    const [review, isOwn] = useReview(props, judgeMatched);
    const rows = pairs.map(({ left, rightAnswerPosition }, row) => {
      const piece = (isOwn ? order[row] : rightAnswerPosition) ?? row;
      const isConnected = !isOwn || Boolean(connectedList[row]);
      const isCorrect = isResultAnswerView && isConnected ? isPartner(pairs, row, piece) : undefined;
      return { left, right: pairs[piece]?.right ?? '', piece, isConnected, isCorrect };
    });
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
  hasContent: (record) => pairsOf(record).length > 0,
};
