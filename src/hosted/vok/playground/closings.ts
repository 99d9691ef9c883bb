/*
 * A table, keyed by stage id, of the words and buttons that close a stage. It holds plain data: a
 * button carries a way and no handler, so whoever shows the popup must turn that way into an
 * action. Grammar and the result have no entry, so a lookup can give undefined and has to be
 * checked.
 */
import { LessonStage, type LessonStageId } from './stages';

/** Where a button of a closing popup leads. */
export type Way = 'next' | 'again' | 'leave';

interface ClosingButton {
  title: string;
  look: 'outlined' | 'green' | 'blue';
  way: Way;
}

/**
 * Without a description the popup has just its title and buttons, as before watching. Buttons
 * stand in the order of the list; where there are two, the outlined one comes first.
 */
export interface Closing {
  title: string;
  description?: string;
  buttons: ClosingButton[];
}

/** What a stage says at its end, before the pupil goes on. The grammar stage has a page of its own. */
export const closings: Partial<Record<LessonStageId, Closing>> = {
  [LessonStage.flashcards]: {
    title: 'Finish learning',
    description: "You've just finished learning new words. Do you want to review them?",
    buttons: [
      { title: 'Relearn', look: 'outlined', way: 'again' },
      { title: 'Review', look: 'green', way: 'next' },
    ],
  },
  [LessonStage.vocabulary]: {
    title: 'Finish reviewing',
    description: "You've just finished reviewing the new words. Continue to the Grammar lesson?",
    buttons: [
      { title: 'Close', look: 'outlined', way: 'leave' },
      { title: 'Grammar', look: 'green', way: 'next' },
    ],
  },
  [LessonStage.beforeWatching]: {
    title: "Let's start the video!",
    buttons: [{ title: 'Watch', look: 'blue', way: 'next' }],
  },
  [LessonStage.whileWatching]: {
    title: 'Finished the video',
    description: "You've watched the video. Ready to learn some natural English?",
    buttons: [{ title: 'Ready', look: 'blue', way: 'next' }],
  },
  [LessonStage.afterWatching]: {
    title: 'Finish after watching',
    description: 'Bạn đã hoàn thành phần học. Bạn muốn gửi kết quả ngay ?',
    buttons: [{ title: 'Continue to result', look: 'blue', way: 'next' }],
  },
};
