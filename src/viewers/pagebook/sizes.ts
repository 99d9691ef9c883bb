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

export interface PageBox {
  /** Of one page. */
  width: number;
  height: number;
  /** The drawing layer over what is shown. */
  pen: { width: number; height: number };
}

/** The room of the pages, in stage units. `tall` is the height that upright screens have. */
export function pageBox(kind: 'spread' | 'single' | 'template', tall: number, { long, short } = stage): PageBox {
  if (kind === 'template') {
    const page = { width: short / ratioBookBelina, height: short };
    return { ...page, pen: page };
  }
  if (kind === 'single') {
    const height = Math.min(short * ratioBook, tall);
    const page = { width: height / ratioBook, height };
    return { ...page, pen: { width: short, height } };
  }
  const { bookH } = bookBox({ long, short });
  const pen = { width: (2056 * bookH) / 1411 - (0.3 * 40 * long) / 640, height: short };
  return { width: (0.99 * bookH * ratioBook) / 2, height: bookH, pen };
}
