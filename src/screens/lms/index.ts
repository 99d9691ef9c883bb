/** The online course: a class with its posts, its homework and a pupil's report. */
export { LMSScreen } from './LMSScreen';
export { LmsOnlineCourseScreen } from './LmsOnlineCourseScreen';
