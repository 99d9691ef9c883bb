import { activity, pictureGame } from './activity.mjs';
import { draggedPiece, flashcard, litLines } from './course.mjs';
import { inserts, reads } from './database.mjs';
import { english, example, headWord, vietnamese } from './dictionary.mjs';
import { feed } from './feed.mjs';
import { hostedApp, movingScreens } from './hosted.mjs';
import { library } from './library.mjs';
import { firstChoice, firstThemes } from './newDevice.mjs';
import { firstOpening, firstScript, nextOpening, slowOpening } from './opening.mjs';
import { pageTurn } from './pages.mjs';
import { eraser, marker, pen } from './pen.mjs';
import { litWords } from './reading.mjs';
import { openingLibrary } from './tabs.mjs';
import { wordTile } from './tests.mjs';
import { wordSearch } from './wordSearch.mjs';
import { oldGame, oldLibrary, oldNotices } from './years.mjs';

/**
 * What `npm run bench` prints. `measure` answers the value and, where there is some, the same work beside it without the app.
 * `limit` is the `most` it may be, or how many `times` or how much `more` than what stands beside it. What has to run inside a page goes into `engine.ts`.
 */
export const rows = [
  firstScript,
  firstOpening,
  nextOpening,
  slowOpening,
  firstChoice,
  firstThemes,
  openingLibrary,
  inserts,
  reads,
  pen,
  marker,
  eraser,
  library,
  activity,
  pictureGame,
  hostedApp,
  movingScreens,
  pageTurn,
  litWords,
  litLines,
  flashcard,
  draggedPiece,
  wordTile,
  wordSearch,
  english,
  vietnamese,
  headWord,
  example,
  feed,
  oldLibrary,
  oldNotices,
  oldGame,
];
