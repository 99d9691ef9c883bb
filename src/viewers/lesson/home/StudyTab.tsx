/*
 * Switches between the list of themes and the lessons of the open theme. The list is merely marked
 * hidden outside the 'themes' view and stays mounted, whereas the lesson tab is mounted anew each
 * time the 'lessons' view opens. The layout picks the board for videos or the rows of cards, and
 * an empty list gives the notice instead.
 */
import { useRef } from 'react';
import type { DataApp, ThemeRecord } from '@/core';
import { useRowDrag } from '@/widgets';
import { LessonTab } from './LessonTab';
import { NoThemes } from './NoThemes';
import styles from './StudyTab.module.css';
import { ThemeCard } from './ThemeCard';
import { VideoThemeBoard } from './VideoThemeBoard';
import type { Layout, View } from './views';

interface Props {
  layout: Layout;
  view: View;
  themes: readonly ThemeRecord[];
  onTouchTheme(theme: ThemeRecord): Promise<void>;
  controlScreen(): Promise<void>;
  Path: string;
  dataApp: DataApp;
}

/** The themes of the app, or the lessons of the open one. The list stays where it was scrolled to while it is out of sight. */
export function StudyTab({ layout, view, themes, onTouchTheme, controlScreen, Path, dataApp }: Props) {
  // Drops the promise, since the cards expect a callback that returns nothing. Nothing here waits
  // for the theme to open.
  const touch = (theme: ThemeRecord) => void onTouchTheme(theme);
  return (
    <>
      <section className={styles.tab} data-hidden={view !== 'themes'}>
        {themes.length === 0 && <NoThemes />}
        {themes.length > 0 && layout === 'videos' && <VideoThemeBoard themes={themes} onPress={touch} />}
        {themes.length > 0 && layout !== 'videos' && <ThemeRows layout={layout} themes={themes} onPress={touch} />}
      </section>
      {view === 'lessons' && <LessonTab layout={layout} controlScreen={controlScreen} Path={Path} dataApp={dataApp} />}
    </>
  );
}

interface Rows {
  layout: Layout;
  themes: readonly ThemeRecord[];
  onPress(theme: ThemeRecord): void;
}

/**
 * Three themes or fewer set data-few for the styles, and four do not. Only the 'lessons' layout
 * tapes its cards.
 */
function ThemeRows({ layout, themes, onPress }: Rows) {
  const row = useRef<HTMLDivElement>(null);
  useRowDrag(row);
  return (
    <div ref={row} className={styles.rows} data-layout={layout} data-few={themes.length < 4}>
      {themes.map((theme) => (
        <ThemeCard key={theme.Id} theme={theme} isTaped={layout === 'lessons'} onPress={onPress} />
      ))}
    </div>
  );
}
