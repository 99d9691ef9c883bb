/*
 * Draws a header, a row of tabs and the content of the chosen tab. The index of the active tab is
 * the one state here: the tab row sets it, the content is looked up by it, and the search icon is
 * there only while it is 0. The content gets a callback that leads back to the first tab.
 */
import { Search } from 'lucide-react';
import { useState } from 'react';
import { I18n, PopupComponentManager } from '../farvanes';
import { useCourse, useParams } from '../navigation';
import { HeaderBar } from '../widgets/HeaderBar';
import { FavoritesList } from './FavoritesList';
import { MemosList } from './MemosList';
import { UnitWordsTab } from './UnitWordsTab';
import styles from './WordListScreen.module.css';
import { WordListTabs } from './WordListTabs';
import { WordSearchSheet } from './WordSearchSheet';

/**
 * The order carries meaning: the route's activeType and the check for the search icon are
 * positions in this array.
 */
const tabs = [
  { name: 'Full_Word_List', Content: UnitWordsTab },
  { name: 'Favorites', Content: FavoritesList },
  { name: 'Memos', Content: MemosList },
] as const;

/** All words by unit, favourites, and memos. */
export function WordListScreen() {
  const { activeType = 0 } = useParams('Word List');
  const { goBack, push } = useCourse();
  const t = I18n.useTexts();
  // activeType gives only the first value; if the parameter changes while the screen stays
  // mounted, the tab does not move.
  const [active, setActive] = useState(activeType);
  const { Content } = tabs[active] ?? tabs[0];
  return (
    <div className={styles.screen}>
      <div className={styles.top}>
        <HeaderBar
          title={t('WordList')}
          onBack={goBack}
          secondIcon={active === 0 && <Search />}
          secondLabel={t('Search_For_Words')}
          onSecondClick={() => PopupComponentManager.show(<WordSearchSheet />)}
          onSettingClick={() => push('Settings')}
        />
        <WordListTabs tabsData={tabs.map(({ name }) => ({ title: t(name) }))} activeIndex={active} onChangeTab={setActive} />
      </div>
      <Content backToWordList={() => setActive(0)} />
    </div>
  );
}
