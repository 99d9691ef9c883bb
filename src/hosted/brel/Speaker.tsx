import type { ComponentProps } from 'react';
import { ImageAssets, useDictionary } from '@/hosted/dictionary';
import styles from './Speaker.module.css';

interface SpeakerProps extends ComponentProps<'button'> {
  isPlaying: boolean;
}

/** Plays the recording of a word, and is lit as long as it is heard. */
export function Speaker({ isPlaying, className = '', ...button }: SpeakerProps) {
  const { inLanguage } = useDictionary().I18n;
  return (
    <button
      type="button"
      className={`${styles.speaker} ${className}`}
      data-playing={isPlaying || undefined}
      aria-label={inLanguage('Listen', 'Nghe')}
      {...button}
    >
      <ImageAssets.ic_audio_blue />
    </button>
  );
}
