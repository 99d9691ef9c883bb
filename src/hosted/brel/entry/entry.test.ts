/*
 * Checks the functions that turn raw fields of an entry into pieces, references, sounds and font
 * faces, with no component rendered. Most cases feed in small made-up data and compare the joined
 * text, so a changed colour or font passes unnoticed. Taps are checked by calling the handlers
 * that the pieces carry.
 */
import { expect, test } from 'vitest';
import type { Piece, Sense } from '@/hosted/dictionary';
import { drawForms } from './forms';
import { readHelp } from './helpLines';
import { makeFontFamily } from './looks';
import { pronunciations } from './pronunciations';
import { readReferences } from './references';
import { definitionOf, labelsOfEntry, labelsOfSense } from './senses';
import { SUBJECT_LIST } from './subjects';

/**
 * Nothing is put between the pieces, so each space in an expected text comes from the pieces
 * themselves.
 */
const textOf = (pieces: readonly Piece[]) => pieces.map(([text]) => text).join('');

// Four sounds a, b, a, b split into equal halves and give one line with b as the strong form. With
// a, b the halves differ, so both countries get a label.
test.each([
  [['a', 'a'], ['a']],
  [['a', 'b', 'a', 'b'], ['a strong b']],
  [
    ['a', 'b'],
    ['(BrE) a', '(NAmE) b'],
  ],
  [
    ['a', '', 'b', 'c'],
    ['(BrE) a', '(NAmE) b'],
  ],
  [['a'], ['a']],
  ['a', ['a']],
  [['', ' '], []],
  [undefined, []],
])('Pronunciations of %j', (phonetic, shown) => {
  // The cast lets the table also hold a bare string and undefined, which the function has to bear.
  const texts = pronunciations(phonetic as string[]).map(({ label, sound, strong }) => [
    label,
    sound,
    strong && `strong ${strong}`,
  ]);
  expect(texts.map((parts) => parts.filter(Boolean).join(' '))).toEqual(shown);
});

test('References: the type goes on, each target can be tapped, some kinds are left out', () => {
  // A reference without a type takes the one before: "d" is hidden along with visual vocab, and
  // "a", "b" keep the type "o" because the blank "s" between them doesn't count. "to illustrate"
  // stays, as only the exact target "illustrate" is hidden.
  const shown = readReferences([
    { Type: 'o', Txt: ['colour/color'], TxtPos: 'noun' },
    { Type: 's', Txt: [' '] },
    { Txt: ['a', 'b'], Comment: 'rare' },
    { Type: 'avisual vocab', Txt: ['c'] },
    { Txt: ['d'] },
    { Type: 'alanguage bank at', Txt: ['illustrate'] },
    { Txt: ['to illustrate'] },
    { Type: 'unheard of', Txt: ['e'] },
  ]);
  // toEqual passes over keys that are undefined, so a missing wordClass or comment needn't be
  // listed.
  expect(shown).toEqual([
    { lead: '≠ ', targets: ['colour', 'color'], wordClass: 'noun' },
    { lead: '≠ ', targets: ['a,b'], comment: 'rare' },
    { lead: '➞ Language bank at ', targets: ['to illustrate'] },
    { lead: '➞ ', targets: ['e'] },
  ]);
});

test('Only the exact text "True" counts for a face', () => {
  const flags = ['True', 'true', undefined];
  const faces = flags.flatMap((bold) => flags.map((italic) => makeFontFamily(bold, italic)));
  // Three faces for each value of bold, in the order of the flags.
  expect(faces).toEqual(['bold-italic', 'medium', 'medium', 'italic', 'regular', 'regular', 'italic', 'regular', 'regular']);
});

// A text with no bracket of its own gets a pair, and a single item of another kind, such as 3,
// empties the whole line.
test.each([
  [['took'], '(took)'],
  [['#b-NAmE-b# color', 'colours (pl)'], '(NAmE color) colours (pl)'],
  [[{ Elements: ['v_took', 'p_x_tʊk'] }], 'took tʊk'],
  [['took', 3], ''],
  [undefined, ''],
])('Forms %j', (forms, shown) => expect(textOf(drawForms(forms as string[]))).toBe(shown));

// A lone ♦ becomes the bullet of the next line that has text. The double spaces in the last case
// arise because parts split at the inner marks each get a space in front.
test.each([
  [
    ['♦', ' ', 'fm_plural', 'next'],
    ['‣ plural', 'next'],
  ],
  [['♦ x', 'symbol_#whitespace_'], []],
  [
    ['wx_mouses', 'z_x_mice'],
    ['mouses', 'mice.'],
  ],
  [['z_Say #b-a mouse-b# or #b-two #I-mice-I#-b#'], ['Say a mouse or  two  mice ']],
])('Help lines %j', (help, shown) => expect(readHelp(help).map(textOf)).toEqual(shown));

test('Labels of an entry and of a sense', () => {
  const law = 'law \u009fluật';
  expect(SUBJECT_LIST).toHaveLength(47);
  expect(
    textOf(
      labelsOfEntry({ Geo: ['', '#b-BrE-b#'], AltForms: ['a', 'b'], Grammars: ['C'], Registers: ['old', 'rare'], Subject: law }),
    ),
  ).toBe('(BrE) (a, b) [C] (old rare) (law ● luật)');
  // An entry drops a subject that the table lacks, whereas a sense below still shows it.
  expect(textOf(labelsOfEntry({ Subject: 'cooking' }))).toBe('');
  const sense: Sense = { Grammars: ['C', 'U'], ComplementFrame: '(~ of)', Subject: 'cooking \u009fnấu' };
  expect(textOf(labelsOfSense(sense, true))).toBe('[C,U] [~ of] (cooking ● nấu) ');
  expect(textOf(labelsOfSense({ Subject: 'ice hockey' }, true))).toBe('(ice hockey) ');
  expect(textOf(labelsOfSense({ Subject: ' ' }, true))).toBe('');
});

test('A definition: its context, its usage unless that has a place of its own, and its words to tap', () => {
  const tapped: string[] = [];
  const sense: Sense = {
    Geo: 'BrE',
    DefinitionCollocateE: 'of rivers',
    DefinitionCollocateV: 'sông',
    UsageE: 'often plural',
    StrE: 'land',
    TxtE: [{ Str: 'land by a' }, { Str: ' river ', Color: '#FF007CC5' }],
  };
  const pieces = definitionOf(sense, false, (word) => tapped.push(word));
  // The run " river " keeps its spaces on show, but its handler passes on the trimmed word.
  expect(textOf(pieces)).toBe('(BrE) (of rivers ● sông) (often plural) land by a  river ');
  expect(textOf(definitionOf(sense, true, () => {}))).not.toContain('often plural');
  for (const [, , press] of pieces) press?.();
  expect(tapped).toEqual(['river']);
  expect(definitionOf({ StrE: ' ' }, true, () => {})).toEqual([]);
});
