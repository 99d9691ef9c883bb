/** How a game or an exam is judged, and how its result is presented. */
export * from './resultPictures';
export * from './results';
export * from './wordGames';
