import { circle, line, oval, palette as p, picture, shape } from './kit.ts';

/** A pupil in the white shirt and the red scarf of her school, before a summer sky. */
export const schoolgirl = picture(
  300,
  300,
  `<rect width="300" height="300" fill="${p.sky}"/>` +
    circle(238, 62, 30, p.sun) +
    shape('M0 232q80 -44 150 -14t150 -18v100h-300z', p.mint) +
    // Hair behind the face, with two tails.
    shape('M80 132q0 -84 70 -84t70 84q4 40 -10 58h-120q-14 -18 -10 -58z', p.ink) +
    oval(70, 186, 20, 42, p.ink, 14) +
    oval(230, 186, 20, 42, p.ink, -14) +
    circle(80, 150, 10, p.coral) +
    circle(220, 150, 10, p.coral) +
    // Shirt, neck and scarf.
    shape('M52 300q4 -72 66 -78h64q62 6 66 78z', p.white) +
    shape('M132 196h36v30q-18 18 -36 0z', '#f0bd94') +
    shape('M116 224q34 22 68 0l8 14q-42 26 -84 0z', p.coral) +
    shape('M142 244h16l18 44l-20 -8l-6 12l-6 -12l-20 8z', '#e04c42') +
    // Face.
    oval(150, 146, 55, 60, '#ffd9b8') +
    shape('M92 140q-4 -78 58 -80t58 80q-14 -8 -20 -34q-34 22 -76 16q-6 14 -20 18z', p.ink) +
    circle(128, 150, 7, p.ink) +
    circle(172, 150, 7, p.ink) +
    circle(130.5, 147.5, 2.4, p.white) +
    circle(174.5, 147.5, 2.4, p.white) +
    oval(113, 170, 10, 7, p.pink) +
    oval(187, 170, 10, 7, p.pink) +
    line('M134 174q16 16 32 0', '#b5654a', 5),
);
