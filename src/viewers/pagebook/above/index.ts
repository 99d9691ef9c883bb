/** What opens above the pages of a book: answers, sounds, and web pages. */
export { AnswerKeyPopup } from './AnswerKeyPopup';
export { AudioPopup } from './AudioPopup';
export { ReviewGameComponent } from './ReviewGameComponent';
