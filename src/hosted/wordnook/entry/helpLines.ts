/*
 * Gives the shared reader of help lines this dictionary's way to strip markers and to style text.
 */
import { looks, type Piece, readHelpLines } from '@/hosted/dictionary';

/**
 * The order matters: "fm_z_plural" must lose "fm_" before "z_" stands at the start.
 */
const clean = (line: string): string =>
  line.replace('#whitespace_', '').replace('symbol_', '').replace('txt_v_s_srf_', '').replace(/^fm_/, '').replace(/^z_/, '');

const kinds = [
  { prefix: 'wx_', style: { fontFamily: 'var(--italic)', textDecoration: 'line-through' } },
  { prefix: 'x_', style: { fontFamily: 'var(--italic)' } },
];

/**
 * The prefix found is cut off, and its style is laid over the base colour.
 */
function draw(line: string, hasBullet: boolean): Piece[] {
  const kind = kinds.find(({ prefix }) => line.startsWith(prefix));
  return [[line.slice(kind?.prefix.length ?? 0), { ...(hasBullet ? looks.quiet : { color: '#000' }), ...kind?.style }]];
}

export const readHelp = (help: readonly string[]): Piece[][] => readHelpLines(help, { clean, draw });
