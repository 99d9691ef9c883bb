/*
 * Maps activity type numbers to the question objects that draw and judge them, with one table per
 * stage of a lesson. kindOf takes such a table and a record, and hands back the table's entry only
 * if that entry's hasContent accepts the record. Tables share entries: the same matching object
 * serves before and while watching, so a change to it shows in both stages.
 */
import { type ActivityRecord, ActivityType } from '@/hosted/questions';
import { chooseOption, chooseOptionImage } from './checked/ChooseOption';
import { chooseOptionPic } from './checked/ChooseOptionPic';
import { choosePic } from './checked/ChoosePic';
import { fillInBlank } from './checked/FillInBlank';
import { multipleChoice, multipleChoiceVideo } from './chosen/MultipleChoice';
import { singleChoice, singleChoice2, singleChoiceVideo } from './chosen/SingleChoice';
import { trueFalse, trueFalseAnswer, trueFalseBlue } from './chosen/TrueFalse';
import type { LessonQuestion } from './contract';
import { instructionCard } from './InstructionCard';
import { dragDropOrder } from './moved/DragDropOrder';
import { dragToBox } from './moved/DragToBox';
import { learnVocabMatching } from './moved/LearnVocabMatching';
import { matching } from './moved/Matching';
import { answerInput, writingInput } from './typed/FreeWriting';
import { fillInInput, multipleTextInput } from './typed/gapQuestions';
import { lookAndWriteWords } from './typed/LookAndWriteWords';

/** By the number of their kind. What a stage doesn't list is shown with its instruction alone. */
export type Kinds = Partial<Record<number, LessonQuestion>>;

/** None for a question that can only be passed over, such as one with broken content. */
export function kindOf(kinds: Kinds, question: ActivityRecord): LessonQuestion | undefined {
  // Undefined for a number that the table lacks, hence the optional call of hasContent below.
  const kind = kinds[question.activityType];
  // hasContent reads into the record's content, which may be malformed. A throw there counts as no
  // content, so the caller gets undefined and not an exception.
  try {
    return kind?.hasContent(question) ? kind : undefined;
  } catch {
    return undefined;
  }
}

export const vocabularyKinds: Kinds = {
  [ActivityType.CHOOSE_OPTION_ID]: chooseOption,
  [ActivityType.CHOOSE_PIC_ID]: choosePic,
  [ActivityType.LEARN_VOCAB_MATCHING]: learnVocabMatching,
  [ActivityType.CHOOSE_OPTION_PIC]: chooseOptionPic,
};

/**
 * Only chooseOption is shared with the vocabulary table; a matching of words, for instance, finds
 * no kind here.
 */
export const grammarKinds: Kinds = {
  [ActivityType.CHOOSE_OPTION_ID]: chooseOption,
  [ActivityType.FILL_IN_BLANK]: fillInBlank,
  [ActivityType.CHOOSE_OPTION_IMAGE]: chooseOptionImage,
};

export const beforeWatchingKinds: Kinds = {
  [ActivityType.INSTRUCTIONS_ID]: instructionCard,
  [ActivityType.MATCHING_ID]: matching,
  [ActivityType.MULTIPLE_CHOICE_ID]: multipleChoice,
  [ActivityType.DRAG_DROP_ORDER]: dragDropOrder,
  [ActivityType.DRAG_TO_BOX]: dragToBox,
};

/**
 * MATCHING_ID, MULTIPLE_CHOICE_ID and DRAG_DROP_ORDER are listed before watching too, but
 * DRAG_TO_BOX isn't: with this table kindOf gives undefined for it, however good its content is.
 */
export const whileWatchingKinds: Kinds = {
  [ActivityType.SINGLE_CHOICE_ID]: singleChoice,
  [ActivityType.SINGLE_CHOICE_ID_2]: singleChoice2,
  [ActivityType.ANSWER_INPUT_ID]: answerInput,
  [ActivityType.TRUE_FALSE_ANSWER_ID]: trueFalseAnswer,
  [ActivityType.TRUE_FALSE]: trueFalse,
  [ActivityType.TRUE_FALSE_BLUE]: trueFalseBlue,
  [ActivityType.MATCHING_ID]: matching,
  [ActivityType.MULTIPLE_CHOICE_ID]: multipleChoice,
  [ActivityType.DRAG_DROP_ORDER]: dragDropOrder,
  [ActivityType.LOOK_AND_WRITE_WORDS]: lookAndWriteWords,
  [ActivityType.MULTIPLE_TEXT_INPUT]: multipleTextInput,
  [ActivityType.SINGLE_CHOICE_VIDEO]: singleChoiceVideo,
  [ActivityType.MULTIPLE_CHOICE_VIDEO]: multipleChoiceVideo,
};

/**
 * A WRITING_INPUT_ID record passes kindOf whatever it holds, because writingInput's hasContent
 * returns true without looking.
 */
export const afterWatchingKinds: Kinds = {
  [ActivityType.WRITING_INPUT_ID]: writingInput,
  [ActivityType.FILL_IN_INPUT_ID]: fillInInput,
  [ActivityType.SINGLE_CHOICE_VIDEO]: singleChoiceVideo,
  [ActivityType.MULTIPLE_CHOICE_VIDEO]: multipleChoiceVideo,
};
