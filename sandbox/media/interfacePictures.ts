/*
 * Builds the pictures of an app's screens, each with its own fixed width and height. Two tables
 * lead from a path to a function without arguments, so most pictures are put together when asked
 * for, while a few shared signs and the star are made as the module loads. Small helpers supply
 * what several entries have in common: a badge, a face, a framed board, a stretch of scenery.
 * Lesson themes and activities have no path here; their exported functions take the thing to show,
 * and a seed where the look should vary. Content is painted in the order it is joined.
 */
import { type Figure, figures } from './figures.ts';
import { box, type Colour, circle, dice, line, oval, palette as p, picture, place, shape, words } from './kit.ts';
import { type Ground, ground } from './scenes.ts';
import { type Thing, things } from './things.ts';

/** Pictures that the app's screens take from a server, at the sizes they are drawn for. */

const ribbon = (colour: Colour, fold: Colour) =>
  picture(67, 22, shape('M0 22L11 0h45l11 22z', colour) + shape('M0 22L5 12l4 10zM67 22l-5 -10l-4 10z', fold));

/**
 * Unlike its neighbours this is a finished picture and not a function, so each request for it gets
 * the same string. The outline mirrors around x 23, from 1.4 to 44.6, and the paler facet is
 * painted over it.
 */
const star = picture(
  46,
  43,
  shape('M23 1l6.6 13.6l15 2l-11 10.3l2.8 14.8L23 34.5L9.6 41.7l2.8 -14.8l-11 -10.3l15 -2z', p.sun) +
    shape('M23 7l4.4 9.6l-4.4 12.4l-4.4 -12.4z', '#ffdd80'),
);

/**
 * The size sets the field but doesn't scale the content, so coordinates must suit it: the reload
 * sign is drawn for 32 × 32 and passes that size, while the others keep to 50 × 50.
 */
const icon = (content: string, width = 50, height = 50) => picture(width, height, content);
/**
 * The shorter side decides the size, so the thing keeps its proportions and fits: 60 × 40 would
 * place it at 30, 20 with a size of 40. Without a height the picture is square.
 */
const scaled = (thing: Thing, width: number, height = width) =>
  picture(width, height, place(things[thing], width / 2, height / 2, Math.min(width, height)));

/** A round badge that shows a sign in white, in colour or greyed out. */
const tab = (sign: string, colour: Colour, size = 45) =>
  picture(size, size, `<g transform="scale(${size / 45})">${box(2, 2, 41, 41, 13, colour)}${sign}</g>`);
/**
 * This sign and the two after it are white lines on the 45 × 45 field of tab and are centred on
 * 22.5. They are kept apart from the badge so that the coloured and the grey version share one
 * drawing.
 */
const news = line('M13 15h19M13 22.5h19M13 30h11', p.white, 3.6);
/**
 * Used at size 55, where tab scales by 55 / 45: the page, 17 wide here, comes out about 20.8 wide,
 * and its lines thicken in step.
 */
const notebook = line('M14 11h17v23h-17zM19 18h7M19 24h7', p.white, 3.4);
/**
 * The bars share a foot at 33 and rise 8, 20 and 14 from there.
 */
const bars = line('M13 33v-8M22.5 33v-20M32 33v-14', p.white, 5);

/**
 * The disc has a radius of 46 and leaves 4 free on each side; the features are painted over it.
 */
const face = (colour: Colour, content: string) => picture(100, 100, circle(50, 50, 46, colour) + content);
/**
 * Mirrored around the middle at 50. The laughing face with closed eyes leaves these out and draws
 * lines in their place.
 */
const eyes = circle(35, 42, 6, p.ink) + circle(65, 42, 6, p.ink);
/**
 * The tongue must follow the mouth to be seen. Both end at 82: the mouth at 56 + 26 and the tongue
 * at 74 + 8.
 */
const laugh = shape('M26 56h48q-4 26 -24 26t-24 -26z', p.ink) + shape('M36 74q14 -10 28 0q-6 8 -14 8t-14 -8z', p.coral);

