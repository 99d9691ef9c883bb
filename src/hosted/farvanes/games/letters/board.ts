import type { CSSProperties } from 'react';
import { replaceAt } from '@/hosted/kit';
import { mix } from '../mix';

/** A letter, or a part of a word. */
export interface Piece {
  id: number;
  text: string;
}

/** A piece that lies in a slot leaves its place in the tray free, and finds it again. */
export interface Board {
  slots: readonly (Piece | null)[];
  tray: readonly Piece[];
}

/** Whether a text is the answer to the question. */
type Judge = (answer: string) => boolean;

const textOf = (pieces: readonly (Piece | null)[]): string => pieces.map((piece) => piece?.text ?? '').join('');

export const mixTray = (tray: readonly Piece[], isRight: Judge): Piece[] => mix(tray, (mixed) => isRight(textOf(mixed)));

export const deal = (pieces: readonly Piece[], isRight: Judge, slotCount = pieces.length): Board => ({
  slots: Array.from({ length: slotCount }, () => null),
  tray: mixTray(pieces, isRight),
});

export const isPlaced = ({ slots }: Board, { id }: Piece): boolean => slots.some((piece) => piece?.id === id);

/** A slot that is taken keeps what it has. */
export function placePiece(board: Board, id: number, slot: number): Board {
  const piece = board.tray.find((each) => each.id === id);
  if (!piece || isPlaced(board, piece) || board.slots[slot] !== null) return board;
  return { ...board, slots: replaceAt([...board.slots], slot, piece) };
}

export const takeBack = (board: Board, slot: number): Board => ({ ...board, slots: replaceAt([...board.slots], slot, null) });

/** For the style sheet: how many rows the tray takes on a small phone. */
export const rowsOf = ({ tray }: Board, inRow: number) => ({ '--rows': Math.ceil(tray.length / inRow) }) as CSSProperties;

export const joinedText = ({ slots }: Board): string => textOf(slots);

export const isFull = ({ slots }: Board): boolean => slots.every(Boolean);

/** Letters to put in order: all of a word or phrase but its blanks. */
export const lettersOf = (text: string): Piece[] =>
  [...text.toUpperCase()].map((letter, place) => ({ id: place + 1, text: letter })).filter((piece) => piece.text.trim());

export const isUnscrambled = (answer: string, text: string): boolean => answer === text.toUpperCase().replaceAll(/\s+/g, '');

/** Blanks count. */
export const isSpelled = (answer: string, word: string): boolean => answer.toLocaleLowerCase() === word.toLocaleLowerCase();
