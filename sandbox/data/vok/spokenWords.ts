import { schoolWords } from './schoolLesson.ts';
import { fileName, wordTopics } from './words.ts';

/** Every word that the course says, by the name of its file. */
export const spokenWords = Object.fromEntries(
  [...wordTopics.flatMap(({ words }) => words), ...schoolWords].map(({ word }) => [fileName(word), word]),
);
