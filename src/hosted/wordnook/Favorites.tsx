import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  AddToFolderSheet,
  createFolder,
  EmptyList,
  type FavoriteItem,
  type FavoriteTopic,
  FolderRow,
  ImageAssets,
  ListFrame,
  leaveDictionary,
  RowList,
  type TabProps,
  TopicNamePopup,
  TopicRow,
  tellFailure,
  useDictionary,
  useEntry,
  useOpenRow,
  WordButton,
} from '@/hosted/dictionary';
import { KeyboardHelper } from '@/hosted/kit';
import { WordDetail } from './entry';
import styles from './Favorites.module.css';
import { type FavoriteSortOrder, nameOf, sorted, turned } from './favoriteOrder';
import { WordnookLogo } from './WordnookLogo';

interface Level {
  topics: FavoriteTopic[];
  words: FavoriteItem[];
}

/** The second tap of a hasty pair would enter a folder of the folder. */
const hastyTap = 300;

/** Saved words and their folders, which lie in each other two deep. */
export function Favorites({ paddingBottomView, setVisibleMenu }: TabProps) {
  const dictionary = useDictionary();
  const { actions, I18n, PopupManager } = dictionary;
  const t = I18n.useTexts();
  /** The folders around what is shown, the outermost first. */
  const [path, setPath] = useState<FavoriteTopic[]>([]);
  const [level, setLevel] = useState<Level | null>(null);
  const [order, setOrder] = useState<FavoriteSortOrder | null>(null);
  /** In capitals. Whatever is done to the list shows all of it again. */
  const [filter, setFilter] = useState('');
  const openRow = useOpenRow();
  const lastFolderTap = useRef(Number.NEGATIVE_INFINITY);
  const folder = path.at(-1) ?? null;
  const topicId = folder?.id ?? 0;

  const show = ({ topics, words }: Level, by = order ?? 'date_asc') =>
    setLevel({ topics: sorted(topics, by), words: sorted(words, by) });
  const load = () => {
    actions.favorite.getFavoriteTopic({ id: topicId }, (topics, words) => show({ topics, words }), 'favorites');
  };
  const loadLevel = useEffectEvent(load);
  // biome-ignore lint/correctness/useExhaustiveDependencies: for each folder
  useEffect(() => loadLevel(), [topicId]);

  const entry = useEntry({ WordDetail, asker: 'favorites', setVisibleMenu, onClose: load });

  const back = () => {
    KeyboardHelper.dismiss();
    setFilter('');
    if (entry.back()) return;
    if (path.length === 0) return leaveDictionary(dictionary);
    openRow.close();
    setPath(path.slice(0, -1));
  };
  const enter = (topic: FavoriteTopic) => {
    const now = performance.now();
    const isHasty = now - lastFolderTap.current < hastyTap;
    lastFolderTap.current = now;
    if (isHasty) return;
    KeyboardHelper.dismiss();
    openRow.close();
    setFilter('');
    setPath([...path, topic]);
  };
  const changeText = (text: string) => {
    entry.close();
    openRow.close();
    setFilter(text.trim().toUpperCase());
  };
  const sort = (by: 'date' | 'name') => {
    const next = turned(order, by);
    openRow.close();
    setFilter('');
    setOrder(next);
    if (level) show(level, next);
  };

  const reloadIfDone = (isDone: boolean) => {
    if (!isDone) tellFailure(dictionary);
    setFilter('');
    load();
  };
  const remove = (item: FavoriteTopic | FavoriteItem) => {
    if ('name' in item) actions.favorite.removeFavoriteTopic(item, reloadIfDone);
    else actions.favorite.removeFavoriteWord(item, reloadIfDone);
  };
  const move = ({ id }: FavoriteItem) =>
    PopupManager.showBottomSheet(AddToFolderSheet, {
      cancelable: false,
      callback: (destination) => actions.favorite.moveWordToTopic({ id, topic_id: destination.id }, reloadIfDone),
      updateFavoriteList: load,
    });
  const rename = (topic: FavoriteTopic) => {
    setFilter('');
    setLevel((last) => last && { ...last, topics: last.topics.map((each) => (each.id === topic.id ? topic : each)) });
  };
  const addFolder = () => {
    openRow.close();
    PopupManager.showPopup(
      <TopicNamePopup
        cancelable
        save={(name, answer) =>
          createFolder(dictionary, { name, topicId }, (topic, refusal) => {
            // Whatever the order, a new folder comes last.
            if (topic) setLevel((last) => last && { ...last, topics: [...last.topics, topic] });
            answer(refusal);
          })
        }
      />,
    );
  };

  const shown = [...(level?.topics ?? []), ...(level?.words ?? [])].filter((item) => nameOf(item).toUpperCase().includes(filter));
  const canAddFolder = !entry.isOpen && path.length < 2;
  return (
    <ListFrame
      title={folder?.name ?? t('favorite_title')}
      placeHolderSearch={t('favorite_topic_place_holder_search_topic')}
      onSearchTextChange={changeText}
      backButtonVisiable
      onBack={back}
      rightComponentHeader={() =>
        canAddFolder && (
          <button type="button" className={styles.add} aria-label={t('add_topic_popup_title')} onClick={addFolder}>
            <ImageAssets.ic_new_folder />
          </button>
        )
      }
      contentStyle={{ paddingBottom: entry.isOpen ? 0 : paddingBottomView }}
    >
      {entry.draw(back) ??
        (level &&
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
                items={shown}
                keyOf={(item) => `${'name' in item} ${item.id}`}
                render={(item, index) => (
                  <TopicRow
                    data={item}
                    openRow={openRow.of(index)}
                    onDelete={() => remove(item)}
                    onMove={() => 'name' in item || move(item)}
                    onRename={rename}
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
          )))}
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
