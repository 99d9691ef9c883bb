import { TopicCard } from '../page/TopicCard';
import type { WordRecord } from '../records';

/** A word in a list, with its first meaning. */
export const WordRow = ({ word, onPress }: { word: WordRecord; onPress(): void }) => (
  <TopicCard image={word.image} title={word.word} text={word.content?.[0]?.vn?.[0]?.translate} onPress={onPress} />
);
