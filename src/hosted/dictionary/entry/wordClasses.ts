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

/** Which entry of a head word a reference means: that of its class, else the first. Without a class, one without a class first. */
export const chooseEntry = <Entry extends WordName>(entries: readonly Entry[], wordClass?: string): Entry | undefined =>
  entries.find(({ word_class }) => (word_class || undefined) === wordClass) ?? entries[0];
