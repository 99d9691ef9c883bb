/*
 * Gathers the films by name: those of the course and the stories, and the ones drawn here. A film
 * is a function from a second to a picture, so frames can be drawn in any order, and movement
 * comes from progress values between two times and from swaying. Most films here go through the
 * shared wrapper, which adds captions and a length of 10 seconds; the bean overrides that length,
 * while the preview and the intro build their whole picture themselves.
 */
import { createElement } from 'react';
import { renderToStaticMarkup } from 'react-dom/server';
import { Mascot } from '../../src/img/Mascot.tsx';
import { bean } from './bean.ts';
import { backdrop, film, wide } from './captioned.ts';
import { courseFilms } from './courseFilms.ts';
import { box, circle, line, palette as p, picture, place, round, shape, words } from './kit.ts';
import { along, type Film, sway } from './movement.ts';
import { storyFilms } from './storyFilms.ts';
import { things } from './things.ts';

/**
 * The point is not the tip: the drop begins one size above it and ends 0.8 of a size below. Both
 * curves bulge at the same height, which makes the sides mirror each other.
 */
const drop = (x: number, y: number, size: number) =>
  shape(
    `M${round(x)} ${round(y - size)}q${size} ${size * 1.2} 0 ${size * 1.8}q${-size} ${-size * 0.6} 0 ${-size * 1.8}z`,
    p.blue,
  );

const drawMascot = (pose: 'hello' | 'cheer') => renderToStaticMarkup(createElement(Mascot, { pose, width: 200, height: 200 }));
/**
 * Both poses are rendered once, on import, and the frames of the intro only choose between them.
 */
const mascot = { hello: drawMascot('hello'), cheer: drawMascot('cheer') };

