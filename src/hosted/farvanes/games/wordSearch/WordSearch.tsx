/*
 * Lets the player mark words in a grid of letters and reports the question once all of them are
 * found. Finger and keys both build a line through `draw`, and `stretchLine` keeps it straight;
 * when it is finished, `read` compares its letters with the words still open. A hit adds to the
 * found words and lines, from which the bars, the marked letters and the word list are drawn. The
 * line in progress is kept apart from these, so drawing it leaves the letters alone.
 */
import { type CSSProperties, type KeyboardEvent, memo, useRef, useState } from 'react';
import { announce, boxOnStage } from '@/platform';
import { type Point, useDrag } from '@/widgets';
import type { Question } from '../../server/records';
import type { GameProps } from '../contract';
import { GameHeader } from '../GameHeader';
import { PlaySound } from '../PlaySound';
import { useReport } from '../useReport';
import { barOf, type Cell, cellAt, cellsOf, type Line, side, stepCell, stretchLine, wordsOn } from './grid';
import styles from './WordSearch.module.css';

/** Words are found in a grid of letters, and marked from end to end: by a finger, or by arrow keys from one Enter to the next. */
export function WordSearchGame({ gameData, instruction, gameId, onContinue, onPressClose }: GameProps<Question>) {
  const { grid_str = '', answers = [] } = gameData;
  const words = answers.map(({ text = '' }) => text);
  const [found, setFound] = useState<{ words: readonly string[]; lines: readonly Line[] }>({ words: [], lines: [] });
  // Also true when there are no answers: such a question is done at once.
  const isDone = words.every((word) => found.words.includes(word));

  const grid = useRef<HTMLDivElement>(null);
  /** As the finger has it; it may be a picture ahead of what is drawn. */
  const live = useRef<Line | null>(null);
  const [line, setLine] = useState<Line | null>(null);
  // Sets both copies of the line, so they can't drift apart. The drag handlers read `live`, as
  // several moves may come before the next render; the keys and the drawing use `line`.
  const draw = (next: Line | null) => {
    live.current = next;
    setLine(next);
  };
  // Cells are taken as square, so the width gives their height too. With a grid 300 wide that
  // starts at 20, x = 155 is 4.5 cells in, which is column 4.
  const cellBelow = (at: Point): Cell => {
    const { left, top, width } = grid.current ? boxOnStage(grid.current) : new DOMRect();
    const size = width / side;
    return cellAt((at.x - left) / size, (at.y - top) / size);
  };
  const read = (drawn: Line) => {
    // Words already found are left out. Marking one again therefore counts as a miss, and no line
    // gets into `found.lines` twice, which keeps the keys of the bars unique.
    const read = wordsOn(
      drawn,
      grid_str,
      words.filter((word) => !found.words.includes(word)),
    );
    if (read.length === 0) return PlaySound.playIncorrectSound();
    setFound({ words: [...found.words, ...read], lines: [...found.lines, drawn] });
    announce(read.join(', '), 'en');
    return PlaySound.playCorrectSound();
  };

  useDrag(grid, {
    threshold: 0,
    isFollowed: () => !isDone,
    onLift(at) {
      const cell = cellBelow(at);
      draw({ from: cell, to: cell });
    },
    onMove({ at }) {
      // `stretchLine` returns the very same object when the finger strays, so comparing by
      // identity is enough to skip a redraw.
      const next = live.current && stretchLine(live.current, cellBelow(at));
      if (next !== live.current) draw(next);
    },
    // A drag that was lost is dropped without being read, so it makes no sound; the line goes
    // either way.
    onDrop(_, isLost) {
      if (live.current && !isLost) read(live.current);
      draw(null);
    },
  });
  const [cursor, setCursor] = useState<Cell>({ column: 0, row: 0 });
  // Keys without a use here keep their usual effect, such as Tab, or Escape when no line is begun.
  // Diagonals are reached by steps: from 4, 4 the cursor goes right and down to 5, 5, then right
  // to 6, 5, where the line stays as it was, and down to 6, 6, where it follows again.
  const pressKey = (event: KeyboardEvent) => {
    const { key } = event;
    const next = stepCell(cursor, key);
    const isPress = key === 'Enter' || key === ' ';
    if (isDone || !(next || isPress || (key === 'Escape' && line))) return;
    event.preventDefault();
    if (next) {
      setCursor(next);
      if (line) draw(stretchLine(line, next));
      announce(`${grid_str[next.row * side + next.column] ?? ''}, ${next.column + 1}, ${next.row + 1}`, 'en');
    } else if (isPress && !line) draw({ from: cursor, to: cursor });
    else {
      // Enter or the space bar reads the line; Escape comes here too, but only discards it.
      if (line && isPress) read(line);
      draw(null);
    }
  };
  useReport(isDone, 1500, () => onContinue(true, gameId));

  return (
    <div className={styles.game}>
      <GameHeader title={instruction} onPressClose={onPressClose} />
      <div className={styles.scroll}>
        <div className={styles.card}>
          {/* biome-ignore lint/a11y/noNoninteractiveTabindex: an application takes all keys */}
          <div ref={grid} className={styles.grid} role="application" aria-label="Letters" tabIndex={0} onKeyDown={pressKey}>
            {found.lines.map((each) => (
              <Bar key={JSON.stringify(each)} line={each} isFound />
            ))}
            {line && <Bar line={line} />}
            <Letters letters={grid_str} lines={found.lines} />
            <span className={styles.cursor} style={placeOf(cursor)} />
          </div>
        </div>
        <ul className={styles.words}>
          {answers.map(({ text = '' }) => (
            <li key={text} data-found={found.words.includes(text) || undefined}>
              {text.toUpperCase()}
            </li>
          ))}
        </ul>
      </div>
    </div>
  );
}

const placeOf = ({ column, row }: Cell) => ({ '--column': column, '--row': row }) as CSSProperties;

const Bar = ({ line, isFound }: { line: Line; isFound?: boolean }) => {
  const { length, angle } = barOf(line);
  const turn = { '--length': length, rotate: `${angle}deg` };
  return <span className={styles.bar} data-found={isFound} style={{ ...placeOf(line.from), ...turn }} />;
};

/** Stays as it is while a finger draws. */
const Letters = memo(({ letters, lines }: { letters: string; lines: readonly Line[] }) => {
  // Cells become numbers, column 2 in row 3 being 32, because a `Set` would compare the objects by
  // identity and never find them.
  const marked = new Set(lines.flatMap(cellsOf).map(({ column, row }) => row * side + column));
  return [...letters.slice(0, side * side)].map((letter, cell) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a letter never moves
    <span key={cell} className={styles.letter} data-found={marked.has(cell) || undefined}>
      {letter}
    </span>
  ));
});
