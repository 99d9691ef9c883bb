/** Pictures of the game: money, medals, islands and skills, in the colours of the popups' own pictures. */
export * from './islands';
export * from './medals';
export * from './money';
export * as skills from './skills';
