/**
 * Holds the word for the contents in English, then Vietnamese.
 */
export const words = {
  contents: ['Contents', 'Mục lục'],
} as const;
