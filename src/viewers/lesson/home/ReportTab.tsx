import { useRef } from 'react';
import { type ActivityRecord, type ThemeRecord, useHost } from '@/core';
import { useRowDrag } from '@/widgets';
import { ActivityStarList } from './ActivityStarList';
import { LessonProgressCard } from './LessonProgressCard';
import { NoThemes } from './NoThemes';
import styles from './ReportTab.module.css';
import { StudyStatusCard } from './StudyStatusCard';
import { ThemeCard } from './ThemeCard';
import type { View } from './views';

interface Props {
  view: View;
  themes: readonly ThemeRecord[];
  activities: readonly ActivityRecord[];
  onTouchTheme(theme: ThemeRecord): void;
  onTouchLesson(activities: ActivityRecord[]): void;
  /** Closes the list of activities. */
  onClose(): void;
}

/** How far the user has come: in the app, in a theme's lessons, and in the activities of one lesson. */
export function ReportTab({ view, themes, activities, onTouchTheme, onTouchLesson, onClose }: Props) {
  return (
    <section className={styles.tab}>
      <StudyStatusCard themes={themes} />
      {view === 'reportThemes' ? (
        <ThemeProgressList themes={themes} onPress={onTouchTheme} />
      ) : (
        <LessonCarousel onPress={onTouchLesson} />
      )}
      {view === 'reportStars' && (
        // biome-ignore lint/a11y/useKeyWithClickEvents: the Back button closes it too
        <div className={styles.dimmed} role="dialog" aria-modal="true" onClick={onClose}>
          <ActivityStarList data={activities} />
        </div>
      )}
    </section>
  );
}

function ThemeProgressList({ themes, onPress }: { themes: readonly ThemeRecord[]; onPress(theme: ThemeRecord): void }) {
  const row = useRef<HTMLDivElement>(null);
  useRowDrag(row);
  if (themes.length === 0) return <NoThemes />;
  return (
    <div ref={row} className={styles.themes}>
      {themes.map((theme) => (
        <ThemeCard key={theme.Id} theme={theme} isTaped onPress={onPress} />
      ))}
    </div>
  );
}

function LessonCarousel({ onPress }: { onPress(activities: ActivityRecord[]): void }) {
  const lessons = useHost((state) => state.lesson.lessons);
  const row = useRef<HTMLDivElement>(null);
  useRowDrag(row);
  return (
    <div ref={row} className={styles.lessons}>
      {lessons.map((lesson) => (
        <LessonProgressCard key={lesson.Id} lesson={lesson} onPress={onPress} />
      ))}
    </div>
  );
}
