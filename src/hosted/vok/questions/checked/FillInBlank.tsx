/*
 * Asks for the missing words of a sentence, typed into a gap in its middle. The draft is local
 * until "Check" judges it, locks the field and hands it to the parent. A wrong answer brings the
 * sentence a second time with the key in the gap, and CheckedQuestion reads that one aloud a frame
 * later.
 */
import { type ReactNode, useState } from 'react';
import { KeyboardHelper } from '@/hosted/kit';
import { formatText, Mark, unaided } from '@/hosted/questions';
import type { LessonQuestion, LessonQuestionProps } from '../contract';
import { blankOf, judgeBlank } from '../judge';
import { spaceBefore } from '../typed/GapText';
import { CheckedQuestion } from './CheckedQuestion';
import styles from './FillInBlank.module.css';

function Widget(props: LessonQuestionProps<string>) {
  const { data, answer, setAnswer } = props;
  const [text, setText] = useState(answer ?? '');
  // Doubles as the checked flag: undefined means still open for typing.
  const [mark, setMark] = useState<'right' | 'wrong'>();
  // 'I %s home' gives 'I ' and ' home'. Without a %s the gap stands at the end; text after a
  // second %s is dropped.
  const [first = '', second = ''] = (data.listContent?.[0]?.question ?? '').split('%s');
  const { answer: key = '', start } = blankOf(data) ?? {};

  const around = (gap: ReactNode) => (
    <>
      {formatText(first, null, true)}
      {gap}
      {spaceBefore(second)}
      {formatText(second, null, true)}
    </>
  );
  const check = () => {
    const { isCorrect } = judgeBlank(data, text);
    KeyboardHelper.dismiss();
    setMark(isCorrect ? 'right' : 'wrong');
    setAnswer(text);
    return isCorrect;
  };
  // No cover lies over the page and swipes stay off, so the pupil goes on with the bar's buttons.
  return (
    <CheckedQuestion {...props} cover="none" isChecked={mark !== undefined} check={check}>
      <div className={styles.card}>
        <p className={styles.banner}>{start}</p>
        <p className={styles.sentence}>
          {around(
            <span className={styles.gap} data-mark={mark}>
              <input
                aria-label="Missing words"
                {...unaided}
                value={text}
                readOnly={mark !== undefined}
                style={{ width: `max(${text ? 40 : 80}px, ${text.length + 1}ch)` }}
                onChange={({ target }) => setText(target.value)}
              />
              <Mark kind={mark} at="corner" />
            </span>,
          )}
        </p>
        {mark === 'wrong' && (
          <p className={styles.corrected} data-sentence>
            {around(<b>{key}</b>)}
          </p>
        )}
      </div>
    </CheckedQuestion>
  );
}

/** The missing words of a sentence are typed. */
export const fillInBlank: LessonQuestion<string> = {
  Widget,
  judge: judgeBlank,
  // Only a missing key rules a record out; an empty one passes.
  hasContent: (record) => blankOf(record)?.answer !== undefined,
};
