import { looks, marks, type Piece } from '@/hosted/dictionary';

const withoutMarkers = (line: string): string =>
  line.replace('#whitespace_', '').replace('symbol_', '').replace('txt_v_s_srf_', '').replace(/^fm_/, '').replace(/^z_/, '');

const kinds = [
  { prefix: 'wx_', style: { fontFamily: 'var(--italic)', textDecoration: 'line-through' } },
  { prefix: 'x_', style: { fontFamily: 'var(--italic)' } },
];

/** The lines of a help text. One with "♦" is the bullet of the next; bullets alone are nothing to show. */
export function readHelp(help: readonly string[]): Piece[][] {
  const lines: Piece[][] = [];
  let bullets: Piece[] = [];
  for (const text of help.map(withoutMarkers)) {
    if (!text.trim()) continue;
    if (text.includes('♦')) {
      bullets.push([`${marks.common_shape_play} `, looks.sign]);
      continue;
    }
    const kind = kinds.find(({ prefix }) => text.startsWith(prefix));
    const look = { ...(bullets.length > 0 ? looks.quiet : { color: '#000' }), ...kind?.style };
    lines.push([...bullets, [text.slice(kind?.prefix.length ?? 0), look]]);
    bullets = [];
  }
  return lines;
}
