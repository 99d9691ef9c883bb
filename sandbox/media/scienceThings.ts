/*
 * Builds small pictures as strings of SVG markup, one for each key, on coordinates that run from 0
 * to 100. The pieces of a picture are joined with +, and SVG paints them in that order, so
 * backgrounds come first and details last. Tilted things, such as the bone, the brush and the tube
 * of the microscope, are drawn upright and then turned as a group. The object is filled while the
 * module loads, so orbit and gear must stand above it. The strings have no svg element of their
 * own, and whoever shows them must supply one.
 */
import { both, box, circle, eye, line, oval, palette as p, shape, smile } from './kit.ts';

/**
 * The turn is in degrees, clockwise about the middle of the field. An ellipse looks the same after
 * half a turn, so 0, 60 and 120 spread three orbits evenly. The small suns of the atom sit on the
 * tips of these orbits: the first at 50 + 44 = 94, the others at 50 - 44 × cos 60° = 28 and 50 ±
 * 44 × sin 60°, about 12 and 88. Whoever changes the radius 44 must move them too.
 */
const orbit = (turn: number) =>
  `<ellipse cx="50" cy="50" rx="44" ry="16" fill="none" stroke="${p.sky}" stroke-width="4" transform="rotate(${turn} 50 50)"/>`;
/**
 * Each tooth is drawn at the top of the wheel and turned about its centre by a multiple of 45
 * degrees. It reaches from 0.65 to 1.25 of the radius, and the disc painted afterwards hides its
 * root, so only the outer quarter shows. With a radius of 24 at height 40, a tooth runs from 10 to
 * 24.4 and the disc begins at 16. The hole is a white disc and not an opening, so nothing behind
 * the gear shows through it. Teeth count towards the size: this gear needs 30 on every side of its
 * centre.
 */
const gear = (x: number, y: number, r: number, colour: string) =>
  Array.from(
    { length: 8 },
    (_, index) =>
      `<g transform="rotate(${index * 45} ${x} ${y})">${box(x - r * 0.2, y - r * 1.25, r * 0.4, r * 0.6, 2, colour)}</g>`,
  ).join('') +
  circle(x, y, r, colour) +
  circle(x, y, r * 0.42, p.white);

