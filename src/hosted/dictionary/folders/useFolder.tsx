import { useEffect, useEffectEvent, useState } from 'react';
import { useDictionary } from '../DictionaryProvider';
import type { FavoriteItem, FavoriteTopic } from '../records';
import { tellFailure } from '../tellFailure';
import { AddToFolderSheet } from './AddToFolderSheet';
import { createFolder } from './changeFolder';
import { TopicNamePopup } from './TopicNamePopup';

type Saved = FavoriteTopic | FavoriteItem;
type Arrange = <Item extends Saved>(items: readonly Item[]) => Item[];

interface FolderSettings {
  /** Names the screen among those that ask for folders. */
  asker: string;
  /** The order in which folders and words come. A new folder comes last until they are read again. */
  arrange: Arrange;
  /** Something was done to what it holds. */
  onChange?(): void;
}

interface Folder {
  /** Null until it was read. */
  content: { topics: FavoriteTopic[]; words: FavoriteItem[] } | null;
  load(): void;
  rearrange(by: Arrange): void;
  addFolder(): void;
  remove(item: Saved): void;
  /** Asks where to. */
  move(word: FavoriteItem): void;
  /** The folder has its new name. */
  rename(topic: FavoriteTopic): void;
}

/** What lies in a folder of saved words, and all that can be done to it. While the folder is null nothing is read. */
export function useFolder(topicId: number | null, { asker, arrange, onChange }: FolderSettings): Folder {
  const dictionary = useDictionary();
  const { actions, PopupManager } = dictionary;
  const [content, setContent] = useState<Folder['content']>(null);

  const load = () => {
    if (topicId === null) return;
    actions.favorite.getFavoriteTopic(
      { id: topicId },
      (topics, words) => setContent({ topics: arrange(topics), words: arrange(words) }),
      asker,
    );
  };
  const loadFolder = useEffectEvent(load);
  // biome-ignore lint/correctness/useExhaustiveDependencies: for each folder
  useEffect(() => loadFolder(), [topicId]);

  const changeTopics = (change: (topics: FavoriteTopic[]) => FavoriteTopic[]) =>
    setContent((last) => last && { ...last, topics: change(last.topics) });
  const reload = (isDone: boolean) => {
    if (!isDone) tellFailure(dictionary);
    onChange?.();
    load();
  };

  return {
    content,
    load,
    rearrange: (by) => setContent((last) => last && { topics: by(last.topics), words: by(last.words) }),
    addFolder: () =>
      PopupManager.showPopup(
        <TopicNamePopup
          cancelable
          save={(name, answer) =>
            createFolder(dictionary, { name, topicId: topicId ?? 0 }, (topic, refusal) => {
              if (topic) changeTopics((topics) => [...topics, topic]);
              answer(refusal);
            })
          }
        />,
      ),
    remove(item) {
      const drop = (isDone: boolean) => {
        if (!isDone) return reload(false);
        onChange?.();
        if ('name' in item) changeTopics((topics) => topics.filter(({ id }) => id !== item.id));
        else setContent((last) => last && { ...last, words: last.words.filter(({ id }) => id !== item.id) });
      };
      if ('name' in item) actions.favorite.removeFavoriteTopic(item, drop);
      else actions.favorite.removeFavoriteWord(item, drop);
    },
    move: ({ id }) =>
      PopupManager.showBottomSheet(AddToFolderSheet, {
        cancelable: false,
        callback: (destination) => actions.favorite.moveWordToTopic({ id, topic_id: destination.id }, reload),
        updateFavoriteList: load,
      }),
    rename(topic) {
      onChange?.();
      changeTopics((topics) => topics.map((each) => (each.id === topic.id ? topic : each)));
    },
  };
}
