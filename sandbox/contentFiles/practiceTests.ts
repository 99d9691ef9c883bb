/*
 * Registers a drawn SVG for each test picture and a kept MP3 for each spoken name; drawing waits
 * until the file is made.
 */
import { spoken } from '../data/practiceTests/spoken.ts';
import { type AddFile, kept, svg } from '../files.ts';
import { testPictures } from '../media/testPictures.ts';

/** What the practice tests show and play. */
export function addPracticeTestFiles(add: AddFile): void {
  for (const [name, draw] of Object.entries(testPictures)) add(`PracticeTests/pictures/${name}.svg`, () => svg(draw()));
  for (const name of Object.keys(spoken)) add(`PracticeTests/voices/${name}.mp3`, () => kept(`tests/${name}.mp3`));
}
