/*
 * Draws a row with two separate buttons, one for the word and its class and one for its sound. It
 * keeps no state, so the parent both starts the sound and tells when it plays.
 */
import type { ReactNode } from 'react';
import type { WordName } from '@/hosted/dictionary';
import { Speaker } from '../Speaker';
import styles from './rows.module.css';

interface WordWithSoundProps {
  data: WordName;
  onPress(): void;
  /**
   * Also disables the speaker, so a second press cannot call onPlay while the sound is running.
   */
  isPlaying: boolean;
  onPlay(): void;
  /** Behind the speaker. */
  children?: ReactNode;
}

/** A word that can be heard in its row. */
export const WordWithSound = ({ data, onPress, isPlaying, onPlay, children }: WordWithSoundProps) => (
  <div className={styles.word}>
    <button type="button" className={styles.name} onClick={onPress}>
      <b>{data.head_word}</b>
      <i>{data.word_class}</i>
    </button>
    <Speaker isPlaying={isPlaying} disabled={isPlaying} onClick={onPlay} />
    {children}
  </div>
);
