/*
 * Shows a plain entry, with the head word, its class and each sense in English above Vietnamese.
 * Going back by the platform's handler calls onShowWordList.
 */
import { type Ref, useImperativeHandle } from 'react';
import type { WordDetailProps, WordDetailRef } from '@/hosted/dictionary';
import { useBackHandler } from '@/platform';

/** The beginnings of an entry: its head word, and what it means. */
export function WordDetail({ data, onShowWordList, ref }: WordDetailProps & { ref?: Ref<WordDetailRef> }) {
  useImperativeHandle(ref, () => ({ onBack: () => true }), []);
  useBackHandler(() => {
    onShowWordList?.();
    return true;
  });
  // Shortcuts are read only when Meanings is null or undefined; an empty Meanings array still wins
  // and shows no senses.
  const senses = data.content?.Meanings ?? data.content?.Shortcuts?.flatMap(({ Definitions = [] }) => Definitions) ?? [];
  return (
    <article style={{ flex: 1, padding: '0 20px', overflow: 'auto' }}>
      <h2>{data.head_word}</h2>
      <i>{data.word_class}</i>
      {senses.map(({ StrE, StrV }) => (
        <p key={StrE}>
          {StrE}
          <br />
          {StrV}
        </p>
      ))}
    </article>
  );
}
