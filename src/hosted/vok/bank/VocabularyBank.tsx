import { useState } from 'react';
import { LayoutConstants, SearchButton } from '@/hosted/kit';
import { Movable, type Point, ScaleButton } from '@/widgets';
import { CardList, TopicCard } from '../page/TopicCard';
import type { VocabTopicItem } from '../records';
import { vok } from '../vok';
import styles from './bank.module.css';

interface VocabularyBankProps {
  listTopicVocab?: VocabTopicItem[];
  /** Shows the search over all words. */
  setIsPopupShow(isShown: boolean): void;
}

/** Each topic leads to its words. */
export const WordTopics = ({ topics }: { topics: readonly VocabTopicItem[] }) => (
  <CardList>
    {topics.map(({ id, name = '', image, description }) => (
      <TopicCard
        key={id}
        image={image}
        title={name}
        text={description}
        onPress={() => vok.OrvoRootNavigation.push('Vocabulary', { id, name })}
      />
    ))}
  </CardList>
);

/** All topics of words, and a button that a finger can put aside. */
export const VocabularyBank = ({ listTopicVocab = [], setIsPopupShow }: VocabularyBankProps) => (
  <>
    <WordTopics topics={listTopicVocab} />
    <FloatingSearch onPress={() => setIsPopupShow(true)} />
  </>
);

const size = Math.max(48, vok.DeviceUtils.normalize(54, 64));
const { width, height } = LayoutConstants.dimensions;
const rightEdge = width - size;
/** Reckoned, not measured: the app may open below another screen, where nothing has a height. */
const start: Point = { x: rightEdge, y: height - vok.DeviceUtils.flexibleDistance(404, 404) };

/** Goes to the nearer edge when it is let go. */
function FloatingSearch({ onPress }: { onPress(): void }) {
  const [at, setAt] = useState(start);
  return (
    <div className={styles.room}>
      <Movable
        className={styles.floating}
        style={{ width: size, height: size }}
        at={at}
        onDrop={({ x, y }) => setAt({ x: x + size / 2 < width / 2 ? 0 : rightEdge, y })}
      >
        <ScaleButton aria-label="Search" onPress={onPress}>
          <SearchButton />
        </ScaleButton>
      </Movable>
    </div>
  );
}
