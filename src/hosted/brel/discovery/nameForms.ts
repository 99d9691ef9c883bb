/** What is told about a first name. */
export interface NameForms {
  /** Several are separated by ";". */
  phonetic?: string;
  word_extends?: string[];
  /** How those are said, one by one. */
  word_extends_phonetic?: string[];
  description?: string;
}

export const spaced = (phonetic: string): string => phonetic.replace(/;(?!\s)/, '; ');

/** Other forms of a name and how each is said. Packages that say none of them mean none of them. */
export function variantsOf({ word_extends = [], word_extends_phonetic = [] }: NameForms): [name: string, phonetic: string][] {
  if (word_extends_phonetic.length === 0) return [];
  return word_extends.map((variant, place) => [variant, word_extends_phonetic[place] ?? '']);
}
