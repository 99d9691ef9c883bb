/*
 * Draws questions with one answer to choose, in three forms: plain, on a board, and with a clip. A
 * form says where the options are found in the record and what surrounds them. The widget, the
 * judge and the content check of a kind all get the same form, so the number of the chosen option
 * means the same to each of them.
 */
import type { Option } from '@/hosted/questions';
import { Clip } from '../Clip';
import { OptionButton } from '../checked/OptionButton';
import type { LessonQuestion, LessonQuestionProps } from '../contract';
import { clipOptionsOf, judgePick, optionsOf } from '../judge';
import { QuestionFrame, useReview } from '../QuestionFrame';
import { useFirstAnswer } from '../useFirstAnswer';
import { Board } from './Board';
import styles from './SingleChoice.module.css';

interface Form {
  options(record: LessonQuestionProps['data']): readonly Option[];
  hasClip?: boolean;
  /** The options stand on a board, below a card with the question. */
  hasBoard?: boolean;
}

/** One of several answers is chosen. Whether it is right is told later. */
function Question({ form, ...props }: LessonQuestionProps<number> & { form: Form }) {
  const { data, setAnswer, isResultAnswerView } = props;
  const options = form.options(data);
  // No option has the number -1, so none is lit at first, and judgePick finds nothing there and
  // calls it wrong.
  const pick = useFirstAnswer(props, -1);
  const [review, isOwn] = useReview(props, judgeBy(form));
  // His own answer lights the option he chose, the other view the right ones. The buttons are not
  // told that the question was checked, so they draw no marks. They are not disabled either, which
  // is why the press itself tests isResultAnswerView.
  const list = (
    <div className={styles.options}>
      {options.map(({ text, isCorrect }, index) => (
        <OptionButton
          key={text}
          title={text}
          isSelected={isOwn ? index === pick : isCorrect}
          onPress={() => !isResultAnswerView && setAnswer(index)}
        />
      ))}
    </div>
  );
  return (
    <QuestionFrame clip={form.hasClip && <Clip {...props} />} review={review} instruction={form.hasBoard ? '' : data.instruction}>
      {form.hasBoard ? <Board title={data.instruction}>{list}</Board> : list}
    </QuestionFrame>
  );
}

/**
 * Question may use this although it stands further up, because it runs only when drawn. rulesOf is
 * called while the module loads, so this and the forms must be defined before the exports.
 */
const judgeBy =
  ({ options }: Form): LessonQuestion<number>['judge'] =>
  (record, pick) =>
    judgePick(record, options(record), pick);

const rulesOf = (form: Form) => ({
  judge: judgeBy(form),
  hasContent: (record: LessonQuestionProps['data']) => form.options(record).length > 0,
});

const plain: Form = { options: optionsOf };
const onBoard: Form = { options: optionsOf, hasBoard: true };
const withClip: Form = { options: clipOptionsOf, hasClip: true };

export const singleChoice: LessonQuestion<number> = {
  ...rulesOf(plain),
  Widget: (props) => <Question {...props} form={plain} />,
};

export const singleChoice2: LessonQuestion<number> = {
  ...rulesOf(onBoard),
  Widget: (props) => <Question {...props} form={onBoard} />,
};

export const singleChoiceVideo: LessonQuestion<number> = {
  ...rulesOf(withClip),
  Widget: (props) => <Question {...props} form={withClip} />,
};
