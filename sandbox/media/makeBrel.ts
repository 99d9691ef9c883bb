// Makes the pictures that Brel is shipped with: `node --import tsx sandbox/media/makeBrel.ts`.
import { mkdirSync, writeFileSync } from 'node:fs';
import { visualGroups } from '../data/dictionary/brel/visualVocabulary.ts';
import { subjectPicture, subjectPictureNames } from './subjectPictures.ts';
import { vocabularyPicture } from './vocabularyPictures.ts';

const folder = new URL('../../src/hosted/brel/collection/', import.meta.url).pathname;
const write = (kind: string, name: string, drawing: string) => {
  mkdirSync(`${folder}${kind}`, { recursive: true });
  writeFileSync(`${folder}${kind}/${name}.svg`, `${drawing}\n`);
};

for (const name of subjectPictureNames) write('thumbnails', name, subjectPicture(name));

for (const [seed, { key, pictures }] of visualGroups.entries()) {
  // Number of the picture's first word within its group, counting from 1.
  let first = 1;
  for (const [index, { ground, words }] of pictures.entries()) {
    // A word without a thing drops out here, so `things` can be shorter than `words`.
    const things = words.flatMap(([, , thing]) => thing ?? []);
    if (ground)
      write('vocabBuilderImages', `${key}_${index + 1}`, vocabularyPicture({ ground, things }, first, seed + index + 1));
    // This counts pictures without a ground too. After skipped pictures of 5 and 4 words, the next
    // one still begins at 10, and its file name keeps its place as `_3`.
    first += words.length;
  }
}
