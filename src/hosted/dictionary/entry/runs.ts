import type { CSSProperties } from 'react';
import { parseBool } from '@/hosted/kit';
import { listOf } from '@/services';
import type { StyledRun } from '../entryTypes';
import type { Piece } from './pieces';

/** What a run can tell of its whole line. */
export type Mark = 'definition' | 'example' | 'spaceAbove' | 'spaceBelow';

/** For runs of one kind. Of a table of rules the first that fits a run counts; a run that none fits is not drawn. */
export interface RunRule {
  fits(run: StyledRun, marks: ReadonlySet<Mark>): boolean;
  /** What the line is from here on. */
  mark?: Mark;
  /** Without it the run only leaves its mark. */
  draw?(run: StyledRun): Piece[];
}

export const any = () => true;
export const hasText = ({ Str }: StyledRun) => Boolean(Str);
export const isColored = ({ Color }: StyledRun) => Boolean(Color);
export const isBold = ({ IsBold }: StyledRun) => parseBool(IsBold);
export const isLarge = ({ FontSize }: StyledRun) => Number(FontSize) > 14;
export const holds = ({ Str = '' }: StyledRun, mark: string) => String(Str).includes(mark);

/** Draws runs by a table of rules; `marks` are those that the lines before have left. */
export function drawRuns(runs: readonly StyledRun[] | undefined, rules: readonly RunRule[], marks: Iterable<Mark> = []) {
  const left = new Set(marks);
  const pieces = listOf(runs).flatMap((run) => {
    const rule = rules.find(({ fits }) => fits(run, left));
    if (rule?.mark) left.add(rule.mark);
    return rule?.draw?.(run) ?? [];
  });
  return { pieces, marks: left as ReadonlySet<Mark> };
}

export type Face = 'regular' | 'medium' | 'bold' | 'italic' | 'bold-italic';
/** Faces of runs that are bold and italic, bold, italic. */
export type Faces = readonly [both: Face, bold: Face, italic: Face];
const plainFaces: Faces = ['bold-italic', 'bold', 'italic'];

/** The look that a run asks for by its flags. */
export function lookOf(run: StyledRun, color: string, [both, bold, italic] = plainFaces): CSSProperties {
  const isItalic = parseBool(run.IsItalic);
  const face = isBold(run) ? (isItalic ? both : bold) : isItalic ? italic : 'regular';
  return { color, fontFamily: `var(--${face})`, textDecoration: parseBool(run.IsUnderline) ? 'underline' : undefined };
}

/** Runs with a text, each followed by a blank. */
export const spaced = (color: string, fits: RunRule['fits'] = any, faces?: Faces): RunRule[] => [
  { fits: (run, marks) => hasText(run) && fits(run, marks), draw: (run) => [[`${run.Str} `, lookOf(run, color, faces)]] },
];
