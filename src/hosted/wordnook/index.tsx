/*
 * Joins the dictionary's own screens and the shared ones into one table of routes, and starts them
 * under DictionaryRoot with the splash.
 */
import { DictionaryRoot, EntryScreen, LearningVocab, StudySkillDetail, StudySkills } from '@/hosted/dictionary';
import { WordDetail } from './entry';
import { Home } from './Home';
import { IrregularVerbs } from './IrregularVerbs';
import { Phonetic } from './Phonetic';
import { SearchWord } from './SearchWord';
import { Splash } from './Splash';
import { wordnook } from './wordnook';

const routes = {
  Home,
  SearchWord,
  // The shared EntryScreen is wrapped to show entries with the local WordDetail.
  WordDetail: () => <EntryScreen WordDetail={WordDetail} />,
  IrregularVerbs,
  Phonetic,
  LearningVocab,
  StudySkills,
  StudySkillDetail,
};

/** The pupils' dictionary. */
export const WnScreen = () => <DictionaryRoot dictionary={wordnook} splash={<Splash />} routes={routes} />;