/** By which sciences are known, each on a field of 100 × 100. */
export const scienceThings = {
  skull:
    shape('M50 6q38 0 38 36q0 16 -12 24v18q0 6 -6 6h-40q-6 0 -6 -6v-18q-12 -8 -12 -24q0 -36 38 -36z', p.white) +
    both(oval(35, 46, 10, 11, p.ink) + circle(37, 43, 3, p.white)) +
    shape('M50 56l6 11h-12z', p.ink) +
    line('M38 76v12M46 76v12M54 76v12M62 76v12', '#b9c8d6', 3),
  bone: `<g transform="rotate(-38 50 50)">${box(18, 42, 64, 16, 6, p.cream)}${both(circle(16, 40, 11, p.cream) + circle(16, 60, 11, p.cream))}</g>`,
  columns:
    shape('M50 6l46 24v8h-92v-8z', p.cream) +
    shape('M50 13l28 16h-56z', p.sand) +
    [12, 33, 54, 75].map((x) => box(x, 40, 13, 40, 2, p.white) + box(x + 4, 42, 2, 36, 1, p.cloud)).join('') +
    box(8, 78, 84, 7, 2, p.cream) +
    box(3, 85, 94, 8, 2, p.sand),
  palette:
    shape('M50 14q46 0 46 32q0 20 -24 18q-14 0 -10 12q2 14 -14 14q-44 -2 -44 -38q0 -36 46 -38z', '#e3b27a') +
    circle(24, 50, 7, p.coral) +
    circle(36, 30, 7, p.sun) +
    circle(56, 25, 7, p.leaf) +
    circle(76, 36, 7, p.blue) +
    circle(34, 72, 7, p.plum),
  brush: `<g transform="rotate(34 50 50)">${box(46, 2, 8, 56, 4, p.coral)}${box(44, 54, 12, 12, 2, p.cloud)}${shape('M44 66h12q4 16 -6 30q-10 -14 -6 -30z', p.sun)}</g>`,
  microscope:
    box(18, 86, 62, 9, 4, p.ink) +
    line('M52 28q30 6 26 36q-2 16 -18 20', p.sea, 9) +
    `<g transform="rotate(24 44 36)">${box(36, 4, 16, 12, 3, p.ink)}${box(33, 14, 22, 36, 5, p.blue)}${box(38, 50, 12, 10, 2, p.cloud)}</g>` +
    box(20, 68, 38, 6, 3, p.stone) +
    oval(34, 66, 8, 3, p.leaf),
  testTubes:
    [
      [16, p.coral, 48],
      [42, p.leaf, 36],
      [68, p.sun, 56],
    ]
      .map(([x, colour, y]) => {
        // Each row mixes numbers with a colour, so the type checker sees either kind in every
        // place. Number and String settle the type and leave these values as they are.
        const [left, top] = [Number(x), Number(y)];
        // The liquid ends at 86 whatever its top, since its height is 86 less the top: a top of 48
        // gives a height of 38. That leaves 2 of glass below it, as on either side. A smaller top
        // means a fuller tube, and it must stay under 86 or the height turns negative. The bar of
        // the rack is added after all tubes are joined, so it passes in front of them.
        return (
          box(left, 8, 16, 80, 8, 'rgba(255,255,255,0.75)') +
          box(left + 2, top, 12, 84 - top + 2, 6, String(colour)) +
          box(left - 3, 5, 22, 6, 3, p.white) +
          circle(left + 8, top + 10, 2, p.white)
        );
      })
      .join('') + box(4, 60, 92, 10, 4, p.brown),
  laptop:
    box(14, 14, 72, 54, 6, p.ink) +
    box(19, 19, 62, 44, 3, p.sky) +
    line('M40 32l-10 9l10 9M60 32l10 9l-10 9M54 29l-8 24', p.sea, 4) +
    shape('M14 68h72l10 14q0 5 -5 5h-82q-5 0 -5 -5z', p.cloud) +
    box(40, 74, 20, 6, 2, p.stone),
  mountain:
    shape('M4 90L40 16q6 -8 12 0l44 74z', p.stone) +
    shape('M40 16q6 -8 12 0l12 20l-9 -4l-8 8l-8 -8l-9 6z', p.white) +
    shape('M14 70l70 -1l6 10h-81z', '#c98a52') +
    shape('M9 80h81l6 10h-92z', '#e0b877'),
  crystal:
    shape('M34 94L22 40l16 -28l14 30l-2 52z', p.lilac) +
    shape('M38 12l14 30l-2 52l-12 -50z', p.plum) +
    shape('M52 94l4 -46l14 -18l12 22l-12 42z', '#8fe0ea') +
    shape('M70 30l12 22l-12 42l-4 -42z', p.blue) +
    oval(50, 93, 38, 5, p.stone),
  bulb:
    circle(50, 42, 40, 'rgba(255,226,130,0.4)') +
    shape('M50 10q30 2 30 32q0 12 -10 21q-5 5 -5 11h-30q0 -6 -5 -11q-10 -9 -10 -21q0 -30 30 -32z', p.sun) +
    line('M42 72l-5 -26l8 6l5 -6l5 6l8 -6l-5 26', p.orange, 3) +
    box(35, 74, 30, 6, 3, p.stone) +
    box(37, 82, 26, 6, 3, p.stone) +
    box(43, 89, 14, 6, 3, p.ink),
  atom:
    orbit(0) +
    orbit(60) +
    orbit(120) +
    circle(50, 50, 9, p.coral) +
    circle(94, 50, 5, p.sun) +
    circle(28, 12, 5, p.sun) +
    circle(28, 88, 5, p.sun),
  magnet: shape('M12 8h24v42q0 14 14 14t14 -14v-42h24v42q0 40 -38 40t-38 -40z', p.coral) + both(box(12, 8, 24, 18, 0, p.white)),
  stethoscope:
    line('M22 10q-8 34 14 38q22 -2 16 -38M36 48v18q0 22 22 22t20 -26', p.ink, 6) +
    circle(78, 54, 12, p.stone) +
    circle(78, 54, 6, p.white) +
    line('M22 10h6M46 10h6', p.stone, 6),
  firstAid:
    line('M36 26v-10q0 -4 4 -4h20q4 0 4 4v10', p.ink, 6) +
    box(6, 24, 88, 62, 10, p.white) +
    box(6, 50, 88, 4, 0, p.cloud) +
    circle(50, 54, 20, p.coral) +
    box(46, 42, 8, 24, 2, p.white) +
    box(38, 50, 24, 8, 2, p.white),
  head:
    shape('M46 8q38 0 38 36q0 18 -12 28v24h-36v-12h-10q-8 0 -7 -10l1 -10l-8 -2q-4 -2 -2 -6l8 -16q2 -32 28 -32z', p.sand) +
    shape('M34 26h12q-4 -12 5 -13q9 1 5 13h12v11q12 -4 13 5q-1 9 -13 5v11h-34v-11q-11 4 -12 -5q1 -9 12 -5z', p.plum),
  gears: gear(38, 40, 24, p.sea) + gear(72, 74, 16, p.orange),
  chart:
    box(8, 8, 84, 84, 8, p.white) +
    box(20, 54, 12, 28, 3, p.coral) +
    box(38, 40, 12, 42, 3, p.sun) +
    box(56, 46, 12, 36, 3, p.leaf) +
    box(74, 24, 10, 58, 3, p.blue) +
    line('M18 84h68', p.stone, 3) +
    line('M22 42l20 -14l18 6l20 -18', p.ink, 3),
  pie:
    circle(50, 52, 40, p.blue) +
    shape('M50 52V12a40 40 0 0 1 36 57z', p.sun) +
    shape('M50 52l36 17a40 40 0 0 1 -50 21z', p.coral) +
    circle(50, 52, 14, p.white),
  friendlyGerm:
    Array.from(
      { length: 9 },
      (_, index) =>
        `<g transform="rotate(${index * 40} 50 50)">${line('M50 24V10', p.forest, 5)}${circle(50, 9, 4, p.forest)}</g>`,
    ).join('') +
    circle(50, 50, 28, p.leaf) +
    eye(41, 47) +
    eye(59, 47) +
    smile(50, 56, 7),
} as const;
