export * from './kinds';
export { QuestionView } from './QuestionView';
export { useWalk } from './useWalk';
