/** The steps of a lesson, in their order. */
export const LessonStage = {
  flashcards: 0,
  vocabulary: 1,
  grammar: 2,
  beforeWatching: 3,
  whileWatching: 4,
  afterWatching: 5,
  result: 6,
} as const;

export type LessonStageId = (typeof LessonStage)[keyof typeof LessonStage];
