/** Midnight of the day that a date, time stamp or text names; of today when it names none. */
export function dayOf(value: Date | number | string | undefined, now = new Date()): Date {
  const read = value === undefined || value === '' ? now : new Date(value);
  const date = Number.isNaN(read.getTime()) ? now : read;
  return new Date(date.getFullYear(), date.getMonth(), date.getDate());
}

/** The same day as a date field writes it. */
export const toField = (date: Date): string =>
  [
    String(date.getFullYear()).padStart(4, '0'),
    ...[date.getMonth() + 1, date.getDate()].map((part) => String(part).padStart(2, '0')),
  ].join('-');

/** What a date field says, as midnight in Greenwich: the same day for everybody who reads it. */
export function fromField(text: string): Date | null {
  const date = new Date(`${text}T00:00:00Z`);
  return Number.isNaN(date.getTime()) ? null : date;
}

/** The day of a date field that is nearest to this one. Its texts are in the order of the days. */
export const dayWithin = (day: string, { min, max }: { min: string; max: string }): string =>
  day < min ? min : day > max ? max : day;

/** Limits count only as dates. */
export const limitsOf = (minDate: unknown, maxDate: unknown, now = new Date()) => ({
  min: toField(minDate instanceof Date ? minDate : new Date(1900, 1, 1)),
  max: toField(maxDate instanceof Date ? maxDate : now),
});
