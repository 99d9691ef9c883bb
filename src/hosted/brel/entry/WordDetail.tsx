import type { Ref } from 'react';
import { useEntryView, type WordDetailProps, type WordDetailRef } from '@/hosted/dictionary';

/** All that the dictionary says about a word. */
export function WordDetail(props: WordDetailProps & { ref?: Ref<WordDetailRef> }) {
  const { entry } = useEntryView(props);
  return <h2>{entry.head_word}</h2>;
}
