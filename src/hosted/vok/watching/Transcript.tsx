/*
 * Draws a transcript as a stack of pages, one for each paragraph, and keeps the spoken line in
 * view. The number of that line decides two movements: the stack shifts to its paragraph, then the
 * page scrolls until the line is in the middle. Touches go the other way: each word is a button
 * that reports either a vocabulary entry or the number of its line.
 */
import { Fragment, useLayoutEffect, useRef } from 'react';
import { smooth } from '@/platform';
import { groupBy } from '@/services';
import { markWords, type ScriptLine } from './script';
import styles from './Watching.module.css';

/**
 * The vocabulary and both handlers pass through to the lines untouched; the rest is used for the
 * layout.
 */
interface TranscriptProps {
  lines: readonly ScriptLine[];
  lang: 'en' | 'vi';
  /** Number of the line that is spoken; -1 before the first. */
  current: number;
  vocabulary: readonly string[];
  /** A word of the vocabulary was touched, or another one of a line. */
  onWord(word: string): void;
  onLine(index: number): void;
}

/** What a film says, one paragraph at a time. */
export function Transcript({ lines, lang, current, ...line }: TranscriptProps) {
  const page = useRef<HTMLDivElement>(null);
  // At -1, or at a number that this language doesn't have, there is no line and the first
  // paragraph is shown.
  const paragraph = lines[current]?.paragraph ?? 0;
  // Lines get their numbers before they are grouped, so these count over all paragraphs: after two
  // lines in paragraph 0, the first of paragraph 1 is number 2. Paragraphs must be numbered from 0
  // without gaps, since a page is found by its position.
  const paragraphs = [...groupBy([...lines.entries()], ([, each]) => each.paragraph).values()];

  // biome-ignore lint/correctness/useExhaustiveDependencies: another language has other places
  useLayoutEffect(() => {
    // The ref sits on the current paragraph's page alone, so the search stays within it. With no
    // line lit, the page keeps its scroll position.
    const lit = page.current?.querySelector<HTMLElement>('[aria-current]');
    if (!page.current || !lit) return;
    page.current.scrollTo({ top: lit.offsetTop - (page.current.clientHeight - lit.offsetHeight) / 2, behavior: smooth() });
  }, [current, lines]);

  return (
    <>
      <div className={styles.window} lang={lang}>
        <div className={styles.pages} style={{ transform: `translateY(${-100 * paragraph}%)` }}>
          {paragraphs.map((spoken, number) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: paragraphs never move
            <div key={number} ref={number === paragraph ? page : undefined} className={styles.page} inert={number !== paragraph}>
              <p>
                {spoken.map(([index, each]) => (
                  <Line key={index} {...line} {...each} index={index} isLit={index === current} />
                ))}
              </p>
            </div>
          ))}
        </div>
      </div>
      <div className={styles.parts} aria-hidden="true">
        {paragraphs.map((_, number) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: paragraphs never move
          <i key={number} data-reached={number <= paragraph} />
        ))}
      </div>
    </>
  );
}

interface LineProps extends ScriptLine, Omit<TranscriptProps, 'lines' | 'lang' | 'current'> {
  index: number;
  isLit: boolean;
}

function Line({ words, isBroken, index, isLit, vocabulary, onWord, onLine }: LineProps) {
  // One mark for each word, at the same place in the list.
  const marks = markWords(words, vocabulary);
  return (
    <>
      <span className={styles.line} aria-current={isLit || undefined}>
        {words.map((word, place) => {
          // Each word of a longer entry carries the whole entry: touching "up" in "look up" asks
          // for "look up".
          const mark = marks[place];
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: words never move
            <Fragment key={place}>
              <button type="button" data-known={Boolean(mark)} onClick={() => (mark ? onWord(mark) : onLine(index))}>
                {word}
              </button>{' '}
            </Fragment>
          );
        })}
      </span>
      {isBroken && <br />}
    </>
  );
}
