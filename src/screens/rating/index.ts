/** The rating of apps: the count of their uses, and the screen that asks from the second one on. */
export { RatingApp } from './RatingApp';
