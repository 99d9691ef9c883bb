import type { WordName } from '../records';

/** Word classes by the short codes that references use. */
const wordClasses = {
  n: 'noun',
  indefa: 'indefinite article',
  abbr: 'abbreviation',
  adv: 'adverb',
  v: 'verb',
  adj: 'adjective',
  prep: 'preposition',
  exclam: 'exclamation',
  suff: 'suffix',
  det: 'determiner',
  conj: 'conjunction',
  pron: 'pronoun',
  pref: 'prefix',
  linkv: 'linking verb',
  number: 'number',
  combform: 'combining form',
  modalv: 'modal verb',
} as const;

export const wordClassOf = (code: string | undefined): string | undefined =>
  code && Object.hasOwn(wordClasses, code) ? wordClasses[code as keyof typeof wordClasses] : undefined;

/**
 * Which entry a reference means: one of its class, and without a class one that has none; else any. Of "march" and "March" the one
 * that is written alike.
 */
export function chooseEntry<Entry extends WordName>(entries: readonly Entry[], headWord: string, wordClass?: string) {
  const ofClass = entries.filter(({ word_class }) => (word_class || undefined) === wordClass);
  const fitting = ofClass.length > 0 ? ofClass : entries;
  return fitting.find(({ head_word }) => head_word === headWord) ?? fitting[0];
}
