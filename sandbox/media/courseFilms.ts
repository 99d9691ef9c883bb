/*
 * Draws the films of the course as a row of acts that fade into one another. For a given second
 * the running act is picked, the one before it is added during the fade, and both get the same
 * second: times inside an act count from the start of the film and must be moved along with the
 * act. Lesson films have acts laid out by hand, while grammar films build theirs from the spoken
 * lines. No state is kept between frames.
 */
import { explained, type SpokenLine, spoken, withoutStars } from '../data/vok/spoken.ts';
import { type Figure, figures } from './figures.ts';
import { box, circle, line, oval, palette as p, picture, place, round, words } from './kit.ts';
import { along, type Film, sway } from './movement.ts';
import { type Ground, ground } from './scenes.ts';
import { afloat } from './water.ts';

const [width, height] = [640, 360];

/** A part of a film, which the next one covers softly. */
interface Act {
  /**
   * In seconds of the film. The acts must stand in rising order, because the last one that has
   * begun is taken as the running one.
   */
  from: number;
  ground: Ground;
  draw(second: number): string;
}

function play(acts: Act[], second: number): string {
  const current = acts.findLastIndex(({ from }) => second >= from);
  // The seed depends on the act's index, so an act keeps its ground while it runs and while it is
  // covered. Putting a new act in between gives the later ones other seeds.
  const drawn = (act: Act | undefined) =>
    act ? ground(width, height, act.ground, 3 + acts.indexOf(act)) + act.draw(second) : '';
  const shown = along(second, acts[current]?.from ?? 0, (acts[current]?.from ?? 0) + 0.7);
  // Once the fade of 0.7 seconds is over, the new act hides the old one completely, which is then
  // no longer drawn.
  const below = shown < 1 ? drawn(acts[current - 1]) : '';
  // The first act has nothing beneath it, so it is opaque from the start.
  return `${below}<g opacity="${current > 0 ? round(shown) : 1}">${drawn(acts[current])}</g>`;
}

const stand = (figure: Figure, x: number, y: number, size: number, turn = 0) => place(figures[figure], x, y, size, turn);
/** Drawn without feet, so that it ends at the lower edge, also while it nods. */
const bust = (figure: Figure, x: number, size: number, lift = 0) => stand(figure, x, height + 6 - size / 2 - lift, size);
/** Nods while it speaks or works. */
const nod = (second: number, from: number, to: number) => (second > from && second < to ? Math.abs(sway(second, 5, 1)) : 0);
/** Flies in an arc from one place to another. */
const fly = (figure: Figure, second: number, begin: number, from: [number, number], to: [number, number], size: number) => {
  const way = along(second, begin, begin + 1.2);
  // The sine is 0 at both ends and 1 half way, so the arc rises 60 above the straight line and
  // still meets start and goal.
  const [x, y] = [from[0] + (to[0] - from[0]) * way, from[1] + (to[1] - from[1]) * way - Math.sin(way * Math.PI) * 60];
  // It shrinks to 0.65 of its size on the way: a mango of 52 arrives with 33.8.
  return stand(figure, x, y, size * (1 - 0.35 * way), way * 40);
};
/** With a cloth, behind which people sit. */
const table = (y: number) =>
  box(86, y + 8, 468, 160, 0, '#fffaf0') + box(86, y + 26, 468, 8, 0, p.pink) + box(60, y, 520, 18, 9, '#b9783f');

/** The running second, where no screen cuts it off. */
const clock = (second: number) =>
  box(22, 44, 58, 40, 20, 'rgba(43,58,85,0.85)') +
  words(String(Math.floor(second)), 51, 73, { size: 26, width: 50, fill: p.white });

