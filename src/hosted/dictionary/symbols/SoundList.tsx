import { say } from '@/platform';
import { ImageAssets } from '../pictures';
import type { ExtraRecord, PhoneticContent } from '../records';
import styles from './rows.module.css';

interface SoundListProps {
  data: readonly ExtraRecord<PhoneticContent>[];
  /** Told the text to hear: a symbol or its example. */
  onPlaySound(text: string): void;
}

/** A symbol, a word that has its sound, and how that is written in symbols. */
export const SoundList = ({ data, onPlaySound }: SoundListProps) => (
  <ul className={styles.sounds}>
    {data.map(({ id, content: { vowel, example, pronoun } = {} }) => (
      <li key={id}>
        <Heard text={vowel} onPlay={onPlaySound} />
        <Heard text={example} onPlay={onPlaySound} />
        <span>{pronoun}</span>
      </li>
    ))}
  </ul>
);

const Heard = ({ text = '', onPlay }: { text?: string; onPlay(text: string): void }) => (
  <button type="button" aria-label={`${say('Listen', 'Nghe')}: ${text}`} onClick={() => onPlay(text)}>
    <ImageAssets.ic_audio_blue />
    {text}
  </button>
);
