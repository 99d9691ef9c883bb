/*
 * Shows the pictures of all words in random order and lets the player pick the one that was heard.
 * A right pick or a second wrong one decides the round, which locks the tiles, marks the right
 * picture and passes isFound to onDecided through useReport. Nothing here clears the picks when
 * place changes, so each word needs a fresh mount.
 */
import { useState } from 'react';
import { LoadingImage, shuffle } from '@/hosted/kit';
import type { QuestionAnswer } from '../../server/records';
import { contentOf } from '../../server/server';
import { getDimensions, normalize } from '../../sizes';
import { Mark } from '../../widgets/Mark';
import { PlaySound } from '../PlaySound';
import { useReport } from '../useReport';
import styles from './ListenAndSay.module.css';

/**
 * Measured once when the module loads; a window resized later keeps its columns.
 */
const columns = getDimensions().width > 600 ? 3 : 2;

interface FindWordProps {
  words: readonly QuestionAnswer[];
  /** Of the word that is heard. */
  place: number;
  onDecided(isRight: boolean): void;
}

/** Among the pictures of all words the one that was heard is to be found, in two tries. */
export function FindWord({ words, place, onDecided }: FindWordProps) {
  // Kept in state so that the pictures don't change places after a wrong pick.
  const [tiles] = useState(() => shuffle(words));
  const [wrong, setWrong] = useState<readonly QuestionAnswer[]>([]);
  const [isFound, setFound] = useState(false);
  const word = words[place] ?? {};
  const isDecided = isFound || wrong.length === 2;

  const pick = (tile: QuestionAnswer) => {
    // Compared by text, so another entry with the same text is right too, though the mark goes to
    // the heard one.
    if (tile.text === word.text) {
      setFound(true);
      PlaySound.playCorrectSound();
    } else {
      setWrong([...wrong, tile]);
      PlaySound.playIncorrectSound();
    }
  };
  useReport(isDecided, 1000, () => onDecided(isFound));

  return (
    <div className={styles.tiles} style={{ gridTemplateColumns: `repeat(${columns}, 1fr)` }}>
      {tiles.map((tile) => {
        // Found by identity: the tiles are the same objects as in words, on which the key relies
        // as well.
        const isWrong = wrong.includes(tile);
        const isOver = isDecided || isWrong;
        return (
          <button
            key={words.indexOf(tile)}
            type="button"
            aria-label={tile.text}
            data-wrong={isWrong || undefined}
            aria-disabled={isOver}
            onClick={() => isOver || pick(tile)}
          >
            <LoadingImage address={contentOf(tile.image)} isRetried={false} />
            {isDecided && tile === word && <Mark isRight size={normalize(32)} className={styles.mark} />}
          </button>
        );
      })}
    </div>
  );
}
