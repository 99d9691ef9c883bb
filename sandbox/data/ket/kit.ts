import type { KetPicture } from '../../media/ketPages.ts';
import type { Person } from '../../media/people.ts';

type Answer<Kind extends string> = Kind | `*${Kind}`;

/** Three answers to a question, of which the right one begins with a star. Pictures are chosen by their names. */
export interface Question {
  ask: string;
  words?: [string, string, string];
  pictures?: [Answer<KetPicture>, Answer<KetPicture>, Answer<KetPicture>];
}

/** Two questions. What a text says to answer them stands in braces behind their number: `{1:a bike}`. */
export type Pair = [Question, Question];

/** Who says what. */
export type Spoken = [Person, string];

/** A text as it is spoken. */
export const withoutMarks = (text: string): string => text.replace(/\{\d:([^}]*)\}/g, '$1');
