import { useEffect, useState } from 'react';
import { ImageAssets, type WordEntryModel } from '@/hosted/dictionary';
import { say } from '@/platform';
import { ScaleButton } from '@/widgets';
import styles from './EntryHeader.module.css';
import { pronunciations } from './pronunciations';

interface EntryHeaderProps {
  data: WordEntryModel;
  /** The heart was pressed; `done` is told what is stored then. */
  handleFavoriteTapped(isSaved: boolean, done: (isSaved: boolean) => void): void;
  onPlaySound(): void;
}

export function EntryHeader({ data, handleFavoriteTapped, onPlaySound }: EntryHeaderProps) {
  const { head_word, word_class, content } = data;
  const [isSaved, setSaved] = useState(Boolean(data.isFavorite));
  useEffect(() => setSaved(Boolean(data.isFavorite)), [data]);
  const Heart = isSaved ? ImageAssets.ic_love_full : ImageAssets.ic_love;
  return (
    <header className={styles.header}>
      <h2>{head_word}</h2>
      <ScaleButton
        className={styles.button}
        delayTime={100}
        aria-pressed={isSaved}
        aria-label={say('Save', 'Lưu')}
        onPress={() => handleFavoriteTapped(isSaved, setSaved)}
      >
        <Heart />
      </ScaleButton>
      <p>
        {pronunciations(content?.Phonetic).map(({ label, sound }) => (
          <span key={sound}>
            {label} <i>{`\\ ${sound} \\`}</i>
          </span>
        ))}
        <span className={styles.class}>{word_class}</span>
      </p>
      <button type="button" className={styles.button} aria-label={say('Listen', 'Nghe')} onClick={onPlaySound}>
        <ImageAssets.ic_audio_blue />
      </button>
    </header>
  );
}
