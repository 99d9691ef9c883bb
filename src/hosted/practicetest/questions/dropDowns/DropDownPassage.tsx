/*
 * Draws a running text with a button in each gap, and judges the chosen texts with judgeChoices.
 * The place of a gap in dropDownsOf is its slot for drawing, for opening the options and for
 * judging. A press only calls openDropDown; the chosen text comes back through the props.
 */
import { Fragment } from 'react';
import { Mark } from '@/hosted/questions';
import { QuestionInstruction, QuestionPage, ReadingPanel, shownAnswer, withBreaks } from '../blocks';
import type { TestQuestion } from '../contract';
import { dropDownsOf, judgeChoices } from '../dropDown';
import styles from './dropDowns.module.css';

/** A text with gaps such as "%1%". They belong to their options by their order; what has no gap follows at the end. */
export const dropDownPassage: TestQuestion<string> = {
  Widget(props) {
    const { data, isResultAnswerView, openDropDown } = props;
    const gaps = dropDownsOf(data);
    // "I %1% a %2%." gives "I ", " a " and ".": each piece stands before the gap with its index,
    // and the one after the last gap closes the text. If there are more gaps than markers, the
    // missing pieces are undefined and draw nothing, but their buttons still appear.
    const pieces = withBreaks(data.question).split(/%\d%/);
    return (
      <QuestionPage head={<QuestionInstruction instruction={data.instruction} />}>
        <ReadingPanel className={styles.passage}>
          {gaps.map((gap, slot) => {
            const { text, mark } = shownAnswer(props, slot, gap.answer);
            return (
              // biome-ignore lint/suspicious/noArrayIndexKey: gaps never move
              <Fragment key={slot}>
                {pieces[slot]}
                <button
                  type="button"
                  className={styles.gap}
                  aria-label={`Gap ${slot + 1}: ${text}${mark ? ` (${mark})` : ''}`}
                  aria-haspopup="dialog"
                  data-mark={mark}
                  disabled={isResultAnswerView}
                  onClick={() => openDropDown(slot)}
                >
                  {text}
                  <Mark kind={mark} at="corner" />
                </button>
              </Fragment>
            );
          })}
          {pieces[gaps.length]}
        </ReadingPanel>
      </QuestionPage>
    );
  },
  judge: judgeChoices,
};
