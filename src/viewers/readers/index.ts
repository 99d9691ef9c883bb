/** Viewers that play and read: class CDs, check-ups of books, presentations and practice tests. */
export { CDRomScreenSc } from './cd';
export { CheckupSc } from './checkup';
export { FileSc, KetPracticeSc } from './web';
