/*
 * Gathers what goes with a sense besides its meaning: its number, its labels and its heading.
 * Number and labels end in a blank of their own and are left out when empty, so their pieces can
 * be put one after another.
 */
import { listOf } from '@/services';
import { getSubject, textsOf } from '../entries';
import type { EntryContent, Sense } from '../entryTypes';
import { looks } from './looks';
import { type Piece, present } from './pieces';

/**
 * `labelsOf` sets square brackets around the result: "(that)" is drawn as "[that]".
 */
const withoutBrackets = (text = ''): string => text.replace(/[()]/g, '').trim();

/**
 * A blank number gives null, but 0 is drawn as "0. ", since the test is made on the text.
 */
export function number({ DefNumber = '' }: Sense): Piece | null {
  const text = String(DefNumber).trim();
  return text ? [`${text}. `, looks.index] : null;
}

/**
 * A code for which `getSubject` finds nothing gives no piece, rather than empty brackets.
 */
const englishSubject = (code: string): Piece[] => present([getSubject(code) && [`[${getSubject(code)}] `, looks.subject]]);

/** What is said about a sense before its meaning: forms, grammar, subject, register. */
export function labelsOf(
  { AltForms, Grammars, ComplementFrame, Subject = '', Registers }: Sense,
  comma = ', ',
  drawSubject = englishSubject,
): Piece[] {
  const forms = textsOf(AltForms).join(', ');
  const grammar = textsOf(Grammars).join(comma);
  const registers = textsOf(Registers).join(', ');
  return [
    ...present([
      forms && [`(${forms}) `, looks.altForm],
      grammar && [`[${grammar}] `, looks.grammar],
      ComplementFrame && [`[${withoutBrackets(ComplementFrame)}] `, looks.grammar],
    ]),
    ...(Subject.trim() ? drawSubject(Subject) : []),
    ...present([registers && [`(${registers}) `, looks.english]]),
  ];
}

export interface FoundSense {
  sense: Sense;
  /** Of its group, or its own. */
  heading?: string;
  isGrouped: boolean;
}

/** The senses of a word. Where they are grouped, the others don't count. */
export function sensesOf({ Shortcuts, Meanings }: EntryContent): FoundSense[] {
  // One group is enough for `Meanings` to be passed over, even if that group has no definitions.
  const groups = listOf(Shortcuts);
  return groups.length > 0
    ? groups.flatMap(({ Sd, Definitions }) => listOf(Definitions).map((sense) => ({ sense, heading: Sd, isGrouped: true })))
    : listOf(Meanings).map((sense) => ({ sense, heading: sense.Sd, isGrouped: false }));
}
