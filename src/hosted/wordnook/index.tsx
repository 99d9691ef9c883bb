import { DictionaryRoot } from '@/hosted/dictionary';
import { Home } from './Home';
import { SearchWord } from './SearchWord';
import { Splash } from './Splash';
import { wordnook } from './wordnook';

const routes = { Home, SearchWord };

/** The pupils' dictionary. */
export const WnScreen = () => <DictionaryRoot dictionary={wordnook} splash={<Splash />} routes={routes} />;
