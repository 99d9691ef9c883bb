/*
 * Loads the topics, words and grammar in one request and lays them out as three pages in a row
 * that scrolls sideways. The scroll position decides which tab counts as shown: pressing a tab
 * merely scrolls the row, and the scroll handler then updates the state. Pressing and dragging
 * thus end in the same place. The search popup belongs to the screen itself, above the tabs, and
 * is opened from the vocabulary page.
 */
import { useRef, useState } from 'react';
import { SlideUpPopup, useLoad, Waiting } from '@/hosted/kit';
import { smooth, upright } from '@/platform';
import { listOf } from '@/services';
import { ScaleButton, ScreenBoundary, useRowDrag } from '@/widgets';
import { answerTo } from '../answerTo';
import { ExtensionGrammar } from '../bank/ExtensionGrammar';
import { VocabularyBank } from '../bank/VocabularyBank';
import { VocabularySearchPopup } from '../bank/VocabularySearchPopup';
import { CourseScreenFrame } from '../page/CourseScreenFrame';
import { CardList, TopicCard } from '../page/TopicCard';
import type { GrammarItem, TopicItem, VocabTopicItem } from '../records';
import { vok } from '../vok';
import styles from './Videos.module.css';

/**
 * Each list may be missing from the answer; listOf stands in front of each use for that reason.
 */
interface TopicList {
  listTopic?: TopicItem[];
  listTopicVocab?: VocabTopicItem[];
  listGrammar?: GrammarItem[];
}

/**
 * The order must match that of contents in Tabs, since a title, its page and the scroll position
 * are tied by index alone.
 */
const tabs = ['Video Lessons', 'Vocabulary Bank', 'Grammar Bank'];

/** The course's first page: its lessons, and all its words and grammar to look up. */
export function Videos() {
  const loading = useLoad(() => answerTo<TopicList>(vok.actions.course.fetchVOKTopic));
  // Held here rather than in Tabs, because the popup lies outside the pages, while the button that
  // opens it lies within one.
  const [isSearching, setSearching] = useState(false);
  return (
    <CourseScreenFrame title="Quenlo Brightvale Starter">
      {loading.data ? (
        <Tabs topics={loading.data} onSearch={() => setSearching(true)} />
      ) : (
        <Waiting loading={loading} color="#fff" />
      )}
      <SlideUpPopup
        aria-label="Search"
        shouldHaveXIcon
        popupHeight={upright.height() * 0.88}
        isShow={isSearching}
        setIsShow={setSearching}
        PopupComponent={<VocabularySearchPopup isPopupShow={isSearching} />}
      />
    </CourseScreenFrame>
  );
}

function Tabs({ topics, onSearch }: { topics: TopicList; onSearch(): void }) {
  const pages = useRef<HTMLDivElement>(null);
  const [shown, show] = useState(0);
  useRowDrag(pages);
  // Leaves shown alone; onScroll sets it as the row moves. Before the row is mounted nothing
  // happens.
  const goTo = (index: number) => {
    const row = pages.current;
    // A page counts as wide as the row. With a width of 400, index 2 scrolls to 800, and the
    // handler finds 800 / 400 = 2. On the way the tab changes at the middle between two pages: 190
    // still rounds to 0, and 210 to 1.
    row?.scrollTo({ left: index * row.clientWidth, behavior: smooth() });
  };
  const contents = [
    <CardList key="films">
      {listOf(topics.listTopic).map((topic) => (
        <TopicCard
          key={topic.id}
          image={topic.image}
          title={topic.description}
          isDimmed={topic.status === -1}
          onPress={() => vok.OrvoRootNavigation.push('VLearningDetail', { data: topic })}
        />
      ))}
    </CardList>,
    <VocabularyBank key="words" listTopicVocab={listOf(topics.listTopicVocab)} setIsPopupShow={onSearch} />,
    <ExtensionGrammar key="grammar" listGrammar={listOf(topics.listGrammar)} />,
  ];
  // All three pages stay mounted, so each keeps its state; inert keeps focus and presses out of
  // those not shown. Each has a boundary of its own, apart from its neighbours.
  return (
    <>
      <div className={styles.tabs} role="tablist">
        {tabs.map((title, index) => (
          <ScaleButton key={title} role="tab" aria-selected={index === shown} delayTime={0} onPress={() => goTo(index)}>
            {title}
          </ScaleButton>
        ))}
      </div>
      <div
        ref={pages}
        className={styles.pages}
        onScroll={({ currentTarget: row }) => show(Math.round(row.scrollLeft / row.clientWidth))}
      >
        {contents.map((content, index) => (
          <section key={tabs[index]} aria-label={tabs[index]} inert={shown !== index}>
            <ScreenBoundary isPart>{content}</ScreenBoundary>
          </section>
        ))}
      </div>
    </>
  );
}
