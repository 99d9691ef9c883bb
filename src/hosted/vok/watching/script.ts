import { listOf } from '@/services';
import type { SubtitleLine } from '../records';
import { secondsOf } from '../subtitleTime';

/** The file beside a lesson's film: paragraphs of lines, the same ones in both languages. */
export interface SubtitleScript {
  scriptEn?: SubtitleLine[][];
  scriptVn?: SubtitleLine[][];
}

/** One line of a transcript. */
export interface ScriptLine {
  startTime: number;
  paragraph: number;
  words: string[];
  /** The next line begins on a new row. */
  isBroken: boolean;
}

/** All lines of a transcript, one after the other: a line has the same number in both languages. */
export const linesOf = (paragraphs: readonly SubtitleLine[][]): ScriptLine[] =>
  listOf(paragraphs)
    .map(listOf<SubtitleLine>)
    .filter(({ length }) => length > 0)
    .flatMap((lines, paragraph) =>
      lines.map(({ startTime, sub }) => {
        const text = String(sub ?? '');
        return { startTime: secondsOf(startTime), paragraph, words: text.trim().split(/\s+/), isBroken: text.includes('\n') };
      }),
    );

/**
 * Which entry of the vocabulary each word of a line belongs to. An entry is looked for once, and has to stand by itself;
 * where two overlap, the earlier one of the vocabulary has the word.
 */
export function markWords(words: readonly string[], vocabulary: readonly string[]): (string | undefined)[] {
  const marks: (string | undefined)[] = words.map(() => undefined);
  const text = words.join(' ').toLowerCase();
  for (const entry of listOf(vocabulary).map(String)) {
    const wanted = entry.toLowerCase();
    const at = text.indexOf(wanted);
    if (!wanted || at < 0 || !/^$|[ .,!]/.test(text.charAt(at + wanted.length)) || (at > 0 && text[at - 1] !== ' ')) continue;
    const first = text.slice(0, at).split(' ').length - 1;
    for (let place = first; place < first + wanted.split(' ').length; place++) marks[place] ??= wanted;
  }
  return marks;
}
