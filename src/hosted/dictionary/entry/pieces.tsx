import type { CSSProperties } from 'react';
import { StyledTextBuilder } from '@/hosted/kit';
import styles from './pieces.module.css';

/** A part of a line that has a look of its own. */
export type Piece = readonly [text: string, look?: CSSProperties];

/** Leaves out what an entry lacks, such as `grammar && ['[…]', looks.grammar]`. */
export const present = (pieces: readonly (Piece | '' | false | null | undefined)[]): Piece[] =>
  pieces.filter((piece): piece is Piece => Boolean(piece));

interface LineProps {
  pieces: readonly Piece[];
  className?: string;
  /** How wide a sign or number at its beginning is, in `em`: later lines begin behind it. */
  hang?: number;
}

/** Draws pieces as one text; nothing where there are none. */
export function Line({ pieces, className = '', hang = 0 }: LineProps) {
  if (pieces.length === 0) return null;
  const text = StyledTextBuilder.getInstance();
  for (const [content, look = {}] of pieces) text.appendCustom(content, look);
  return (
    <p
      className={`${styles.line} ${className}`}
      style={hang ? { paddingLeft: `${hang}em`, textIndent: `${-hang}em` } : undefined}
    >
      {text.build()}
    </p>
  );
}
