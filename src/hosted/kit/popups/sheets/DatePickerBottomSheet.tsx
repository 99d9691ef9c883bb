/*
 * Lets the user pick one day between two limits and hands it over as a date. The day is kept as
 * the field's own text, is checked at each drawing, and becomes a date only when it lies within
 * the limits.
 */
import { useState } from 'react';
import { ScaleButton } from '@/widgets';
import type { DateOptions, SheetContentProps } from '../types';
import { dayOf, dayWithin, fromField, limitsOf, toField } from './calendarDay';
import styles from './DatePickerBottomSheet.module.css';

/**
 * Both parents declare `close` with different signatures, which an interface can't inherit
 * together; the one with `after` stays.
 */
interface DatePickerProps extends SheetContentProps, Omit<DateOptions, 'close'> {
  callback(date: Date): void;
}

/** Draws its own panel: the sheet around it is transparent. */
export function DatePickerBottomSheet({ title, date, minDate, maxDate, callback, close }: DatePickerProps) {
  const { min, max } = limitsOf(minDate, maxDate);
  const [chosen, choose] = useState(() => dayWithin(toField(dayOf(date)), { min, max }));
  // An emptied field gives '', which sorts before `min`, so there is no day and OK is disabled.
  const day = chosen >= min && chosen <= max ? fromField(chosen) : null;
  const confirm = () => {
    if (!day) return;
    callback(day);
    close();
  };
  return (
    <div className={styles.date}>
      <span className={styles.handle} />
      <div className={styles.dateButtons}>
        <ScaleButton onPress={() => close()}>Cancel</ScaleButton>
        <ScaleButton disabled={!day} onPress={confirm}>
          OK
        </ScaleButton>
      </div>
      <input type="date" aria-label={title} value={chosen} min={min} max={max} onChange={({ target }) => choose(target.value)} />
    </div>
  );
}
