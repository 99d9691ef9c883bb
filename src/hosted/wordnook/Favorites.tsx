/*
 * Lists saved words and folders, and lets the user enter, search, sort and change them. The path
 * of entered folders decides what is loaded: its last one is the current folder, and an empty path
 * means the top. What comes back is arranged by the chosen order, then narrowed by the search text
 * at each drawing. A word opens as an entry in place of the list, so going back has to deal with
 * the entry first, then the folders, and last the dictionary itself.
 */
import { useState } from 'react';
import {
  EmptyList,
  type FavoriteTopic,
  FolderRow,
  ImageAssets,
  isFoundBy,
  ListFrame,
  leaveDictionary,
  RowList,
  type TabProps,
  TopicRow,
  useDictionary,
  useEntry,
  useFolder,
  useOpenRow,
  WordButton,
} from '@/hosted/dictionary';
import { KeyboardHelper } from '@/hosted/kit';
import { useSettling } from '@/platform';
import { WordDetail } from './entry';
import styles from './Favorites.module.css';
import { type FavoriteSortOrder, nameOf, sorted, turned } from './favoriteOrder';
import { WordnookLogo } from './WordnookLogo';

/** Saved words and their folders, which lie in each other two deep. */
export function Favorites({ paddingBottomView, setVisibleMenu }: TabProps) {
  const dictionary = useDictionary();
  const { I18n } = dictionary;
  const t = I18n.useTexts();
  /** The folders around what is shown, the outermost first. */
  const [path, setPath] = useState<FavoriteTopic[]>([]);
  // Null until a button is pressed; the list is then arranged as by 'date_asc'.
  const [order, setOrder] = useState<FavoriteSortOrder | null>(null);
  /** Whatever is done to the list shows all of it again. */
  const [filter, setFilter] = useState('');
  const openRow = useOpenRow();
  const folder = path.at(-1) ?? null;
  useSettling(path.length);

  // The top has no folder of its own and is asked for by the number 0.
  const saved = useFolder(folder?.id ?? 0, {
    asker: 'favorites',
    arrange: (items) => sorted(items, order ?? 'date_asc'),
    onChange: () => setFilter(''),
  });

  // Closing an entry loads the folder again, so the list doesn't keep what it held before the
  // entry was opened.
  const entry = useEntry({ WordDetail, asker: 'favorites', setVisibleMenu, onClose: saved.load });

  const back = () => {
    KeyboardHelper.dismiss();
    setFilter('');
    // True means that the entry has used up this step, and the path must stay as it is.
    if (entry.back()) return;
    if (path.length === 0) return leaveDictionary(dictionary);
    openRow.close();
    // From [A, B] one step leads to [A], the next to [], and the one after that leaves.
    setPath(path.slice(0, -1));
  };
  const enter = (topic: FavoriteTopic) => {
    KeyboardHelper.dismiss();
    // Rows are known to openRow by their index. One left open would stand for another item in the
    // new list; the same holds for searching and sorting.
    openRow.close();
    setFilter('');
    setPath([...path, topic]);
  };
  const changeText = (text: string) => {
    // An open entry covers the list, so it has to go before results can be seen.
    entry.close();
    openRow.close();
    setFilter(text);
  };
  const sort = (by: 'date' | 'name') => {
    // Worked out once and handed on, because `order` keeps its old value until the next drawing.
    // The list at hand is rearranged with it at once; later loads get it through `arrange`.
    const next = turned(order, by);
    openRow.close();
    setFilter('');
    setOrder(next);
    saved.rearrange((items) => sorted(items, next));
  };

  // Folders stand before words in every order. Until the content has come this is empty, but the
  // check on the content below keeps the empty message away.
  const shown = [...(saved.content?.topics ?? []), ...(saved.content?.words ?? [])].filter((item) =>
    isFoundBy(nameOf(item), filter),
  );
  // New folders can be made at the top and inside a first folder. With two on the path the depth
  // is used up.
  const canAddFolder = !entry.isOpen && path.length < 2;
  // A search without results shows the same empty message as an empty folder. Having a name is
  // what tells a folder from a word: it chooses the row, keeps folders from being moved, and goes
  // into the key, since a folder 5 and a word 5 would otherwise share one.
  return (
    <ListFrame
      title={folder?.name ?? t('favorite_title')}
      placeHolderSearch={t('favorite_topic_place_holder_search_topic')}
      onSearchTextChange={changeText}
      backButtonVisiable
      onBack={back}
      rightComponentHeader={() =>
        canAddFolder && (
          <button
            type="button"
            className={styles.add}
            aria-label={t('add_topic_popup_title')}
            onClick={() => {
              openRow.close();
              saved.addFolder();
            }}
          >
            <ImageAssets.ic_new_folder />
          </button>
        )
      }
      contentStyle={{ paddingBottom: entry.isOpen ? 0 : paddingBottomView }}
    >
      {entry.draw(
        back,
        saved.content &&
          (shown.length === 0 ? (
            <EmptyList text={t(folder ? 'favorite_topic_topic_empty' : 'favorite_topic_empty_list')} logo={<WordnookLogo />} />
          ) : (
            <>
              <div className={styles.order}>
                <span>{t(`favorite_topic_sort_${order ?? 'date_asc'}`)}</span>
                <OrderButton by="name" order={order} onPress={() => sort('name')} />
                <OrderButton by="date" order={order} onPress={() => sort('date')} />
              </div>
              <RowList
                key={folder?.id}
                items={shown}
                searchText={filter}
                keyOf={(item) => `${'name' in item} ${item.id}`}
                render={(item, index) => (
                  <TopicRow
                    data={item}
                    openRow={openRow.of(index)}
                    onDelete={() => saved.remove(item)}
                    onMove={() => 'name' in item || saved.move(item)}
                    onRename={saved.rename}
                  >
                    {'name' in item ? (
                      <FolderRow name={item.name} onPress={() => enter(item)} />
                    ) : (
                      <WordButton data={item} onPress={() => entry.open(item)} />
                    )}
                  </TopicRow>
                )}
              />
            </>
          )),
      )}
    </ListFrame>
  );
}

const orderPictures = {
  name: { asc: ImageAssets.ic_sort_name_asc, desc: ImageAssets.ic_sort_name_desc },
  date: { asc: ImageAssets.ic_sort_asc, desc: ImageAssets.ic_sort_desc },
};

interface OrderButtonProps {
  by: 'name' | 'date';
  order: FavoriteSortOrder | null;
  onPress(): void;
}

/** Shows the way that the list is sorted, if it is sorted by this. */
function OrderButton({ by, order, onPress }: OrderButtonProps) {
  const t = useDictionary().I18n.useTexts();
  // Descending is shown just for the order in force: with 'name_desc' the name button shows it,
  // while the date button shows ascending. The label, however, tells the order that a press leads
  // to, by the same `turned` that sorting uses.
  const Picture = orderPictures[by][order === `${by}_desc` ? 'desc' : 'asc'];
  return (
    <button
      type="button"
      aria-pressed={(order ?? 'date_asc').startsWith(by)}
      aria-label={t(`favorite_topic_sort_${turned(order, by)}`)}
      onClick={onPress}
    >
      <Picture />
    </button>
  );
}
