/*
 * Two questions whose gaps are typed into a GapText. Each takes its keys from the record and uses
 * a matching pair of functions, one to judge the whole answer and one to mark a single gap, so
 * these must be changed together.
 */
import { Clip } from '../Clip';
import { Board } from '../chosen/Board';
import type { LessonQuestion } from '../contract';
import { clipGapsOf, gapsOf, isClipGapRight, isGapRight, judgeClipGaps, judgeGaps, type Texts } from '../judge';
import { QuestionFrame, useReview } from '../QuestionFrame';
import { GapText } from './GapText';

/** What is said in a clip is written into gaps. */
export const fillInInput: LessonQuestion<Texts> = {
  Widget(props) {
    const { data } = props;
    // The number of keys also sets the number of fields: a sentence with two markers but one key
    // gets only one.
    const keys = clipGapsOf(data);
    const [review, isOwn] = useReview(props, judgeClipGaps);
    return (
      <QuestionFrame clip={<Clip {...props} />} review={review} instruction={data.instruction}>
        <GapText {...props} keys={keys} count={keys.length} isRight={isClipGapRight} isOwn={isOwn} />
      </QuestionFrame>
    );
  },
  judge: judgeClipGaps,
  hasContent: (record) => clipGapsOf(record).length > 0,
};

/** Gaps of a text on a board. */
export const multipleTextInput: LessonQuestion<Texts> = {
  // Without a count the markers decide: two of them split the sentence into three pieces and give
  // two fields.
  Widget(props) {
    const { data } = props;
    const [review, isOwn] = useReview(props, judgeGaps);
    return (
      <QuestionFrame review={review}>
        <Board title={data.instruction}>
          <GapText {...props} keys={gapsOf(data)} isRight={isGapRight} isOwn={isOwn} />
        </Board>
      </QuestionFrame>
    );
  },
  judge: judgeGaps,
  hasContent: (record) => gapsOf(record).length > 0,
};
