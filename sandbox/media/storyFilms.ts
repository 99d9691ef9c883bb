/*
 * Describes short films whose frames are computed from the second alone, so any frame can be drawn
 * without the ones before it. The market film hands its captions and a drawing function to film,
 * while the other two state size, length and an empty voice themselves and draw at twice their
 * stated size.
 */
import { backdrop, film } from './captioned.ts';
import { figures } from './figures.ts';
import { box, circle, line, palette as p, picture, place, round } from './kit.ts';
import { along, type Film, sway } from './movement.ts';
import { cast, ground } from './scenes.ts';
import { afloat } from './water.ts';

/** Films on the pages of the sample books. */
export const storyFilms: Record<string, Film> = {
  'market-morning': film(
    [
      [0.3, 'Good morning! The market is open.'],
      [3.4, 'Mangoes, bananas, apples!'],
      [6.6, 'Grandma buys a big mango.'],
    ],
    38,
    (second) => {
      // Moves both grandma and her basket. They start together at -80 and end at 110 and 212, so
      // the basket pulls ahead of her.
      const arrived = along(second, 0, 2.8);
      const bought = along(second, 7, 8.6);
      // Each fruit hops when it is called out.
      const fruit = (['mango', 'banana', 'apple'] as const).map((thing, index) => {
        // A rise less a later rise makes a hop: up for 0.3 seconds, then down for 0.3. The banana,
        // at index 1, leaves at 4, peaks at 4.3 and lands at 4.6.
        const called = along(second, 3.4 + index * 0.6, 3.7 + index * 0.6) - along(second, 3.7 + index * 0.6, 4 + index * 0.6);
        const isBought = thing === 'mango';
        // The bought mango goes from 330, 174 to 212, 244, where the basket waits. The sine is
        // zero at both ends and lifts it by 60 halfway, which makes the path an arc.
        return place(
          figures[thing],
          330 + index * 70 - (isBought ? bought * 118 : 0),
          174 - called * 16 + (isBought ? bought * 70 - Math.sin(bought * Math.PI) * 60 : 0),
          isBought ? 66 : 58,
        );
      });
      // The mango comes after the other fruit and the basket last, so that the mango drops in
      // behind the basket's rim.
      return (
        backdrop('market', 4) +
        // Its back, or the stalls behind it would show between its posts.
        box(300, 84, 200, 100, 0, '#f9e6c4') +
        place(figures.stall, 400, 158, 270) +
        place(figures.mother, 578, 226 - Math.abs(sway(second, 4, 1.4)) * (1 - along(second, 5, 5.4)), 150) +
        place(figures.grandma, -80 + arrived * 190, 226 - Math.abs(sway(second, 4, 0.9)) * (1 - along(second, 2.6, 2.8)), 168) +
        fruit.slice(1).join('') +
        fruit[0] +
        place(figures.basket, -80 + arrived * 292, 254, 92)
      );
    },
  ),
  'boat-night': {
    width: 480,
    height: 500,
    seconds: 4,
    voice: [],
    // The last number given to each sway, 4 or 2, divides the film's 4 seconds evenly, so a
    // movement that repeats in that time ends where it began.
    draw: (second) =>
      picture(
        960,
        1000,
        ground(960, 1000, 'nightRiver', 10704) +
          cast(960, 1000, [{ thing: 'moon', x: 0.78, y: 0.24, size: 0.26 }]) +
          [0, 1, 2, 3, 4]
            .map((index) =>
              circle(120 + index * 120, 150 + (index % 3) * 90, round(5 + sway(second + index * 0.7, 3, 2)), p.cream),
            )
            .join('') +
          place(afloat('paperBoat'), 442 + sway(second, 14, 4), 660 + sway(second, 8, 2), 384, sway(second, 3, 4)),
      ),
  },
  'kite-up': {
    width: 480,
    height: 500,
    seconds: 6,
    voice: [],
    draw: (second) => {
      // The string and the kite share this point, so the string stays tied on while the kite
      // drifts.
      const [x, y] = [600 + sway(second, 26, 6), 400 + sway(second, 18, 3)];
      return picture(
        960,
        1000,
        ground(960, 1000, 'fields', 80702) +
          line(`M374 1020Q${round(460 + sway(second, 20, 3))} 710 ${round(x + 10)} ${round(y + 30)}`, p.white, 3) +
          place(figures.redKite, x, y, 384, sway(second, 5, 2)) +
          place(figures.mai, 230, 830, 346),
      );
    },
  },
};
