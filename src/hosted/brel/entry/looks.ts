import type { CSSProperties } from 'react';
import {
  appStrings,
  type EntryExample,
  emphasised,
  type Face,
  hasText,
  isColored,
  looks,
  type Piece,
  type RunRule,
  spaced,
  tones,
} from '@/hosted/dictionary';
import { parseBool } from '@/hosted/kit';

const medium = 'var(--medium)';

/** How parts of a line look where this dictionary has a way of its own. */
export const own = {
  plain: { color: tones.slate },
  strong: { color: tones.slate, fontFamily: medium },
  /** An English definition. */
  english: { color: tones.ink, fontFamily: medium },
  vietnamese: { color: tones.link, fontFamily: medium },
  origin: { color: tones.link },
  quiet: { color: tones.mist },
  comment: { color: tones.mist, fontFamily: 'var(--italic)' },
  /** Of a whole entry. */
  label: { ...looks.label, color: tones.slate },
  phrase: { color: '#01873f', fontFamily: 'var(--bold)' },
} satisfies Record<string, CSSProperties>;

/** English in brackets, and its Vietnamese behind a dot. */
export const bilingual = (english = '', vietnamese?: string | null, look: CSSProperties = own.strong): Piece[] => [
  [`(${english}`, look],
  ...(vietnamese
    ? [[`${english && ' '}${appStrings.common_shape_circle} ${vietnamese}`, { ...look, color: tones.link }] as const]
    : []),
  [')', look],
];

/** A text in brackets, with its emphasised parts. */
export const bracketed = (text: string): Piece[] => [['(', own.plain], ...emphasised(text.trim(), own.plain), [')', own.plain]];

/** Other spellings of a flag count as not set here. */
export function makeFontFamily(isBold?: string, isItalic?: string): Face {
  if (isBold === 'True') return isItalic === 'True' ? 'bold-italic' : 'medium';
  return isItalic === 'True' ? 'italic' : 'regular';
}

/** Examples of a sense. */
export const exampleRuns: RunRule[] = [
  {
    fits: hasText,
    draw: ({ Str, IsBold, IsItalic, IsUnderline }) => [
      [
        `${Str} `,
        {
          ...own.quiet,
          fontFamily: `var(--${makeFontFamily(IsBold, IsItalic)})`,
          textDecoration: parseBool(IsUnderline) ? 'underline' : undefined,
        },
      ],
    ],
  },
];
/** Examples and comments of phrases, and examples of derived words. */
export const phraseRuns = spaced(tones.mist, hasText, ['italic', 'bold', 'italic']);
export const commentRuns = spaced(tones.slate, isColored, ['italic', 'bold', 'italic']);
export const derivativeRuns = spaced(tones.mist, hasText, ['bold-italic', 'bold-italic', 'italic']);

export const registersOf = ({ Registers = [] }: EntryExample): Piece[] => {
  const text = [Registers].flat().join(',');
  return text ? [[`(${text}) `, own.comment]] : [];
};
