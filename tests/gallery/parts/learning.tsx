/*
 * Shows the learning lists of one dictionary inside a hosted app, starting from a page of buttons
 * that push the list routes by name. The lists are fed with sample subjects, topics and texts made
 * here, so no server is asked for them here. One dictionary object serves the provider, the host
 * and the buttons, and the names that get pushed must match the keys of the routes.
 */
import {
  DictionaryProvider,
  LearningVocab,
  makeDictionary,
  StudySkillDetail,
  StudySkills,
  subjectNames,
  wordnookEdition,
  wordnookLook,
  wordnookWords,
} from '@/hosted/dictionary';
import { HostedApp } from '@/hosted/kit';

export const title = 'Learning lists';

const dictionary = makeDictionary(wordnookEdition, wordnookWords, wordnookLook);

/**
 * The pattern changes the first character alone, and the totals count up from 40, so the third
 * subject has 42 words.
 */
const subjects = subjectNames.map((name, index) => ({
  name_en: name.replace(/^./, (letter) => letter.toUpperCase()),
  name_vi: 'Chủ đề',
  total_word: 40 + index,
}));
const topics = [
  { name_en: 'Learning new words', name_vi: 'Học từ mới' },
  { name_en: 'Listening', name_vi: 'Nghe' },
];
const texts = [{ name_en: 'Write each word on a card', name_vi: 'Viết mỗi từ lên một tấm thẻ' }];

const Lists = () => (
  <nav>
    {['LearningVocab', 'StudySkills'].map((route) => (
      <button key={route} type="button" onClick={() => dictionary.OrvoRootNavigation.push(route)}>
        {route}
      </button>
    ))}
  </nav>
);

const routes = {
  Lists,
  LearningVocab: () => <LearningVocab subjects={[...subjects, { name_en: 'Zoology', name_vi: 'Động vật học', total_word: 7 }]} />,
  StudySkills: () => <StudySkills topics={topics} />,
  StudySkillDetail: () => <StudySkillDetail texts={texts} />,
  // Prints the parameters this route was opened with in place of a search page, so one can read
  // what the pushing screen handed over.
  SearchWord: () => <pre>{JSON.stringify(dictionary.OrvoRootNavigation.getParams('SearchWord'), null, 2)}</pre>,
};

/** In a dictionary these open from nowhere yet, and are empty. */
export const Part = () => (
  <DictionaryProvider dictionary={dictionary}>
    <div style={{ position: 'relative', flex: 1, minHeight: 560 }}>
      <HostedApp app={dictionary} routes={routes} />
    </div>
  </DictionaryProvider>
);
