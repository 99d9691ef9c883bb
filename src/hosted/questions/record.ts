/** Kinds of questions, by the number that the server gives them. Two share a number: which of them is meant depends on the stage. */
export const ActivityType = {
  WRITING_INPUT_ID: 0,
  CHOOSE_OPTION_ID: 1,
  SINGLE_CHOICE_ID: 1,
  ANSWER_INPUT_ID: 2,
  TRUE_FALSE_ANSWER_ID: 8,
  MATCHING_ID: 9,
  MULTIPLE_CHOICE_ID: 13,
  CHOOSE_PIC_ID: 16,
  LEARN_VOCAB_MATCHING: 17,
  CHOOSE_OPTION_PIC: 18,
  INSTRUCTIONS_ID: 19,
  FILL_IN_INPUT_ID: 20,
  LOOK_AND_WRITE_WORDS: 23,
  DRAG_DROP_ORDER: 24,
  TRUE_FALSE_BLUE: 26,
  DRAG_TO_BOX: 27,
  SINGLE_CHOICE_VIDEO: 28,
  MULTIPLE_CHOICE_VIDEO: 29,
  FILL_IN_BLANK: 30,
  CHOOSE_OPTION_IMAGE: 31,
  TRUE_FALSE: 32,
  SINGLE_CHOICE_ID_2: 33,
  MULTIPLE_TEXT_INPUT: 34,
} as const;

/** One question as the server sends it. The shape of its answers depends on its kind. */
export interface ActivityRecord<Answers = unknown> {
  activityType: number;
  instruction?: string;
  /** Addresses of files. */
  imageInstruction?: string;
  audioInstruction?: string;
  videoInstruction?: string;
  /** Said once more, before the film is watched. */
  highLightInstruction?: string;
  /** What a right answer is worth; -1 where nothing is graded. */
  totalPoint?: number;
  /** Only the first element counts. */
  listContent?: { question?: string; answers?: Answers }[];
}

/** One of several texts to choose from. */
export interface Option {
  text: string;
  isCorrect: boolean;
}

/** Seconds of a film, with what is asked about them. */
export interface Clip<Content> {
  startTime?: number;
  endTime?: number;
  content: Content[];
}

export const answersOf = <Answers>(record: ActivityRecord): Answers | undefined =>
  record.listContent?.[0]?.answers as Answers | undefined;
