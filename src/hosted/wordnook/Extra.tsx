/*
 * Shows two tiles, each of which opens a table by pushing its route onto the dictionary's
 * navigation. Going back from here leaves the dictionary altogether.
 */
import type { ReactNode } from 'react';
import { leaveDictionary, ScreenFrame, type TabProps, useDictionary } from '@/hosted/dictionary';
import styles from './Extra.module.css';
import { Symbols, Verbs } from './extraPictures';

/**
 * Titles and descriptions are keys, turned into text while drawing, because the texts come from a
 * hook. The pictures are elements made once, when the module loads. A route serves as React key as
 * well, so it must not occur twice.
 */
const tiles = [
  { route: 'Phonetic', title: 'extra_title_ipa', desc: 'extra_desc_ipa', picture: <Symbols /> },
  { route: 'IrregularVerbs', title: 'extra_title_irregular_verb', desc: 'extra_desc_irregular_verb', picture: <Verbs /> },
];

/** Leads to the tables beside the dictionary. */
export function Extra({ paddingBottomView }: TabProps) {
  const dictionary = useDictionary();
  const t = dictionary.I18n.useTexts();
  return (
    <div className={styles.tab}>
      <ScreenFrame title={t('extra_title')} backButtonVisiable onBack={() => leaveDictionary(dictionary)} />
      <main className={styles.tiles} style={{ paddingBottom: paddingBottomView }}>
        {tiles.map(({ route, title, desc, picture }) => (
          <ExtraItem
            key={route}
            title={t(title)}
            desc={t(desc)}
            picture={picture}
            onPress={() => dictionary.OrvoRootNavigation.push(route)}
          />
        ))}
      </main>
    </div>
  );
}

/**
 * Both texts arrive here already looked up.
 */
interface ExtraItemProps {
  title: string;
  desc: string;
  picture: ReactNode;
  onPress(): void;
}

const ExtraItem = ({ title, desc, picture, onPress }: ExtraItemProps) => (
  <button type="button" className={styles.tile} onClick={onPress}>
    {picture}
    <span>
      <b>{title}</b>
      {desc}
    </span>
  </button>
);
