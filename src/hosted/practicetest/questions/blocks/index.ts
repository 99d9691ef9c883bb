/** What the questions of practice tests are put together from. */
export { AnswerList, markOf } from './AnswerChoice';
export { QuestionPage } from './QuestionPage';
export { QuestionPicture } from './QuestionPicture';
export { ReadingPanel, ScrollableReading } from './ScrollableReading';
export { SoundBar } from './SoundBar';
export { shownAnswer } from './shownAnswer';
export { QuestionDescription, QuestionInstruction, withBreaks } from './texts';
export { ZoomablePicture } from './ZoomablePicture';
