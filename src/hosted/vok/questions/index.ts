export { hasGreyPicture } from './chosen/MultipleChoice';
export * from './kinds';
export { QuestionView } from './QuestionView';
export { useWalk } from './useWalk';
