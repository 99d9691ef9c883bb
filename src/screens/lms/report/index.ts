/** A pupil's week, homework and place in the class. */
export { Report } from './Report';
