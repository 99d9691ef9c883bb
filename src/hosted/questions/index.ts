/** What the questions of courses and practice tests share. */
export { byCount, byPoints, type QuestionKind, type QuestionProps, type Verdict } from './contract';
export { formatText } from './formatText';
export { initNullArray } from './lists';
export { type ActivityRecord, ActivityType, answersOf, type Clip, type Option } from './record';
export { checkIsAnswerCorrect, isTyped } from './typedAnswer';
