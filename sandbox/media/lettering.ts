import { type Colour, palette as p, round } from './kit.ts';
import { run } from './speech.ts';

/** Letters as outlines: a picture has no fonts but its own. Needs Debian's `python3-fonttools` and `python3-brotli`. */

const readOutlines = `
import json, sys
from fontTools.pens.svgPathPen import SVGPathPen
from fontTools.ttLib import TTFont
from fontTools.varLib.instancer import instantiateVariableFont
letters = {}
for weight in (600, 800):
    font = instantiateVariableFont(TTFont(sys.argv[1]), {"wght": weight})
    glyphs, names = font.getGlyphSet(), font.getBestCmap()
    for code in [*range(32, 127), 0x2019]:
        pen = SVGPathPen(glyphs, lambda value: str(round(value)))
        glyphs[names[code]].draw(pen)
        letters[f"{weight}{chr(code)}"] = [glyphs[names[code]].width / 1000, pen.getCommands()]
print(json.dumps(letters))`;

const font = new URL('../../node_modules/@fontsource-variable/baloo-2/files/baloo-2-latin-wght-normal.woff2', import.meta.url);
let letters: Record<string, [width: number, path: string]> | undefined;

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
  letters ??= JSON.parse(run('/usr/bin/python3', ['-c', readOutlines, font.pathname])) as NonNullable<typeof letters>;
  const known = letters;
  const signs = [...text].map((sign): [number, string] => known[`${weight}${sign}`] ?? [0.3, '']);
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
