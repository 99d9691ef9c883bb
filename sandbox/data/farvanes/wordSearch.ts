import { dice } from '../../media/kit.ts';

const side = 10;
/** Steps to the right and down: along a row, down, aslant down and up, and backwards. */
const directions = [
  [1, 0],
  [0, 1],
  [1, 1],
  [1, -1],
  [-1, 0],
] as const;

/** The letters of a grid, row by row, that hides each word in a direction of its own. */
export function hideWords(words: string[], seed: number): string {
  const roll = dice(seed);
  const cells: string[] = Array.from({ length: side * side }, () => '');
  const upTo = (count: number) => Math.floor(roll() * count);

  words.forEach((word, index) => {
    const [right, down] = directions[index % directions.length] ?? directions[0];
    for (let tries = 0; ; tries++) {
      if (tries === 1000) throw new Error(`With seed ${seed} there is no place left for "${word}": take another one.`);
      const column = upTo(side);
      const row = upTo(side);
      const ends = [column + right * (word.length - 1), row + down * (word.length - 1)];
      if (ends.some((end) => end < 0 || end >= side)) continue;
      const places = [...word].map((_, step) => (row + down * step) * side + column + right * step);
      if (places.some((place) => cells[place] !== '')) continue;
      places.forEach((place, step) => {
        cells[place] = word[step] ?? '';
      });
      return;
    }
  });
  return cells.map((letter) => letter || 'abcdefghijklmnopqrstuvwxyz'[upTo(26)]).join('');
}
