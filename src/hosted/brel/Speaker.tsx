import type { ComponentProps } from 'react';
import { ImageAssets } from '@/hosted/dictionary';
import { say } from '@/platform';
import styles from './Speaker.module.css';

interface SpeakerProps extends ComponentProps<'button'> {
  isPlaying: boolean;
}

/** Plays the recording of a word, and is lit as long as it is heard. */
export const Speaker = ({ isPlaying, className = '', ...button }: SpeakerProps) => (
  <button
    type="button"
    className={`${styles.speaker} ${className}`}
    data-playing={isPlaying || undefined}
    aria-label={say('Listen', 'Nghe')}
    {...button}
  >
    <ImageAssets.ic_audio_blue />
  </button>
);
