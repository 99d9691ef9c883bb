/**
 * The home of lesson apps, content apps and video-lesson apps: themes, their lessons, and a report of what was done.
 * Games open in the activity player, videos in the video frame (`../player`).
 */
export { GameScreenSc } from './GameScreenSc';
