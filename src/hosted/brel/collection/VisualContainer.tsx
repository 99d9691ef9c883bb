/*
 * Shows one category of pictured words as a scrolling run of groups under a header that follows
 * the scrolling. The category record comes from the navigation parameters, and its name goes to
 * Groups, which asks for the merged groups and for the words and lets vocabPages join them into
 * pages. Each scroll event passes through fadeHeader, whose result is kept as state and reaches
 * the stylesheet as custom properties.
 */
import { type CSSProperties, memo, useEffect, useState } from 'react';
import { type AppendixRecord, type DiscoveryRecord, ImageAssets, type MergedGroups, useDictionary } from '@/hosted/dictionary';
import { titlePlace } from '../PageFrame';
import { groupPictures } from './images';
import styles from './VisualContainer.module.css';
import { VisualVocabPage } from './VisualVocabPage';
import { fadeHeader, vocabPages, wholeHeader } from './vocabPages';

/** The groups of a category. Not drawn again while the page scrolls and its header fades. */
const Groups = memo(({ name }: { name: string }) => {
  const { actions } = useDictionary();
  const [groups, setGroups] = useState<MergedGroups | null>(null);
  const [words, setWords] = useState<DiscoveryRecord[] | null>(null);
  useEffect(() => {
    actions.extra.getMergeVocab(name, setGroups);
    actions.word.getVisualVocabWords({ name }, setWords);
  }, [actions, name]);

  // The two answers may come in either order, so there are no pages until both are there.
  const pages = groups && words ? vocabPages(groups, words, groupPictures) : [];
  // Titles are drawn on all pages or on none, and the first page has no say. Picture counts of 3,
  // 0, 0 give no titles, while 3, 0, 2 give every page its title.
  const hasTitles = pages.slice(1).some(({ images }) => images.length > 0);
  return pages.map((page, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: they stay as they are
    <VisualVocabPage key={index} data={page} showTitle={hasTitles} />
  ));
});

/** A category of pictured words: pictures, and the words to the numbers in them. */
export function VisualContainer() {
  const { DeviceUtils, I18n, OrvoRootNavigation, use } = useDictionary();
  const t = I18n.useTexts();
  const isLarge = use(({ instruction }) => instruction.isTextSizeAppLarge);
  const { detachDevice, normalize } = DeviceUtils;
  // Not scaled yet. It is taken off the distance below before normalize is applied, and is scaled
  // by itself for `--inset`, so scaling it here would count twice.
  const inset = detachDevice(25, 10, 10);
  /** Of scrolling, after which the header is gone. */
  const way = normalize((isLarge ? 180 : detachDevice(140, 130, 130, 140)) - inset);
  // Read once, when the screen is made, so the many draws during scrolling keep the same record.
  // Null is allowed: the name then becomes an empty string and the second heading stays empty.
  const [category] = useState(() => OrvoRootNavigation.getParams('VisualContainer') as AppendixRecord | null);
  // Holds the last scroll offset along with the look, because fadeHeader works on the difference
  // between two events. That is why the setter gets a function. At opacity 0 the header is also
  // made inert, or its unseen back button could still take the focus.
  const [header, setHeader] = useState(wholeHeader);
  // With a way of 100, scrolling from 0 to 50 gives an opacity of 0.5 and a lift of 30, handed on
  // as "-30px" because up is negative. The cast below is needed since CSSProperties does not know
  // custom properties.
  const style = {
    '--inset': `${normalize(inset) + 8}px`,
    '--way': `${way}px`,
    '--opacity': header.opacity,
    '--lift': `${-header.lift}px`,
  };
  return (
    <div className={styles.screen} style={style as CSSProperties}>
      <div
        className={styles.scroller}
        onScroll={({ currentTarget: { scrollTop } }) => setHeader((last) => fadeHeader(last, scrollTop, way))}
      >
        <main className={styles.panel}>
          <Groups name={category?.name ?? ''} />
        </main>
      </div>
      <header
        className={styles.header}
        style={{ paddingTop: normalize(titlePlace(DeviceUtils)) }}
        data-filled={header.isFilled || undefined}
        inert={header.opacity === 0}
      >
        <h1>{t('menu_collection')}</h1>
        <div className={styles.place}>
          <button type="button" aria-label={I18n.inLanguage('Back', 'Quay lại')} onClick={() => OrvoRootNavigation.pop()}>
            <ImageAssets.ic_back />
          </button>
          <h2>{I18n.language === 'vi' ? category?.description_vi : category?.description_en}</h2>
        </div>
      </header>
    </div>
  );
}
