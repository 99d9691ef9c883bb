/** Lesson apps, content apps and video-lesson apps: their home, and the player of their activities. */
export { GameScreenSc } from './home';
export { ContentSc, VideoLessonFrame } from './player';
