/** What both dictionaries share. */
export * from './constants';
export * from './entries';
export * from './language';
export * from './look';
export * from './textSize';
export * from './words';
