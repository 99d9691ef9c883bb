/*
 * Four screens that take their input from the parameters of the route they were opened by. The two
 * for vocabulary use the id among them to ask the server, and show a waiting view until its answer
 * is there. The two for grammar make no request of their own: they draw the list that the screen
 * below handed over. Since useParameters reads the parameters once, at the first render, a screen
 * keeps its id and list through later renders.
 */
import { useState } from 'react';
import { SkeletonList, SlideUpPopup, useLoad, Waiting } from '@/hosted/kit';
import { upright } from '@/platform';
import { answerTo } from '../answerTo';
import { CourseScreenFrame } from '../page/CourseScreenFrame';
import { HeaderPage } from '../page/HeaderPage';
import { CardList } from '../page/TopicCard';
import type { ExtraDataItem, GrammarItem, VocabTopicItem, WordRecord } from '../records';
import { vok } from '../vok';
import { WordCard } from '../words/WordCard';
import { WordRow } from '../words/WordRow';
import styles from './bank.module.css';
import { ExtensionGrammar, GrammarList, openGrammarPage } from './ExtensionGrammar';
import { chooseTopics } from './topics';
import { WordTopics } from './VocabularyBank';

/** The parameters by which a screen was opened; they stay while others are opened above it. */
const useParameters = <Parameters extends object>(route: string): Partial<Parameters> =>
  useState(() => vok.OrvoRootNavigation.getParams<Parameters>(route) ?? {})[0];

/** Topics of words that go with a lesson. */
export function VocabularyExtension() {
  // Without topicIds the parameter stays undefined, which chooseTopics takes as leave to show
  // every topic; an empty array there would show none.
  const { id = '', topicIds } = useParameters<{ id: number; topicIds: ExtraDataItem[][] }>('VocabularyExtension');
  const loading = useLoad(() =>
    answerTo<{ type?: number; data?: VocabTopicItem[] }>((...answer) => vok.actions.course.fetchExtension(id, ...answer)),
  );
  // This is the whole answer, not the list inside it. An answer of another type than 2 therefore
  // ends the waiting with an empty list, while a missing answer keeps the waiting view.
  const list = loading.data;
  return (
    <HeaderPage title="Extra Vocabulary">
      {list ? <WordTopics topics={list.type === 2 ? chooseTopics(list.data, topicIds) : []} /> : <Waiting loading={loading} />}
    </HeaderPage>
  );
}

/** The words of one topic, each with a card of its own. */
export function Vocabulary() {
  const { id = '', name = '' } = useParameters<{ id: number; name: string }>('Vocabulary');
  const loading = useLoad(() =>
    answerTo<{ data?: WordRecord[] }>((...answer) => vok.actions.course.fetchVocabulary(id, ...answer)),
  );
  // Kept apart from isShown, so that the sheet still has its word and its label while it slides
  // away.
  const [chosen, choose] = useState<WordRecord>();
  const [isShown, show] = useState(false);
  return (
    <HeaderPage title={name}>
      {loading.data ? (
        <CardList>
          {loading.data.data?.map((word) => (
            <WordRow
              key={word.id}
              word={word}
              onPress={() => {
                // The word is set together with the popup's state, so the sheet opens with the new
                // card. The key on the card makes it start afresh when another word is chosen.
                choose(word);
                show(true);
              }}
            />
          ))}
        </CardList>
      ) : (
        <Waiting loading={loading} />
      )}
      <SlideUpPopup
        aria-label={chosen?.word}
        popupHeight={upright.height() * 0.86}
        isShow={isShown}
        setIsShow={show}
        PopupComponent={
          <div className={styles.sheet}>
            {chosen && <WordCard key={chosen.id} word={chosen} form="detail" isShown={isShown} />}
          </div>
        }
      />
    </HeaderPage>
  );
}

/** Topics of grammar that go with a lesson. */
export function GrammarExtension() {
  const { list } = useParameters<{ list: GrammarItem[] }>('GrammarExtension');
  return (
    <HeaderPage title="Extra Grammar">
      <ExtensionGrammar listGrammar={list} />
    </HeaderPage>
  );
}

/** The pages of one topic of grammar. */
export function SubExtensionGrammar() {
  // A missing list shows the skeleton, whereas an empty one goes to GrammarList like any other.
  const { list, title = '' } = useParameters<{ list: GrammarItem[]; title: string }>('SubExtensionGrammar');
  return (
    <CourseScreenFrame title={title}>
      {list ? <GrammarList items={list} onOpen={openGrammarPage} /> : <SkeletonList />}
    </CourseScreenFrame>
  );
}
