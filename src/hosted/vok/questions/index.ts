export type { LessonQuestion, LessonQuestionProps, VideoHandle } from './contract';
export * from './kinds';
