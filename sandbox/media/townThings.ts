import { box, circle, line, oval, palette as p, shape } from './kit.ts';

/** What stands, swims and grazes in and around a small town, on a field of 100 × 100. */
export const townThings = {
  museum:
    box(4, 84, 92, 8, 2, '#c9b28a') +
    box(9, 77, 82, 8, 2, p.sand) +
    box(14, 40, 72, 38, 0, '#b98f5f') +
    [16, 34, 54, 72].map((x) => box(x, 40, 12, 38, 2, p.cream)).join('') +
    box(9, 34, 82, 8, 2, p.sand) +
    shape('M6 35L50 10l44 25z', p.cream) +
    shape('M22 31L50 15l28 16z', p.coral) +
    circle(50, 25, 4, p.cream),
  bank:
    box(14, 22, 72, 70, 4, p.stone) +
    box(10, 16, 80, 9, 3, '#5f6f83') +
    circle(50, 42, 13, p.sun) +
    circle(50, 42, 9, '#f0a92b') +
    shape('M50 36l6 6l-6 6l-6 -6z', p.cream) +
    [20, 68].map((x) => box(x, 32, 12, 16, 2, p.sky) + box(x, 60, 12, 16, 2, p.sky)).join('') +
    box(39, 64, 22, 28, 3, p.night) +
    line('M50 66v26', p.stone, 1.6) +
    line('M46 78v5M54 78v5', p.sun, 2),
  bread:
    oval(50, 60, 44, 20, '#d98b3f') + oval(50, 55, 42, 17, '#efae62') + line('M24 48l8 12M42 43l8 13M60 44l8 12', '#fbe0b2', 5),
  cow:
    line('M84 46q12 4 8 24', p.bark, 3) +
    [34, 46, 68, 80].map((x) => box(x - 4, 66, 8, 26, 3, '#efe6dc') + box(x - 4, 87, 8, 6, 2, p.bark)).join('') +
    box(26, 36, 62, 38, 18, p.white) +
    shape('M48 36h20q3 14 -9 16q-12 0 -11 -16zM88 52q-14 -2 -16 8t12 10q5 -6 4 -18z', p.bark) +
    oval(60, 75, 8, 5, p.pink) +
    line('M12 22q-5 -8 1 -12M32 22q5 -8 -1 -12', '#d8b98a', 4) +
    oval(5, 30, 7, 4, p.bark, 18) +
    oval(39, 30, 7, 4, p.bark, -18) +
    box(9, 20, 26, 34, 12, p.white) +
    shape('M22 20q13 0 13 14q-10 4 -13 -14z', p.bark) +
    oval(22, 50, 14, 9, p.pink) +
    circle(17, 49, 1.7, '#b5566a') +
    circle(27, 49, 1.7, '#b5566a') +
    circle(16, 34, 2.6, p.ink) +
    circle(28, 34, 2.6, p.ink),
} as const;
