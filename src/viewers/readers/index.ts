/** Viewers that play and read: read-along books, class CDs, check-ups of books, presentations and practice tests. */
export { BookSc } from './book';
export { CDRomScreenSc } from './cd';
export { CheckupSc } from './checkup';
export { FileSc, KetPracticeSc } from './web';
