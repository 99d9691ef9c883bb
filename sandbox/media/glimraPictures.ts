/*
 * Draws pictures as SVG strings, each behind a function, so a picture is made when its function is
 * called and not while the module loads. picture gives a drawing with one fixed field; stretched
 * takes parts placed in hundredths of the whole, where 'none' lets a part stretch and 'meet' keeps
 * its proportions. Helpers for ribbons, books, boards and cards return markup that the pictures
 * join with +. The order of joining is the order of painting, so moving a line changes what covers
 * what.
 */
import { type Figure, figures } from './figures.ts';
import { box, type Colour, circle, line, oval, palette as p, part, picture, place, shape, stretched, whole } from './kit.ts';
import { lettering } from './lettering.ts';
import { ground } from './scenes.ts';

/** The pictures of Glimra's own screens, by the names that the app knows them by. */

const rainbow = [p.coral, p.orange, p.sun, p.leaf, p.blue, p.plum];
/**
 * The shadow comes first and so lies under the figure. Its centre is 0.47 of the size below y: for
 * a size of 200 that is 94 lower, with 72 to either side. A turn tilts the figure but leaves the
 * shadow flat.
 */
const show = (figure: Figure, x: number, y: number, size: number, turn?: number) =>
  oval(x, y + size * 0.47, size * 0.36, size * 0.05, 'rgba(30,60,60,0.16)') + place(figures[figure], x, y, size, turn);

/** A round button of sugar, with a sign on it. */
const candy = (colour: Colour, edge: Colour, sign: string) =>
  picture(
    92,
    100,
    oval(46, 54, 45, 45, edge) +
      oval(46, 46, 45, 45, colour) +
      shape('M12 34q8 -24 34 -25q26 1 34 25q-12 -14 -34 -14t-34 14z', 'rgba(255,255,255,0.38)') +
      sign,
  );
/**
 * Ends at x 48 and leaves the right of the button free, for the waves of ic_sound or the cross of
 * ic_hide_sound.
 */
const speaker = shape('M22 38h11l15 -13v44l-15 -13h-11z', p.white);

/** A ribbon with folded ends. */
const ribbon = (width: number, height: number, colour: Colour, fold: Colour, dark: Colour) => {
  // For a height of 150, end is 75 and low 24. The tail then runs from y 48 to 150 and is 112.5
  // wide, so 37.5 of it lies behind the front, which starts at x 75 and ends at y 126.
  const end = height * 0.5;
  const low = height * 0.16;
  const tail = shape(
    `M0 ${low * 2}h${end * 1.5}v${height - low * 2}h${-end * 1.5}l${end * 0.5} ${-(height - low * 2) / 2}z`,
    fold,
  );
  // Tails first, then the dark folds, then the front over both. The right tail is the left one
  // mirrored: the scale flips it and the shift by width brings it back into the field.
  return (
    tail +
    `<g transform="translate(${width}) scale(-1 1)">${tail}</g>` +
    shape(
      `M${end} ${height - low}l${end * 0.5} ${low}v${-low}zM${width - end} ${height - low}l${-end * 0.5} ${low}v${-low}z`,
      dark,
    ) +
    box(end, 0, width - end * 2, height - low, height * 0.12, colour) +
    box(
      end + height * 0.08,
      height * 0.08,
      width - end * 2 - height * 0.16,
      height * 0.1,
      height * 0.05,
      'rgba(255,255,255,0.35)',
    )
  );
};

/** An open book. What comes out of it stands above. */
const openBook = (x: number, y: number, width: number) => {
  const half = width / 2;
  // side is -1 for the left page and 1 for the right. It multiplies the widths and not the
  // heights, which makes the pages mirror images about x.
  const page = (side: number) =>
    shape(
      `M${x} ${y}q${side * half * 0.45} ${-half * 0.28} ${side * half * 0.94} ${-half * 0.04}v${half * 0.62}q${-side * half * 0.5} ${-half * 0.22} ${-side * half * 0.94} ${half * 0.06}z`,
      p.white,
    );
  // The cover is drawn first and wider than the pages, which stop at 0.94 of half the width, so
  // its edge shows beside them.
  return (
    shape(`M${x - half} ${y + half * 0.02}h${width}v${half * 0.68}h${-width}z`, p.sea) +
    page(-1) +
    page(1) +
    line(`M${x} ${y}v${half * 0.62}`, p.cloud, width * 0.012) +
    [0.16, 0.3]
      .map((row) =>
        line(
          `M${x - half * 0.78} ${y + half * row}q${half * 0.3} ${-half * 0.12} ${half * 0.6} ${half * 0.02}M${x + half * 0.18} ${y + half * (row + 0.02)}q${half * 0.3} ${-half * 0.14} ${half * 0.6} ${-half * 0.02}`,
          '#c9dcea',
          width * 0.016,
        ),
      )
      .join('')
  );
};

