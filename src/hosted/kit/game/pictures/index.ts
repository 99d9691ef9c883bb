/** Pictures of the game: money, medals, islands, skills and scenes, in the colours of the popups' own pictures. */
export * from './islands';
export * from './medals';
export * from './money';
export * from './scenes';
export type { PictureProps } from './shapes';
export * as skills from './skills';
