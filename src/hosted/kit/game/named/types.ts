import { leaveOutNulls, parseJson } from '../../format';
import type { NamedAnswer } from '../types';

/** What every named popup is given. It reports to the callback first, and closes then. */
export interface NamedPopupProps {
  /** The popup's record as JSON text. */
  popupData: string;
  callback?: NamedAnswer;
  onRequestClose(): void;
}

/** None for an empty text, and for one that holds no record. */
export function readRecord<Data extends object>(popupData: string | null | undefined): Partial<Data> | null {
  const record = parseJson<Partial<Data>>(popupData, leaveOutNulls);
  return record && typeof record === 'object' ? record : null;
}
