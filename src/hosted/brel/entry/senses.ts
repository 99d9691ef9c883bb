import {
  type EntryContent,
  type Follow,
  joined,
  labelsOf,
  looks,
  type Piece,
  present,
  type Sense,
  textsOf,
  tones,
} from '@/hosted/dictionary';
import { bilingual, bracketed, own } from './looks';
import { drawSubject, knownSubject } from './subjects';

/** Where and how a head word is used, in all of its senses. */
export const labelsOfEntry = ({ Geo, AltForms, Grammars, Registers, ComplementFrame, Subject = '' }: EntryContent): Piece[] => {
  const forms = textsOf(AltForms).join(', ');
  const grammar = textsOf(Grammars).join(', ');
  const registers = textsOf(Registers).join(' ');
  return joined([
    ...textsOf(Geo).map(bracketed),
    present([forms && [`(${forms})`, looks.altForm]]),
    present([grammar && [`[${grammar}]`, own.label]]),
    present([registers && [`(${registers})`, own.label]]),
    present([ComplementFrame && [ComplementFrame, own.strong]]),
    knownSubject(Subject),
  ]);
};

/** Senses of one group share a heading, which each of them shows. */
export const headingOf = (text?: string): Piece[] => (text ? [[`‣${text.toUpperCase()} `, own.vietnamese]] : []);

export const labelsOfSense = (sense: Sense, isGrouped: boolean): Piece[] => labelsOf(sense, isGrouped ? ',' : ', ', drawSubject);

/** A run of this colour is a word to look up. */
const wordToTap = '#FF007CC5';

const english = ({ StrE = '', TxtE = [] }: Sense, onTappedWord: Follow): Piece[] => {
  if (!StrE.trim()) return [];
  if (TxtE.length === 0) return [[StrE, own.english]];
  return joined(
    TxtE.map(({ Str = '', Color }) =>
      present([Str && (Color === wordToTap ? [Str, own.vietnamese, () => onTappedWord(Str.trim())] : [Str, own.strong])]),
    ),
  );
};

/** What a sense means, and for what it is said. In a group its usage has a place of its own. */
export const definitionOf = (sense: Sense, isGrouped: boolean, onTappedWord: Follow): Piece[] => {
  const { Geo, Variants, ComplementCollocate, DefinitionCollocateE, DefinitionCollocateV, UsageE, UsageV } = sense;
  return joined([
    ...textsOf(Geo).map(bracketed),
    ...textsOf(Variants).map(bracketed),
    present([ComplementCollocate && [`[${ComplementCollocate}]`, looks.grammar]]),
    DefinitionCollocateE && bilingual(DefinitionCollocateE, DefinitionCollocateV, { color: tones.grey }),
    !isGrouped && (UsageE || UsageV) && bilingual(UsageE, UsageV),
    english(sense, onTappedWord),
  ]);
};