/**
 * The edge stops 10 above the full height while the shadow runs down to it, so a strip of shadow
 * shows below: at 675 the edge ends at 665.
 */
const board = (width: number, height: number, edge: Colour, ground: Colour, border = 18) =>
  box(0, 8, width, height - 8, 56, 'rgba(20,60,90,0.18)') +
  box(0, 0, width, height - 10, 56, edge) +
  box(border, border, width - border * 2, height - 10 - border * 2, 40, ground);

/**
 * y belongs to the first line and the others follow by step: 208 with 52 gives 208, 260, 312 and
 * 364.
 */
const rows = (texts: string[], x: number, y: number, size: number, step: number, fill: Colour = '#2f5384') =>
  texts.map((text, index) => lettering(text, x, y + index * step, { size, fill, weight: 600 })).join('');

/**
 * Laid out for a field of 280 × 385, which img_help has to give it. Two lines of text stand at 282
 * and 319; a third would come at 356, close to the card's end at 370.
 */
const step = (number: number, colour: Colour, drawing: string, texts: string[]) =>
  box(6, 12, 268, 368, 40, 'rgba(20,60,90,0.12)') +
  box(6, 4, 268, 366, 40, p.white) +
  circle(140, 36, 34, colour) +
  lettering(String(number), 140, 53, { size: 52, fill: p.white }) +
  drawing +
  rows(texts, 140, 282, 33, 37);

