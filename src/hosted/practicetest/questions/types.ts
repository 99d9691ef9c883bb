import type { TestQuestionItem } from '../records';
import { chooseAnswer, chooseAnswerPlain } from './chosen/ChooseAnswer';
import { questionGroup } from './chosen/QuestionGroup';
import { captcha, multiAnswerMultipleChoice } from './chosen/SeveralAnswers';
import { trueFalse } from './chosen/TrueFalse';
import type { Slots, TestQuestion } from './contract';
import { dropDownPassage } from './dropDowns/DropDownPassage';
import { pictureDropDown } from './dropDowns/PictureDropDown';
import { matching } from './moved/Matching';
import { orderWords } from './moved/OrderWords';
import { completeTable } from './typed/CompleteTable';
import { listenAndType } from './typed/ListenAndType';
import { listenFillGapsPicture, typeInGaps } from './typed/sentences';
import { writeWithHint } from './typed/WriteWithHint';

/** By the number that the server gives them: one row and one file each. */
// biome-ignore lint/suspicious/noExplicitAny: each type stores answers of its own kind
export const questionTypes: Partial<Record<number, TestQuestion<any>>> = {
  1: chooseAnswer,
  2: typeInGaps,
  3: listenAndType,
  4: chooseAnswerPlain,
  5: dropDownPassage,
  6: orderWords,
  7: writeWithHint,
  8: trueFalse,
  9: matching,
  10: listenFillGapsPicture,
  11: questionGroup,
  12: captcha,
  13: multiAnswerMultipleChoice,
  14: completeTable,
  15: pictureDropDown,
};

/** The scores of an item's slots. A question with broken content brings no points, and doesn't take the test away. */
export function scoresOf(item: TestQuestionItem, answer: Slots, wasShown: boolean): readonly number[] {
  try {
    return questionTypes[item.activityType]?.judge(item, answer, wasShown) ?? [];
  } catch {
    return [];
  }
}

export const isRight = (item: TestQuestionItem, scores: readonly number[]): boolean =>
  scores.reduce((sum, score) => sum + score, 0) === item.totalQuestion;

/** Whether the strip shows the slot as answered. */
export const isAnswered = (item: TestQuestionItem, answer: Slots, slot: number, wasShown: boolean): boolean =>
  (answer[slot] ?? '') !== '' || (questionTypes[item.activityType]?.seemsAnswered?.(item, slot, wasShown) ?? false);
