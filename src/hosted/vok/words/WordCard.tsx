/*
 * Draws one word as a card: its picture beside a note with the word, its sound and its meanings.
 * The form given by the caller goes down to the note, where it decides which meanings are listed
 * and whether the word stands out in the sentences. The sound is a button of its own, which loads
 * whatever address it is handed and can be pressed once that has loaded.
 */
import { Volume2, VolumeX } from 'lucide-react';
import { type ReactNode, useEffect } from 'react';
import { LoadingImage } from '@/hosted/kit';
import { BoxContainer } from '@/hosted/questions';
import { Parts, ScaleButton, usePlayback } from '@/widgets';
import type { WordRecord } from '../records';
import { meaningsOf, splitAtWord, type WordCardForm } from './meanings';
import styles from './WordCard.module.css';

interface WordCardProps {
  word: WordRecord;
  form: WordCardForm;
  /** False for a card that waits beside the shown one: browsers keep few sounds ready. */
  isShown?: boolean;
  /**
   * Drawn ahead of the picture, as the first of the parts.
   */
  backButton?: ReactNode;
}

/** A word of the course with its picture, its sound, what it means, and sentences with it. */
export const WordCard = ({ word, form, isShown = true, backButton }: WordCardProps) => (
  <article className={styles.card} data-form={form} lang="en">
    <Parts>
      {backButton}
      <div className={styles.picture}>
        <LoadingImage address={word.image} />
      </div>
      <Note word={word} form={form} isShown={isShown} />
    </Parts>
  </article>
);

/**
 * A card that isn't shown hands on no address, so its sound is loaded when it comes into view.
 * Sections are keyed by translation and first sentence together, since two meanings may share a
 * translation.
 */
const Note = ({ word, form, isShown }: Omit<WordCardProps, 'backButton'>) => (
  <BoxContainer className={styles.note}>
    <div className={styles.text}>
      <header>
        <h2>{word.word}</h2>
        <WordSound address={isShown ? word.audio : undefined} />
      </header>
      {meaningsOf(word, form).map(({ translate, pronunciations, typeLabel, plural, sentences }) => (
        <section key={`${translate} ${sentences[0]}`}>
          {translate && (
            <p className={styles.translation} lang="vi">
              {translate}
            </p>
          )}
          {pronunciations.map((pronunciation) => (
            <p key={pronunciation} className={styles.pronunciation}>
              {pronunciation}
            </p>
          ))}
          {typeLabel && (
            <p>
              {typeLabel}
              {plural && (
                <>
                  {' (plural '}
                  <b>{plural}</b>)
                </>
              )}
            </p>
          )}
          <ul>
            {sentences.map((sentence) => (
              <li key={sentence}>{form === 'detail' ? withBoldWord(sentence, word.word) : sentence}</li>
            ))}
          </ul>
        </section>
      ))}
    </div>
  </BoxContainer>
);

/**
 * Matches lie at the odd places of the split: "Apples grow" with "apple" gives "", "Apple", "s
 * grow", and piece 1 becomes bold. Without a word there is a single piece at 0, which stays plain.
 */
const withBoldWord = (sentence: string, word: string | undefined) =>
  // biome-ignore lint/suspicious/noArrayIndexKey: pieces never move
  splitAtWord(sentence, word).map((piece, index) => (index % 2 ? <b key={index}>{piece}</b> : piece));

/** Grey until its sound is there, and for good without one. */
function WordSound({ address }: { address: string | undefined }) {
  // The effect runs again when the address changes, also from undefined to a real one. The button
  // is disabled during playback, so a second press can't start the sound over itself.
  const [{ isPlaying, isLoaded }, playback] = usePlayback();
  useEffect(() => playback.load(address), [address, playback]);
  const Icon = isLoaded ? Volume2 : VolumeX;
  return (
    <ScaleButton
      className={styles.sound}
      aria-label="Listen"
      delayTime={0}
      disabled={!isLoaded || isPlaying}
      data-ready={isLoaded}
      onPress={() => playback.play(0)}
    >
      <Icon />
    </ScaleButton>
  );
}
