import { readRecord } from './types';

export interface SpinResultData {
  /** "spinning" for one spin, "auto" for a series. */
  type: string;
  /** Above 0 it was won. */
  amount: number;
  coinWon: number;
  /** 1 for coins, else diamonds. */
  unit: number;
  result: readonly { value: number; type: number }[];
}

/** None without any data. */
export function spinTitle(popupData: string): string | undefined {
  if (!popupData) return undefined;
  const { type, amount = 0 } = readRecord<SpinResultData>(popupData) ?? {};
  if (type === 'auto') return 'Congratulations!\n Auto-Spin Winnings';
  return amount > 0 ? "Congratulations! \n You've won" : 'Better luck\nnext time!';
}

/** The first three have endings of their own; there is no 21st. */
export const ordinal = (count: number): string => `${count}${['st', 'nd', 'rd'][count - 1] ?? 'th'}`;
