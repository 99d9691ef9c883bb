/*
 * Lets the user choose a folder for a word and hands its id to `callback` when the sheet closes.
 * The folders are read into `topics`, and the list shows one level of them at a time, as
 * `openTopic` says; `destination` holds the choice, 0 for the top list. The Done button and the
 * handler given to `handlePressClose` both run `finish`, which first makes a folder whose name is
 * still in the field; the close event then reports the choice.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { KeyboardHelper, LayoutConstants, type SheetContentProps } from '@/hosted/kit';
import { useDictionary } from '../DictionaryProvider';
import { ImageAssets } from '../pictures';
import type { FavoriteTopic } from '../records';
import type { AddToFolderSheetProps } from '../screens';
import styles from './AddToFolderSheet.module.css';
import { createFolder, type Refusal } from './changeFolder';
import { FolderNameInput } from './FolderNameInput';

/** Words that are in no folder. */
const topLists = {
  wordnook: { Picture: ImageAssets.ic_love, label: 'add_favorite_word_favorite_list' },
  brel: { Picture: ImageAssets.ic_save_list, label: 'saved_words' },
};

/** A way from the last creation to the end of the sheet, long enough to see the new folder chosen. */
const closeDelay = 200;

/** Where a word goes: the top list, or a folder on one of two levels. Every way of closing it tells a place. */
export function AddToFolderSheet({
  callback,
  updateFavoriteList,
  close,
  handlePressClose,
  updateData,
}: AddToFolderSheetProps & SheetContentProps) {
  const dictionary = useDictionary();
  const { actions, events, edition, DeviceUtils, I18n } = dictionary;
  const t = I18n.useTexts();
  const topList = topLists[edition.name];
  const [topics, setTopics] = useState<FavoriteTopic[]>([]);
  const [openTopic, setOpenTopic] = useState<FavoriteTopic | null>(null);
  const [destination, setDestination] = useState(0);
  /** Of the folder that is being made. */
  const [name, setName] = useState<string | null>(null);
  const [refusal, setRefusal] = useState<Refusal | null>(null);
  // A ref, as it has to count before the next render: a second press while the first creation is
  // unanswered would otherwise make the folder twice.
  const isMaking = useRef(false);

  useEffect(() => {
    actions.favorite.getAllTopic(setTopics, 'folder sheet');
  }, [actions]);

  // The close listener is added once, yet has to report the latest choice. After folder 7 was
  // chosen it tells `{ id: 7 }`, where a plain closure would still tell the 0 of the first render.
  const tell = useEffectEvent(() => callback({ id: destination }));
  const restHeight = DeviceUtils.normalize(500);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when it comes up
  useEffect(() => {
    updateData('heightContainer', restHeight);
    const setHeight = (height: number) => events.emitEvent('CHANGE_HEIGHT_BOTTOM_SHEET', { height, animated: true });
    // With the keyboard up the sheet grows to 30 less than the full height; without it, it goes
    // back to `restHeight`.
    const keyboard = [
      KeyboardHelper.addListenerKeyboardShow(() => setHeight(LayoutConstants.dimensions.height - 30)),
      KeyboardHelper.addListenerKeyboardDismiss(() => setHeight(restHeight)),
    ];
    const stopListening = events.addListener('ON_CLOSE_BOTTOM_SHEET', () => tell());
    return () => {
      stopListening();
      for (const listener of keyboard) listener.remove();
    };
  }, []);

  const make = (onMade: (topic: FavoriteTopic) => void) => {
    const trimmed = name?.trim();
    // With a blank name or a creation under way `onMade` is not called, so what depends on the new
    // folder doesn't happen.
    if (!trimmed || isMaking.current) return;
    isMaking.current = true;
    // With folder 5 open the new one gets 5 as its parent, at the top level 0.
    createFolder(dictionary, { name: trimmed, topicId: openTopic?.id ?? 0 }, (topic, refused) => {
      isMaking.current = false;
      // The name stays in its field and the sheet stays open, so another name can be tried.
      if (!topic) return setRefusal(refused ?? null);
      setTopics((all) => [topic, ...all]);
      updateFavoriteList?.();
      onMade(topic);
    });
  };

  const finish = () => {
    if (!name?.trim()) return close();
    make(({ id }) => {
      // Set before the delay, so that a render has taken over the new id by the time the sheet
      // closes and `tell` reads it.
      setDestination(id);
      setTimeout(close, closeDelay);
    });
  };
  // The handler is registered once but runs the `finish` of the latest render, with the name as it
  // is then.
  const finishNow = useEffectEvent(finish);
  useEffect(() => {
    handlePressClose(() => finishNow());
    return () => handlePressClose(null);
  }, [handlePressClose]);

  // At the top level a press chooses a folder and opens it; inside one it only chooses, as there
  // is no third level. Pressing 4 and then 9 within it leaves `openTopic` at 4 and `destination`
  // at 9.
  const choose = (topic: FavoriteTopic) => {
    setDestination(topic.id);
    if (!openTopic) setOpenTopic(topic);
  };

  return (
    <div className={`${styles.sheet} ${styles[edition.name] ?? ''}`}>
      <header>
        <h2>{t('add_favorite_word_title')}</h2>
        <button type="button" onClick={finish}>
          {t('common_text_done')}
        </button>
      </header>
      <button type="button" className={styles.option} aria-pressed={destination === 0} onClick={() => setDestination(0)}>
        <topList.Picture />
        {t(topList.label)}
      </button>
      {openTopic && (
        <>
          <p className={styles.caption}>{t('add_favorite_word_desc_select_folder')}</p>
          <div className={styles.openFolder}>
            <button type="button" aria-label={I18n.inLanguage('Back', 'Quay lại')} onClick={() => setOpenTopic(null)}>
              <ImageAssets.ic_back />
            </button>
            <button
              type="button"
              className={styles.option}
              aria-pressed={destination === openTopic.id}
              onClick={() => setDestination(openTopic.id)}
            >
              {openTopic.name}
            </button>
          </div>
        </>
      )}
      {name === null ? (
        <button type="button" className={styles.option} onClick={() => setName('')}>
          <ImageAssets.ic_new_folder />
          {t('add_favorite_word_create_new_folder')}
        </button>
      ) : (
        <FolderNameInput
          name={name}
          refusal={refusal}
          onChange={(changed) => {
            setName(changed);
            setRefusal(null);
          }}
          onSubmit={() => make(() => setName(null))}
          onClose={() => {
            setName(null);
            setRefusal(null);
          }}
        />
      )}
      <ul className={styles.folders}>
        {topics
          .filter(({ parent_id }) => parent_id === (openTopic?.id ?? 0))
          .map((topic) => (
            <li key={topic.id}>
              <button
                type="button"
                className={styles.option}
                aria-pressed={destination === topic.id}
                onClick={() => choose(topic)}
              >
                <ImageAssets.ic_folder />
                <span>{topic.name}</span>
                {!openTopic && <ImageAssets.ic_arrow_right className={styles.arrow} />}
              </button>
            </li>
          ))}
      </ul>
    </div>
  );
}
