/*
 * Lists the words of the unit handed over as a route parameter. Until the words are there, the
 * waiting view takes their place and also gets the load's failure and retry. A tap on a word opens
 * the cards at its index, over the same array the list was drawn from.
 */
import { useLoad } from '@/hosted/kit';
import { useCourse, useParams } from '../navigation';
import { FarvanesWaiting } from '../widgets/FarvanesWaiting';
import { HeaderBar } from '../widgets/HeaderBar';
import { loadWordsOfUnit } from '../words/notes';
import { showWordCards } from '../words/WordCardSheet';
import { WordListView } from '../words/WordListView';
import styles from './UnitDetail.module.css';
import { unitTitle } from './unitTitle';

/** The words of a unit. */
export function UnitDetail() {
  const { data: unit } = useParams('Unit Detail');
  const { goBack, push } = useCourse();
  const loading = useLoad(() => loadWordsOfUnit(unit.id));
  // An empty array is truthy, so a unit without words still reaches the list rather than the
  // waiting view.
  const words = loading.data;
  return (
    <div className={styles.screen}>
      <HeaderBar title={unitTitle(unit)} onBack={goBack} onSettingClick={() => push('Settings')} />
      {words ? (
        <WordListView words={words} onSelectItem={(_, index) => showWordCards(words, index)} />
      ) : (
        <FarvanesWaiting loading={loading} />
      )}
    </div>
  );
}
