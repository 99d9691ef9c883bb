// Makes the letters of `files/letters/` from the app's own font: `node --import tsx sandbox/media/makeLetters.ts`.
// Needs Debian's `python3-fonttools` and `python3-brotli`.
import { copyFileSync, mkdirSync } from 'node:fs';
import { run } from './speech.ts';

/**
 * The fonts have the signs of Vietnamese and English texts and no pairs of letters, on a coarser field: drawings
 * carry them along. `widths` are those of the boldest letters, `outlines` those that drawings without text are made of.
 */
const make = `
import io, json, sys
from fontTools import subset
from fontTools.pens.svgPathPen import SVGPathPen
from fontTools.ttLib import TTFont
from fontTools.ttLib.scaleUpem import scale_upem
from fontTools.varLib.instancer import instantiateVariableFont

source, target = sys.argv[1:]
def read(part):
    return TTFont(f"{source}/baloo-2-{part}-wght-normal.woff2")
def again(font):
    file = io.BytesIO()
    font.flavor = None
    font.save(file)
    return TTFont(file)

latin = [code for code in range(32, 127) if chr(code) not in "#*@[\\\\]^\`{|}~"]
latin += map(ord, "àáâãèéêìíòóôõùúýÀÁÂÃÈÉÊÌÍÒÓÔÕÙÚÝ·×−–—‘’“”…‹›°")
vietnamese = [*map(ord, "ăđĩũơưĂĐĨŨƠƯ"), *range(0x1EA0, 0x1EFA)]
widths = {}
for part, codes in {"latin": latin, "vietnamese": vietnamese}.items():
    font = read(part)
    options = subset.Options(layout_features=[], hinting=False, name_IDs=[], glyph_names=False, notdef_outline=False)
    options.drop_tables += ["HVAR", "STAT", "gasp"]
    subsetter = subset.Subsetter(options)
    subsetter.populate(unicodes=codes)
    subsetter.subset(font)
    font = again(font)
    scale_upem(font, 400)
    font = again(font)
    font.flavor = "woff2"
    font.save(f"{target}/{part}.woff2")
    bold = instantiateVariableFont(read(part), {"wght": 800})
    names = bold.getBestCmap()
    widths |= {chr(code): bold["hmtx"][names[code]][0] / 1000 for code in codes}

outlines = {}
for weight in (600, 800):
    font = instantiateVariableFont(read("latin"), {"wght": weight})
    glyphs, names = font.getGlyphSet(), font.getBestCmap()
    for code in [*range(32, 127), 0x2019]:
        pen = SVGPathPen(glyphs, lambda value: str(round(value)))
        glyphs[names[code]].draw(pen)
        outlines[f"{weight}{chr(code)}"] = [glyphs[names[code]].width / 1000, pen.getCommands()]
for name, content in {"widths": widths, "outlines": outlines}.items():
    with open(f"{target}/{name}.json", "w") as file:
        json.dump(content, file, ensure_ascii=False)`;

const source = new URL('../../node_modules/@fontsource-variable/baloo-2/', import.meta.url).pathname;
const target = new URL('./files/letters/', import.meta.url).pathname;
mkdirSync(target, { recursive: true });
run('/usr/bin/python3', ['-c', make, `${source}files`, target]);
run('node_modules/.bin/biome', ['format', '--write', target]);
// Whoever passes the fonts on passes their licence on.
copyFileSync(`${source}LICENSE`, `${target}LICENSE`);