export const films: Record<string, Film> = {
  ...courseFilms,
  ...storyFilms,
  rain: film(
    [
      [0.3, 'The sun warms the water.'],
      [2.8, 'Water goes up into the sky.'],
      [5.3, 'It makes a cloud.'],
      [7.3, 'Then the rain comes down!'],
    ],
    31,
    (second) => {
      const grown = along(second, 3.6, 6.6);
      // Drops climb 60 a second from 250 and start again after 160. The step of 47 scatters them:
      // at second 2 the first is at 130 and the next at 243.
      const rising =
        second > 1.2 && second < 6.4
          ? Array.from({ length: 7 }, (_, index) => drop(210 + index * 36, 250 - ((second * 60 + index * 47) % 160), 6)).join('')
          : '';
      // Rain begins at 7, shortly after the plain cloud has been exchanged for the raining one at
      // 6.8.
      const falling =
        second > 7
          ? Array.from({ length: 16 }, (_, index) =>
              line(`M${220 + index * 15} ${130 + ((second * 240 + index * 61) % 130)}v12`, p.blue, 4),
            ).join('')
          : '';
      return (
        backdrop('river', 3, 'sun') +
        place(things.sun, 141, 79, 152, sway(second, 7, 4)) +
        rising +
        falling +
        (grown > 0 ? place(second > 6.8 ? things.rain : things.cloud, 330, 92, 190 * grown) : '') +
        place(things.frog, 548, 262 - (second > 7.3 ? Math.abs(sway(second, 14, 0.9)) : 0), 96)
      );
    },
  ),
  steam: film(
    [
      [0.3, 'This is ice. It is hard and cold.'],
      [3.3, 'Warm it. Now it is water.'],
      [6.4, 'Make it hot. Now it is steam!'],
    ],
    32,
    (second) => {
      // Links ice and water: as it goes from 0 to 1 the blocks shrink to half their size and fade,
      // while the water rises.
      const melted = along(second, 3, 5.4);
      // A puff takes 2 seconds to rise by 110, and the five are a fifth of that apart. Its opacity
      // falls from 0.75 to 0.05, so the jump back to the bottom is hardly seen.
      const steam =
        second > 6.2
          ? Array.from(
              { length: 5 },
              (_, index) =>
                `<g opacity="${round(0.75 - ((second * 0.5 + index / 5) % 1) * 0.7)}">${circle(250 + index * 26 + sway(second + index, 8, 2), 130 - ((second * 0.5 + index / 5) % 1) * 110, 15, '#a9c6d6')}</g>`,
            ).join('')
          : '';
      // The water's top goes up by as much as its height grows, which keeps its lower edge at 254.
      return (
        backdrop('room', 5) +
        box(180, 262, 250, 20, 10, p.stone) +
        (second > 2.6
          ? Array.from({ length: 5 }, (_, index) =>
              shape(`M${232 + index * 30} 304q-14 -14 0 ${-30 + sway(second + index * 0.3, 5, 0.6)}q14 16 0 30z`, p.orange),
            ).join('')
          : '') +
        box(212, 150, 186, 112, 16, 'rgba(255,255,255,0.75)') +
        box(220, 254 - 66 * melted, 170, 66 * melted, 10, p.blue) +
        (melted < 1
          ? `<g opacity="${round(1 - melted)}">${box(250, 186 + melted * 50, 60 * (1 - melted * 0.5), 60 * (1 - melted * 0.5), 10, '#d8f3ff')}${box(318, 196 + melted * 44, 50 * (1 - melted * 0.5), 50 * (1 - melted * 0.5), 10, '#c2eafb')}</g>`
          : '') +
        steam +
        place(things.owl, 530, 210 + sway(second, 4, 2), 150)
      );
    },
  ),
  boats: film(
    [
      [0.3, 'The boat pushes the water down.'],
      [3.4, 'The water pushes the boat up.'],
      [6.5, 'So the boat floats. Off we go!'],
    ],
    33,
    (second) => {
      const x = 300 + along(second, 6.8, 10) * 170;
      const y = 170 + sway(second, 7, 2.2);
      // The shape points down, and the up arrow is the same one mirrored. It takes its x from the
      // boat and so stays under it.
      const arrow = (up: boolean) =>
        `<g transform="translate(${round(x)} ${up ? 268 : 262}) scale(1 ${up ? -1 : 1})">${shape('M-9 -22h18v22h14l-23 24l-23 -24h14z', up ? p.sun : p.coral)}</g>`;
      return (
        backdrop('sea', 9) +
        place(things.boat, x, y, 190, sway(second, 3, 2.2)) +
        (second > 0.8 && second < 3.2 ? arrow(false) : '') +
        (second > 3.6 && second < 6.4 ? arrow(true) : '') +
        place(things.fish, 560 - second * 14, 262 + sway(second, 5, 1.6), 66)
      );
    },
  ),
  shadow: film(
    [
      [0.3, 'In the morning the shadow is long.'],
      [3.5, 'At noon it is short.'],
      [6.2, 'In the evening it is long again.'],
    ],
    34,
    (second) => {
      // Runs from -1 in the morning through 0 at second 5 to 1 in the evening, over the film's 10
      // seconds. The sun goes from x 60 to 580 and is highest at 0, where its squared term
      // vanishes; the shadow's end goes the other way, from 510 to 130.
      const turn = -1 + (second / 10) * 2;
      // Away from the sun.
      const end = 320 - turn * 190;
      return (
        backdrop('fields', 6) +
        place(things.sun, 320 + turn * 260, 70 + turn * turn * 90, 100, sway(second, 7, 4)) +
        shape(`M306 272h28L${round(end)} 286l-40 -2z`, 'rgba(30,60,40,0.3)') +
        `<ellipse cx="${round(end)}" cy="284" rx="${round(30 + Math.abs(turn) * 48)}" ry="11" fill="rgba(30,60,40,0.3)"/>` +
        place(things.tree, 320, 188, 190)
      );
    },
  ),
  moon: film(
    [
      [0.3, 'Tonight the moon is thin.'],
      [3.2, 'Every night it grows a little.'],
      [6.4, 'Now it is full and round!'],
    ],
    35,
    (second) => {
      const grown = 0.1 + 0.9 * along(second, 2.4, 7);
      // Half the width of the inner edge, with a sign: 72 for the thin moon, 0 at half, -90 when
      // full. While it is positive the edge curves to the right and cuts a crescent; below 0 it
      // curves to the left and fills the disc.
      const edge = round(90 - 180 * grown);
      return (
        backdrop('night', 8) +
        circle(320, 130, 90, '#3c4c80') +
        `<path d="M320 40a90 90 0 0 1 0 180a${Math.abs(edge)} 90 0 0 ${edge > 0 ? 0 : 1} 0 -180z" fill="${p.sun}"/>` +
        (grown === 1 ? circle(290, 110, 12, '#f0b52c') + circle(346, 160, 17, '#f0b52c') + circle(350, 92, 8, '#f0b52c') : '') +
        place(things.house, 110, 236, 130) +
        place(things.cat, 540, 248, 90)
      );
    },
  ),
  'school-morning': film(
    [
      [0.3, 'Good morning! Time for school.'],
      [3.2, 'Here comes the bus. Hop on!'],
      [6.8, 'Hello, school! Hello, friends!'],
    ],
    36,
    (second) => {
      const ride = along(second, 2.8, 7.2);
      // The cat is not drawn during the ride, which hides its change of place from 190 to 470 at
      // second 5.
      const riding = second > 3.6 && second < 7.2;
      return (
        backdrop('road', 2) +
        place(things.house, 90 - ride * 60, 170, 150) +
        place(things.school, 700 - ride * 170, 150, 200) +
        place(
          things.bus,
          -90 + along(second, 2.2, 3.8) * 260 + along(second, 4, 7) * 190 + along(second, 8, 10) * 40,
          240 + sway(second, 2, 0.3),
          150,
        ) +
        (riding ? '' : place(things.cat, second < 5 ? 190 : 470, 238 - Math.abs(sway(second, 9, 0.9)), 92))
      );
    },
  ),
  bean: {
    ...film(
      [
        [0.5, 'This is a bean. It sleeps in the soil.'],
        [4.8, 'The rain wakes it up.'],
        [8, 'First it grows a root.'],
        [11.5, 'Then a green shoot looks for the sun.'],
        [16, 'Hello, sun! Here are two leaves.'],
        [20.2, 'Now there are four, and six!'],
        [24.2, 'And look: a flower! Well done, little bean.'],
      ],
      39,
      (second) => {
        const raining = second > 4.6 && second < 8;
        const rain = raining
          ? Array.from({ length: 18 }, (_, index) =>
              line(`M${150 + index * 20} ${50 + ((second * 230 + index * 67) % 140)}v12`, p.blue, 4),
            ).join('')
          : '';
        // The product of a rise and a fall: the cloud grows until 4.8, stays, and has shrunk away
        // by 9.
        const cloud = along(second, 4, 4.8) * (1 - along(second, 8, 9));
        // The soil is painted after the rain and covers the drops that reach it. Its specks come
        // from remainders and not from chance, so they lie still from frame to frame. Root, shoot,
        // leaves and flower start in that order, at 8, 11.5, 15.6 and 24.
        return (
          backdrop('fields', 7, 'sun') +
          place(things.sun, 540, 76, 70 + 50 * along(second, 14.5, 17), sway(second, 7, 4)) +
          (cloud > 0 ? place(things.cloud, 320, 52, 210 * cloud) : '') +
          rain +
          box(-10, 196, 660, 180, 0, '#8d5a35') +
          box(-10, 190, 660, 14, 7, p.leaf) +
          Array.from({ length: 26 }, (_, index) => circle((index * 83) % 640, 218 + ((index * 37) % 84), 3.5, p.bark)).join('') +
          bean(320, 240, {
            root: along(second, 8, 11.5),
            shoot: along(second, 11.5, 26),
            leaves: 6 * along(second, 15.6, 23.5),
            flower: along(second, 24, 25.6),
            turn: sway(second, 1.5, 3),
          }) +
          place(things.bird, 110, 160 - (second > 24 ? Math.abs(sway(second, 12, 0.9)) : 0), 74)
        );
      },
    ),
    seconds: 30,
  },
  preview: {
    ...wide,
    seconds: 6,
    voice: [[0.4, 'Where is the rabbit?']],
    tune: 37,
    draw: (second) => {
      const list = ['cat', 'rabbit', 'dog', 'turtle'] as const;
      const tapped = second > 2.6;
      const cards = list.map((thing, index) => {
        const x = 98 + index * 148;
        const isRight = thing === 'rabbit';
        // Only the right card jumps. The sway is counted from the tap at 2.6, and the second
        // factor calms it to 0 by 4.4.
        const jump = isRight && tapped ? Math.abs(sway(second - 2.6, 16, 1)) * (1 - along(second, 3.4, 4.4)) : 0;
        return (
          box(x - 62, 152 - jump, 124, 130, 22, 'rgba(30,50,80,0.18)') +
          box(x - 62, 144 - jump, 124, 130, 22, isRight && tapped ? '#d5f3c9' : '#e6f5fc') +
          place(things[thing], x, 209 - jump, 104)
        );
      });
      // The finger ends at 246, 240, on the rabbit's card, whose centre is x 98 + 148. It gets
      // there at 2.4, just before the tap.
      const finger = tapped
        ? ''
        : circle(300 - along(second, 1.2, 2.4) * 54, 330 - along(second, 1.2, 2.4) * 90, 15, 'rgba(30,50,80,0.35)');
      // The stars grow one after another from 3.4, 3.8 and 4.2, each within 0.4 seconds.
      const stars = tapped
        ? [0, 1, 2]
            .map((index) => place(things.star, 250 + index * 70, 318, 58 * along(second, 3.4 + index * 0.4, 3.8 + index * 0.4)))
            .join('')
        : '';
      return picture(
        640,
        360,
        backdrop('hills', 4) +
          box(150, 34, 340, 66, 33, p.white) +
          words('Where is the rabbit?', 320, 79, { size: 34, width: 310 }) +
          cards.join('') +
          finger +
          stars,
      );
    },
  },
  intro: {
    width: 684,
    height: 384,
    seconds: 2.8,
    voice: [],
    tune: 5,
    draw: (second) => {
      const rise = along(second, 0, 0.7);
      // The hop swells after the rise has ended at 0.7 and is gone by 2.4, so the mascot comes to
      // rest before the film ends at 2.8.
      const hop = Math.abs(sway(second, 12, 1.2)) * along(second, 0.7, 0.9) * (1 - along(second, 2, 2.4));
      const pose = second > 1.2 ? 'cheer' : 'hello';
      const name = along(second, 0.5, 1);
      // The order matters: the white box from y 244 down is painted over the mascot, which starts
      // at 270 behind it and seems to rise out of nothing. At rest it fills 40 to 240, just clear
      // of the box, and the name goes on top.
      return picture(
        684,
        384,
        `<rect width="684" height="384" fill="#fff"/><g transform="translate(242 ${round(270 - rise * 230 - hop)})">${mascot[pose]}</g>` +
          '<rect y="244" width="684" height="140" fill="#fff"/>' +
          `<g opacity="${round(name)}">${words('Pelorin', 342, 340 - name * 14, { size: 84, width: 420, fill: '#055381' })}</g>`,
      );
    },
  },
};
