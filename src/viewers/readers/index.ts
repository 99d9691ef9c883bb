/** Viewers that play and read: class CDs, presentations and practice tests. */
export { CDRomScreenSc } from './cd';
export { FileSc, KetPracticeSc } from './web';
