/*
 * Hands DictionaryRoot what belongs to this dictionary alone: the brel object, a splash and the
 * component for each route name.
 */
import { DictionaryRoot, EntryScreen } from '@/hosted/dictionary';
import { brel } from './brel';
import { VisualContainer } from './collection';
import { CommonFirstName, IrregularVerbs, Phonetic, WritingTutor, WritingTutorDetail } from './discovery';
import { WordDetail } from './entry';
import { Home } from './Home';
import { SearchWord } from './search';
import { About, Help, Splash } from './settings';

const routes = {
  Home,
  SearchWord,
  // The article needs an entry in its props, so the route gives the component to EntryScreen
  // instead of being it.
  WordDetail: () => <EntryScreen WordDetail={WordDetail} />,
  VisualContainer,
  Phonetic,
  IrregularVerbs,
  CommonFirstName,
  WritingTutor,
  WritingTutorDetail,
  About,
  Help,
};

/** The advanced dictionary. */
export const BrelScreen = () => <DictionaryRoot dictionary={brel} splash={<Splash />} routes={routes} />;
