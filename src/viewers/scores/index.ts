/** What viewers do with a user's work: stars, stored results, visits, and the progress of the app in the library. */
export { refreshHomework } from './refreshHomework';
export { addResult, readScore } from './rules';
export { SaveScore } from './SaveScore';
export { showRating } from './showRating';
export { storeResult } from './storeResult';
export { UpdateReduxProcessApp } from './UpdateReduxProcessApp';
export { neverAskAgain, type Rating, reportSoon, saveRating } from './usageLog';
