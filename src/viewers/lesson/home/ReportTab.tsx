/*
 * Lays out the report: the overall status on top, and below it either the themes or the lessons of
 * the open theme. Pressing a theme or a lesson only calls back, and the view prop that the parent
 * passes in decides what is drawn. The themes arrive as props, while the lessons are read from the
 * host store.
 */
import { useRef } from 'react';
import { type ActivityRecord, type ThemeRecord, UIStrings, useHost, useLanguage } from '@/core';
import { Popup } from '@/platform';
import { useRowDrag } from '@/widgets';
import { ActivityStarList } from './ActivityStarList';
import { LessonProgressCard } from './LessonProgressCard';
import { NoThemes } from './NoThemes';
import styles from './ReportTab.module.css';
import { StudyStatusCard } from './StudyStatusCard';
import { ThemeCard } from './ThemeCard';
import type { View } from './views';

interface Props {
  /**
   * Any view other than 'reportThemes' shows the lessons. With 'reportStars' the list of
   * activities lies over them, so the lessons stay mounted beneath the popup.
   */
  view: View;
  themes: readonly ThemeRecord[];
  /**
   * Drawn only in the 'reportStars' view.
   */
  activities: readonly ActivityRecord[];
  onTouchTheme(theme: ThemeRecord): void;
  onTouchLesson(activities: ActivityRecord[]): void;
  /** Closes the list of activities. */
  onClose(): void;
}

/** How far the user has come: in the app, in a theme's lessons, and in the activities of one lesson. */
export function ReportTab({ view, themes, activities, onTouchTheme, onTouchLesson, onClose }: Props) {
  const language = useLanguage();
  return (
    <section className={styles.tab}>
      <StudyStatusCard themes={themes} />
      {view === 'reportThemes' ? (
        <ThemeProgressList themes={themes} onPress={onTouchTheme} />
      ) : (
        <LessonCarousel onPress={onTouchLesson} />
      )}
      {view === 'reportStars' && (
        // Back goes from view to view, and knows this one.
        <Popup
          closable="anywhere"
          back="passes"
          onClose={onClose}
          ground={styles.dimmed}
          className={styles.stars}
          aria-label={UIStrings.Activity[language]}
        >
          <ActivityStarList data={activities} />
        </Popup>
      )}
    </section>
  );
}

function ThemeProgressList({ themes, onPress }: { themes: readonly ThemeRecord[]; onPress(theme: ThemeRecord): void }) {
  const row = useRef<HTMLDivElement>(null);
  useRowDrag(row);
  // The return must stay below the hooks: React needs them called in the same order when the list
  // goes from empty to filled.
  if (themes.length === 0) return <NoThemes />;
  return (
    <div ref={row} className={styles.themes}>
      {themes.map((theme) => (
        <ThemeCard key={theme.Id} theme={theme} isTaped onPress={onPress} />
      ))}
    </div>
  );
}

/**
 * Unlike the list of themes, an empty list of lessons gives an empty row without a notice.
 */
function LessonCarousel({ onPress }: { onPress(activities: ActivityRecord[]): void }) {
  // Selecting only the lessons keeps the carousel tied to that part of the state.
  const lessons = useHost((state) => state.lesson.lessons);
  const row = useRef<HTMLDivElement>(null);
  useRowDrag(row);
  return (
    <div ref={row} className={styles.lessons}>
      {lessons.map((lesson) => (
        <LessonProgressCard key={lesson.IdLesson} lesson={lesson} onPress={onPress} />
      ))}
    </div>
  );
}
