/** What a request brings, as records and lists of texts. */
export type FieldValue = string | Fields | FieldValue[];
export interface Fields {
  [name: string]: FieldValue | undefined;
}

/** More entries than this in one list is a mistake of the caller, not a form. */
const longestList = 10_000;

/** Reads a form whose names say where a value belongs: `Data[0].ThemeId`, `Notification.Id`, `[0].IdTheme`. */
export function decodeForm(pairs: Iterable<[string, string]>): Fields | FieldValue[] {
  const root: Fields = { all: {} };
  for (const [name, value] of pairs) {
    const steps = [...name.matchAll(/\[(\d+)\]|([^.[\]]+)/g)].map(([, index, word]) =>
      index === undefined ? (word ?? '') : Number(index),
    );
    if (steps.length === 0 || steps.some((step) => typeof step === 'number' && step >= longestList)) continue;
    put(root, ['all', ...steps], value);
  }
  return root.all as Fields | FieldValue[];
}

function put(target: Fields, steps: (string | number)[], value: string): void {
  // Lists and records are walked alike: both hold their parts by key.
  let place: Record<string | number, FieldValue | undefined> = target;
  steps.forEach((step, position) => {
    const next = steps[position + 1];
    if (next === undefined) {
      Object.defineProperty(place, step, { value, writable: true, enumerable: true, configurable: true });
      return;
    }
    const inside = Object.hasOwn(place, step) ? place[step] : undefined;
    const fits = typeof next === 'number' ? Array.isArray(inside) : typeof inside === 'object' && !Array.isArray(inside);
    const part = fits ? inside : typeof next === 'number' ? [] : {};
    if (!fits) Object.defineProperty(place, step, { value: part, writable: true, enumerable: true, configurable: true });
    place = part as unknown as typeof place;
  });
}

/** The app writes an empty value as the text "null". */
const isEmpty = (value: FieldValue | undefined): boolean =>
  value === undefined || value === '' || value === 'null' || value === 'undefined';

export const text = (value: FieldValue | undefined): string => (typeof value === 'string' && !isEmpty(value) ? value : '');

export function number(value: FieldValue | undefined): number {
  const parsed = Number(text(value));
  return Number.isFinite(parsed) ? parsed : 0;
}

export function records(value: FieldValue | undefined): Fields[] {
  return Array.isArray(value) ? value.filter((entry): entry is Fields => typeof entry === 'object' && !Array.isArray(entry)) : [];
}
