/*
 * Keeps the state of the collection tab: the chosen kind, the path of open folders, the open
 * subject, the open entry and the search. CollectionFrame draws the head and reports taps; the
 * panel shows the entry if one is open, else the list that fits the kind. Going into a folder or
 * subject runs through enter and coming out through back, so that search, open row and tab menu
 * change together with the place.
 */
import { useState } from 'react';
import {
  type AppendixRecord,
  brelConstants,
  type FavoriteTopic,
  leaveDictionary,
  type TabProps,
  useDictionary,
  useEntry,
  useFolder,
} from '@/hosted/dictionary';
import { KeyboardHelper, useOpenRow } from '@/hosted/kit';
import { useBackHandler, useSettling } from '@/platform';
import { WordDetail } from '../entry';
import { CollectionFrame, type CollectionType } from './CollectionFrame';
import { PicturedCategories } from './PicturedCategories';
import { SavedWords } from './SavedWords';
import { Subjects, SubjectWords } from './Subjects';

const { CollectionType: types } = brelConstants;

/**
 * Sorts a copy, because sort changes its array in place and the items belong to the caller.
 */
const newestFirst = <Item extends { created_time: Date }>(items: readonly Item[]): Item[] =>
  [...items].sort((one, other) => other.created_time.getTime() - one.created_time.getTime());

const capitalised = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);

/** Saved words in their folders, the words of subjects, and pictured words. */
export function Collection({ paddingBottomView, setVisibleMenu }: TabProps) {
  const dictionary = useDictionary();
  const t = dictionary.I18n.useTexts();
  const [type, setType] = useState<CollectionType>(types.SAVE_WORDS);
  /** The open folders, the outermost first. */
  const [path, setPath] = useState<FavoriteTopic[]>([]);
  const [subject, setSubject] = useState<AppendixRecord | null>(null);
  const [isSearching, setSearching] = useState(false);
  const [searchText, setSearchText] = useState('');
  const openRow = useOpenRow();

  const isSaved = type === types.SAVE_WORDS;
  const folder = path.at(-1);
  // A subject without a name gives an empty text, which still counts as inside, since the test
  // below is against undefined.
  const folderName = folder?.name ?? (subject ? capitalised(subject.name ?? '') : undefined);
  const isInside = folderName !== undefined;
  useSettling(folder ?? subject);
  // The id is 0 while no folder is open, and null while another kind of collection is shown.
  const saved = useFolder(isSaved ? (folder?.id ?? 0) : null, { asker: 'collection', arrange: newestFirst });
  const entry = useEntry({
    WordDetail,
    asker: 'collection',
    notLeftHeadWord: folderName,
    // Inside a folder or subject the menu stays hidden, even when the entry asks for it back.
    setVisibleMenu: (isVisible) => setVisibleMenu?.(isVisible && !isInside),
    onClose: saved.load,
  });

  const toggleSearch = (isOn: boolean) => {
    setSearching(isOn);
    setSearchText('');
  };
  /** Whatever is opened or left begins with an empty search. */
  const move = () => {
    KeyboardHelper.dismiss();
    openRow.close();
    toggleSearch(false);
  };
  const enter = (open: () => void) => {
    move();
    open();
    setVisibleMenu?.(false);
  };
  // An open entry takes the step first. Otherwise one folder or the subject is left. path is still
  // the old one in the last line: with one folder open its length is 1, so the menu returns; with
  // two, one stays open and the menu remains hidden.
  const back = () => {
    move();
    if (entry.back()) return;
    setSubject(null);
    setPath(path.slice(0, -1));
    setVisibleMenu?.(path.length < 2);
  };
  useBackHandler(() => {
    if (entry.isOpen || isInside) back();
    else leaveDictionary(dictionary);
    return true;
  });
  // Path and subject need no reset here: the frame offers the kinds only while folderName is
  // undefined, so neither is open.
  const changeType = (next: CollectionType) => {
    move();
    entry.close();
    setType(next);
  };

  // Saved words can be searched except while an entry covers an open folder; for subjects it takes
  // an open word list. Lists of subjects and of pictured categories have no search.
  const canSearch = isSaved ? !(entry.isOpen && isInside) : subject !== null && !entry.isOpen;
  // Folders can be added at the top and inside a first folder, so those made here lie at most two
  // deep.
  const canAddFolder = isSaved && !entry.isOpen && path.length < 2;
  return (
    <CollectionFrame
      type={type}
      collectionTypeChange={changeType}
      folderName={folderName}
      isWordDetail={entry.isOpen && !isInside}
      onBack={back}
      paddingBottom={entry.isOpen || isInside ? undefined : paddingBottomView}
      placeholder={
        canSearch ? t(`favorite_topic_place_holder_search_${isSaved && path.length < 2 ? 'topic' : 'word'}`) : undefined
      }
      isSearching={isSearching}
      onSearchToggle={toggleSearch}
      onSearchTextChange={(text) => {
        entry.close();
        // Rows are known by their index, and after filtering the same index may mean another item.
        openRow.close();
        setSearchText(text);
      }}
      handlePressAddTopic={
        canAddFolder
          ? () => {
              openRow.close();
              saved.addFolder();
            }
          : undefined
      }
    >
      {entry.isOpen ? (
        entry.draw(back)
      ) : isSaved ? (
        <SavedWords
          key={folder?.id}
          folder={saved}
          searchText={searchText}
          openRow={openRow}
          onSelectTopic={(topic) => enter(() => setPath([...path, topic]))}
          onSelectWord={entry.open}
        />
      ) : subject ? (
        <SubjectWords subject={subject} searchText={searchText} onSelectImportantRow={entry.open} />
      ) : type === types.IMPORTANT_WORDS ? (
        <Subjects onSelectImportantItem={(chosen) => enter(() => setSubject(chosen))} />
      ) : (
        <PicturedCategories
          onSelectVisualVocaItem={(category) => dictionary.OrvoRootNavigation.push('VisualContainer', category)}
        />
      )}
    </CollectionFrame>
  );
}
