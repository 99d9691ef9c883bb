import type { CSSProperties, ReactNode } from 'react';
import styles from './formatText.module.css';
import { hasMarks, type Piece, readMarkup } from './markup';

/**
 * A question's text with its marks carried out, to stand in running text: boxes for answers may stand between two such texts.
 * A text without marks comes back as it is, unless it is forced.
 */
export function formatText(text: string | undefined, style?: CSSProperties | null, force = false): ReactNode {
  if (!force && !(text && hasMarks(text))) return text;
  return <span style={style ?? undefined}>{draw(readMarkup(text))}</span>;
}

const draw = (pieces: readonly Piece[]): ReactNode[] =>
  pieces.map((piece, index) => {
    // Pieces never move: the text is drawn anew as a whole.
    const key = `${piece.kind}${index}`;
    switch (piece.kind) {
      case 'break':
        return <br key={key} />;
      case 'centred':
        return (
          <span key={key} className={styles.centred}>
            {draw(piece.pieces)}
          </span>
        );
      case 'table':
        return (
          <span key={key} className={styles.table}>
            {piece.rows.map(({ first, second }, row) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: rows never move
              <span key={row} className={styles.row}>
                <span className={styles.first}>
                  <span aria-hidden="true">{'a'.repeat(piece.letters)}</span>
                  <span>{draw(first)}</span>
                </span>
                <span className={styles.second}>{draw(second)}</span>
              </span>
            ))}
          </span>
        );
      default:
        return (
          <span key={key} className={styles.word} data-bold={piece.isBold} data-underlined={piece.isUnderlined}>
            {piece.text}
          </span>
        );
    }
  });
