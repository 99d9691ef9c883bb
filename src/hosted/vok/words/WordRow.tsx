import { TopicCard } from '../page/TopicCard';
import type { WordRecord } from '../records';

/** A word in a list, with its first meaning and its whole picture. */
export const WordRow = ({ word, onPress }: { word: WordRecord; onPress(): void }) => (
  <TopicCard
    image={word.image}
    resizeMode="contain"
    title={word.word}
    isTranslation
    text={word.content?.[0]?.vn?.[0]?.translate}
    onPress={onPress}
  />
);
