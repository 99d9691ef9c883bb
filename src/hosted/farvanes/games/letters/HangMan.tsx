/*
 * Plays one hidden word, the first entry of gameData. The guesses are the single state: on each
 * render lookAtWord turns them and the text into slots, wrong keys, lives and the solved flag, so
 * none of these can drift from the keys. A key goes through press, which sounds right or wrong and
 * hands the longer list to guess; the hint goes to guess directly. A solved word leaves by
 * onContinue, a lost one by onEndGame.
 */
import { Lightbulb, X } from 'lucide-react';
import { useState } from 'react';
import { LoadingImage } from '@/hosted/kit';
import { I18n } from '../../farvanes';
import type { QuestionAnswer } from '../../server/records';
import { contentOf } from '../../server/server';
import type { GameProps } from '../contract';
import { Flip } from '../Flip';
import { PlaySound } from '../PlaySound';
import { Lives, SecretPicture } from '../pictures';
import { useReport } from '../useReport';
import styles from './HangMan.module.css';
import { type Guesses, keyRows, lookAtWord, noGuesses } from './secretWord';

/** The letters of a hidden word are guessed. Its picture shows once all are there. */
export function HangManGame({ gameData, instruction, gameId, onContinue, onEndGame }: GameProps<QuestionAnswer[]>) {
  const { image, text = '', hint } = gameData[0] ?? {};
  const t = I18n.useTexts();
  const [guesses, setGuesses] = useState(noGuesses);
  const word = lookAtWord(text, guesses);
  // Ten mistakes are forgiven, so a player with 0 lives still plays on and the eleventh, which
  // gives -1, ends it. From then on keys and hint ignore clicks, which keeps onEndGame from being
  // called again.
  const isOver = word.isSolved || word.lives < 0;

  const guess = (next: Guesses) => {
    setGuesses(next);
    // Looks at the next guesses, since the word above belongs to this render and doesn't know the
    // new key yet. With 0 lives left, a wrong key or the hint gives -1 here.
    const { lives, isSolved } = lookAtWord(text, next);
    if (isSolved) PlaySound.playFlipSound();
    if (lives < 0) onEndGame();
  };
  const press = (key: string) => {
    // Keys are small letters, so the text is lowered to match them: 'c' is right for 'Cat'.
    const isRight = text.toLowerCase().includes(key);
    if (isRight) PlaySound.playCorrectSound();
    else PlaySound.playIncorrectSound();
    guess({ ...guesses, keys: [...guesses.keys, key] });
  };
  useReport(word.isSolved, 1000, () => onContinue(true, gameId));

  return (
    <div className={styles.game}>
      <div className={styles.title}>
        <p lang={I18n.language}>{instruction || t('Gess_The_Letters')}</p>
        <Lives lives={Math.max(0, word.lives)} className={styles.lives} />
      </div>
      <Flip
        className={styles.picture}
        isTurned={word.isSolved}
        front={<SecretPicture />}
        back={<LoadingImage address={contentOf(image)} isRetried={false} />}
      />
      <div className={styles.word}>
        {word.slots.map((letter, slot) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the slots stay, only their letters come
          <span key={slot} data-found={letter !== null || undefined}>
            {letter}
          </span>
        ))}
      </div>
      <div className={styles.keys}>
        {keyRows.map((row) => (
          <div key={row}>
            {[...row].map((key) => {
              const isUsed = guesses.keys.includes(key);
              const isWrong = word.wrongKeys.includes(key);
              // A right key goes from the keyboard, a wrong one stays with its cross. Both count
              // as used and can't be guessed twice.
              const isGone = isUsed && !isWrong;
              return (
                <button
                  key={key}
                  type="button"
                  data-gone={isGone || undefined}
                  tabIndex={isGone ? -1 : undefined}
                  aria-disabled={isUsed || isOver}
                  onClick={() => isUsed || isOver || press(key)}
                >
                  {key.toUpperCase()}
                  {isWrong && <X aria-label="✗" />}
                </button>
              );
            })}
          </div>
        ))}
      </div>
      <div className={styles.hint}>
        {guesses.hasHint && <p>{hint || 'Coming soon'}</p>}
        <button
          type="button"
          lang={I18n.language}
          aria-label={I18n.inLanguage('Hint', 'Gợi ý')}
          aria-disabled={guesses.hasHint || isOver}
          onClick={() => guesses.hasHint || isOver || guess({ ...guesses, hasHint: true })}
        >
          <Lightbulb />
        </button>
      </div>
    </div>
  );
}