/**
 * The rim is a full box with a smaller one painted on it. Taking the rim's width off the radius
 * keeps the band even around the corners: 145 × 158 with radius 20 and rim 5 leaves an inner box
 * of 135 × 148 with radius 15. The rim must be thinner than the radius and than half of either
 * side.
 */
const board = (width: number, height: number, radius: number, fill: Colour, rim: Colour, rimWidth: number) =>
  box(0, 0, width, height, radius, rim) +
  box(rimWidth, rimWidth, width - 2 * rimWidth, height - 2 * rimWidth, radius - rimWidth, fill);

/**
 * Picture and ground get the same size, so the landscape fills the frame without being stretched.
 */
const scenery = (width: number, height: number, kind: Ground, seed: number) =>
  picture(width, height, ground(width, height, kind, seed));

/** On the mobile API, below `Content/`. */
export const mobilePictures: Record<string, () => string> = {
  'images/ic-star_v2.png': () => star,
  'images/mobile/label-top.png': () => ribbon(p.coral, '#c9463c'),
  'images/mobile/label-bottom.png': () => ribbon(p.plum, '#55409c'),
  'images/mobile/label-bottom-ios.png': () => ribbon(p.plum, '#55409c'),
  'images/mobile/pelorinbg.png': () => scenery(1934, 888, 'hills', 12),
  'images/mobile/studybgnone.png': () => picture(3716, 1487, board(3716, 1487, 150, '#fff7e4', '#d99a5f', 46)),
  'images/mobile/themebg.png': () => picture(145, 158, board(145, 158, 20, p.white, '#f4c793', 5)),
  'images/mobile/themebgbound.png': () => picture(156, 169, box(0, 0, 156, 169, 25, p.white)),
  'images/mobile/themelbg.png': () => picture(145, 158, board(145, 158, 12, p.white, '#e3ebf2', 2)),
  'images/mobile/ictopnumber.png': () => picture(17, 10, shape('M0 10L3 0h11l3 10z', '#0b4f7a')),
  'images/mobile/tape.png': () =>
    picture(
      50,
      18,
      `<g opacity="0.85">${shape('M0 0l4 3l-4 3l4 3l-4 3l4 3l-4 3h50l-4 -3l4 -3l-4 -3l4 -3l-4 -3l4 -3z', '#ffe08a')}</g>`,
    ),
  'images/mobile/lineprocess.png': () =>
    picture(
      1868,
      146,
      `<g opacity="0.35">${Array.from({ length: 24 }, (_, index) => shape(`M${index * 80} 146l60 -146h36l-60 146z`, p.white)).join('')}</g>`,
    ),
  'images/mobile/fiveline.png': () =>
    picture(
      792,
      230,
      box(0, 0, 792, 230, 12, '#fffdf6') +
        Array.from({ length: 5 }, (_, index) => line(`M14 ${38 + index * 40}h764`, '#d7e6f1', 2)).join('') +
        line('M62 0v230', '#f7b9b2', 2),
    ),
  'images/mobile/iconpin.png': () =>
    picture(58, 55, line('M22 34L6 50', p.stone, 4) + circle(34, 22, 19, p.coral) + circle(28, 16, 6, '#ff9b8f')),
  'images/mobile/iconpintheme.png': () =>
    picture(
      55,
      55,
      oval(27, 48, 10, 4, 'rgba(30,50,80,0.2)') +
        line('M27 30v18', p.stone, 4) +
        circle(27, 20, 18, p.sun) +
        circle(21, 14, 6, '#ffe9a8'),
    ),
  'images/mobile/iconpinring.png': () =>
    picture(
      785,
      35,
      Array.from(
        { length: 16 },
        (_, index) => circle(25 + index * 49, 26, 6, '#c3cfda') + line(`M${25 + index * 49} 26v-16`, p.stone, 6),
      ).join(''),
    ),
  'images/mobile/bg-popupaudio.png': () => scenery(775, 280, 'night', 4),
  'images/mobile/icon-x.png': () => icon(line('M13 13L37 37M37 13L13 37', p.white, 6)),
  'images/mobile/icon_play.png': () => icon(circle(25, 25, 24, 'rgba(20,30,50,0.55)') + shape('M19 14l19 11l-19 11z', p.white)),
  'images/mobile/icon_fullscreen.png': () => icon(line('M10 19v-9h9M31 10h9v9M40 31v9h-9M19 40h-9v-9', p.white, 5)),
  'images/mobile/otp/bgresendotp.png': () => picture(388, 142, board(388, 142, 24, '#f2faff', '#bfe3f6', 3)),
  'images/mobile/otp/reload.png': () =>
    icon(line('M26 12A12 12 0 1 0 28 19', p.blue, 3.6) + shape('M29 4v11h-11z', p.blue), 32, 32),
  'images/mobile/lmsonlinecourse/newsfeed.png': () => tab(news, p.blue),
  'images/mobile/lmsonlinecourse/newsfeedinactive.png': () => tab(news, '#b9c6d2'),
  'images/mobile/lmsonlinecourse/homework.png': () => tab(notebook, p.orange, 55),
  'images/mobile/lmsonlinecourse/homeworkinactive.png': () => tab(notebook, '#b9c6d2', 55),
  'images/mobile/lmsonlinecourse/report.png': () => tab(bars, p.leaf),
  'images/mobile/lmsonlinecourse/reportinactive.png': () => tab(bars, '#b9c6d2'),
  'images/mobile/lmsonlinecourse/class.png': () => scaled('school', 50),
  'images/mobile/lmsonlinecourse/teachericon.png': () =>
    picture(20, 26, circle(10, 7, 6, p.sand) + shape('M0 26q0 -12 10 -12t10 12z', p.blue)),
  'images/mobile/lmsonlinecourse/bglms.png': () => scenery(1444, 1324, 'hills', 21),
  'images/mobile/lmsonlinecourse/lms-logo.png': () =>
    picture(
      295,
      144,
      place(things.school, 56, 72, 104) +
        words('Pelorin', 205, 74, { size: 44, width: 170, fill: '#0b5c8a', halo: p.white }) +
        words('lớp học', 205, 110, { size: 28, width: 170, fill: p.orange, halo: p.white }),
    ),
  'images/mobile/lmsonlinecourse/link.png': () =>
    icon(line('M21 29L29 21M23 17l5 -5a7 7 0 0 1 10 10l-5 5M27 33l-5 5a7 7 0 0 1 -10 -10l5 -5', p.blue, 4.4)),
  'images/mobile/lmsonlinecourse/icon-assign.png': () => scaled('pencil', 100),
  'images/mobile/lmsonlinecourse/icon-reminder.png': () => scaled('clock', 100),
  'images/mobile/lmsonlinecourse/icon_download.png': () => icon(line('M25 8v22M15 22l10 10l10 -10M9 41h32', p.blue, 5)),
  'images/mobile/lmsonlinecourse/icon_file.png': () =>
    picture(
      66,
      86,
      // The app writes the kind of the document on it.
      shape('M4 10q0 -8 8 -8h30l20 20v54q0 8 -8 8h-42q-8 0 -8 -8z', p.sea) +
        shape('M42 2l20 20h-14q-6 0 -6 -6z', p.sky) +
        line('M14 16h18M14 26h24', '#7cc8ec', 4),
    ),
  'images/mobile/lmsonlinecourse/bgtitlesearchnodata.png': () => picture(345, 60, box(0, 0, 345, 60, 30, p.blue)),
  'images/mobile/lmsonlinecourse/iconsearchnodata.png': () => scaled('magnifier', 100),
  'mobile/images/warning.gif': () =>
    picture(
      200,
      180,
      shape('M100 10q8 0 13 9l76 130q8 16 -10 18h-158q-18 -2 -10 -18l76 -130q5 -9 13 -9z', p.sun) +
        box(92, 58, 16, 56, 8, p.ink) +
        circle(100, 136, 10, p.ink),
    ),
};

