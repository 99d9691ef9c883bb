export type { LessonQuestion, LessonQuestionProps, VideoHandle } from './contract';
export * from './kinds';
export { QuestionView } from './QuestionView';
export { useWalk } from './useWalk';
