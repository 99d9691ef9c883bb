/*
 * Shows a word with its picture, sound, translation, meaning and example, and with the user's own
 * marks. Heart and memo are read from the shared notes by the word's id; the card keeps no copy of
 * them. A press on the heart goes to the notes, and a press on the memo button to the parent,
 * which decides where the editor appears.
 */
import { SquarePen } from 'lucide-react';
import { logger } from '@/platform';
import { inLanguage } from '../farvanes';
import type { UnitVocab } from '../server/records';
import { Heart } from '../widgets/Heart';
import { setFavorite, useNote } from './notes';
import { SpeakerButton } from './SpeakerButton';
import styles from './WordCard.module.css';
import { WordPicture } from './WordPicture';

interface WordCardProps {
  word: UnitVocab;
  /**
   * Asks for the editor; the card itself only shows the memo.
   */
  onPressMemo(): void;
  /**
   * Called after the change has gone through, and only when it took the word out of the
   * favourites, never when it added it.
   */
  onRemoveFavorite?(id: number): void;
}

/** Everything about one word, with its heart and the user's memo. */
export function WordCard({ word, onPressMemo, onRemoveFavorite }: WordCardProps) {
  // The heart is drawn from this and not from the press, so it shows what the notes say.
  const { isFavorite, memo } = useNote(word.id);
  // Asks for the opposite of what is drawn now. The promise's value tells whether the word was
  // removed; the second handler takes a failed change, which is logged and doesn't reach the
  // parent.
  const toggle = () =>
    setFavorite(word.id, !isFavorite).then(
      (isRemoved) => isRemoved && onRemoveFavorite?.(word.id),
      (error) => logger.warn('A heart did not reach the server:', error),
    );
  return (
    <article className={styles.card} lang="en">
      <div className={styles.picture}>
        <WordPicture word={word} />
      </div>
      <header className={styles.head}>
        <h2>
          {word.word} <small>{word.word_form}</small>
        </h2>
        <button
          type="button"
          aria-label={inLanguage('Memo', 'Ghi chú')}
          data-active={Boolean(memo) || undefined}
          onClick={onPressMemo}
        >
          <SquarePen />
        </button>
        <button type="button" aria-label={inLanguage('Favorite', 'Yêu thích')} aria-pressed={isFavorite} onClick={toggle}>
          <Heart isOn={isFavorite} />
        </button>
      </header>
      <div className={styles.detail}>
        <p className={styles.sound}>
          <SpeakerButton word={word} />
          {word.phonetic}
        </p>
        <p className={styles.translation} lang="vi">
          {word.word_vi}
        </p>
        <hr />
        <dl>
          <dt>MEANING</dt>
          <dd>{word.meaning}</dd>
          <dt>EXAMPLE SENTENCE</dt>
          <dd>{word.example}</dd>
          {memo && (
            <>
              <dt>MEMO</dt>
              <dd className={styles.memo}>{memo}</dd>
            </>
          )}
        </dl>
      </div>
    </article>
  );
}
