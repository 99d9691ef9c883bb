/*
 * Collects drawings for stories as pieces of SVG markup, later pieces painted over earlier ones.
 * Two of them borrow from things.ts, so a change there shows here as well: the number blocks, and
 * the frog on its leaf. The frog is first scaled to 0.78 and then moved by 12 and 4, so its field
 * covers 12 to 90 across and 4 to 82 down, which sets its lower edge on the leaf, centred at 81.
 */
import { circle, line, oval, palette as p, shape } from './kit.ts';
import { things, toyBlocks } from './things.ts';

/**
 * Colour of the paper boat's outline and creases. They are drawn last, since the white and pale
 * blue faces would otherwise cover them.
 */
const fold = '#7d9bb8';

/** What the stories are about, each on a field of 100 × 100. */
export const storyThings = {
  redKite:
    shape('M58 4l28 26l-30 30l-24 -30z', '#e5383b') +
    shape('M58 4l28 26l-54 0z', '#f2656a') +
    line('M58 4l-2 56M32 30h54', '#a61e24', 1.4) +
    line('M56 60q-16 8 -6 17t-10 19', p.sun, 4) +
    shape('M47 70l-9 -3l1 10zM47 70l9 -4l0 10zM43 86l-9 -2l2 9zM43 86l8 -5l1 9z', p.sun),
  /** Folded from a page of an exercise book: its lines show on the paper. */
  paperBoat:
    shape('M50 14L76 58H24z', '#dcebf5') +
    shape('M50 14V58H24z', p.white) +
    line('M43 28h14M37 38h26M31 48h38', '#a9d3ec', 1.2) +
    shape('M3 44L27 57H73L97 44L80 86H20z', p.white) +
    shape('M3 44L27 57L20 86zM97 44L73 57L80 86z', '#cfe2ef') +
    line('M26 64h48M24 71h52M22 78h56', '#a9d3ec', 1.2) +
    line('M34 59L31 84', '#f4a3a0', 1.4) +
    line('M3 44L27 57H73L97 44L80 86H20zM27 57L20 86M73 57L80 86M26 55L50 14L74 55M50 14V56', fold, 2.2),
  numberBlocks: toyBlocks('1', '2', '3'),
  /** A page that asks for the pen. */
  emptyStar: `<path d="M50 6l13 28l30 4l-22 21l6 31l-27 -15l-27 15l6 -31l-22 -21l30 -4z" fill="${p.white}" stroke="#8fa3b5" stroke-width="3.4" stroke-linejoin="round"/>`,
  river:
    circle(50, 50, 46, p.sky) +
    shape('M6 38q20 -12 42 0t46 0A46 46 0 1 1 6 38z', p.leaf) +
    shape('M57 44q-33 8 -11 19t-20 27q10 6 24 6q16 0 26 -7q18 -22 -4 -32t-5 -14z', p.blue) +
    line('M47 56q5 -4 10 0M44 74q6 -4 12 0M52 86q6 -4 12 0', '#a9dcf5', 2.4),
  frogOnLeaf: `${oval(50, 84, 49, 13, p.forest)}${oval(50, 81, 49, 12, p.leaf)}${shape('M50 81L92 74L99 82z', p.blue)}<g transform="translate(12 4) scale(0.78)">${things.frog}</g>`,
} as const;
