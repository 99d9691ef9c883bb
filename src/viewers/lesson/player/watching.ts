import type { ThemeRecord, VideoLessonRecord } from '@/core';

/** The watched part in whole percent; null for a report without times. */
export function watchedPercent(fraction: number): number | null {
  const percent = Math.min(Math.round(fraction * 100), 100);
  return Number.isFinite(percent) ? percent : null;
}

/** The lesson with the percent of its first video, the only one that counts. */
export function withProgress(lesson: VideoLessonRecord, Progress: number): VideoLessonRecord {
  const [video, ...others] = lesson.Videos;
  return video ? { ...lesson, Videos: [{ ...video, Progress }, ...others] } : lesson;
}

/** What a theme stands at once another of its lessons was watched to the end; null when it was done before. */
export function themeProgress(theme: Partial<ThemeRecord>, lessons: readonly VideoLessonRecord[]): number | null {
  if (typeof theme.Progress !== 'number' || theme.Progress >= 100 || lessons.length === 0) return null;
  const isDone = lessons.every(({ Videos }) => Videos[0]?.Progress === 100);
  // What the theme began with may count a lesson twice: only the last one makes it complete.
  return isDone ? 100 : Math.min(theme.Progress + 100 / lessons.length, 99);
}