/** On the main site, below `Content/`. */
export const sitePictures: Record<string, () => string> = {
  'images/mobile/reactions/like.png': () =>
    picture(
      100,
      100,
      circle(50, 50, 46, p.blue) + shape('M28 46h12v30h-12zM44 46l12 -24q12 2 8 20h14q8 2 6 12l-5 18q-2 6 -9 6h-26z', p.white),
    ),
  'images/mobile/reactions/love.png': () =>
    picture(
      100,
      100,
      circle(50, 50, 46, p.coral) + shape('M50 76q-46 -28 -22 -46q14 -8 22 8q8 -16 22 -8q24 18 -22 46z', p.white),
    ),
  'images/mobile/reactions/haha.png': () => face(p.sun, line('M27 44l10 -6l10 6M53 44l10 -6l10 6', p.ink, 5) + laugh),
  'images/mobile/reactions/yay.png': () => face(p.sun, eyes + laugh + circle(24, 58, 7, p.pink) + circle(76, 58, 7, p.pink)),
  'images/mobile/reactions/wow.png': () =>
    face(p.sun, eyes + line('M28 26q7 -6 14 -2M58 24q7 -4 14 2', p.ink, 4) + oval(50, 69, 10, 13, p.ink)),
  'images/mobile/reactions/sad.png': () =>
    face(p.sun, eyes + line('M34 74q16 -16 32 0', p.ink, 5) + shape('M70 50q10 14 0 18q-10 -4 0 -18z', p.blue)),
  'images/mobile/reactions/angry.png': () => face(p.orange, eyes + line('M26 28l16 8M74 28l-16 8M36 72q14 -12 28 0', p.ink, 5)),
};

