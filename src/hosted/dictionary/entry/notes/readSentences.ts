/*
 * Turns the sentences of notes into lines, with a reader for each of three kinds. Texts go through
 * `drawRuns` with the rules that the caller passes. `readGeneral` hands the marks of one sentence
 * on to the next, while the other two begin each sentence without any.
 */
import { listOf } from '@/services';
import type { NoteBox, NoteExample, NoteSentence } from '../../entryTypes';
import type { Piece } from '../pieces';
import { drawRuns, type Mark, type RunRule } from '../runs';

export interface NoteLine {
  /** One of these. */
  pieces?: Piece[];
  table?: NonNullable<NoteSentence['Table']>;
  words?: string[];
  /**
   * Not true together with `isExample`: the example wins.
   */
  isDefinition: boolean;
  isExample: boolean;
  isIndented: boolean;
}

/**
 * An item without a `Sentence` becomes an empty object, so that the readers can take it apart.
 */
const sentencesOf = ({ Sentences }: NoteExample): NoteSentence[] => listOf(Sentences).map(({ Sentence }) => Sentence ?? {});

export const wordsOf = ({ Refs }: Pick<NoteSentence, 'Refs'>): string[] => listOf(Refs).flatMap(({ RefWord }) => listOf(RefWord));

/**
 * The lines of one example of a general note. A definition goes on over the lines that follow, until an example, a table or
 * references have been drawn.
 */
export function readGeneral(example: NoteExample, type: NoteBox['TypeE'], rules: readonly RunRule[]): NoteLine[] {
  let marks: ReadonlySet<Mark> = new Set();
  return sentencesOf(example).flatMap((sentence): NoteLine[] => {
    let content: Pick<NoteLine, 'pieces' | 'table' | 'words'> | null = null;
    if (Array.isArray(sentence.Txt)) {
      const drawn = drawRuns(sentence.Txt, rules, marks);
      // The marks are kept even if nothing was drawn: a sentence of just a coloured "■" gives no
      // line, but makes the next one a definition.
      marks = drawn.marks;
      if (drawn.pieces.length > 0) content = { pieces: drawn.pieces };
    } else {
      // A sentence without runs ends a definition, whether or not it has a table or references.
      marks = new Set();
      if (Array.isArray(sentence.Table)) content = { table: sentence.Table };
      else if (Array.isArray(sentence.Refs)) content = { words: wordsOf(sentence) };
    }
    if (!content) return [];

    const isExample = marks.has('example');
    // `IsStament` takes the bullet from this line alone; the mark stays for the next.
    const isDefinition = marks.has('definition') && !sentence.IsStament && !isExample;
    // Take coloured texts "■" with "a", then "b", an uncoloured "♦ c", and a coloured "d": "a" and
    // "b" are definitions, "♦ c" is an indented example, and "d" is neither, because the marks
    // were dropped here.
    if (isExample) marks = new Set();
    return [{ ...content, isDefinition, isExample, isIndented: isExample || (!isDefinition && type === 'Which Word?') }];
  });
}

/** The texts of a language bank, each of which gets a bullet. */
export const readLanguageBank = (examples: readonly NoteExample[], rules: readonly RunRule[]): Piece[][] =>
  examples.flatMap(sentencesOf).map(({ Txt }) => drawRuns(Txt, rules).pieces);

export interface CollocationLine {
  pieces?: Piece[];
  table?: NonNullable<NoteSentence['Table']>;
  marks: ReadonlySet<Mark>;
}

export const readCollocations = (examples: readonly NoteExample[], rules: readonly RunRule[]): CollocationLine[] =>
  examples.flatMap(sentencesOf).flatMap(({ Txt, Table }): CollocationLine[] => {
    // A text counts before a table. One of which nothing is drawn still gives a line, unlike in
    // `readGeneral`.
    if (Txt) return Array.isArray(Txt) ? [drawRuns(Txt, rules)] : [];
    return Array.isArray(Table) ? [{ table: Table, marks: new Set() }] : [];
  });
