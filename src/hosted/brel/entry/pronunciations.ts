import { textsOf } from '@/hosted/dictionary';

export interface Pronunciation {
  label?: string;
  sound: string;
  /** When the word is stressed. */
  strong?: string;
}

/** How a word is spoken: the first half of the list is British, the second American. Once where both countries agree. */
export function pronunciations(phonetic: readonly string[] | undefined): Pronunciation[] {
  const all = textsOf(phonetic);
  const half = Math.ceil(all.length / 2);
  const [british, strong] = all.slice(0, half);
  const american = all.slice(-half);
  if (british === undefined) return [];
  return american.every((sound, place) => sound === all[place])
    ? [{ sound: british, strong }]
    : [
        { label: '(BrE)', sound: british },
        { label: '(NAmE)', sound: american[0] ?? '' },
      ];
}
