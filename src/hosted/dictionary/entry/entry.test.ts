/*
 * Checks how an entry is chosen for a reference, how senses are labelled and gathered, and how the
 * sentences of notes become lines. Small builders make runs and notes, and the drawn pieces are
 * joined into plain texts, so that each expectation reads like the line on the screen. The rules
 * come from `noteForms`, where the two dictionaries differ.
 */
import { expect, test } from 'vitest';
import type { CrossRef, NoteSentence, SenseGroup, StyledRun } from '../entryTypes';
import { noteForms } from './notes/forms';
import { readCollocations, readGeneral, readLanguageBank } from './notes/readSentences';
import type { Piece } from './pieces';
import { withTypes } from './references';
import { labelsOf, sensesOf } from './senseLabels';
import { chooseEntry, wordClassOf } from './wordClasses';

test('A reference opens the entry of its class, else one without a class, else the first', () => {
  const noun = { head_word: 'march', word_class: 'noun' };
  const month = { head_word: 'March', word_class: 'noun' };
  const verb = { head_word: 'march', word_class: 'verb' };
  const plain = { head_word: 'march', word_class: null };
  // The entries keep the order in which they are given, which decides where nothing else does.
  const choose = (text: string, code: string | undefined, ...entries: (typeof noun | typeof plain)[]) =>
    chooseEntry(entries, text, wordClassOf(code));
  expect(choose('march', 'v', noun, verb, plain)).toBe(verb);
  expect(choose('march', undefined, noun, verb, plain)).toBe(plain);
  expect(choose('march', 'null', noun, plain)).toBe(plain);
  // Plain objects inherit a member of this name, so a bare lookup in a table would find something.
  // The code has to count as none.
  expect(choose('march', 'constructor', noun, plain)).toBe(plain);
  // A known class that no entry has leads to the first entry, even with one without a class behind
  // it.
  expect(choose('march', 'adj', noun, plain)).toBe(noun);
  // Both nouns fit the class, so the capital decides; in the next case the class outweighs the
  // capital.
  expect(choose('March', 'n', noun, month, verb)).toBe(month);
  expect(choose('March', 'v', noun, month, verb)).toBe(verb);
  expect(choose('march', 'v')).toBeUndefined();
});

test('A subject is named by its first word, and left out without one', () => {
  // The blank before " art" makes its first word empty, so it gets no label either.
  const subjects = ['art nghệ', ' art', ' ', ''].map((Subject) => labelsOf({ Subject }).map(([text]) => text));
  expect(subjects).toEqual([['[art] '], [], [], []]);
});

test('What stands where a list belongs takes nothing else away', () => {
  // The casts let in data that the types forbid: the text is passed over, and the sense of the
  // next group is still found.
  const groups = [{ Definitions: 'none' }, { Definitions: [{ StrE: 'to move' }] }] as SenseGroup[];
  expect(sensesOf({ Shortcuts: groups }).map(({ sense }) => sense.StrE)).toEqual(['to move']);
  expect(withTypes('none' as unknown as CrossRef[])).toEqual([]);
});

/**
 * Colour is what tells these two kinds of run apart in the rules. `more` is spread last, so it can
 * replace what is set before it.
 */
const colored = (Str: string, more: StyledRun = {}): StyledRun => ({ Str, Color: '#FF000000', ...more });
const plain = (Str: string, more: StyledRun = {}): StyledRun => ({ Str, ...more });
const textOf = (pieces: readonly Piece[] = []) => pieces.map(([text]) => text).join('');
const note = (...sentences: NoteSentence[]) => ({ Sentences: sentences.map((Sentence) => ({ Sentence })) });
const line = (...Txt: StyledRun[]): NoteSentence => ({ Txt });
const table: NoteSentence = { Table: [] };

// Each row holds a name, the sentences, the type of the note and the lines expected. In the first,
// "tub" still belongs to the definition, the example drops the run behind it, and "soap" comes
// after the example and so has lost its square.
test.each<[string, NoteSentence[], string | undefined, string[]]>([
  [
    'a definition goes on until an example was drawn',
    [
      line(colored('■ '), colored('bath')),
      line(colored('tub')),
      line(plain('♦ In the bath.'), plain('left out')),
      line(colored('soap')),
    ],
    undefined,
    ['■bath', '■tub', '  ‣ In the bath.', 'soap'],
  ],
  ['what has neither colour nor sign is not drawn', [line(plain('a')), line(), {}], undefined, []],
  ['a table ends a definition', [line(colored('■'), colored('a')), table, line(colored('b'))], undefined, ['■a', '[table]', 'b']],
  [
    'a statement has no bullet',
    [line(colored('■')), { IsStament: 1, Txt: [colored('a')] }, line(colored('b'))],
    undefined,
    ['a', '■b'],
  ],
  [
    'lines without a bullet are indented',
    [line(colored('a')), { Refs: [{ RefWord: ['b', 'c'] }] }],
    'Which Word?',
    ['  a', '  b|c'],
  ],
])('General notes: %s', (_, sentences, type, shown) => {
  const lines = readGeneral(note(...sentences), type, noteForms.wordnook.rules.general);
  // Flags are written as signs before the text: two blanks for an indent, a square for a
  // definition. The square in "■bath" thus comes from the flag, not from the run that held it.
  const content = lines.map(({ pieces, table, words, isDefinition, isIndented }) =>
    [isIndented ? '  ' : '', isDefinition ? '■' : '', table ? '[table]' : (words?.join('|') ?? textOf(pieces))].join(''),
  );
  expect(content).toEqual(shown);
});

test('Advanced notes also draw what follows an example in its sentence', () => {
  // "a" stands before the sign and "d" has neither colour nor sign, so both are left out, while "
  // c" stays.
  const example = note(line(plain('a'), plain('♦ b'), plain(' c')), line(plain('d')));
  expect(readGeneral(example, '', noteForms.brel.rules.general).map(({ pieces }) => textOf(pieces))).toEqual(['‣ b c']);
});

test('Collocations: headings make room, and what stands before a bullet is left out', () => {
  const { collocations } = noteForms.wordnook.rules;
  const read = (...runs: StyledRun[]) => {
    // One sentence goes in, so the first line is enough; its marks follow the text in the same
    // list.
    const [drawn] = readCollocations([note(line(...runs))], collocations);
    return [textOf(drawn?.pieces), ...(drawn?.marks ?? [])];
  };
  // The size may be a text or a number. At 16 a plain run gets room above, a coloured one below;
  // at 14 it is no heading and nothing is drawn.
  expect(read(plain('Before', { FontSize: '16' }))).toEqual(['Before', 'spaceAbove']);
  expect(read(colored('After', { FontSize: 16 }))).toEqual(['After', 'spaceBelow']);
  expect(read(plain('a'), colored('■'), plain('b'), plain('♦ c'))).toEqual(['b‣ c', 'definition']);
  expect(read(plain('a', { FontSize: 14 }))).toEqual(['']);
});

test('Language banks leave out their squares, and keep a line for each sentence', () => {
  const lines = readLanguageBank(
    [note(line(colored('■ '), plain('Look '), plain('out!')), table)],
    noteForms.wordnook.rules.languageBank,
  );
  // The table has no text to draw but still gives an empty line, so lines and sentences keep the
  // same places.
  expect(lines.map(textOf)).toEqual(['Look out!', '']);
});
