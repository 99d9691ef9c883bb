/*
 * Holds drawings of household things as finished strings of SVG markup, put together once when the
 * module loads and not on each use. Coordinates belong to a field of 100 × 100, and whoever uses a
 * drawing scales and moves it. Within a drawing the order of the parts is the order of painting,
 * so shadows, backs and legs that should be hidden come before what covers them. Repeated details
 * come from short lists of coordinates joined with an empty string, since an array added to a
 * string would bring commas into the markup. Tools are drawn upright or level and then turned as a
 * group.
 */
import { both, box, circle, line, oval, palette as p, shape } from './kit.ts';

/**
 * A rounded upright grip: the radius of 2 is half the width of 4, so both ends are half circles.
 * The y is the upper end, not the middle. On the fridge, both grips stand at x 29, 7 in from the
 * left edge of the doors; the upper one runs from 16 to 28 and the lower from 44 to 62, which
 * keeps them clear of the seam between 34 and 38. It has to be defined above homeThings, because
 * the drawings there are built while the module loads, and a const can't be used before its own
 * line has run.
 */
const handle = (x: number, y: number, height: number) => box(x, y, 4, height, 2, p.stone);

/** Furniture, clothes and tools, each on a field of 100 × 100. */
export const homeThings = {
  bed:
    box(4, 22, 8, 70, 3, p.bark) +
    box(88, 46, 8, 46, 3, p.bark) +
    box(6, 30, 12, 44, 4, p.brown) +
    box(10, 62, 82, 20, 5, p.brown) +
    box(12, 50, 80, 18, 8, p.white) +
    box(15, 42, 24, 16, 8, p.cream) +
    shape('M38 48h48q8 0 8 8v16h-56z', p.blue) +
    shape('M38 48h14v24h-14z', p.sky) +
    [62, 74, 86].map((x) => circle(x, 60, 3, p.sun)).join(''),
  lamp:
    circle(50, 34, 34, 'rgba(255,226,130,0.45)') +
    box(47, 40, 6, 46, 3, p.bark) +
    oval(50, 90, 20, 6, p.brown) +
    shape('M34 10h32l14 34q-30 10 -60 0z', p.sun) +
    shape('M34 10h10l-8 37q-10 0 -16 -3z', '#ffdd80') +
    line('M62 46v14', p.ink, 2) +
    circle(62, 62, 2.6, p.coral),
  fridge:
    box(22, 4, 56, 88, 8, p.mint) +
    box(22, 34, 56, 4, 0, '#7fc4a0') +
    handle(29, 16, 12) +
    handle(29, 44, 18) +
    box(52, 46, 16, 14, 2, p.cream) +
    line('M55 51h10M55 55h6', p.orange, 2) +
    circle(60, 46, 2.4, p.coral) +
    both(box(28, 91, 10, 5, 2, p.stone)),
  cooker:
    box(12, 34, 76, 60, 6, p.cloud) +
    box(12, 34, 76, 14, 5, p.stone) +
    [24, 38, 62, 76].map((x) => circle(x, 41, 3.6, p.white)).join('') +
    box(22, 54, 56, 32, 5, p.night) +
    box(27, 59, 46, 20, 3, '#f3b01f') +
    box(22, 30, 56, 5, 2, p.ink) +
    box(32, 10, 36, 20, 6, p.coral) +
    box(29, 8, 42, 6, 3, '#d94f46') +
    circle(50, 6, 3.6, p.ink) +
    line('M28 20h-8M72 20h8', p.ink, 4),
  bathtub:
    line('M20 52V20q0 -10 10 -10t10 8', p.stone, 5) +
    box(34, 17, 12, 5, 2, p.stone) +
    [
      [50, 46, 9],
      [64, 42, 11],
      [78, 48, 8],
      [70, 32, 5],
    ]
      .map(([x = 0, y = 0, r = 0]) => circle(x, y, r, '#e4f6fd') + circle(x - r / 3, y - r / 3, r / 4, p.white))
      .join('') +
    both(oval(24, 92, 6, 5, p.sun)) +
    shape('M8 52h84q0 38 -22 38h-40q-22 0 -22 -38z', p.white) +
    shape('M76 52h16q0 38 -22 38h-10q18 -8 16 -38z', p.cloud) +
    box(4, 48, 92, 8, 4, p.cloud),
  mirror:
    oval(50, 48, 34, 44, p.brown) +
    oval(50, 48, 28, 38, '#d9f3fd') +
    line('M36 46q2 -16 14 -24M42 58q4 -20 20 -30', p.white, 5) +
    both(circle(30, 92, 3, p.brown)),
  sofa:
    box(10, 26, 80, 46, 14, p.coral) +
    box(48.5, 30, 3, 30, 1.5, '#d94f46') +
    both(box(2, 44, 18, 38, 9, '#d94f46')) +
    box(16, 58, 68, 22, 7, '#ff8d80') +
    box(49, 58, 2.5, 22, 0, '#d94f46') +
    `<g transform="rotate(-14 32 50)">${box(22, 40, 20, 20, 5, p.sun)}</g>` +
    both(box(14, 81, 6, 9, 2, p.bark)),
  television:
    box(4, 14, 92, 58, 6, p.ink) +
    box(9, 19, 82, 48, 3, p.sky) +
    shape('M9 52q20 -14 40 -2t42 -4v21h-82z', p.leaf) +
    circle(72, 32, 7, p.sun) +
    box(46, 72, 8, 9, 0, p.stone) +
    box(28, 80, 44, 6, 3, p.stone),
  shirt:
    shape('M34 12q16 12 32 0l28 16l-10 24l-12 -6v46h-44v-46l-12 6l-10 -24z', p.blue) +
    shape('M34 12q16 12 32 0l-4 14l-12 -6l-12 6z', p.sky) +
    line('M50 22v68', p.sea, 2.4) +
    [36, 50, 64, 78].map((y) => circle(50, y, 2, p.white)).join('') +
    box(58, 44, 10, 10, 2, p.sea),
  trousers:
    shape('M26 8h48l8 84h-24l-8 -54l-8 54h-24z', p.night) +
    box(25, 6, 50, 10, 3, '#1d3157') +
    box(46, 6, 8, 10, 2, p.sun) +
    line('M36 20q-2 10 -8 12M64 20q2 10 8 12', '#5a74a8', 2.4),
  aoDai:
    shape('M42 14q8 6 16 0l8 6l16 38l-9 4l-9 -20l2 14l12 40h-56l12 -40l2 -14l-9 20l-9 -4l16 -38z', p.coral) +
    shape('M56 56l22 40h-14l-10 -36z', '#d94f46') +
    shape('M46 56l-4 40h16l-6 -40z', p.white) +
    box(43, 10, 14, 8, 3, '#d94f46') +
    [
      [44, 34],
      [54, 44],
      [34, 80],
      [68, 72],
    ]
      .map(([x = 0, y = 0]) => circle(x, y, 2.6, p.sun))
      .join(''),
  shoes: [0, 1]
    .map(
      (each) =>
        `<g transform="translate(${each * 6 - 2} ${each * 26 - 10})">${shape('M14 44q10 6 22 0l24 16q26 2 30 14q0 6 -4 6h-72q-4 -18 0 -36z', each ? p.leaf : p.forest)}${box(10, 76, 82, 8, 4, p.white)}${line('M38 50l8 -6M46 55l8 -6M54 60l8 -6', p.white, 3)}</g>`,
    )
    .join(''),
  hammer: `<g transform="rotate(38 50 50)">${box(45, 26, 11, 70, 5, p.brown)}${box(47, 30, 3, 60, 1.5, '#c98a52')}${box(26, 8, 46, 20, 4, p.stone)}${shape('M26 10q-16 2 -20 16q12 -6 20 -4z', p.stone)}${box(68, 5, 9, 26, 3, '#64748a')}</g>`,
  saw: `<g transform="rotate(-24 50 50)">${shape('M30 34l66 10v10l-66 14z', p.cloud)}${shape(`M30 68${Array.from({ length: 11 }, () => 'l3 4l3 -5.27').join('')}v-6l-66 14z`, p.cloud)}${shape('M4 34q0 -6 8 -6h16q6 0 6 6v32q0 6 -6 6h-14q-10 0 -10 -10z', p.orange)}${box(12, 40, 10, 20, 5, p.white)}</g>`,
  screwdriver: `<g transform="rotate(45 50 50)">${box(38, 2, 24, 44, 10, p.coral)}${line('M45 10v28M55 10v28', '#d94f46', 3)}${box(43, 44, 14, 7, 2, '#d94f46')}${box(47, 50, 6, 38, 1, p.stone)}${shape('M45 86h10l-2 12h-6z', '#64748a')}</g>`,
  spanner: `<g transform="rotate(-42 50 50)">${box(42, 22, 16, 58, 6, p.stone)}${shape('M30 22q-2 -16 12 -20v14h16v-14q14 4 12 20q-6 14 -20 14t-20 -14z', '#9fb0c2')}${circle(50, 84, 13, '#9fb0c2')}${circle(50, 84, 6, p.cream)}</g>`,
} as const;
