/*
 * Wraps a drawing function into a 640 × 360 film and paints the line being spoken last, so that
 * the scene cannot cover it.
 */
import type { Figure } from './figures.ts';
import { box, picture, words } from './kit.ts';
import type { Film } from './movement.ts';
import { type Ground, ground } from './scenes.ts';

export const wide = { width: 640, height: 360 };
const caption = (second: number, voice: Film['voice']): string => {
  // A line stays until the next one starts, so the lines must be in order of time. Before the
  // first there is no caption.
  const said = voice.findLast(([from]) => second >= from)?.[1];
  return said ? box(60, 306, 520, 42, 21, 'rgba(255,255,255,0.92)') + words(said, 320, 335, { size: 24, width: 490 }) : '';
};

export const backdrop = (scene: Ground, seed: number, ...figures: Figure[]) => ground(640, 360, scene, seed, figures);

/** A film of 10 seconds that shows what its voice says. */
export const film = (voice: Film['voice'], tune: number, draw: (second: number) => string): Film => ({
  ...wide,
  seconds: 10,
  voice,
  tune,
  draw: (second) => picture(640, 360, draw(second) + caption(second, voice)),
});
