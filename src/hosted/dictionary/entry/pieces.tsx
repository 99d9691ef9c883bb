import type { CSSProperties } from 'react';
import { StyledTextBuilder } from '@/hosted/kit';
import styles from './pieces.module.css';

/** A part of a line that has a look of its own, and may be pressed. */
export type Piece = readonly [text: string, look?: CSSProperties, press?: () => void];

/** Leaves out what an entry lacks, such as `grammar && ['[…]', looks.grammar]`. */
export const present = (pieces: readonly (Piece | '' | false | null | undefined)[]): Piece[] =>
  pieces.filter((piece): piece is Piece => Boolean(piece));

/** Parts of a line, each of some pieces, with a blank between them. */
export const joined = (parts: readonly (readonly Piece[] | '' | false | null | undefined)[]): Piece[] =>
  parts
    .flatMap((part) => (part && part.length > 0 ? [part] : []))
    .flatMap((part, place): readonly Piece[] => (place > 0 ? [[' '], ...part] : part));

interface LineProps {
  pieces: readonly Piece[];
  className?: string;
  /** Where it isn't the entry's English. */
  lang?: 'vi';
  /** How wide a sign or number at its beginning is, in `em`: later lines begin behind it. */
  hang?: number;
}

/** Draws pieces as one text; nothing where there are none. */
export function Line({ pieces, className = '', lang, hang = 0 }: LineProps) {
  if (pieces.length === 0) return null;
  const text = StyledTextBuilder.getInstance();
  for (const [content, look = {}, press] of pieces) {
    const word = press && (
      <button type="button" className={styles.word} onClick={press}>
        {content}
      </button>
    );
    text.appendCustom(word ?? content, look);
  }
  return (
    <p
      className={`${styles.line} ${className}`}
      lang={lang}
      style={hang ? { paddingLeft: `${hang}em`, textIndent: `${-hang}em` } : undefined}
    >
      {text.build()}
    </p>
  );
}
