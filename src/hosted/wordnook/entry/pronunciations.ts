import { textsOf } from '@/hosted/dictionary';

/** What a header says of how a word is spoken: once where both countries agree, else the British and the American way. */
export function pronunciations(phonetic: readonly string[] | undefined): { label?: string; sound: string }[] {
  const [british, american, ...others] = textsOf(phonetic);
  if (!british) return [];
  const isSame = new Set([british, american, ...others]).size < 2 + others.length;
  return !american || isSame
    ? [{ sound: british }]
    : [
        { label: '(BrE)', sound: british },
        { label: '(NAmE)', sound: american },
      ];
}
