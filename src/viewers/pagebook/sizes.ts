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
  /** All that is zoomed: the pages, and the book behind them. */
  frame: { width: number; height: number };
  /** The drawing layer over what is shown. Stored drawings count on its size, so smaller pages have it drawn smaller, by `fit`. */
  pen: { width: number; height: number };
  fit: number;
}

/** The room of the pages, in stage units. `tall` is the height that upright screens have. */
export function pageBox(kind: 'spread' | 'single' | 'template', tall: number, { long, short } = stage): PageBox {
  if (kind === 'template') {
    const page = { width: short / ratioBookBelina, height: short };
    return { ...page, frame: page, pen: page, fit: 1 };
  }
  if (kind === 'single') {
    const full = Math.min(short * ratioBook, long);
    const height = Math.min(full, tall);
    const page = { width: height / ratioBook, height };
    return { ...page, frame: page, pen: { width: short, height: full }, fit: height / full };
  }
  const { bookH } = bookBox({ long, short });
  const pen = { width: (2056 * bookH) / 1411 - (0.3 * 40 * long) / 640, height: short };
  const width = (0.99 * bookH * ratioBook) / 2;
  const frame = { width: Math.max(2 * width, (2056 * bookH) / 1411), height: bookH };
  return { width, height: bookH, frame, pen, fit: 1 };
}
