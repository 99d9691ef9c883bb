/*
 * Draws a switch for each statement, and judges them one by one. A slot is null until its switch
 * is first pressed, then true or false; null and false look the same but are judged differently.
 * With a recording, the sound bar takes the place of the reading panel.
 */
import { Check, X } from 'lucide-react';
import { TrueFalseItem } from '@/hosted/questions';
import { QuestionInstruction, QuestionPage, ReadingPanel, SoundBar, withBreaks } from '../blocks';
import { changeSlot, type TestQuestion } from '../contract';
import { judgeStatements, optionsOf } from './judge';

/** Statements about what was read or heard. */
export const trueFalse: TestQuestion<boolean> = {
  // The first press turns null into true, the second gives false, and null never comes back. In a
  // review of the key all switches show the right position and count as correct; the pupil's own
  // are coloured by their scores.
  Widget(props) {
    const { data, answer, setAnswer, scores, isResultAnswerView, isViewYourAnswer } = props;
    const isHeard = Boolean(data.audioInstruction);
    return (
      <QuestionPage
        head={
          <>
            <QuestionInstruction instruction={data.instruction} />
            {!isHeard && <ReadingPanel>{withBreaks(data.questionInstruction)}</ReadingPanel>}
          </>
        }
        sound={isHeard && <SoundBar {...props} />}
      >
        {optionsOf(data).map(({ text, isCorrect }, slot) => (
          <TrueFalseItem
            // biome-ignore lint/suspicious/noArrayIndexKey: statements never move
            key={slot}
            text={text}
            isActive={isViewYourAnswer ? answer[slot] === true : isCorrect}
            isCorrect={isResultAnswerView ? !isViewYourAnswer || scores[slot] === 1 : undefined}
            isDisabled={isResultAnswerView}
            onPress={() => setAnswer(changeSlot(answer, slot, !answer[slot]))}
            ActiveComponent={isHeard ? <Check aria-label="True" strokeWidth={3} size={16} /> : undefined}
            InactiveComponent={isHeard ? <X aria-label="False" strokeWidth={3} size={16} /> : undefined}
          />
        ))}
      </QuestionPage>
    );
  },
  judge: judgeStatements,
  // An untouched switch already reads as false, so no slot is ever open. Whether it earns anything
  // is up to judgeStatements, which also asks if the item was shown.
  seemsAnswered: () => true,
};
