import type { ExtraDataItem, VocabTopicItem } from '../records';

/** Those that a lesson names among its extras; all where it has none of these. */
export function chooseTopics(topics: readonly VocabTopicItem[] = [], extras?: ExtraDataItem[][]): readonly VocabTopicItem[] {
  if (!extras) return topics;
  const ids = extras[0]?.find(({ type }) => type === 2)?.listExtra ?? [];
  return topics.filter(({ id }) => ids.includes(String(id)));
}
