/*
 * Draws questions where several answers may be ticked, once with an optional picture and once with
 * a clip. Both widgets take their ticks from useFirstAnswer, let the same list of rows draw them,
 * and send a whole new array to setAnswer at a press. They differ in the judge and in the rule
 * that turns a tick into the state of its box.
 */
import { LoadingImage } from '@/hosted/kit';
import { type ActivityRecord, ActivityType, initNullArray, type Option } from '@/hosted/questions';
import { Clip } from '../Clip';
import type { LessonQuestion, LessonQuestionProps } from '../contract';
import { clipOptionsOf, judgeClipTicks, judgeTicks, type Ticks, ticksOf } from '../judge';
import { QuestionFrame, useReview } from '../QuestionFrame';
import { useFirstAnswer } from '../useFirstAnswer';
import { type CheckBoxState, ChoiceRow } from './ChoiceRow';
import styles from './MultipleChoice.module.css';

/**
 * Copies the ticks with one turned over: [true, false] with index 1 gives [true, true]. The array
 * handed in stays as it is, and an index beyond its end changes nothing.
 */
const flip = (ticks: Ticks, index: number): Ticks => ticks.map((isTicked, each) => (each === index ? !isTicked : isTicked));

interface ChoicesProps extends Pick<LessonQuestionProps<Ticks>, 'setAnswer' | 'isResultAnswerView'> {
  options: readonly Option[];
  ticks: Ticks;
  stateOf(isTicked: boolean | undefined, isCorrect: boolean): CheckBoxState;
}

/**
 * A tick belongs to the option with the same index, so both lists must keep one order. The text is
 * the key of its row and has to be unique within a question.
 */
const Choices = ({ options, ticks, stateOf, setAnswer, isResultAnswerView }: ChoicesProps) =>
  options.map(({ text, isCorrect }, index) => (
    <ChoiceRow
      key={text}
      text={text}
      state={stateOf(ticks[index], isCorrect)}
      isDisabled={isResultAnswerView}
      onPress={() => setAnswer(flip(ticks, index))}
    />
  ));

/** It gets its colours once the pupil has answered. */
export const hasGreyPicture = (record: ActivityRecord): boolean =>
  record.activityType === ActivityType.MULTIPLE_CHOICE_ID && Boolean(record.imageInstruction && ticksOf(record)?.isColor);

/** Every right answer is ticked. The picture may get its colours only with the highlighted instruction. */
function Choice(props: LessonQuestionProps<Ticks>) {
  const { data, isResultAnswerView, activityState } = props;
  const { content: options = [], isColor } = ticksOf(data) ?? {};
  const ticks = useFirstAnswer<Ticks>(props, initNullArray(options, false));
  const [review, isOwn] = useReview(props, judgeTicks);

  // While the pupil answers, only ticks show. Afterwards, with a wrong option ticked and a right
  // one missed, his own answer shows 'wrong' and an empty box; the other view shows an empty box
  // and 'right'.
  const stateOf = (isTicked: boolean | undefined, isCorrect: boolean): CheckBoxState => {
    if (!isResultAnswerView) return isTicked ? 'ticked' : undefined;
    // An ungraded question has no wrong ticks, just as judgeTicks calls every answer to it
    // correct. This stands before the test of isOwn, so the ticks stay the same in either view.
    if (data.totalPoint === -1) return isTicked ? 'right' : undefined;
    if (!isOwn) return isCorrect ? 'right' : undefined;
    return isTicked ? (isCorrect ? 'right' : 'wrong') : undefined;
  };
  return (
    <QuestionFrame review={review} instruction={data.instruction}>
      {data.imageInstruction && (
        <div className={styles.picture} data-grey={(isColor && activityState === 0) || undefined}>
          <LoadingImage address={data.imageInstruction} resizeMode="contain" />
        </div>
      )}
      <Choices {...props} options={options} ticks={ticks} stateOf={stateOf} />
    </QuestionFrame>
  );
}

/** The same about a clip. Here a wrong tick stays in sight beside the right answers, and ungraded questions are judged too. */
function ClipChoice(props: LessonQuestionProps<Ticks>) {
  const { data, isResultAnswerView } = props;
  const options = clipOptionsOf(data);
  const ticks = useFirstAnswer<Ticks>(props, initNullArray(options, false));
  const [review, isOwn] = useReview(props, judgeClipTicks);

  // With a wrong option ticked and a right one missed, his own answer shows 'wrong' and an empty
  // box, the other view 'wrong' and 'right'. There is no exception for a totalPoint of -1, which
  // matches judgeClipTicks.
  const stateOf = (isTicked: boolean | undefined, isCorrect: boolean): CheckBoxState => {
    if (!isResultAnswerView) return isTicked ? 'ticked' : undefined;
    if (isCorrect && (isTicked || !isOwn)) return 'right';
    return isTicked ? 'wrong' : undefined;
  };
  return (
    <QuestionFrame clip={<Clip {...props} />} review={review} instruction={data.instruction}>
      <Choices {...props} options={options} ticks={ticks} stateOf={stateOf} />
    </QuestionFrame>
  );
}

export const multipleChoice: LessonQuestion<Ticks> = {
  Widget: Choice,
  judge: judgeTicks,
  hasContent: (record) => Boolean(ticksOf(record)?.content?.length),
};

export const multipleChoiceVideo: LessonQuestion<Ticks> = {
  Widget: ClipChoice,
  judge: judgeClipTicks,
  hasContent: (record) => clipOptionsOf(record).length > 0,
};
