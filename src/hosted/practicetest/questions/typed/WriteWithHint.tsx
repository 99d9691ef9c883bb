/*
 * Shows a sentence and a hint, and takes the rewritten sentence in one text field. The item has a
 * single slot: its first entry gives the beginning for the hint and the key for the mark, and
 * `judgeRewritten` scores the same entry.
 */
import { endTyping } from '@/hosted/kit';
import { formatText, Mark, unaided } from '@/hosted/questions';
import { QuestionPage, shownAnswer } from '../blocks';
import type { TestQuestion } from '../contract';
import { FadingInstruction } from './FadingInstruction';
import { answersOf, judgeRewritten } from './judge';
import styles from './typed.module.css';
import { useTyping } from './typing';

const dots = '.........';
const hintOf = (start: string) => (start.includes('%s%') ? start.replace('%s%', dots) : start && `${start} ${dots}`);

/** A sentence is written anew, as the hint begins it. */
export const writeWithHint: TestQuestion<string> = {
  Widget(props) {
    const { data, setAnswer, isResultAnswerView } = props;
    // The defaults cover an item without entries: the hint is then empty and the key undefined,
    // and the page still draws.
    const [{ start = '', answer: key } = {}] = answersOf(data);
    const { text, mark } = shownAnswer(props, 0, key);
    useTyping();
    return (
      <QuestionPage>
        <FadingInstruction instruction={data.instruction} />
        <p className={styles.clue}>{formatText(data.question)}</p>
        <p className={styles.hint}>
          Hint: <span>{hintOf(start)}</span>
        </p>
        <div className={styles.paper} data-mark={mark}>
          <textarea
            aria-label="Your answer"
            {...unaided}
            enterKeyHint="done"
            value={text}
            readOnly={isResultAnswerView}
            onChange={({ target }) => setAnswer([target.value])}
            onKeyDown={endTyping}
          />
          <Mark kind={mark} at="corner" />
        </div>
      </QuestionPage>
    );
  },
  judge: judgeRewritten,
};
