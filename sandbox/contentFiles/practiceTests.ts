import { spoken } from '../data/practiceTests/spoken.ts';
import { kept, svg } from '../files.ts';
import { testPictures } from '../media/testPictures.ts';
import type { Add } from './index.ts';

/** What the practice tests show and play. */
export function addPracticeTestFiles(add: Add): void {
  for (const [name, draw] of Object.entries(testPictures)) add(`PracticeTests/pictures/${name}.svg`, () => svg(draw()));
  for (const name of Object.keys(spoken)) add(`PracticeTests/voices/${name}.mp3`, () => kept(`tests/${name}.mp3`));
}
