/*
 * Draws the top of an entry, with its pronunciations, a heart to save the word and a button that
 * plays its audio. The heart follows local state, which starts from the entry and is then changed
 * through useHeart.
 */
import { useEffect, useState } from 'react';
import { ImageAssets, useDictionary, useHeart, useWordSound, type WordEntryModel } from '@/hosted/dictionary';
import { ScaleButton } from '@/widgets';
import styles from './EntryHeader.module.css';
import { pronunciations } from './pronunciations';

/** The word, how it is spoken, and whether it is saved. */
export function EntryHeader({ data }: { data: WordEntryModel }) {
  const { inLanguage } = useDictionary().I18n;
  const { head_word, word_class, content, audio } = data;
  const { play } = useWordSound(audio);
  // On a press it receives the entry, the state now shown and the setter, so the heart can change
  // without a new entry coming in.
  const pressHeart = useHeart({ cancelable: false });
  const [isSaved, setSaved] = useState(Boolean(data.isFavorite));
  // The initial state is read only on mounting, so this brings the heart into line when another
  // entry object arrives.
  useEffect(() => setSaved(Boolean(data.isFavorite)), [data]);
  const Heart = isSaved ? ImageAssets.ic_love_full : ImageAssets.ic_love;
  return (
    <header className={styles.header}>
      <h2>{head_word}</h2>
      <ScaleButton
        className={styles.button}
        delayTime={100}
        aria-pressed={isSaved}
        aria-label={inLanguage('Save', 'Lưu')}
        onPress={() => pressHeart(data, isSaved, setSaved)}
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
      <button type="button" className={styles.button} aria-label={inLanguage('Listen', 'Nghe')} onClick={play}>
        <ImageAssets.ic_audio_blue />
      </button>
    </header>
  );
}
