/*
 * Builds the SVG markup for the card of one subject from a table of two colours and one or two
 * things to show. A name picks the row, `subjectPicture` splits it into gradient colours and
 * things, and its inner `draw` turns each thing into placed markup, taking a drawing from the
 * merged tables or making one out of text. The colours fill the card at any shape, while the
 * drawings sit in a field of 390 × 120 held to the right. Nothing is kept between calls.
 */
import { figures } from './figures.ts';
import { type Colour, circle, part, place, round, stretched, whole } from './kit.ts';
import { lettering } from './lettering.ts';
import { scienceThings } from './scienceThings.ts';
import { streetThings } from './streetThings.ts';
import { studyThings } from './studyThings.ts';

/**
 * Four tables become one, so a row can name a thing from any of them. Where two tables share a
 * key, the one spread later wins: `studyThings` overrides the rest and `figures` yields to all.
 */
const things = { ...figures, ...streetThings, ...scienceThings, ...studyThings };
type Thing = keyof typeof things;

/**
 * Sets text so that `place` can take it just like a drawn thing: x 50 is the middle of a field 100
 * wide, and a size of 96 nearly fills it.
 */
const letter = (text: string, fill: Colour): string => lettering(text, 50, 78, { size: 96, fill });

/** The colours of each card, from left to right, and what it shows: the large thing first. */
const subjects: Record<string, [from: Colour, to: Colour, ...shown: (Thing | { text: string })[]]> = {
  Anatomy: ['#8c2f4b', '#d9627a', 'skull', 'bone'],
  Architecture: ['#3b4f7d', '#7c98cf', 'columns', 'house'],
  Art: ['#8b3a7e', '#d579b4', 'palette', 'brush'],
  Astronomy: ['#20285a', '#5b58ac', 'telescope', 'planet'],
  Biology: ['#1c6b4a', '#5fb382', 'microscope', 'friendlyGerm'],
  Business: ['#25536f', '#5b9cbc', 'briefcase', 'stall'],
  Chemistry: ['#53348c', '#9a78d0', 'testTubes', 'flask'],
  Computing: ['#1d4b6b', '#4d94bd', 'laptop', 'rocket'],
  Economics: ['#7a4a10', '#c98f35', 'coins', 'chart'],
  Finance: ['#1f6560', '#57aca0', 'piggyBank', 'coins'],
  Geology: ['#5c4636', '#ab8a6c', 'mountain', 'crystal'],
  Geometry: ['#23597e', '#5fa3cc', 'compasses', 'setSquare'],
  Grammar: ['#8a4020', '#d98250', 'blocks', 'pencil'],
  Law: ['#3a3558', '#7c75a6', 'scales', 'gavel'],
  Linguistics: ['#17616f', '#4ba9b6', 'speech', 'globe'],
  Math: ['#2c3f82', '#6d86d4', 'abacus', { text: '+' }],
  Medical: ['#176c78', '#58b4b8', 'firstAid', 'stethoscope'],
  Music: ['#7b2c6b', '#cb68a6', 'guitar', 'notes'],
  Philosophy: ['#4b3a72', '#9180c0', 'thinker', 'bulb'],
  Phonetics: ['#31506e', '#7ba0c4', 'mouth', 'headphones'],
  Physics: ['#1c3c78', '#4f80c9', 'atom', 'magnet'],
  Politics: ['#7b3030', '#c9706a', 'ballotBox', 'megaphone'],
  Psychology: ['#276058', '#64aea0', 'head', 'puzzle'],
  Religion: ['#85501c', '#d19a4e', 'pagoda', 'lotus'],
  Sport: ['#1d6b38', '#5cb568', 'football', 'trophy'],
  Statistics: ['#34417a', '#7a8ccb', 'chart', 'pie'],
  Technical: ['#3d4c5c', '#8498ac', 'gears', 'clock'],
};

/**
 * Keeps the order in which the rows are written above, since string keys such as these come back
 * in insertion order. Moving a row moves its name in this list too.
 */
export const subjectPictureNames = Object.keys(subjects);

/** Fills the card of a subject. Its words stand at the left and below, so what it shows keeps to the right, above. */
export function subjectPicture(name: string): string {
  // The cast tells the compiler that the row exists; nothing checks it at run time. A name without
  // a row makes this destructuring throw, so callers should take names from `subjectPictureNames`.
  const [from, to, ...shown] = subjects[name] as (typeof subjects)[string];
  // A string is looked up among the things, an object is set as white text, and a missing thing
  // gives an empty string, so a row with a single thing still draws. For Math the first call finds
  // `abacus` and the second sets "+".
  const draw = (thing: Thing | { text: string } | undefined, x: number, y: number, size: number, turn: number) =>
    thing ? place(typeof thing === 'string' ? things[thing] : letter(thing.text, '#ffffff'), x, y, size, turn) : '';
  // Two faint discs share the centre 262, 56. The smaller, of radius 60, lies over the larger, of
  // radius 92, so the white adds up and the middle looks lighter. The zeros only satisfy the
  // compiler, which can't tell that each inner array holds three numbers.
  const rings = [
    [262, 56, 92],
    [262, 56, 60],
  ].map(([x = 0, y = 0, r = 0]) => circle(x, y, r, 'rgba(255,255,255,0.09)'));
  // Nine dots run from x 186 to 186 + 8 × 23 = 370. Even indexes go to the bottom at y 106 and odd
  // ones to the top at y 14, which gives five below and four above in a zigzag.
  const dots = Array.from({ length: 9 }, (_, index) =>
    circle(round(186 + index * 23), index % 2 ? 14 : 106, 1.8, 'rgba(255,255,255,0.4)'),
  );
  // The gradient and its rectangle use percentages and so cover the whole card, while the inner
  // part keeps its proportions: `xMaxYMid meet` fits it in whole and pushes it to the right edge.
  // The rectangle finds the gradient by the id `ground`, so both must change together. Rings and
  // dots come before the things in order to lie behind them.
  return stretched(
    `<defs><linearGradient id="ground"><stop offset="0.2" stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>` +
      '<rect width="100%" height="100%" fill="url(#ground)"/>' +
      part(
        whole,
        [390, 120],
        'xMaxYMid meet',
        rings.join('') + dots.join('') + draw(shown[0], 246, 58, 88, 0) + draw(shown[1], 336, 42, 62, 8),
      ),
  );
}
