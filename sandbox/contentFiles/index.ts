import type { AddFile, MediaFile } from '../files.ts';
import { addBooks } from './books.ts';
import { addTracks } from './classCD.ts';
import { addLessons } from './lessons.ts';
import { addPracticeTestFiles } from './practiceTests.ts';
import { addStories } from './stories.ts';
import { addVokFiles } from './vok.ts';

/** Every file below `Content/` of the content server, by its path in small letters; each is made when it is first asked for. */
export function contentFiles(): Map<string, () => MediaFile> {
  const files = new Map<string, () => MediaFile>();
  const add: AddFile = (path, make) => files.set(path.toLowerCase(), make);
  addLessons(add);
  addBooks(add);
  addStories(add);
  addTracks(add);
  addVokFiles(add);
  addPracticeTestFiles(add);
  return files;
}
