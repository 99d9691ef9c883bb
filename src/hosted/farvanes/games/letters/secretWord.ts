/** What a player has done about a hidden word. */
export interface Guesses {
  /** Small letters. */
  keys: readonly string[];
  hasHint: boolean;
}

export const keyRows = ['qwertyuiop', 'asdfghjkl', 'zxcvbnm'] as const;

/** Mistakes that are forgiven; the hint counts as one. */
const allLives = 10;

export const noGuesses: Guesses = { keys: [], hasHint: false };

export interface SecretWord {
  /** The letters of the word, null for those that still hide. */
  slots: (string | null)[];
  wrongKeys: string[];
  /** Below 0 the word is lost. */
  lives: number;
  isSolved: boolean;
}

const hasKey = (letter: string): boolean => keyRows.some((row) => row.includes(letter));

/** Blanks and hyphens aren't guessed. A character that no key carries, such as an apostrophe, is seen from the start. */
export function lookAtWord(text: string, { keys, hasHint }: Guesses): SecretWord {
  const letters = [...text.toLowerCase()].filter((letter) => letter.trim() && letter !== '-');
  const slots = letters.map((letter) => (keys.includes(letter) || !hasKey(letter) ? letter.toUpperCase() : null));
  const wrongKeys = keys.filter((key) => !letters.includes(key));
  return {
    slots,
    wrongKeys,
    lives: allLives - wrongKeys.length - Number(hasHint),
    isSolved: slots.length > 0 && !slots.includes(null),
  };
}
