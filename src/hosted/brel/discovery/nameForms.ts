/** What is told about a first name. */
export interface NameForms {
  /** Several are separated by ";". */
  phonetic?: string | null;
  word_extends?: (string | null)[] | null;
  /** How those are said, one by one: what is missing keeps its place. */
  word_extends_phonetic?: (string | null)[] | null;
  description?: string | null;
}

export const spaced = (phonetic: string): string => phonetic.replace(/;(?!\s)/, '; ');

/** Other forms of a name and how each is said. Packages that say none of them mean none of them. */
export function variantsOf({ word_extends, word_extends_phonetic }: NameForms): [name: string, phonetic: string][] {
  if (!word_extends || !word_extends_phonetic?.length) return [];
  return word_extends.flatMap((variant, place) => (variant ? [[variant, word_extends_phonetic[place] ?? '']] : []));
}
