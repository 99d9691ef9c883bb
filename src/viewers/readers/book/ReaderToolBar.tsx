/*
 * Draws the menu button of the reader and the panel that it opens. The panel switches between the
 * book and the report, leads back, and over the book offers four controls. These are computed
 * afresh from the state of `Reading` at each render; a press calls a method of the reading, whose
 * subscription brings the new state back. Only whether the panel is open is kept here, while the
 * choice between book and report belongs to the parent.
 */
import {
  ArrowLeft,
  BookOpen,
  ChartColumn,
  FastForward,
  Hand,
  LayoutGrid,
  type LucideIcon,
  Pause,
  Play,
  Repeat1,
  TextSelect,
  WholeWord,
} from 'lucide-react';
import { type CSSProperties, useState, useSyncExternalStore } from 'react';
import { UIStrings, useLanguage } from '@/core';
import { HoverButton, ScaleButton } from '@/widgets';
import styles from './ReaderToolBar.module.css';
import type { Reading, ReadingState } from './Reading';
import { toolSizes } from './sizes';
import { words } from './words';

/**
 * One button as it looks in the present state; it holds no state of its own.
 */
interface Control {
  /** Names how the book is read now, or what a press does. */
  label: 'Sentence_Highlight' | 'Word_Highlight' | 'Repeat_Sentence' | 'Manual' | 'Auto_Play' | 'Pause' | 'Play';
  Icon: LucideIcon;
  colour: string;
  /**
   * Gets the reading as an argument, so the list can be built from a plain snapshot of the state.
   */
  press(reading: Reading): void;
}

const light = '#1b8fc9';
const dark = '#006da8';

/**
 * The order and number of entries must not depend on the state, because the buttons are keyed by
 * place. The first label names the present mode, while the third and fourth name what a press
 * brings: during auto play the third says `Manual`. Repeat keeps its label and shows by the darker
 * colour that it is on.
 */
const controls = ({ lightsSentences, isRepeating, isAutoPlay, isPlaying }: ReadingState): Control[] => [
  {
    label: lightsSentences ? 'Sentence_Highlight' : 'Word_Highlight',
    Icon: lightsSentences ? TextSelect : WholeWord,
    colour: light,
    press: (reading) => reading.toggleLight(),
  },
  {
    label: 'Repeat_Sentence',
    Icon: Repeat1,
    colour: isRepeating ? dark : light,
    press: (reading) => reading.toggleRepeat(),
  },
  {
    label: isAutoPlay ? 'Manual' : 'Auto_Play',
    Icon: isAutoPlay ? Hand : FastForward,
    colour: light,
    press: (reading) => reading.toggleAutoPlay(),
  },
  {
    label: isPlaying ? 'Pause' : 'Play',
    Icon: isPlaying ? Pause : Play,
    colour: '#ff4242',
    press: (reading) => reading.togglePlay(),
  },
];

interface Props {
  reading: Reading;
  /**
   * Owned by the parent: `onReport` asks for a change, and the new value returns through this
   * prop.
   */
  isReport: boolean;
  onReport(isReport: boolean): void;
  onBack(): void;
}

/** A menu button over the book, and behind it all that can be done with it. */
export function ReaderToolBar({ reading, isReport, onReport, onBack }: Props) {
  const language = useLanguage();
  const state = useSyncExternalStore(reading.subscribe, reading.getState);
  // Changed only by the menu button and the ground behind the panel; choosing a screen or a
  // control leaves the panel open.
  const [isOpen, setOpen] = useState(false);
  const { unit, column } = toolSizes();
  // All measures follow `unit`: at 20 a disc is 40 wide with an active border of 2, and the menu
  // button, at 1.75 units, is 35.
  const disc = (colour: string, size = 2 * unit) => ({
    className: styles.disc,
    height: size,
    width: size,
    backgroundColor: colour,
    backgroundColorActive: colour,
    borderWidthActive: 0.1 * unit,
    borderColorActive: '#a7a7a7',
  });
  // `isOwn` is the value of `isReport` that this button stands for: false for the book, true for
  // the report. Pressing the one already shown does nothing.
  const screen = (Icon: LucideIcon, label: 'Study' | 'Report', isOwn: boolean) => (
    <ScaleButton
      className={styles.screen}
      aria-label={UIStrings[label][language]}
      aria-pressed={isReport === isOwn}
      onPress={() => isReport !== isOwn && onReport(isOwn)}
    >
      <Icon />
    </ScaleButton>
  );
  // The closed panel stays mounted, and `inert` keeps focus and presses out of it. The menu button
  // stands outside the panel, or it could not open it again.
  return (
    <div className={styles.bar} data-open={isOpen} style={{ '--unit': `${unit}px`, '--column': `${column}px` } as CSSProperties}>
      <div className={styles.panel} data-report={isReport} inert={!isOpen}>
        <button type="button" className={styles.ground} aria-label={UIStrings.Close[language]} onClick={() => setOpen(false)} />
        <nav className={styles.screens}>
          <HoverButton {...disc(light)} aria-label={UIStrings.Back[language]} onPress={onBack}>
            <ArrowLeft />
          </HoverButton>
          {screen(BookOpen, 'Study', false)}
          {screen(ChartColumn, 'Report', true)}
        </nav>
        {!isReport && (
          <div className={styles.controls}>
            {controls(state).map(({ label, Icon, colour, press }, place) => (
              <HoverButton
                // biome-ignore lint/suspicious/noArrayIndexKey: a control changes its label, not its place
                key={place}
                {...disc(colour)}
                aria-pressed={label === 'Repeat_Sentence' ? state.isRepeating : undefined}
                onPress={() => press(reading)}
              >
                <span>{UIStrings[label][language]}</span>
                <Icon />
              </HoverButton>
            ))}
          </div>
        )}
      </div>
      <div className={styles.menu}>
        <HoverButton
          {...disc(dark, 1.75 * unit)}
          aria-label={words.tools[language]}
          aria-expanded={isOpen}
          onPress={() => setOpen(!isOpen)}
        >
          <LayoutGrid />
        </HoverButton>
      </div>
    </div>
  );
}
