import { DictionaryRoot } from '@/hosted/dictionary';
import { CommingSoon } from '@/screens/CommingSoon';
import { Splash } from './Splash';
import { wordnook } from './wordnook';

const routes = { Home: CommingSoon };

/** The pupils' dictionary. */
export const WnScreen = () => <DictionaryRoot dictionary={wordnook} splash={<Splash />} routes={routes} />;
