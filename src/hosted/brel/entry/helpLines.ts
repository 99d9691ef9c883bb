/*
 * Turns raw help lines into styled pieces. The shared readHelpLines is given two functions: clean
 * strips technical marks, then draw picks a style by the prefix that is left, or leaves the looks
 * to marked when the line has emphasis.
 */
import type { CSSProperties } from 'react';
import { emphasised, looks, type Piece, readHelpLines, tones } from '@/hosted/dictionary';
import { own } from './looks';

/**
 * The z_ has to go before draw looks at the line: "z_x_mice" becomes "x_mice", is known by its x_
 * and ends up as "mice.".
 */
const clean = (line: string): string =>
  line.replace('#whitespace_', '').replace('symbol_', '').replace(/^z_/, '').replace('#text_.', '');

/** What the beginning of a line says of it. */
const kinds: { prefix: string; end?: string; style: CSSProperties }[] = [
  { prefix: 'wx_', style: { fontFamily: 'var(--italic)', textDecoration: 'line-through' } },
  { prefix: 'x_', end: '.', style: { fontFamily: 'var(--italic)' } },
  { prefix: 'txt_v_s_srf_', style: { color: tones.link } },
  { prefix: 'fm_', style: { color: tones.link } },
];

/** Pieces between marks stand out, and some in them a second time. */
const marked = (text: string): Piece[] =>
  emphasised(text.trim(), { color: tones.link }).flatMap((piece): Piece[] => {
    // The look is compared by identity, so a copy of looks.emphasis would not match.
    const [part, look] = piece;
    if (!part.includes('#I-')) return [[part, look === looks.emphasis ? own.vietnamese : look]];
    return part
      .trim()
      .split(/#I-|-I#/)
      .map((inner, place) => [` ${inner}`, place % 2 ? own.comment : { color: tones.link }]);
  });

function draw(line: string, hasBullet: boolean): Piece[] {
  const kind = kinds.find(({ prefix }) => line.startsWith(prefix));
  const text = line.slice(kind?.prefix.length ?? 0) + (kind?.end ?? '');
  // With marks in the line the style of its kind isn't used; without them it overrides the
  // bullet's or plain look.
  return text.includes('#b-') ? marked(text) : [[text, { ...(hasBullet ? looks.quiet : own.plain), ...kind?.style }]];
}

export const readHelp = (help: readonly string[]): Piece[][] => readHelpLines(help, { clean, draw });
