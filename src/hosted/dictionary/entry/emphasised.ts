import type { CSSProperties } from 'react';
import { looks } from './looks';
import type { Piece } from './pieces';

/** A text in which what stands between "#b-" and "-b#" is emphasised. */
export const emphasised = (text: string, plain: CSSProperties): Piece[] =>
  text
    .split(/#b-|-b#/)
    .map((part, place): Piece => [part, place % 2 ? looks.emphasis : plain])
    .filter(([part]) => part);
