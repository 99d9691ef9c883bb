/*
 * Describes for two dictionaries how their notes look, as one form for each edition name. Builders
 * such as `general` and `collocations` make the tables of rules, and each form fills in its own
 * colours and faces. `drawRuns` takes the first rule that fits a run, so the order within a table
 * matters as much as the rules. What a rule can't draw by itself, such as a bullet or a space, it
 * leaves as a mark for the readers and components of notes.
 */
import type { CSSProperties } from 'react';
import { parseBool } from '@/hosted/kit';
import type { Edition } from '../../editions';
import type { StyledRun } from '../../entryTypes';
import { appStrings } from '../../words';
import { looks, tones } from '../looks';
import type { Piece } from '../pieces';
import { any, type Faces, holds, isBold, isColored, isLarge, lookOf, type RunRule } from '../runs';

/** How a dictionary draws its notes. */
export interface NoteForm {
  /** Runs of each kind of note, and of what stands in any of them. */
  rules: Record<'general' | 'languageBank' | 'collocations' | 'cell' | 'tintedCell' | 'pattern', RunRule[]>;
  /**
   * Components put these before the pieces of a line. The rules for "■" draw nothing, or the line
   * would show two signs.
   */
  bullets: Record<'definition' | 'languageBank' | 'collocation' | 'pattern', Piece>;
  /** Titles of a general note. */
  title(text: string): Piece[];
  /**
   * Gets its text with the underscores already taken out.
   */
  subtitle(text: string): Piece[];
  patterns: Piece;
  /** A word that is named as a reference. */
  word: CSSProperties;
  /** Kinds of notes whose own references are introduced by "note at". */
  notedAt: readonly string[];
  /** Stands before the label of a reference that can be tapped. */
  arrow?: Piece;
}

type LookOfRun = (run: StyledRun) => CSSProperties;

/**
 * Makes one piece of a run. A run without a text gives an empty piece, which still counts as drawn
 * when `readGeneral` asks whether a line has any.
 */
const draw =
  (look: LookOfRun) =>
  (run: StyledRun): Piece[] => [[run.Str ?? '', look(run)]];

/** Notes can also strike a run. */
const inNote = (color: (run: StyledRun) => string, faces?: Faces): LookOfRun => {
  // The strike is spread last because both use `textDecoration`: a run that is underlined and
  // struck is drawn with the strike alone.
  return (run) => ({
    ...lookOf(run, color(run), faces),
    ...(parseBool(run.IsStrike) && { textDecoration: 'line-through' }),
  });
};

/** A heading among the runs. Who has chosen large letters gets no smaller ones for it. */
const enlarged =
  (look: LookOfRun): LookOfRun =>
  (run) => ({ ...look(run), ...(isLarge(run) && { fontSize: 'max(20 * var(--px), 1em)' }) });

/**
 * Needs the colour as well as the sign. The whole run stays undrawn and only tells that its line
 * is a definition.
 */
const definition: RunRule = { fits: (run) => isColored(run) && holds(run, '■'), mark: 'definition' };
const isExample = (run: StyledRun) => holds(run, '♦');

/**
 * `definition` has to come before `isColored`, which fits the same runs: otherwise "■" would be
 * drawn as text and leave no mark. For the same reason a coloured run with "♦" is drawn as
 * coloured text and doesn't make an example. A run without colour or "♦" is dropped unless a rule
 * in `more` takes it.
 */
const general = (colored: LookOfRun, example: LookOfRun, more: RunRule[] = []): RunRule[] => [
  definition,
  { fits: isColored, draw: draw(enlarged(colored)) },
  {
    fits: isExample,
    mark: 'example',
    // Sign and text are two pieces, since their looks differ. "♦ go on" leaves " go on", whose
    // blank keeps them apart.
    draw: (run) => [
      [appStrings.common_shape_play, looks.sign],
      [(run.Str ?? '').replace('♦', ''), example(run)],
    ],
  },
  ...more,
];

/**
 * Here "■" leaves no mark, coloured or not, as each text of a language bank gets a bullet anyway.
 */
const languageBank = (look: LookOfRun): RunRule[] => [
  { fits: (run) => holds(run, '■') },
  { fits: any, draw: draw(enlarged(look)) },
];

/**
 * The rules go from narrow to wide. A coloured run of size 16 leaves `spaceBelow`, an uncoloured
 * one of 16 falls through to `spaceAbove`, and one of 14 isn't large. Other uncoloured text is
 * drawn only after a "■" in the same line. An example shows its sign in place of "♦" and leaves no
 * mark.
 */
