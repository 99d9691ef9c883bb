import { useDictionary } from '../DictionaryProvider';
import { ImageAssets } from '../pictures';
import type { ExtraRecord, PhoneticContent } from '../records';
import styles from './rows.module.css';

interface SoundListProps {
  data: readonly ExtraRecord<PhoneticContent>[];
  /** Told the text to hear, a symbol or its example, and which button was pressed. */
  onPlaySound(text: string, button: string): void;
  /** The button that is lit. */
  playing?: string | null;
}

/** A symbol, a word that has its sound, and how that is written in symbols. */
export function SoundList({ data, onPlaySound, playing }: SoundListProps) {
  const { I18n, edition } = useDictionary();
  const heard = (text: string | undefined, button: string) => (
    <button
      type="button"
      data-playing={playing === button || undefined}
      aria-label={`${I18n.inLanguage('Listen', 'Nghe')}: ${text}`}
      onClick={() => onPlaySound(text ?? '', button)}
    >
      <ImageAssets.ic_audio_blue />
      {text}
    </button>
  );
  return (
    <ul className={`${styles.sounds} ${styles[edition.name]}`}>
      {data.map(({ id, content: { vowel, example, pronoun } = {} }) => (
        <li key={id}>
          {heard(vowel, `vowel ${id}`)}
          {heard(example, `example ${id}`)}
          <span>{pronoun}</span>
        </li>
      ))}
    </ul>
  );
}
