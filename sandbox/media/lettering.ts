import outlines from './files/letters/outlines.json' with { type: 'json' };
import { type Colour, palette as p, round } from './kit.ts';

/** Letters as outlines, for drawings that are too small or too many to bring a font. */

const letters = outlines as unknown as Record<string, [width: number, path: string]>;

interface Lettering {
  size: number;
  fill?: Colour;
  /** One colour a letter, again and again. */
  fills?: readonly Colour[];
  weight?: 600 | 800;
  anchor?: 'start' | 'middle';
  /** Colour and width of a line around the letters. */
  halo?: [colour: Colour, width: number];
}

export function lettering(text: string, x: number, y: number, options: Lettering): string {
  const { size, fill = p.ink, fills = [fill], weight = 800, anchor = 'middle', halo } = options;
  const signs = [...text].map((sign): [number, string] => letters[`${weight}${sign}`] ?? [0.3, '']);
  const width = signs.reduce((sum, [each]) => sum + each, 0);
  let place = anchor === 'middle' ? -width / 2 : 0;
  const paths = signs.map(([each, path], index) => {
    const colour = fills[index % fills.length];
    const drawn =
      path && `<path transform="translate(${round(place * 1000)})" d="${path}"${fills.length > 1 ? ` fill="${colour}"` : ''}/>`;
    place += each;
    return drawn;
  });
  const scale = round(size / 1000);
  const placed = (content: string, more: string) =>
    `<g transform="translate(${round(x)} ${round(y)}) scale(${scale} ${-scale})" ${more}>${content}</g>`;
  const around = halo
    ? placed(
        paths.join('').replaceAll(/ fill="[^"]+"/g, ''),
        `fill="none" stroke="${halo[0]}" stroke-width="${round(halo[1] / scale)}" stroke-linejoin="round"`,
      )
    : '';
  return around + placed(paths.join(''), `fill="${fills[0]}"`);
}
