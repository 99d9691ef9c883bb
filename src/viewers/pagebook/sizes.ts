import { stage } from '@/platform';

/** Height to width of a single page; width to height of a spread. */
export const ratioBook = 1.4281282316442605;
/** Height to width of the lying pages of template books. */
export const ratioBookBelina = 0.7663656884875847;

/** The box that menus, thumbnails and spreads are measured by, in stage units. */
export function bookBox({ long, short } = stage): { bookW: number; bookH: number } {
  const fitsHeight = long / short >= ratioBook;
  const bookW = 0.9 * (fitsHeight ? (400 * short * ratioBook) / 360 : long);
  return { bookW, bookH: bookW / ratioBook };
}

/** The round buttons that lie above everything. */
export const menuButtonSize = ({ long, short } = stage): number =>
  (0.125 * (long - bookBox({ long, short }).bookW) * short) / 360 + 15;
