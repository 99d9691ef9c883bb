/*
 * Draws the head of an entry: the word, its pronunciations and class, a button to save it and one
 * to hear it. The sound comes from useWordSound. Saving goes through the handler of useHeart,
 * which gets the present state and the setter, so the bookmark can change without a new record.
 */
import { useEffect, useState } from 'react';
import { ImageAssets, useDictionary, useHeart, useWordSound, type WordEntryModel } from '@/hosted/dictionary';
import { ScaleButton } from '@/widgets';
import { Speaker } from '../Speaker';
import styles from './EntryHeader.module.css';
import { pronunciations } from './pronunciations';

interface EntryHeaderProps {
  /**
   * The class shown is word_class, or the Pos of the content if that is empty.
   */
  data: WordEntryModel;
  /** Opened from a folder of this name, the entry has no control in its corner, for which the head word makes room else. */
  notLeftHeadWord?: string;
}

/** The word, how it is spoken, and whether it is saved. */
export function EntryHeader({ data, notLeftHeadWord }: EntryHeaderProps) {
  const { inLanguage } = useDictionary().I18n;
  const { head_word, word_class, content, audio } = data;
  const { isPlaying, play } = useWordSound(audio);
  const pressHeart = useHeart({ cancelable: false });
  const [isSaved, setSaved] = useState(Boolean(data.isFavorite));
  // The initial state counts only for the first draw. Without this effect, a header that stays
  // mounted while another entry comes in would keep the bookmark of the one before.
  useEffect(() => setSaved(Boolean(data.isFavorite)), [data]);
  // Needs its capital letter: JSX takes a lower-case name for an HTML tag.
  const Bookmark = isSaved ? ImageAssets.ic_recent_bookmarked : ImageAssets.ic_book_mark;
  // Each pronunciation stands between backslashes, with its strong form inside them if there is
  // one. The label is the key, so only one pronunciation may come without a label.
  return (
    <header className={styles.header}>
      <h2 className={notLeftHeadWord ? '' : styles.indented}>{head_word}</h2>
      <ScaleButton
        className={styles.bookmark}
        delayTime={100}
        aria-pressed={isSaved}
        aria-label={inLanguage('Save', 'Lưu')}
        onPress={() => pressHeart(data, isSaved, setSaved)}
      >
        <Bookmark />
      </ScaleButton>
      <div className={styles.spoken}>
        {pronunciations(content?.Phonetic).map(({ label, sound, strong }) => (
          <p key={label ?? ''}>
            {label && <b>{label} </b>}
            {`\\${sound}${strong ? ` strong form ${strong}` : ''}\\`}
          </p>
        ))}
        <p className={styles.class}>{word_class || content?.Pos}</p>
      </div>
      <Speaker isPlaying={isPlaying} onClick={play} />
    </header>
  );
}