const market: Act[] = [
  {
    from: 0,
    ground: 'garden',
    // Grandma and the basket are left out until second 7. They start at x 680 and 644, and with
    // half their size to the left of that they would already reach into the picture, which ends at
    // 640.
    draw: (second) =>
      stand('sun', 540, 130 - 50 * along(second, 0, 5), 100, sway(second, 8, 5)) +
      stand('house', 130, 176, 190) +
      bust('lan', 290, 160, nod(second, 2, 6)) +
      (second < 7 ? '' : bust('grandma', 480 + 200 * (1 - along(second, 7, 8.2)), 170, nod(second, 8, 11))) +
      (second < 7 ? '' : stand('basket', 384 + 260 * (1 - along(second, 7.4, 9)), 304, 96, sway(second, 3, 1.4))),
  },
  {
    from: 11.5,
    ground: 'road',
    // The mangoes leave at 12.8, 13.4 and 14, each flying for 1.2 seconds, so the last one lands
    // at 15.2, just when the sticky rice takes off. The basket is painted before them, which keeps
    // them visible on arrival.
    draw: (second) =>
      stand('stall', 410, 182, 300) +
      stand('stickyRice', 470, 206, 64) +
      stand('orange', 350, 212, 44) +
      stand('orange', 386, 212, 44) +
      stand('basket', 226, 290, 112) +
      bust('grandma', 90, 170, nod(second, 12, 17)) +
      [0, 1, 2]
        .map((index) => fly('mango', second, 12.8 + index * 0.6, [300 + index * 30, 176], [206 + index * 20, 262], 52))
        .join('') +
      fly('stickyRice', second, 15.2, [420, 206], [228, 252], 70) +
      bust('lan', 560, 140, nod(second, 14, 19)),
  },
  {
    from: 19.5,
    ground: 'party',
    draw: (second) => {
      // Drives both the fade and the growth of the sign, from 150 to 260, until it is larger than
      // the mango of 210 beneath it.
      const no = along(second, 22.2, 23);
      return (
        stand('mango', 400, 180 + sway(second, 6, 3), 210, sway(second, 4, 4)) +
        [0, 1, 2]
          .map((index) => stand('star', 300 + index * 100, 70 + (index % 2) * 30, 26 + sway(second + index, 6, 1.4)))
          .join('') +
        (no > 0 ? `<g opacity="${round(no)}">${stand('dont', 400, 184, 150 + 110 * no)}</g>` : '') +
        bust('lan', 150, 200, nod(second, 20, 27))
      );
    },
  },
  {
    from: 28.5,
    ground: 'room',
    draw: (second) => {
      // One value keeps the peeling together: the whole orange fades out as the half fades in, and
      // the peel grows to the left. It ends at 35, when the half for the baby takes off.
      const peeled = along(second, 32, 35);
      return (
        stand('grandma', 164, 214 - nod(second, 30, 36), 180) +
        stand('baby', 500, 214 - (second > 35 ? Math.abs(sway(second, 12, 0.8)) : 0), 150) +
        table(272) +
        `<g opacity="${round(1 - peeled)}">${stand('orange', 320, 226, 100)}</g>` +
        `<g opacity="${round(peeled)}">${stand('halfOrange', 320, 226, 90)}</g>` +
        (peeled > 0 ? line(`M262 268q${round(-20 * peeled)} -14 ${round(-40 * peeled)} 0`, p.orange, 9) : '') +
        (second > 35 ? fly('halfOrange', second, 35, [350, 236], [452, 258], 54) : '')
      );
    },
  },
  {
    from: 38.5,
    ground: 'room',
    draw: (second) => {
      // The names stay literal types through "as const", which lets them pass as figures without a
      // cast.
      const family = ['grandma', 'teacher', 'baby', 'nam', 'lan'] as const;
      return (
        family
          .map((who, index) =>
            stand(
              who,
              110 + index * 105,
              206 - Math.abs(sway(second + index * 0.4, second > 40 ? 7 : 2, 1.6)),
              who === 'baby' ? 96 : 132,
            ),
          )
          .join('') +
        table(270) +
        stand('stickyRice', 200, 250, 84) +
        stand('mango', 300, 246, 58) +
        stand('mango', 340, 250, 58) +
        [110, 430, 520].map((x) => stand('bowl', x, 252, 50)).join('')
      );
    },
  },
  {
    from: 50,
    ground: 'evening',
    // The shift of 0.5 seconds keeps the two from moving in step. The absolute value only lifts
    // them, so they never sink below their resting place.
    draw: (second) =>
      stand('house', 150, 190, 190) +
      bust('lan', 360, 160, Math.abs(sway(second, 6, 1.4))) +
      bust('grandma', 490, 170, Math.abs(sway(second + 0.5, 6, 1.4))) +
      `<g opacity="${round(along(second, 52, 53.5))}">${words('See you next market day!', 340, 120, { size: 40, width: 460, fill: p.white, halo: '#a94b35' })}</g>`,
  },
];

const school: Act[] = [
  {
    from: 0,
    ground: 'room',
    // The last thing leaves at 4.4 and arrives at 5.6. The bag is painted after all three, so they
    // end behind it.
    draw: (second) =>
      stand('sun', 147, 120 - 40 * along(second, 0, 2.4), 70) +
      stand('nam', 260, 216 - nod(second, 0.4, 6), 180) +
      table(276) +
      ['book', 'pencil', 'ruler']
        .map((thing, index) => fly(thing as Figure, second, 3 + index * 0.7, [390 + index * 66, 150], [500, 226], 62))
        .join('') +
      stand('bag', 500, 226, 110),
  },
  {
    from: 7.5,
    ground: 'road',
    draw: (second) =>
      stand('school', 420, 150, 240) +
      stand('bell', 210, 96, 110, second > 9 && second < 12 ? sway(second, 22, 0.5) : 0) +
      bust('nam', 90 + 220 * along(second, 8, 12), 150, Math.abs(sway(second, 6, 0.7))),
  },
  {
    from: 12.5,
    ground: 'room',
    draw: (second) =>
      stand('board', 400, 164, 260) +
      bust('teacher', 120, 230, nod(second, 13, 17)) +
      ['nam', 'lan', 'mai']
        .map((who, index) =>
          bust(who as Figure, 300 + index * 125, 120, second > 15 ? Math.abs(sway(second + index * 0.3, 6, 1)) : 0),
        )
        .join(''),
  },
];

