import { formatText } from '@/hosted/questions';
import { QuestionInstruction, QuestionPage, shownAnswer } from '../blocks';
import type { TestQuestion } from '../contract';
import { answersOf, judgeRewritten } from './judge';
import { KeyboardRoom } from './KeyboardRoom';
import styles from './typed.module.css';

const dots = '.........';
const hintOf = (start: string) => (start.includes('%s%') ? start.replace('%s%', dots) : start && `${start} ${dots}`);

/** A sentence is written anew, as the hint begins it. */
export const writeWithHint: TestQuestion<string> = {
  Widget(props) {
    const { data, setAnswer, isResultAnswerView } = props;
    const [{ start = '', answer: key } = {}] = answersOf(data);
    const { text, verdict } = shownAnswer(props, 0, key);
    return (
      <QuestionPage>
        <QuestionInstruction instruction={data.instruction} />
        <p className={styles.clue}>{formatText(data.question)}</p>
        <p className={styles.hint}>
          Hint: <span>{hintOf(start)}</span>
        </p>
        <textarea
          className={styles.paper}
          aria-label="Your answer"
          autoCapitalize="none"
          autoComplete="off"
          spellCheck={false}
          value={text}
          readOnly={isResultAnswerView}
          data-verdict={verdict}
          onChange={({ target }) => setAnswer([target.value])}
        />
        <KeyboardRoom />
      </QuestionPage>
    );
  },
  judge: judgeRewritten,
};
