/*
 * Builds a table of small drawings, each a string of SVG markup in a field of 100 × 100, made once
 * when the module loads. A drawing is a chain of shapes from the kit joined with `+`, and the
 * order matters: later shapes cover earlier ones, so bodies come first and eyes, mouths and
 * highlights after them. Paired parts such as ears are given for the left side only and wrapped in
 * `both`. The helpers `ray` and `toyBlocks` must stay above the table, because its entries call
 * them while it is being built.
 */
import { both, box, circle, eye, line, oval, palette as p, shape, smile } from './kit.ts';
import { lettering } from './lettering.ts';

/**
 * The bar is 6 wide from x 47, so it is centred on x 50 and turns evenly about the middle of the
 * field. At turn 0 it reaches from y 4 to 18, which leaves a gap of 5 to a disc of radius 27; at
 * 90 it lies at the right, from x 82 to 96. The sun uses twelve turns of 30 degrees, a full circle
 * without repeating the first.
 */
const ray = (turn: number, colour: string) => `<g transform="rotate(${turn} 50 50)">${box(47, 4, 6, 14, 3, colour)}</g>`;

/** A small tower, with a sign on each block. */
export const toyBlocks = (top: string, left: string, right: string): string =>
  box(4, 50, 44, 44, 8, p.coral) +
  box(52, 50, 44, 44, 8, p.blue) +
  box(28, 6, 44, 44, 8, p.sun) +
  lettering(top, 50, 41, { size: 38, fill: p.white }) +
  lettering(left, 26, 85, { size: 38, fill: p.white }) +
  lettering(right, 74, 85, { size: 38, fill: p.white });

/**
 * Everything that the sample pages show and name, each drawn on a field of 100 × 100.
 * The keys are the English words that the games ask for.
 */
