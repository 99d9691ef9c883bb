/*
 * Draws a list of statements, each with a button that opens its own options, below whatever
 * picture, passage or recording the item brings. The index of a statement is its slot throughout:
 * for the shown answer, the options and the score from judgeChoices. Choosing happens outside,
 * through openDropDown.
 */
import { ChevronDown } from 'lucide-react';
import { formatText, keyText, Mark } from '@/hosted/questions';
import { QuestionInstruction, QuestionPage, ReadingPanel, SoundBar, shownAnswer, withBreaks, ZoomablePicture } from '../blocks';
import type { TestQuestion } from '../contract';
import { dropDownsOf, judgeChoices, optionsOf } from '../dropDown';
import styles from './dropDowns.module.css';

/** Statements about a picture, a passage or a recording, each with options of its own. */
export const pictureDropDown: TestQuestion<string> = {
  Widget(props) {
    const { data, isResultAnswerView, openDropDown } = props;
    // The picture needs no condition here, unlike the sound and the passage: ZoomablePicture draws
    // nothing without an address.
    return (
      <QuestionPage
        head={<QuestionInstruction instruction={data.instruction} />}
        sound={data.audioInstruction && <SoundBar {...props} />}
      >
        <ZoomablePicture {...props} address={data.imageInstruction} />
        {data.questionInstruction && <ReadingPanel>{formatText(withBreaks(data.questionInstruction))}</ReadingPanel>}
        <ul className={styles.statements}>
          {dropDownsOf(data).map((statement, slot) => {
            // The key goes through keyText as it does in judgeChoices, so a review shows the key
            // in the form that was compared. The place of the text among the options counts from
            // 1: with "a/b/c", "b" has place 2, and a text that is not in the list has 0.
            const { text, mark } = shownAnswer(props, slot, keyText(statement.answer));
            return (
              // biome-ignore lint/suspicious/noArrayIndexKey: statements never move
              <li key={slot} data-mark={mark}>
                <Mark kind={mark} at="line" />
                <span>{statement.text}</span>
                <button
                  type="button"
                  aria-label={`Answer ${slot + 1}: ${text}`}
                  aria-haspopup="dialog"
                  data-place={optionsOf(data, slot).indexOf(text) + 1}
                  disabled={isResultAnswerView}
                  onClick={() => openDropDown(slot)}
                >
                  <span>{text || <ChevronDown />}</span>
                </button>
              </li>
            );
          })}
        </ul>
      </QuestionPage>
    );
  },
  judge: judgeChoices,
};