const collocations = (look: LookOfRun, example: LookOfRun): RunRule[] => {
  // The colour comes after the spread, so that headings have the link colour whatever `look` says.
  const heading = draw((run) => ({ ...enlarged(look)(run), color: tones.link }));
  return [
    definition,
    { fits: isExample, draw: (run) => [[(run.Str ?? '').replace('♦', appStrings.common_shape_play), example(run)]] },
    { fits: (run) => isLarge(run) && isColored(run), mark: 'spaceBelow', draw: heading },
    { fits: isLarge, mark: 'spaceAbove', draw: heading },
    { fits: (run, left) => left.has('definition') || isColored(run), draw: draw(look) },
  ];
};

/** Vietnamese stands out among the English, except in the head of a table. */
const cell = (faces?: Faces): RunRule[] => [
  {
    fits: any,
    draw: draw((run) => lookOf(run, !isBold(run) && /[^\0-\x7f]/.test(run.Str ?? '') ? tones.link : '#000', faces)),
  },
];

/**
 * A filled run takes the colour of a bold one, but its face still goes by `IsBold`.
 */
const isEmphasised = (run: StyledRun) => isBold(run) || parseBool(run.FillColor);
const grey = inNote(() => tones.grey);
const linkIfBold = inNote((run) => (isBold(run) ? tones.link : '#000'));
const square = appStrings.common_shape_rectangle;

/**
 * Leaves out `arrow`, so a search mark follows each word that can be tapped. Where no faces are
 * given, `lookOf` falls back on its plain ones.
 */
const wordnook: NoteForm = {
  rules: {
    general: general(
      inNote((run) => (isEmphasised(run) ? tones.link : '#000')),
      grey,
    ),
    languageBank: languageBank(linkIfBold),
    collocations: collocations(linkIfBold, grey),
    cell: cell(),
    tintedCell: cell(),
    pattern: [{ fits: any, draw: draw((run) => lookOf(run, '#000')) }],
  },
  bullets: {
    definition: [square, looks.bullet],
    languageBank: [square, looks.quiet],
    collocation: [square, looks.bullet],
    pattern: [square, looks.bullet],
  },
  title: (text) => [[text, looks.emphasis]],
  // Each capital "X" is drawn as a slash: "aXb" becomes "a/b". The title above keeps its text as
  // it is.
  subtitle: (text) => [[text.replaceAll('X', '/'), looks.vietnamese]],
  patterns: ['PATTERNS', looks.emphasis],
  word: { color: tones.link },
  notedAt: [],
};

const blue = '#65b8ff';
const circle = (size: number): Piece => [
  `${appStrings.common_shape_circle} `,
  { color: blue, fontSize: `calc(${size} * var(--px))`, verticalAlign: '0.12em' },
];
const slateRun = inNote(() => tones.slate, ['medium', 'medium', 'italic']);
const brelExample = inNote(() => tones.mist, ['bold-italic', 'medium', 'italic']);
/**
 * Puts a small square in place of each "X": "aXb" gives the pieces "a", square, "b". A text
 * without "X" is a single piece.
 */
const brelTitle = (text: string): Piece[] =>
  text
    .split('X')
    .flatMap((part, place): Piece[] => [
      ...(place > 0 ? [[square, { color: blue, fontSize: 'calc(12 * var(--px))' }] as const] : []),
      [part, { color: tones.slate, fontFamily: 'var(--medium)' }],
    ]);

/**
 * The further rule of `general` draws what follows a "♦" in the same line, even without a colour;
 * `wordnook` has no such rule and drops those runs. Tinted cells have faces of their own here.
 */
const brel: NoteForm = {
  rules: {
    general: general(
      inNote((run) => (isEmphasised(run) ? tones.link : tones.slate), ['bold-italic', 'medium', 'bold-italic']),
      brelExample,
      [{ fits: (_, left) => left.has('example'), draw: draw(enlarged(brelExample)) }],
    ),
    languageBank: languageBank(slateRun),
    collocations: collocations(
      slateRun,
      inNote(() => tones.grey, ['medium', 'medium', 'italic']),
    ),
    cell: cell(['medium', 'medium', 'italic']),
    tintedCell: cell(['italic', 'regular', 'italic']),
    pattern: [{ fits: any, draw: draw((run) => lookOf(run, '#000', ['bold', 'bold', 'italic'])) }],
  },
  bullets: { definition: circle(12), languageBank: circle(12), collocation: circle(12), pattern: circle(14) },
  title: brelTitle,
  subtitle: brelTitle,
  patterns: ['Patterns', { color: tones.slate, fontFamily: 'var(--bold)' }],
  word: { color: tones.slate, textDecoration: 'underline' },
  notedAt: ['Which Word?', 'Synonyms'],
  arrow: ['➞ ', { color: '#000' }],
};

export const noteForms: Record<Edition['name'], NoteForm> = { wordnook, brel };
