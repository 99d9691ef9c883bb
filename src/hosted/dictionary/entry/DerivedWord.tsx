import type { CSSProperties } from 'react';
import type { DerivativeItem } from '../entryTypes';
import { looks } from './looks';
import { Line, present } from './pieces';
import styles from './texts.module.css';

interface DerivedWordProps {
  item: DerivativeItem;
  /** Of the word itself. */
  look: CSSProperties;
  /** How it is spoken. */
  phonetic?: string;
}

/** A word that is made of the head word, above its examples. */
export const DerivedWord = ({ item: { Grammar, Derivative, Pos }, look, phonetic }: DerivedWordProps) => (
  <Line
    className={styles.derived}
    pieces={present([
      Grammar && [`[${Grammar}] `, looks.grammar],
      Derivative && [`${Derivative} `, { fontSize: '0.9em', ...look }],
      phonetic && [`/${phonetic}/ `, looks.grammar],
      Pos && [Pos, looks.grammar],
    ])}
  />
);
