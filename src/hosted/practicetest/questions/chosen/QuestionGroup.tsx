/*
 * Draws a list of sub-questions under one shared head, with a sound bar if the item has a
 * recording. A sub-question's place in questionsOf is also its slot in the answer, and judgeGroup
 * looks options up by that same place, so the order must not change between drawing and judging.
 */
import { AnswerList, QuestionInstruction, QuestionPage, ScrollableReading, SoundBar } from '../blocks';
import { changeSlot, type TestQuestion } from '../contract';
import styles from './chosen.module.css';
import { judgeGroup, questionsOf } from './judge';

/** Several questions about one passage or recording. */
export const questionGroup: TestQuestion<number> = {
  // Picking option 1 in the second of two untouched questions turns [null, null] into [null, 1].
  // changeSlot only maps over slots that exist, so the answer needs one for each sub-question.
  Widget(props) {
    const { data, answer, setAnswer } = props;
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
        {questionsOf(data).map(({ id, question = '', answers = [] }, slot) => (
          <section key={id} className={styles.sub}>
            <p>{question.replaceAll('%s%', ' _____ ')}</p>
            <AnswerList
              {...props}
              isBoxed
              options={answers}
              picked={answer[slot] ?? null}
              onPick={(option) => setAnswer(changeSlot(answer, slot, option))}
            />
          </section>
        ))}
      </QuestionPage>
    );
  },
  judge: judgeGroup,
};
