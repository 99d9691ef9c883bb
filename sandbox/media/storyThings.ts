import { box, circle, line, oval, palette as p, shape } from './kit.ts';
import { kitchenThings } from './kitchenThings.ts';
import { things } from './things.ts';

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
  /** A narrow river boat, drawn over the people who sit in it. */
  sampan:
    shape('M1 50q14 10 49 10t49 -10q-4 36 -28 38h-42q-24 -2 -28 -38z', p.brown) +
    shape('M1 50q14 10 49 10t49 -10l-2 9q-14 9 -47 9t-47 -9z', '#c98a52') +
    line('M12 74q38 8 76 0', p.bark, 2),
  table:
    box(12, 40, 7, 56, 3, p.bark) +
    box(81, 40, 7, 56, 3, p.bark) +
    box(2, 34, 96, 12, 5, p.brown) +
    shape('M8 34h84v14q-6 8 -12 0t-12 0t-12 0t-12 0t-12 0t-12 0t-12 0z', '#ff8d80') +
    line('M14 40h72', p.cream, 2),
  /** Of palm leaves, and wide enough for two. */
  wideHat:
    shape('M50 30Q70 42 99 66q-49 16 -98 0Q30 42 50 30z', p.sand) +
    line('M50 30L24 71M50 30L76 71M50 30v45', '#e0b877', 1.6) +
    line('M12 63q38 12 76 0M28 49q22 7 44 0', '#e0b877', 1.6) +
    oval(50, 31, 4, 2.4, '#d8a860'),
  /** Two stops of the bus, each as a small round landscape. */
  market: `${circle(50, 50, 46, p.sky)}${shape('M5 62h90q-10 34 -45 34t-45 -34z', p.sand)}<g transform="translate(14 12) scale(0.72)">${kitchenThings.stall}${[
    [30, p.orange],
    [50, '#ef4b3f'],
    [70, p.sun],
  ]
    .map(([x, colour]) => circle(Number(x) - 5, 57, 6, String(colour)) + circle(Number(x) + 5, 57, 6, String(colour)))
    .join('')}</g>`,
  river:
    circle(50, 50, 46, p.sky) +
    shape('M6 38q20 -12 42 0t46 0A46 46 0 1 1 6 38z', p.leaf) +
    shape('M56 38q-34 12 -10 24t-20 28q10 6 24 6q16 0 26 -7q18 -22 -4 -32t-8 -19z', p.blue) +
    line('M47 56q5 -4 10 0M44 74q6 -4 12 0M52 86q6 -4 12 0', '#a9dcf5', 2.4),
  frogOnLeaf: `${oval(50, 84, 49, 13, p.forest)}${oval(50, 81, 49, 12, p.leaf)}${shape('M50 81L92 74L99 82z', p.blue)}<g transform="translate(12 4) scale(0.78)">${things.frog}</g>`,
} as const;
