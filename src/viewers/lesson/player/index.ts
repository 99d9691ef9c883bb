/** Plays what lesson apps hold: activities that are pages of their own, and videos. */
export { ContentSc } from './ContentSc';
export { VideoLessonFrame } from './VideoLessonFrame';
