/*
 * Draws animals as strings of SVG shapes that are put together once, when the module loads. Within
 * an animal the order is from back to front: tails, wings and bodies come early, eyes and mouths
 * late, and a part that is moved up in the sum may vanish behind the next. What goes through
 * `both` is written with the coordinates of the left half only, so such a part is changed in one
 * place. The bee is seen from the side and does without it.
 */
import { both, box, circle, eye, line, oval, palette as p, shape, smile } from './kit.ts';

/**
 * The pale oval has the same centre and turn but only 0.8 of the width and 0.7 of the height,
 * which leaves a darker rim: 13 by 20 gets an inner one of 10.4 by 14. It has to be declared above
 * `wildThings`, whose strings call it while the module loads. The dragonfly mirrors its wings by
 * hand, with x taken from 100 and the turn negated.
 */
const wing = (x: number, y: number, rx: number, ry: number, turn: number) =>
  oval(x, y, rx, ry, '#8fcdee', turn) + oval(x, y, rx * 0.8, ry * 0.7, '#d9f3fd', turn);

/** Animals of farm, forest and garden, each on a field of 100 × 100. */
export const wildThings = {
  pig:
    line('M76 74q10 -2 8 -10t8 -4', '#f27f95', 4) +
    oval(50, 77, 27, 19, p.pink) +
    both(shape('M30 32l-8 -18q14 -2 22 10z', '#f27f95')) +
    circle(50, 44, 25, p.pink) +
    oval(50, 54, 12, 9, '#f27f95') +
    both(oval(46, 54, 2.2, 3.6, '#b84a63')) +
    eye(39, 40) +
    eye(61, 40) +
    both(circle(31, 51, 4, '#ff93a8')) +
    both(box(34, 90, 11, 7, 3, '#b84a63')),
  tiger:
    line('M74 82q18 0 16 -24', p.orange, 8) +
    line('M88 70h5M89 61h5', p.ink, 3) +
    oval(50, 78, 25, 18, p.orange) +
    oval(50, 84, 13, 12, p.cream) +
    both(line('M27 74l9 3M26 83l9 1', p.ink, 3)) +
    both(circle(30, 22, 9, p.orange) + circle(30, 22, 4.5, p.pink)) +
    circle(50, 42, 27, p.orange) +
    both(oval(41, 54, 11, 9, p.cream)) +
    both(line('M24 38l9 3M24 48l8 0M38 17l3 8', p.ink, 3)) +
    line('M50 15v10', p.ink, 3) +
    eye(40, 40, 3.8) +
    eye(60, 40, 3.8) +
    shape('M45.5 47h9l-4.5 5z', p.coral) +
    line('M50 52q-3 6 -8 3M50 52q3 6 8 3', p.ink, 1.9),
  monkey:
    line('M70 84q24 2 20 -20q-2 -12 -10 -6', p.bark, 5) +
    oval(50, 78, 22, 18, p.brown) +
    oval(50, 82, 13, 12, p.sand) +
    both(circle(24, 42, 11, p.brown) + circle(24, 42, 6, p.sand)) +
    circle(50, 40, 26, p.brown) +
    both(circle(41, 38, 11, p.sand)) +
    oval(50, 51, 18, 13, p.sand) +
    eye(41, 38) +
    eye(59, 38) +
    both(circle(48, 47, 1.4, p.bark)) +
    smile(50, 53, 8) +
    shape('M46 15q4 -10 10 -8q-4 3 -2 8z', p.brown),
  butterfly:
    both(
      shape('M49 48q-14 -36 -36 -32q-14 8 -4 32q12 14 40 4z', p.coral) +
        shape('M49 54q-34 -4 -34 14q4 22 18 18q14 -6 16 -30z', p.sun) +
        circle(24, 34, 6, p.cream) +
        circle(30, 70, 5, p.orange),
    ) +
    box(46, 32, 8, 44, 4, p.ink) +
    both(line('M49 34q-4 -14 -12 -16', p.ink, 2.4) + circle(36, 17, 2.6, p.ink)),
  bee:
    wing(36, 26, 13, 20, -24) +
    wing(60, 24, 13, 20, 18) +
    oval(50, 58, 34, 23, p.sun) +
    line('M42 37q-6 20 0 42M57 36q-6 22 0 44', p.ink, 7) +
    shape('M15 54l-12 4l12 5z', p.ink) +
    line('M74 40q2 -12 10 -12M80 44q6 -8 12 -6', p.ink, 2.4) +
    eye(73, 53, 4) +
    smile(76, 62, 4),
  dragonfly:
    wing(26, 34, 24, 7, 16) +
    wing(74, 34, 24, 7, -16) +
    wing(28, 52, 21, 6, -12) +
    wing(72, 52, 21, 6, 12) +
    box(46.5, 36, 7, 58, 3.5, p.sea) +
    line('M46.5 62h7M46.5 72h7M46.5 82h7', p.sky, 2) +
    circle(50, 32, 10, p.blue) +
    both(circle(42, 24, 7, p.coral) + circle(40.5, 22, 2, p.white)),
  ladybird:
    both(line('M30 50l-14 -6M28 64h-14M32 76l-12 8', p.ink, 3.4)) +
    circle(50, 30, 16, p.ink) +
    both(line('M44 18q-2 -10 -10 -10', p.ink, 2.6) + circle(43, 27, 4, p.white)) +
    oval(50, 60, 31, 32, p.coral) +
    line('M50 30v62', p.ink, 3) +
    both(circle(36, 48, 5.5, p.ink) + circle(31, 66, 5, p.ink) + circle(42, 78, 4.5, p.ink)),
} as const;