const journey: Act[] = [
  {
    from: 0,
    ground: 'sea',
    // The boat is drawn around the origin and moved by its group, so that the mirroring happens
    // about its own centre.
    draw: (second) => {
      // Takes the horizontal scale from 1 to -1, which turns the boat round. Half way it would be
      // 0, and SVG draws nothing at that scale; 0.01 stands in for it.
      const turned = along(second, 1.5, 4);
      // A gust moves 170 a second and jumps from 640 back to -60. One that starts later gets a
      // negative remainder, which keeps it beyond the left edge until its time.
      const wind = (y: number, start: number) =>
        second > 5 ? line(`M${round(((second - start) * 170) % 700) - 60} ${y}q30 -16 60 0t60 0`, p.white, 5) : '';
      return (
        `<g transform="translate(${round(200 + 300 * along(second, 5.5, 10))} ${round(226 + sway(second, 6, 2.4))}) scale(${round(1 - 2 * turned) || 0.01} 1)">${stand('boat', 0, 0, 170)}</g>` +
        wind(90, 5) +
        wind(130, 5.8) +
        wind(170, 5.3) +
        stand('bird', 340 - second * 14, 70 + sway(second, 10, 2), 60)
      );
    },
  },
  {
    from: 10,
    ground: 'river',
    draw: (second) =>
      stand('house', 540, 146, 150) +
      stand('tree', 430, 150, 110) +
      place(afloat('boat'), 60 + 360 * along(second, 10, 17), 224 + sway(second, 4, 2), 140) +
      place(afloat('duck'), 520, 266 + sway(second, 2, 1.5), 56) +
      (second > 14 ? stand('mai', 620 - 22 * along(second, 14, 15), 178 - Math.abs(sway(second, 7, 1)), 84) : ''),
  },
];

/**
 * Keeps the start and the English text of a line and drops the entry between them.
 */
const voiceOf = (paragraphs: SpokenLine[][]): Film['voice'] => paragraphs.flat().map(([from, , english]) => [from, english]);

/**
 * What "over" returns is painted above the acts and takes no part in their fades, as the clock
 * needs.
 */
const lessonFilm = (seconds: number, tune: number, paragraphs: SpokenLine[][], acts: Act[], over = (_: number) => ''): Film => ({
  ...{ width, height, seconds, tune },
  voice: voiceOf(paragraphs),
  draw: (second) => picture(width, height, play(acts, second) + over(second)),
});

/** A sentence whose marked words have another colour. */
const sentence = (text: string, y: number): string =>
  words(text, width / 2, y, { size: 44, width: 560 }).replace(/\*([^*]+)\*/g, '<tspan fill="#d6372d">$1</tspan>');

const grammarFilm = (tune: number, lines: (readonly [number, number, string])[], shown: Figure[][]): Film => ({
  ...{ width, height, seconds: 20, tune },
  voice: lines.map(([from, , text]) => [from, withoutStars(text)]),
  draw(second) {
    // Each picture begins half a second before its line is spoken, so that most of the fade is
    // over by then. The first begins at 0, or the film would open without an act.
    const acts = lines.map(([from, , text], index) => ({
      from: index ? from - 0.5 : 0,
      ground: 'paper' as const,
      // The row is centred: three things stand at 224, 320 and 416. The parameter "place" hides
      // the imported function of that name in here, so drawing has to go through stand.
      draw: (now: number) =>
        oval(width / 2, 232, 150, 12, 'rgba(30,60,60,0.1)') +
        circle(width / 2, 140, 104, ['#d7f0fb', '#ffe3c2', '#dcf3d3', '#e8defb'][index] ?? p.sky) +
        (shown[index] ?? [])
          .map((thing, place, { length }) =>
            stand(
              thing,
              width / 2 + (place - (length - 1) / 2) * 96,
              146 - Math.abs(sway(now + place * 0.3, 8, 1.8)),
              length > 1 ? 100 : 150,
            ),
          )
          .join('') +
        sentence(text, 306),
    }));
    return picture(width, height, play(acts, second));
  },
});

/** What the lessons of the course show. */
export const courseFilms: Record<string, Film> = {
  'course-market': lessonFilm(60, 41, spoken.market as SpokenLine[][], market, clock),
  'course-school': lessonFilm(20, 42, spoken.school as SpokenLine[][], school),
  'course-journey': lessonFilm(20, 43, spoken.journey as SpokenLine[][], journey),
  'course-articles': grammarFilm(44, explained.articles as [number, number, string][], [
    ['mango'],
    ['orange'],
    ['apple', 'apple', 'apple'],
    ['stickyRice'],
  ]),
  'course-questions': grammarFilm(45, explained.questions as [number, number, string][], [
    ['stall'],
    ['stall', 'nam'],
    ['mango', 'mango'],
    ['lan', 'mango'],
  ]),
};