export const glimraPictures: Record<string, () => string> = {
  background: () =>
    picture(
      1366,
      768,
      ground(1366, 768, 'hills', 4) +
        [
          [70, 640, 'flower'],
          [1300, 650, 'flower'],
          [1180, 705, 'lotus'],
          [190, 715, 'lotus'],
        ]
          .map(([x, y, figure]) => place(figures[figure as Figure], Number(x), Number(y), 84))
          .join(''),
    ),

  logo_book: () => picture(166, 123, place(figures.star, 83, 34, 58, -8) + openBook(83, 62, 150)),

  // The handle begins about 32 from the middle of the glass, inside the rim's radius of 41, and is
  // drawn first so that the rim hides its end.
  logo: () =>
    picture(
      89,
      107,
      line('M60 70l18 26', '#8a4a1c', 13) +
        circle(42, 43, 41, p.orange) +
        circle(42, 43, 31, '#d9f3fd') +
        lettering('G', 42, 61, { size: 58, fill: p.coral }) +
        shape('M18 34q6 -16 22 -18q-12 8 -16 21z', 'rgba(255,255,255,0.8)'),
    ),

  // Painted from back to front: ground, tree and house, lettering, animals, book, then apple and
  // star, which nothing covers. rainbow has six colours, as many as the name has letters.
  bg_welcome: () =>
    picture(
      960,
      680,
      oval(480, 590, 450, 78, '#57b35c') +
        oval(480, 574, 450, 74, p.leaf) +
        show('tree', 112, 420, 270) +
        show('house', 842, 440, 230) +
        lettering('Glimra', 480, 200, { size: 250, fills: rainbow, halo: [p.white, 34] }) +
        lettering('My first words in pictures', 480, 268, { size: 48, fill: '#004278', halo: [p.white, 12] }) +
        show('elephant', 300, 445, 250) +
        show('rabbit', 660, 460, 210) +
        show('cat', 196, 545, 150) +
        show('duck', 772, 560, 140) +
        openBook(480, 508, 260) +
        place(figures.apple, 436, 430, 84, -10) +
        place(figures.star, 524, 400, 96, 10),
    ),

  bg_primary_button: () =>
    picture(
      246,
      98,
      box(2, 10, 242, 86, 43, '#d9831c') + box(2, 2, 242, 84, 42, p.sun) + box(26, 10, 194, 16, 8, 'rgba(255,255,255,0.5)'),
    ),

  img_having_great: () =>
    picture(
      720,
      156,
      ribbon(720, 140, p.coral, '#d9483f', '#a8322b') +
        lettering('Have a great day!', 360, 84, { size: 58, fill: p.white }) +
        place(figures.sun, 86, 44, 84, -8) +
        place(figures.star, 640, 40, 72, 10),
    ),

  // The panel may stretch to another shape, while turtle and frog have parts of their own with
  // 'meet' and keep their proportions. YMax with xMin or xMax holds them to the lower corners.
  img_bg_home: () =>
    stretched(
      part(
        whole,
        [1000, 500],
        'none',
        box(6, 16, 988, 478, 60, 'rgba(20,60,90,0.2)') +
          box(6, 6, 988, 476, 60, '#7fc9ec') +
          box(22, 22, 956, 444, 46, '#fffdf4'),
      ) +
        part({ x: 1, y: 62, width: 16, height: 36 }, [160, 180], 'xMinYMax meet', show('turtle', 92, 108, 130)) +
        part({ x: 83, y: 62, width: 16, height: 36 }, [160, 180], 'xMaxYMax meet', show('frog', 70, 106, 120)),
    ),

  img_book: () =>
    picture(
      318,
      253,
      place(figures.sun, 66, 62, 92, -10) +
        place(figures.cat, 160, 84, 138) +
        place(figures.flower, 254, 72, 100, 10) +
        openBook(159, 150, 306),
    ),

  // The toys are drawn before the box, so its front covers what reaches down into it. The star and
  // the two dots come after and sit on the front.
  img_game: () =>
    picture(
      248,
      248,
      place(figures.kite, 186, 58, 108, 12) +
        place(figures.drum, 68, 96, 112, -8) +
        place(figures.ball, 196, 142, 84) +
        shape('M20 140h208l-16 100q-1 6 -8 6h-160q-7 0 -8 -6z', p.plum) +
        box(12, 128, 224, 30, 15, p.lilac) +
        place(figures.star, 124, 202, 70) +
        circle(60, 196, 12, p.sun) +
        circle(188, 196, 12, p.coral),
    ),

  ic_prev: () => candy(p.orange, '#d06a1a', line('M54 26L34 46l20 20', p.white, 12)),
  ic_sound: () => candy(p.leaf, '#3d9446', speaker + line('M57 36q7 10 0 21M66 28q14 18 0 37', p.white, 6)),
  ic_hide_sound: () => candy('#8fa0b4', '#64748a', speaker + line('M58 38l17 17M75 38l-17 17', p.white, 7)),
  ic_home: () =>
    candy(p.blue, p.sea, shape('M46 20l29 25q3 5 -3 5h-5v20q0 3 -3 3h-12v-15h-12v15h-12q-3 0 -3 -3v-20h-5q-6 0 -3 -5z', p.white)),
  ic_help: () => candy(p.plum, '#563ba0', lettering('?', 46, 70, { size: 74, fill: p.white })),

  // Board and ribbon are both centred on 508: the board leaves 28 on either side of 1016 and the
  // ribbon 258. The ribbon is painted later and hangs over the board's top edge at 72.
  img_bg_game_2: () =>
    picture(
      1016,
      682,
      `<g transform="translate(28 72)">${board(960, 608, p.orange, '#fffdf4', 20)}</g>` +
        `<g transform="translate(258 0)">${ribbon(500, 150, p.plum, '#563ba0', '#3d2a75')}</g>` +
        lettering('Games', 508, 92, { size: 92, fill: p.white }) +
        place(figures.ball, 318, 60, 78) +
        place(figures.kite, 700, 56, 84),
    ),

  // evenodd makes the second outline a hole in the sky, so what lies behind the picture shows
  // through. The hole spans 175 to 1191 of 1366. The side parts are 12.4 hundredths wide, about
  // 169, and so stay beside the hole however the frame stretches.
  img_dictionary_2: () =>
    stretched(
      part(
        whole,
        [1366, 768],
        'none',
        `<path fill="#8fd6f5" fill-rule="evenodd" d="M0 0h1366v768H0zM209 215q-34 0 -34 34v448q0 34 34 34h948q34 0 34 -34V249q0 -34 -34 -34z"/>` +
          `<path fill="#6cc26a" d="M0 640q70 -34 162 0v98h1042v-98q92 -34 162 0v128H0z"/>` +
          `<path fill="none" stroke="#ffffff" stroke-width="14" d="M209 215q-34 0 -34 34v448q0 34 34 34h948q34 0 34 -34V249q0 -34 -34 -34z"/>`,
      ) +
        part(
          { x: 0, y: 4, width: 20, height: 24 },
          [270, 180],
          'xMinYMid meet',
          place(figures.sun, 84, 80, 120) + place(figures.cloud, 190, 110, 110),
        ) +
        part(
          { x: 0, y: 46, width: 12.4, height: 52 },
          [170, 400],
          'xMidYMax meet',
          show('owl', 86, 150, 130) + show('book', 86, 300, 150),
        ) +
        part({ x: 87.6, y: 46, width: 12.4, height: 52 }, [170, 400], 'xMidYMax meet', show('rabbit', 84, 310, 150)),
    ),

  img_title_dictionary: () =>
    picture(
      644,
      181,
      `<g transform="translate(0 18)">${ribbon(644, 150, p.coral, '#d9483f', '#a8322b')}</g>` +
        lettering('Dictionary', 322, 112, { size: 94, fill: p.white }),
    ),

  // The figures differ in size, so their y is chosen to keep the shadows near one ground line: the
  // turtle's 506 + 0.47 × 190 is about 595, the cat's 506 + 0.47 × 180 about 591.
  img_about_us: () =>
    picture(
      962,
      675,
      board(962, 675, '#7fc9ec', '#fffdf4') +
        lettering('About us', 481, 124, { size: 96, fills: rainbow }) +
        rows(
          [
            'Glimra is a dictionary in pictures,',
            'made for children who begin with English.',
            'Open a book, tap what you see and hear its name.',
            'Then play with the words: each game has three levels.',
          ],
          481,
          208,
          34,
          52,
        ) +
        show('turtle', 170, 506, 190) +
        show('elephant', 372, 491, 220) +
        show('cat', 586, 506, 180) +
        show('chicken', 780, 511, 170) +
        lettering('Drawn and spoken for Pelorin', 481, 626, { size: 28, fill: '#5a7796', weight: 600 }),
    ),

  // Four cards of 23 with gaps of 1 run from 2.5 to 97.5, which leaves equal margins, so a fifth
  // would need new widths for the others. The hill stretches with the screen, while title and
  // cards use 'meet' to keep their lettering in shape.
  img_help: () =>
    stretched(
      `<rect width="100%" height="100%" fill="#d9f3fd"/>` +
        part(
          { x: 0, y: 78, width: 100, height: 22 },
          [1366, 170],
          'none',
          shape('M0 50q340 -80 683 -10t683 -10v140H0z', p.leaf),
        ) +
        part(
          { x: 12, y: 4, width: 72, height: 20 },
          [980, 150],
          'xMidYMid meet',
          lettering('How to use your dictionary', 490, 100, { size: 70, fills: ['#004278'] }),
        ) +
        part(
          { x: 2.5, y: 26, width: 23, height: 68 },
          [280, 385],
          'xMidYMid meet',
          step(1, p.coral, openBook(140, 150, 190), ['Choose a book', 'from the list.']),
        ) +
        part(
          { x: 26.5, y: 26, width: 23, height: 68 },
          [280, 385],
          'xMidYMid meet',
          step(2, p.orange, place(figures.cat, 140, 155, 150), ['Tap a picture and', 'hear its name.']),
        ) +
        part(
          { x: 50.5, y: 26, width: 23, height: 68 },
          [280, 385],
          'xMidYMid meet',
          step(3, p.leaf, circle(140, 155, 62, p.sun) + line('M124 122l34 33l-34 33', p.white, 20), [
            'Turn the pages',
            'with the arrows.',
          ]),
        ) +
        part(
          { x: 74.5, y: 26, width: 23, height: 68 },
          [280, 385],
          'xMidYMid meet',
          step(4, p.blue, circle(140, 155, 62, p.coral) + line('M156 122l-34 33l34 33', p.white, 20), [
            'Go back, and',
            'choose another.',
          ]),
        ),
    ),
};
