import type { TestQuestionItem } from '../../records';
import type { Slots } from '../contract';

interface Entry {
  /** None for a right text that belongs to nothing. */
  left?: string;
  right?: string;
  /** Number of the entry whose right text is the partner; -1 for none. */
  rightAnswerPosition?: number;
}

export interface PairAnswer {
  /** Number of the entry whose right text lies in the row: equal texts are told apart by it. */
  choice: number;
  isConnected: boolean;
}

export const entriesOf = ({ answers }: TestQuestionItem) => (answers as Entry[] | undefined) ?? [];

/** The right column: what the pupil has put into the rows, and below that what is left over. */
export function columnOf(item: TestQuestionItem, answer: Slots<PairAnswer>): number[] {
  const chosen = answer.flatMap((row) => (row ? [row.choice] : []));
  const pieces = entriesOf(item).flatMap(({ right }, number) => (right ? [number] : []));
  return [...chosen, ...pieces.filter((piece) => !chosen.includes(piece))];
}

/** Only joined pieces count. Equal texts may take each other's place. */
export function judgePairs(item: TestQuestionItem, answer: Slots<PairAnswer>): number[] {
  const entries = entriesOf(item);
  return answer.map((row, slot) => {
    const partner = entries[entries[slot]?.rightAnswerPosition ?? -1]?.right;
    return Number(Boolean(row?.isConnected) && partner !== undefined && entries[row?.choice ?? -1]?.right === partner);
  });
}