/** The card of a lesson theme: a landscape, and over it what the theme is about. */
export const themeBackground = (kind: Ground, thing: Figure, seed: number) =>
  picture(400, 320, ground(400, 320, kind, seed, [thing]));
/**
 * Has the 400 × 320 of themeBackground but no ground, so it matches that card in size. The thing
 * is placed at 180, which is 20 below the middle.
 */
export const themeThing = (thing: Figure) => picture(400, 320, place(figures[thing], 200, 180, 230));

/** A round button with the thing that an activity is about. */
export const activityIcon = (thing: Figure, seed: number) => {
  // The order matters: the seed picks by position, so putting a colour in or moving one changes
  // the buttons of existing seeds.
  const colours = [p.blue, p.orange, p.leaf, p.plum, p.coral];
  // A new sequence for each call, so the dots of one button don't depend on which buttons were
  // drawn before.
  const next = dice(seed);
  // Seed 7 gives 7 % 5 = 2, the leaf colour. A negative or broken number finds no entry, as -1 % 5
  // is -1, and falls back to blue.
  const colour = colours[seed % colours.length] ?? p.blue;
  // Each dot takes two numbers, across and then down. With numbers from 0 to 1 the centres stay
  // within 40 to 360 and 40 to 460, inside the straight edges of the button.
  const dots = Array.from({ length: 7 }, () =>
    circle(40 + Math.round(next() * 320), 40 + Math.round(next() * 420), 7, 'rgba(255,255,255,0.35)'),
  ).join('');
  // The shadow is the button's own shape 14 lower, so it shows just along the lower edge and ends
  // at 492 of 500. The white disc comes after the dots and hides those behind it, which leaves the
  // thing on a plain ground.
  return picture(
    400,
    500,
    box(14, 22, 372, 470, 70, 'rgba(20,40,70,0.2)') +
      box(14, 8, 372, 470, 70, colour) +
      dots +
      circle(200, 230, 150, p.white) +
      place(figures[thing], 200, 230, 220),
  );
};
