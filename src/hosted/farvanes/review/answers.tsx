/*
 * Turns one question and its answer into an entry of the results list. `drawAnswer` finds the
 * game's function in `rows` and hands it the question, the result and what was given. Games of one
 * word read the result as a single flag, while `Matched` and `Defined` read it as a list of flags
 * in the order of `asked`.
 */
import type { ReactNode } from 'react';
import { LoadingImage } from '@/hosted/kit';
import { I18n } from '../farvanes';
import type { Detail, Result } from '../games/contract';
import { GAME_LIST, type QuestionAnswer } from '../server/records';
import { contentOf } from '../server/server';
import { isTablet, normalize } from '../sizes';
import { Mark } from '../widgets/Mark';
import styles from './answers.module.css';

interface Answered {
  /** Of the question. */
  index: number;
  /**
   * Games of one word read only the first.
   */
  asked: QuestionAnswer[];
  /**
   * Where it is undefined, the answer is shown as wrong.
   */
  result: Result | undefined;
  /**
   * `Unscrambled` reads it as text, `Matched` as a list of positions in `asked`, one for each row.
   */
  given: Detail | undefined;
  /** What would have been right is shown in place of what was answered. */
  isCorrectShown: boolean;
}

const Picture = ({ path, isWhole = true }: { path: string | undefined; isWhole?: boolean }) => (
  <LoadingImage address={contentOf(path)} resizeMode={isWhole ? 'contain' : 'cover'} color="#4FBEDB" isRetried={false} />
);

interface WordRowProps {
  word: QuestionAnswer | undefined;
  text?: string;
  color: string;
  isPink?: boolean;
  /**
   * Left out, there is no mark at all; false draws the one for a wrong answer.
   */
  mark?: boolean;
}

/**
 * The default text steps in only for undefined, so an empty string stays empty.
 */
const WordRow = ({ word, text = word?.text ?? word?.correctText ?? '', color, isPink, mark }: WordRowProps) => (
  <div className={styles.word} data-pink={isPink || undefined}>
    <span className={styles.picture}>
      <Picture path={word?.image} />
    </span>
    <strong style={{ color }}>{text}</strong>
    {mark !== undefined && <Mark isRight={mark} size={normalize(32)} />}
  </div>
);

/** A word that was found or missed. */
const foundWord =
  (color: string) =>
  ({ asked: [word], result }: Answered) => (
    <WordRow
      word={word}
      text={(word?.text ?? word?.correctText ?? '').toUpperCase()}
      color={result ? color : '#D44942'}
      isPink={!result}
    />
  );

/**
 * `given` is read only for a wrong answer. If nothing was given, the text is an empty string and
 * not undefined, as otherwise `WordRow` would fill in the solution.
 */
function Unscrambled({ asked: [word], result, given, isCorrectShown }: Answered) {
  const isRight = Boolean(result);
  return (
    <WordRow
      word={word}
      text={isRight || isCorrectShown ? word?.text?.toUpperCase() : String(given ?? '')}
      color="#2A8BA5"
      mark={isCorrectShown ? undefined : isRight}
    />
  );
}

/**
 * Has to stay a component because it uses a hook: `drawAnswer` calls the functions in `rows`
 * directly and doesn't render them as elements.
 */
const Heading = ({ index }: { index: number }) => {
  const t = I18n.useTexts();
  return (
    <h2 className={styles.heading}>
      {t('Question')} {index + 1}
    </h2>
  );
};

/**
 * `loseRest` fills in a plain false for a whole question, and a result may be missing. Both become
 * an empty list here, so each part counts as wrong.
 */
const flagsOf = (result: Result | undefined) => (Array.isArray(result) ? result : []);

/**
 * With `given` as [2, 0, 1], the first row shows the first picture beside the third word. Without
 * `given` the position is NaN, which finds no word and leaves the text empty.
 */
function Matched({ index, asked, result, given, isCorrectShown }: Answered) {
  return (
    <>
      <Heading index={index} />
      {asked.map((answer, row) => (
        <div key={answer.text} className={styles.strip}>
          <span>
            <Picture path={answer.image} />
            <strong>{(isCorrectShown ? answer : asked[Number(given?.[row])])?.text}</strong>
          </span>
          {!isCorrectShown && <Mark isRight={flagsOf(result)[row] ?? false} size={normalize(isTablet() ? 48 : 32)} />}
        </div>
      ))}
    </>
  );
}

/**
 * Each word stands beside its own definition, not the chosen one; only the pink ground tells that
 * the pair was missed.
 */
function Defined({ index, asked, result }: Answered) {
  return (
    <>
      <Heading index={index} />
      {asked.map(({ text, definition }, pair) => (
        <div key={text} className={styles.pair} data-pink={!flagsOf(result)[pair] || undefined}>
          <strong>{text}</strong>
          <span>{definition}</span>
        </div>
      ))}
    </>
  );
}

/**
 * Its flag comes from the single list in `answers[0]`, which `GameResultDetail` spreads over the
 * questions.
 */
const Heard = ({ asked: [word], result }: Answered) => (
  <div className={styles.tile}>
    <Picture path={word?.image} isWhole={false} />
    <Mark isRight={Boolean(result)} size={normalize(32)} />
  </div>
);

/**
 * By game number. A game without an entry draws nothing, so a new one whose details can be opened
 * needs its function here.
 */
const rows: Partial<Record<number, (answered: Answered) => ReactNode>> = {
  [GAME_LIST.UNSCRAMBLE]: Unscrambled,
  [GAME_LIST.HANG_MAN]: foundWord('#389C77'),
  [GAME_LIST.SPELL_THE_WORD]: foundWord('#E07031'),
  [GAME_LIST.LISTEN_AND_SAY]: Heard,
  [GAME_LIST.LOOK_AND_MATCH]: Matched,
  [GAME_LIST.MATCH_WORD]: Defined,
};

/** One question of a game with its answer. */
export const drawAnswer = (gameId: number, answered: Answered): ReactNode => rows[gameId]?.(answered);
