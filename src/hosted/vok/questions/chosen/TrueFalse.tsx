/*
 * Draws statements to be judged true or false, either with a switch each or as a table with two
 * columns. The switches answer with one boolean per statement, the table with one column number
 * per row, and each has its own judge. In both, a press sends a new array with one entry changed,
 * and isOwn decides whether the pupil's answer or the right one is drawn.
 */
import { Star } from 'lucide-react';
import { initNullArray, TrueFalseItem } from '@/hosted/questions';
import { ScaleButton } from '@/widgets';
import type { LessonQuestion, LessonQuestionProps } from '../contract';
import { judgeColumns, judgeStatements, optionsOf, placedOf } from '../judge';
import { QuestionFrame, useReview } from '../QuestionFrame';
import { useFirstAnswer } from '../useFirstAnswer';
import styles from './TrueFalse.module.css';

/** Statements with a switch each. All begin as false. */
function Switches(props: LessonQuestionProps<readonly boolean[]>) {
  const { data, setAnswer, isResultAnswerView } = props;
  const statements = optionsOf(data);
  // Leaving every switch at false can be the right answer, but judgeStatements rejects undefined.
  // The first answer therefore has to be a real array, not just a default for drawing.
  const answers = useFirstAnswer<readonly boolean[]>(props, initNullArray(statements, false));
  // A statement has no verdict while the pupil answers. Afterwards his own switches are compared
  // one by one, and in the other view each statement counts as correct.
  const [review, isOwn] = useReview(props, judgeStatements);
  return (
    <QuestionFrame review={review} instruction={data.instruction}>
      {statements.map(({ text, isCorrect }, index) => (
        <TrueFalseItem
          key={text}
          text={text}
          isActive={isOwn ? answers[index] : isCorrect}
          isDisabled={isResultAnswerView}
          isCorrect={isResultAnswerView ? !isOwn || answers[index] === isCorrect : undefined}
          onPress={() => setAnswer(answers.map((isTrue, each) => (each === index ? !isTrue : isTrue)))}
        />
      ))}
    </QuestionFrame>
  );
}

export const trueFalseAnswer: LessonQuestion<readonly boolean[]> = {
  Widget: Switches,
  judge: judgeStatements,
  hasContent: (record) => optionsOf(record).length > 0,
};

type TableProps = LessonQuestionProps<readonly number[]> & {
  /** Colours of the columns. */
  look: 'green and red' | 'blue';
};

/** Each statement gets a star in one of two columns. */
function Table({ look, ...props }: TableProps) {
  // The answer is read directly here, without useFirstAnswer: a table nobody touched stays
  // undefined, and judgeColumns takes that as a list without stars.
  const { data, answer, setAnswer, isResultAnswerView } = props;
  const { content: statements = [], label = [] } = placedOf(data) ?? {};
  const [review, isOwn] = useReview(props, judgeColumns);
  // -1 is a row without a star. With two empty rows, a press on the second column of the first row
  // turns [-1, -1] into [1, -1].
  const own = answer ?? initNullArray(statements, -1);
  // A position is a column number from 0, so it can be compared with a star's column just like the
  // pupil's answer.
  const shown = isOwn ? own : statements.map(({ position }) => position);
  return (
    <QuestionFrame review={review} instruction={data.instruction}>
      <table className={styles.table} data-look={look}>
        <thead>
          <tr>
            <td />
            <th scope="col" className={styles.heading}>
              {label[0]}
            </th>
            <th scope="col" className={styles.heading}>
              {label[1]}
            </th>
          </tr>
        </thead>
        <tbody>
          {statements.map(({ text }, index) => (
            <tr key={text}>
              <th scope="row" className={styles.row}>
                <span>{text}</span>
              </th>
              {[0, 1].map((column) => (
                <td key={column} className={styles.choice}>
                  <ScaleButton
                    className={styles.star}
                    aria-label={label[column]}
                    aria-pressed={shown[index] === column}
                    disabled={isResultAnswerView}
                    onPress={() => {
                      // A star can be moved to the other column but not taken away: pressing it
                      // again sends nothing. The change starts from his own answer, not from what
                      // is shown.
                      if (own[index] !== column) setAnswer(own.map((each, row) => (row === index ? column : each)));
                    }}
                  >
                    <Star />
                  </ScaleButton>
                </td>
              ))}
            </tr>
          ))}
        </tbody>
      </table>
    </QuestionFrame>
  );
}

/**
 * Both tables share these rules and differ only in the colours of their columns.
 */
const table = {
  judge: judgeColumns,
  hasContent: (record: LessonQuestionProps['data']) => Boolean(placedOf(record)?.content?.length),
};

export const trueFalse: LessonQuestion<readonly number[]> = {
  ...table,
  Widget: (props) => <Table {...props} look="green and red" />,
};

export const trueFalseBlue: LessonQuestion<readonly number[]> = {
  ...table,
  Widget: (props) => <Table {...props} look="blue" />,
};
