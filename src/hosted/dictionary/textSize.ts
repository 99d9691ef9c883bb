import { keyValue } from '@/platform';

export type TextSizeName = 'Small' | 'Medium' | 'Large';

/** Points that a chosen text size adds to every size of a font. */
export const TextSize: Record<TextSizeName, number> = { Small: -4, Medium: 0, Large: 4 };

/** Both dictionaries keep it in one place: who needs large letters needs them in both. */
const key = 'TEXT_SIZE_APP';

export const getTextSize = (): TextSizeName | null => {
  const name = keyValue.get(key);
  return name && name in TextSize ? (name as TextSizeName) : null;
};

export const setTextSize = (name: TextSizeName): void => keyValue.set(key, name);

export const getTextSizeValue = (base: number, name: string | null): number => base + (TextSize[name as TextSizeName] ?? 0);

/** A tab grows with its label. */
export const getWidthTab = (base: number, name: string | null): number => base + 6 * (TextSize[name as TextSizeName] ?? 0);
