import { removeWhiteSpace } from '@/hosted/kit';
import { checkIsAnswerCorrect, isTyped, keyText } from '@/hosted/questions';
import type { TestQuestionItem } from '../../records';
import type { TestQuestion } from '../contract';

/** What typed answers are worth. A key holds the accepted texts, with "/" between them. */

export interface TypedAnswer {
  /** A sentence, with "%s%" for its gap. */
  question?: string;
  answer?: string;
  /** What the one gap of a sentence accepts. */
  answerList?: string;
  /** Describes the missing word. */
  word?: string;
  /** How the answer begins. */
  start?: string;
}

export interface Table {
  headers?: string[];
  questions?: string[][];
  /** Widths of the columns, in percent. */
  ratio?: number[];
  answers?: string[];
}

export const answersOf = ({ answers }: TestQuestionItem) => (answers as TypedAnswer[] | undefined) ?? [];
export const tableOf = ({ answers }: TestQuestionItem) => (answers as Table[] | undefined)?.[0] ?? {};

const judgeBy =
  (
    keyOf: (item: TestQuestionItem, slot: number) => string | undefined,
    isRight = checkIsAnswerCorrect,
  ): TestQuestion<string>['judge'] =>
  (item, answer) =>
    answer.map((text, slot) => {
      const key = keyText(keyOf(item, slot));
      return Number(text !== null && key !== undefined && isRight(text, key));
    });

const keyOfSlot = (item: TestQuestionItem, slot: number) => answersOf(item)[slot]?.answer;

export const judgeSentence = judgeBy((item) => answersOf(item)[0]?.answerList);
export const judgeSentences = judgeBy(keyOfSlot);
export const judgeTable = judgeBy((item, slot) => tableOf(item).answers?.[slot]);

/** Who copies the whole key is right, too. */
export const judgePassage = judgeBy(keyOfSlot, (text, key) => isTyped(text, [...key.split('/'), key]));

/** One line break and the full stop at the end don't count either. */
const withoutEnd = (text: string) => removeWhiteSpace(text).replace('\n', '').replace(/\.$/, '');
export const judgeRewritten = judgeBy(keyOfSlot, (text, key) => isTyped(text, key.split('/'), withoutEnd));

/** What a passage with gaps such as "%1%" consists of. They are counted through all its paragraphs. */
export type Piece = { kind: 'title' | 'text'; text: string } | { kind: 'gap'; slot: number };

export function readPassage(passage: string, gaps: number): Piece[] {
  const pieces: Piece[] = [];
  let slot = 0;
  // Together they match everything. Of "%1%cat" only the first three letters are a mark.
  for (const [text, title, gap] of passage.matchAll(/%c(.*?)(?:%c|$)|(%\d%)|(?:(?!%c|%\d%).)+/gs)) {
    if (gap) {
      if (slot < gaps) pieces.push({ kind: 'gap', slot: slot++ });
    } else if (title === undefined) pieces.push({ kind: 'text', text });
    else if (title) pieces.push({ kind: 'title', text: title });
  }
  // A key whose gap was forgotten.
  return slot < gaps ? [...pieces, { kind: 'gap', slot }] : pieces;
}
