import { useState } from 'react';

export interface OpenRow {
  isOpen: boolean;
  /** This one or another one. */
  isAnyOpen: boolean;
  onToggle(isOpen: boolean): void;
}

/** Of all rows of a list, one at most has its actions open. */
export function useOpenRow(): { close(): void; of(index: number): OpenRow } {
  const [rowIndex, setRowIndex] = useState<number | null>(null);
  return {
    close: () => setRowIndex(null),
    of: (index) => ({
      isOpen: rowIndex === index,
      isAnyOpen: rowIndex !== null,
      onToggle: (isOpen) => setRowIndex((last) => (isOpen ? index : last === index ? null : last)),
    }),
  };
}