export const things = {
  cat:
    line('M70 80q22 0 16 -24', p.orange, 8) +
    oval(50, 76, 23, 19, p.orange) +
    oval(50, 82, 13, 13, p.cream) +
    both(shape('M27 34l-1 -24q0 -3 4 -1l18 12z', p.orange) + shape('M31 28l0 -12l10 7z', p.pink)) +
    circle(50, 42, 25, p.orange) +
    line('M50 18v8M42 19l1 6M58 19l-1 6', '#e07a26', 3) +
    oval(50, 52, 12, 9, p.cream) +
    eye(40, 41) +
    eye(60, 41) +
    shape('M46.5 47h7l-3.5 4z', p.coral) +
    line('M50 51q-3 5 -7 2M50 51q3 5 7 2', p.ink, 1.8) +
    both(line('M30 48l-12 -2M30 52l-12 3', p.bark, 1.4)),
  dog:
    oval(50, 78, 23, 18, p.brown) +
    oval(50, 84, 13, 11, p.cream) +
    circle(50, 42, 25, p.brown) +
    both(oval(25, 42, 9, 20, p.bark, 14)) +
    oval(50, 53, 14, 11, p.cream) +
    circle(60, 38, 9, p.cream) +
    eye(40, 39) +
    eye(60, 39) +
    oval(50, 47, 5, 3.6, p.ink) +
    line('M50 50v4', p.ink, 1.8) +
    smile(50, 54, 6) +
    shape('M47 59q3 9 6 0z', p.coral) +
    box(36, 65, 28, 6, 3, p.coral) +
    circle(50, 72, 4, p.sun),
  rabbit:
    both(oval(38, 20, 7.5, 20, '#f7ead6', -8) + oval(38, 21, 3.8, 14, p.pink, -8)) +
    oval(50, 80, 22, 17, '#f7ead6') +
    circle(50, 51, 23, '#f7ead6') +
    eye(41, 49) +
    eye(59, 49) +
    both(circle(34, 57, 4, '#ffd0d9')) +
    shape('M47 55h6l-3 4z', p.coral) +
    line('M50 59q-3 4 -6 2M50 59q3 4 6 2', p.ink, 1.8) +
    shape('M62 76l12 -10l5 6l-14 8z', p.orange) +
    line('M75 66l6 -6M77 69l7 -3', p.forest, 3),
  elephant:
    both(oval(23, 42, 19, 23, '#9fb3c8') + oval(24, 43, 12, 16, p.pink)) +
    oval(50, 78, 26, 18, p.stone) +
    circle(50, 42, 25, '#a9bccf') +
    line('M50 48q0 22 0 26q1 10 13 7', '#a9bccf', 12) +
    line('M45 62h9M45 69h10', p.stone, 1.6) +
    eye(40, 38) +
    eye(60, 38) +
    both(shape('M38 56q-6 8 -12 7q4 -6 6 -9z', p.white)),
  buffalo:
    both(shape('M34 34q-20 4 -28 -18q10 11 32 8z', p.sand)) +
    oval(50, 78, 27, 18, '#5d6b7e') +
    oval(50, 42, 22, 24, '#6f7f94') +
    both(oval(24, 43, 10, 6, '#5d6b7e', -14)) +
    oval(50, 60, 17, 12, p.cloud) +
    both(oval(44, 59, 2.4, 3.4, p.ink)) +
    eye(40, 41) +
    eye(60, 41) +
    line('M44 66q6 4 12 0', p.ink, 1.8),
  bird:
    shape('M14 62l18 -12l4 14z', p.sea) +
    oval(50, 56, 27, 24, p.blue) +
    oval(54, 65, 17, 14, p.cream) +
    circle(62, 36, 17, p.blue) +
    shape('M77 33l16 5l-16 6z', p.sun) +
    eye(66, 33, 3.8) +
    shape('M28 50q18 -8 26 8q-10 16 -26 -8z', p.sea) +
    line('M46 79v10M58 79v10M42 90h8M54 90h8', p.orange, 3),
  duck:
    shape('M10 54q6 -2 12 4l-2 12z', '#f3b01f') +
    oval(48, 65, 33, 21, p.sun) +
    circle(68, 35, 18, p.sun) +
    shape('M82 32q14 0 15 5q-4 7 -16 5z', p.orange) +
    eye(72, 31, 3.8) +
    shape('M26 60q22 -8 32 6q-14 16 -32 -6z', '#f3b01f') +
    line('M40 85v8M56 85v8M36 94h9M52 94h9', p.orange, 3),
  fish:
    shape('M72 50l22 -19q-5 19 0 38z', p.orange) +
    shape('M40 32q10 -16 26 -11l-4 15z', p.orange) +
    oval(45, 52, 34, 22, p.coral) +
    shape('M50 31q9 20 0 42q8 0 14 -4q7 -17 0 -34q-6 -4 -14 -4z', p.cream) +
    shape('M40 56q12 2 12 12q-12 2 -16 -8z', p.orange) +
    eye(27, 47, 4.4) +
    smile(20, 58, 4) +
    circle(12, 28, 4, p.sky) +
    circle(20, 17, 2.6, p.sky),
  frog:
    oval(50, 68, 31, 22, p.leaf) +
    both(oval(20, 80, 13, 9, p.forest)) +
    both(circle(34, 30, 12, p.leaf) + circle(34, 29, 8, p.white) + eye(34, 29, 4)) +
    oval(50, 47, 30, 20, p.leaf) +
    oval(50, 76, 18, 12, '#d6f0b8') +
    line('M32 50q18 14 36 0', p.ink, 2.2) +
    both(circle(29, 52, 4, p.pink)),
  turtle:
    oval(84, 54, 12, 10, p.leaf) +
    eye(88, 51, 2.8) +
    both(oval(28, 77, 9, 8, p.leaf)) +
    shape('M10 70q2 -46 38 -46q36 0 38 46z', p.forest) +
    shape('M36 36h24l7 15l-19 13l-19 -13z', p.leaf) +
    line('M29 51l-14 6M67 51l14 6M36 36l-8 -8M60 36l8 -7M48 64v6', p.leaf, 3) +
    box(7, 67, 82, 8, 4, p.sand),
  owl:
    oval(50, 60, 28, 32, p.plum) +
    both(shape('M24 40l-3 -26l22 12z', p.plum)) +
    oval(50, 70, 18, 20, p.lilac) +
    line('M42 66q3 4 6 0q3 4 6 0M40 75q5 5 10 0q5 5 10 0', p.plum, 2) +
    both(circle(37, 40, 13, p.cream) + eye(38, 40, 6)) +
    shape('M45 48h10l-5 9z', p.sun) +
    both(oval(23, 64, 7, 18, '#5f43ab', 8)) +
    line('M42 92v4M58 92v4', p.orange, 4),
  chicken:
    shape('M16 46q-10 -10 -4 -22q10 4 16 18z', p.coral) +
    oval(48, 62, 31, 24, p.white) +
    circle(68, 36, 16, p.white) +
    shape('M59 22q-2 -12 7 -8q3 -9 9 0q9 -1 6 10z', p.coral) +
    shape('M83 34l12 5l-12 5z', p.sun) +
    oval(80, 49, 3.6, 6, p.coral) +
    eye(72, 34, 3.4) +
    shape('M28 56q18 -6 26 8q-14 14 -26 -8z', p.cloud) +
    line('M42 85v9M56 85v9M38 95h8M52 95h8', p.orange, 3),
  sun:
    Array.from({ length: 12 }, (_, index) => ray(index * 30, p.orange)).join('') +
    circle(50, 50, 27, p.sun) +
    eye(42, 47, 3.2) +
    eye(58, 47, 3.2) +
    both(circle(34, 55, 4, p.orange)) +
    smile(50, 55, 7),
  moon:
    shape('M62 10a42 42 0 1 0 26 58a34 34 0 0 1 -26 -58z', p.sun) +
    eye(38, 52, 3) +
    smile(46, 62, 5) +
    shape('M80 18l3 7l7 1l-5 5l1 7l-6 -4l-6 4l1 -7l-5 -5l7 -1z', p.cream),
  star:
    shape('M50 6l13 28l30 4l-22 21l6 31l-27 -15l-27 15l6 -31l-22 -21l30 -4z', p.sun) +
    eye(42, 49, 3.2) +
    eye(58, 49, 3.2) +
    smile(50, 57, 6),
  cloud:
    circle(30, 58, 18, p.white) +
    circle(52, 46, 24, p.white) +
    circle(74, 60, 16, p.white) +
    box(14, 58, 74, 18, 9, p.white) +
    eye(44, 54, 3) +
    eye(60, 54, 3) +
    smile(52, 61, 5),
  rain:
    line('M28 76l-4 12M46 78l-4 12M64 76l-4 12M80 72l-4 12', p.blue, 4.5) +
    circle(30, 48, 18, p.cloud) +
    circle(52, 36, 24, p.cloud) +
    circle(74, 50, 16, p.cloud) +
    box(14, 48, 74, 18, 9, p.cloud),
  tree:
    box(44, 58, 12, 36, 4, p.brown) +
    circle(50, 32, 26, p.forest) +
    circle(30, 48, 18, p.forest) +
    circle(70, 48, 18, p.forest) +
    circle(44, 28, 15, p.leaf) +
    circle(62, 42, 4.5, p.coral) +
    circle(38, 50, 4.5, p.coral) +
    circle(54, 24, 4.5, p.coral),
  flower:
    line('M50 56v38', p.forest, 5) +
    oval(36, 80, 14, 6, p.leaf, 25) +
    oval(64, 74, 14, 6, p.leaf, -25) +
    Array.from(
      { length: 6 },
      (_, index) => `<g transform="rotate(${index * 60} 50 38)">${oval(50, 20, 11, 15, p.pink)}</g>`,
    ).join('') +
    circle(50, 38, 11, p.sun),
  lotus:
    oval(50, 84, 44, 9, p.forest) +
    both(shape('M50 80q-38 2 -44 -30q26 0 44 30z', '#ff8fa6') + shape('M50 80q-30 -10 -24 -48q22 12 24 48z', p.pink)) +
    shape('M50 80q-22 -30 0 -64q22 34 0 64z', '#ffc4cf') +
    circle(50, 74, 5, p.sun),
  apple:
    shape('M50 30q-14 -10 -28 2q-14 16 -2 40q10 20 30 14q20 6 30 -14q12 -24 -2 -40q-14 -12 -28 -2z', p.coral) +
    oval(33, 50, 5, 10, '#ff9b8f', 18) +
    line('M50 30q0 -12 6 -18', p.bark, 5) +
    oval(66, 18, 13, 7, p.leaf, -20),
  banana:
    shape('M20 22q-4 50 40 60q24 4 32 -10q-34 2 -54 -48q-8 -14 -18 -2z', p.sun) +
    shape('M20 22q4 44 44 56q18 4 28 -6q-8 14 -32 10q-44 -10 -40 -60z', '#f3b01f') +
    line('M24 20l-2 -9', p.bark, 6),
  mango:
    oval(48, 56, 33, 28, p.sun, -24) +
    oval(38, 62, 20, 15, p.orange, -24) +
    line('M70 30l6 -12', p.bark, 5) +
    oval(86, 22, 13, 6, p.leaf, 30),
  rice:
    shape('M10 50h80q-4 38 -40 38t-40 -38z', p.sea) +
    oval(50, 50, 40, 9, p.cloud) +
    shape('M16 48q6 -26 34 -26t34 26z', p.white) +
    line('M34 40l5 2M48 32l5 -2M60 42l5 2M46 44l4 -2', p.cloud, 3) +
    line('M62 30L92 10M68 34L96 18', p.brown, 4),
  book:
    shape('M50 26q-18 -12 -42 -6v58q24 -6 42 6z', p.coral) +
    shape('M50 26q18 -12 42 -6v58q-24 -6 -42 6z', '#ff8d80') +
    shape('M50 28q-16 -10 -36 -5v50q20 -5 36 6z', p.white) +
    shape('M50 28q16 -10 36 -5v50q-20 -5 -36 6z', p.cream) +
    line('M21 36q12 -1 22 4M21 46q12 -1 22 4M21 56q12 -1 22 4M57 40q10 -5 22 -4M57 50q10 -5 22 -4', p.blue, 3),
  pencil: `<g transform="rotate(40 50 50)">${box(40, 4, 20, 14, 5, p.pink)}${box(40, 14, 20, 6, 0, p.cloud)}${box(40, 20, 20, 50, 0, p.sun)}${box(47, 20, 6, 50, 0, '#ffdd80')}${shape('M40 70h20l-10 24z', p.sand)}${shape('M46 84h8l-4 10z', p.ink)}</g>`,
  ruler: `<g transform="rotate(-24 50 50)">${box(4, 36, 92, 28, 5, p.mint)}${line('M14 37v12M24 37v8M34 37v12M44 37v8M54 37v12M64 37v8M74 37v12M84 37v8', p.forest, 3)}</g>`,
  bag:
    line('M36 22q0 -14 14 -14t14 14', p.bark, 6) +
    box(18, 20, 64, 70, 18, p.coral) +
    box(26, 54, 48, 30, 9, '#ff9488') +
    box(18, 38, 64, 8, 0, '#d94f46') +
    box(44, 34, 12, 18, 4, p.sun) +
    box(44, 62, 12, 5, 2.5, p.cream),
  chair:
    box(26, 8, 10, 84, 4, p.brown) +
    box(66, 50, 10, 42, 4, p.brown) +
    box(26, 46, 50, 12, 5, p.orange) +
    box(26, 14, 10, 34, 4, p.orange) +
    box(36, 18, 4, 24, 2, p.bark),
  kite:
    shape('M52 6l32 34l-32 36l-32 -36z', p.coral) +
    shape('M52 6l32 34h-32z', p.sun) +
    shape('M20 40h32v36z', p.blue) +
    line('M52 76q-10 8 -2 14t-6 9', p.ink, 2) +
    shape('M44 84l-8 -4v9zM44 84l9 -3l-1 9z', p.pink),
  ball:
    circle(50, 50, 40, p.white) +
    shape('M50 10a40 40 0 0 1 35 21q-18 4 -30 17q-10 -18 -5 -38z', p.coral) +
    shape('M90 52a40 40 0 0 1 -24 35q-12 -18 -8 -37q14 -8 32 2z', p.sun) +
    shape('M58 89a40 40 0 0 1 -42 -18q14 -16 36 -16q-2 18 6 34z', p.blue) +
    shape('M12 62a40 40 0 0 1 30 -51q-2 22 8 38q-18 2 -38 13z', p.leaf),
  drum:
    shape('M16 36v36q0 14 34 14t34 -14v-36z', p.coral) +
    line('M18 44l16 34l16 -30l16 30l16 -34', p.sun, 4) +
    oval(50, 36, 34, 13, p.cream) +
    oval(50, 36, 27, 9, p.white) +
    line('M30 28L10 8M66 26L88 8', p.brown, 5) +
    circle(31, 29, 4, p.bark) +
    circle(65, 27, 4, p.bark),
  boat:
    box(48, 12, 5, 48, 2, p.brown) +
    shape('M56 14q26 14 28 40h-28z', p.white) +
    shape('M45 20v34h-26q6 -22 26 -34z', p.coral) +
    shape('M10 60h80q-6 24 -22 24h-36q-16 0 -22 -24z', p.orange) +
    box(10, 58, 80, 6, 3, p.bark) +
    line('M4 88q11 -7 23 0t23 0t23 0t23 0', p.blue, 4.5),
  house:
    box(18, 44, 64, 46, 4, p.cream) +
    shape('M8 48L50 10l42 38q-2 4 -8 2L50 22L16 50q-6 2 -8 -2z', p.coral) +
    shape('M20 47L50 22l30 25z', p.cream) +
    box(42, 60, 16, 30, 4, p.brown) +
    box(25, 56, 12, 12, 3, p.blue) +
    box(63, 56, 12, 12, 3, p.blue) +
    circle(54, 76, 1.8, p.sun),
  school:
    box(10, 46, 80, 44, 4, p.sun) +
    shape('M4 48l22 -20h48l22 20z', p.coral) +
    box(36, 22, 28, 68, 4, p.cream) +
    shape('M32 26l18 -16l18 16z', p.coral) +
    circle(50, 38, 8, p.white) +
    line('M50 33v5l4 2', p.ink, 2) +
    box(43, 66, 14, 24, 4, p.brown) +
    box(16, 56, 14, 12, 3, p.blue) +
    box(70, 56, 14, 12, 3, p.blue) +
    box(43, 50, 14, 10, 3, p.blue),
  bus:
    box(8, 24, 84, 54, 12, p.sun) +
    box(15, 32, 17, 18, 4, p.sky) +
    box(36, 32, 17, 18, 4, p.sky) +
    box(57, 32, 17, 18, 4, p.sky) +
    box(77, 32, 15, 30, 4, p.sky) +
    box(8, 58, 84, 7, 0, p.orange) +
    circle(28, 80, 10, p.ink) +
    circle(28, 80, 4, p.cloud) +
    circle(72, 80, 10, p.ink) +
    circle(72, 80, 4, p.cloud),
  hat:
    shape('M50 14L94 70q-44 18 -88 0z', p.sand) +
    line('M50 14L30 75M50 14L70 75M50 14L50 78', '#e0b877', 2.4) +
    line('M16 62q34 13 68 0M27 46q23 8 46 0', '#e0b877', 2.4) +
    line('M22 74q10 18 28 18t28 -18', p.coral, 3.4),
  lantern:
    line('M50 4v12', p.bark, 4) +
    box(36, 14, 28, 7, 3, p.sun) +
    oval(50, 46, 34, 27, p.coral) +
    oval(50, 46, 18, 27, '#ff8d80') +
    line('M50 20v52', '#ffb2a8', 3) +
    box(36, 70, 28, 7, 3, p.sun) +
    line('M42 78v14M50 78v18M58 78v14', p.sun, 3.4),
  clock:
    circle(50, 52, 38, p.sea) +
    circle(50, 52, 30, p.white) +
    line('M50 52V32M50 52l14 8', p.ink, 5) +
    circle(50, 52, 4, p.coral) +
    both(oval(22, 16, 12, 8, p.sea, -36)) +
    line('M26 86l-6 8M74 86l6 8', p.sea, 6),
  rocket:
    shape('M34 70q-16 4 -16 22q10 -2 20 -8zM66 70q16 4 16 22q-10 -2 -20 -8z', p.coral) +
    shape('M42 80h16l-8 18z', p.sun) +
    shape('M50 4q24 26 16 76h-32q-8 -50 16 -76z', p.white) +
    shape('M50 4q10 11 14 26h-28q4 -15 14 -26z', p.coral) +
    circle(50, 46, 10, p.sea) +
    circle(50, 46, 6.5, p.sky),
  magnifier:
    line('M64 64L90 90', p.brown, 12) +
    circle(42, 42, 34, p.ink) +
    circle(42, 42, 26, p.sky) +
    line('M26 38q4 -12 15 -14', p.white, 5),
  headphones:
    line('M16 58q-2 -46 34 -46t34 46', p.plum, 8) +
    box(8, 50, 20, 34, 9, p.coral) +
    box(72, 50, 20, 34, 9, p.coral) +
    line('M46 68V42l16 -5v25', p.ink, 4) +
    circle(41, 69, 6, p.ink) +
    circle(57, 63, 6, p.ink),
  screen:
    box(6, 14, 88, 60, 9, p.ink) +
    box(12, 20, 76, 48, 5, p.sky) +
    shape('M42 32l20 12l-20 12z', p.coral) +
    box(44, 74, 12, 10, 0, p.stone) +
    box(28, 82, 44, 7, 3.5, p.stone),
  globe:
    circle(50, 46, 36, p.blue) +
    shape(
      'M34 18q14 -6 22 2q-2 12 -12 12q2 10 -10 14q-14 -4 -14 -12q4 -10 14 -16zM60 38q16 -4 24 8q-2 16 -14 26q-12 -4 -8 -16q-10 -8 -2 -18zM30 62q10 0 12 12q-10 2 -16 -6z',
      p.leaf,
    ) +
    line('M76 14q26 32 0 66', p.brown, 5) +
    box(32, 90, 40, 7, 3.5, p.brown) +
    line('M52 84v8', p.brown, 6),
  flask:
    shape('M40 8h20v26l26 46q4 12 -10 12h-52q-14 0 -10 -12l26 -46z', p.cloud) +
    shape('M30 54h40l14 26q4 10 -8 10h-52q-12 0 -8 -10z', p.mint) +
    box(36, 5, 28, 8, 4, p.stone) +
    circle(42, 72, 5, p.white) +
    circle(58, 64, 3.4, p.white) +
    circle(60, 80, 4, p.white),
  puzzle:
    shape('M12 30h24q-6 -18 10 -20q16 2 10 20h24v22q18 -6 20 10q-2 14 -20 8v22h-68z', p.plum) +
    eye(38, 58, 3.4) +
    eye(56, 58, 3.4) +
    smile(47, 66, 6),
  pot:
    shape('M24 54h52l-7 38h-38z', p.orange) +
    box(18, 48, 64, 12, 4, '#e07a26') +
    line('M50 48V22', p.forest, 5) +
    oval(36, 24, 16, 9, p.leaf, 24) +
    oval(64, 18, 16, 9, p.leaf, -24),
  can:
    shape('M20 40h46v44q0 6 -6 6h-34q-6 0 -6 -6z', p.blue) +
    shape('M66 56l22 -24l7 6l-29 36z', p.blue) +
    oval(91, 32, 9, 5, p.sea, 42) +
    line('M26 40q17 -34 34 0', p.sea, 6) +
    line('M88 46l3 8M96 42l3 7', p.sky, 3),
  blocks: toyBlocks('A', 'B', 'C'),
  clapper:
    `<g transform="rotate(-14 10 34)">${box(8, 20, 84, 16, 4, p.ink)}${shape('M18 20h12l-8 16h-12zM42 20h12l-8 16h-12zM66 20h12l-8 16h-12z', p.white)}</g>` +
    box(8, 38, 84, 52, 7, p.ink) +
    shape('M14 38h12l8 14h-12zM38 38h12l8 14h-12zM62 38h12l8 14h-12z', p.white) +
    shape('M42 60l20 11l-20 11z', p.coral),
} satisfies Record<string, string>;

/**
 * The exact names of the drawings, not just `string`: the table is checked with `satisfies`, which
 * tests that the values are strings but keeps the keys as written. Adding or renaming an entry
 * changes this type by itself, and code that still uses an old name stops compiling.
 */
export type Thing = keyof typeof things;
