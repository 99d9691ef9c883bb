/*
 * Lists the content of one folder, narrowed by the search text, with folders before words. The
 * content and its changes belong to the folder object that Collection passes in, so this list
 * keeps no copy; it adds just the playing of sounds. Each item sits in a TopicRow that offers
 * deleting, moving and renaming.
 */
import {
  type FavoriteItem,
  type FavoriteTopic,
  FolderRow,
  ImageAssets,
  isFoundBy,
  TopicRow,
  useDictionary,
  type useFolder,
} from '@/hosted/dictionary';
import { ListFooter, RowList, type useOpenRow } from '@/hosted/kit';
import { useRowSounds } from '../useRowSounds';
import styles from './rows.module.css';
import { SavedWordsHint } from './SavedWordsHint';
import { WordWithSound } from './WordWithSound';

interface SavedWordsProps {
  folder: ReturnType<typeof useFolder>;
  searchText: string;
  openRow: ReturnType<typeof useOpenRow>;
  onSelectTopic(topic: FavoriteTopic): void;
  onSelectWord(word: FavoriteItem): void;
}

/** What a folder holds: folders, then words. */
export function SavedWords({ folder, searchText, openRow, onSelectTopic, onSelectWord }: SavedWordsProps) {
  const t = useDictionary().I18n.useTexts();
  const sounds = useRowSounds();
  if (!folder.content) return <ListFooter />;
  const { topics, words } = folder.content;
  // The hint is for a folder that is really empty. Once something is typed, an empty list means
  // that nothing was found; blanks alone don't count as typed.
  if (topics.length + words.length === 0 && !searchText.trim()) return <SavedWordsHint />;
  const foundTopics = topics.filter(({ name }) => isFoundBy(name, searchText));
  // Folders must come first: the gap before the words is set at index foundTopics.length. With 2
  // folders found, index 2 is the first word and gets it; with none, no row does.
  const items = [...foundTopics, ...words.filter(({ head_word }) => isFoundBy(head_word, searchText))];
  // A field called name marks an item as a folder, here and in the rows. The key joins name and
  // id, so a folder and a word with equal ids stay apart if their names differ. Moving is for
  // words alone.
  return (
    <RowList
      items={items}
      searchText={searchText}
      keyOf={(item) => `${'name' in item ? item.name : item.head_word} ${item.id}`}
      render={(item, index) => (
        <div className={index > 0 && index === foundTopics.length ? styles.afterFolders : undefined}>
          <TopicRow
            data={item}
            openRow={openRow.of(index)}
            onDelete={() => folder.remove(item)}
            onMove={() => 'name' in item || folder.move(item)}
            onRename={folder.rename}
            deleteText={t('common_text_delete1')}
          >
            {'name' in item ? (
              <FolderRow name={item.name} onPress={() => onSelectTopic(item)}>
                {!openRow.of(index).isOpen && <ImageAssets.ic_arrow_right className={styles.arrow} />}
              </FolderRow>
            ) : (
              <WordWithSound
                data={item}
                onPress={() => onSelectWord(item)}
                isPlaying={sounds.playing === item.id}
                onPlay={() => sounds.play(item.id, item)}
              />
            )}
          </TopicRow>
        </div>
      )}
    />
  );
}
