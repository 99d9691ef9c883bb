/*
 * Draws the two levels of specialised words: the cards of subjects, and the words of the chosen
 * one. Collection holds the chosen subject and the search text and shows one level at a time. Each
 * level loads its own data when it appears and shows the footer until the answer comes. Words can
 * be heard, opened and bookmarked from their rows.
 */
import { useEffect, useState } from 'react';
import { type AppendixRecord, ImageAssets, isFoundBy, type SubjectWord, useDictionary, useHeart } from '@/hosted/dictionary';
import { ListFooter, RowList } from '@/hosted/kit';
import { useRowSounds } from '../useRowSounds';
import { CountBadge } from './CountBadge';
import { subjectThumbnail } from './images';
import styles from './rows.module.css';
import { WordWithSound } from './WordWithSound';

/**
 * The content is a list of pictures, of which the card uses the first; url may be missing.
 */
type Subject = AppendixRecord<{ url?: string }[]>;

/** The subjects of specialised words, a card each. */
export function Subjects({ onSelectImportantItem }: { onSelectImportantItem(subject: Subject): void }) {
  const { actions } = useDictionary();
  const [subjects, setSubjects] = useState<Subject[] | null>(null);
  useEffect(() => {
    actions.extra.getDataImportantWords(setSubjects);
  }, [actions]);
  if (!subjects) return <ListFooter />;
  return (
    <RowList
      items={subjects}
      render={(subject, index) => (
        <ImportantWordGrid data={subject} index={index} onSelectImportantItem={() => onSelectImportantItem(subject)} />
      )}
    />
  );
}

interface ImportantWordGridProps {
  data: Subject;
  index: number;
  onSelectImportantItem(): void;
}

/**
 * Without content, or with an empty list, subjectThumbnail gets undefined and has to cope with it.
 */
const ImportantWordGrid = ({ data, index, onSelectImportantItem }: ImportantWordGridProps) => (
  <button type="button" className={styles.subject} onClick={onSelectImportantItem}>
    <img src={subjectThumbnail(data.content?.[0]?.url)} alt="" draggable={false} />
    <span className={styles.disc}>{index + 1}</span>
    <span className={styles.subjectName} lang="vi">
      <b lang="en">{data.name}</b>
      {data.description_vi}
    </span>
    <CountBadge count={data.quantity_word} />
  </button>
);

interface SubjectWordsProps {
  subject: AppendixRecord;
  searchText: string;
  onSelectImportantRow(word: SubjectWord): void;
}

/**
 * Words of one subject, filtered by the search text. While an entry is open Collection draws it in
 * place of this list, so coming back mounts it anew and the words are asked for again.
 */
export function SubjectWords({ subject, searchText, onSelectImportantRow }: SubjectWordsProps) {
  const { actions, I18n } = useDictionary();
  // One state serves all rows: a row counts as playing when its id is the one kept here.
  const sounds = useRowSounds();
  const heart = useHeart();
  const [words, setWords] = useState<SubjectWord[] | null>(null);
  useEffect(() => {
    // The words are asked for by the subject's name, not its id.
    actions.word.getSubject({ subject: subject.name ?? '' }, setWords);
  }, [actions, subject]);
  if (!words) return <ListFooter />;

  // Updates the bookmark of one word in the loaded list, once heart reports the outcome. It works
  // on the latest list, not the one of the tap, so two quick taps on different words both last.
  // Saved becomes true and unsaved becomes undefined, not false. If the list is null it stays
  // null.
  const mark = ({ id }: SubjectWord, isSaved: boolean) =>
    setWords((all) => all?.map((word) => (word.id === id ? { ...word, favorite: isSaved || undefined } : word)) ?? null);
  return (
    <RowList
      items={words.filter(({ head_word }) => isFoundBy(head_word, searchText))}
      searchText={searchText}
      render={(word) => (
        <div className={styles.line}>
          <WordWithSound
            data={word}
            onPress={() => onSelectImportantRow(word)}
            isPlaying={sounds.playing === word.id}
            onPlay={() => sounds.play(word.id, word)}
          >
            <button
              type="button"
              className={styles.bookmark}
              aria-label={I18n.inLanguage('Saved', 'Đã lưu')}
              aria-pressed={word.favorite === true}
              onClick={() => heart(word, word.favorite === true, (isSaved) => mark(word, isSaved))}
            >
              {word.favorite ? <ImageAssets.ic_recent_bookmarked /> : <ImageAssets.ic_book_mark />}
            </button>
          </WordWithSound>
        </div>
      )}
    />
  );
}
