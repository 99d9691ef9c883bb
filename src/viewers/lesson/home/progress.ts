import type { LessonRecord, ThemeRecord } from '@/core';
import { percentOf } from '@/services';

const share = (done: number, total: number) => percentOf(done, total, { decimals: 1 });

type Progress = Pick<ThemeRecord, 'Progress' | 'ThemeInfo'>;

/** A video theme brings its percent along; other themes count what was played. */
export function themePercent({ Progress, ThemeInfo }: Progress): number {
  if (Progress) return share(Progress, 100);
  return ThemeInfo ? share(ThemeInfo.totalhasPlay, ThemeInfo.totalAct) : 0;
}

export const lessonPercent = ({ LessonInfo }: Pick<LessonRecord, 'LessonInfo'>): number =>
  share(LessonInfo.totalhasPlayInLesson, LessonInfo.totalActInLesson);

/** The whole app: the percent played, and how many themes are complete. */
export function studyStatus(themes: readonly Progress[]): { percent: number; completed: number } {
  const counts = themes.flatMap(({ ThemeInfo }) => ThemeInfo ?? []);
  const sum = (key: 'totalhasPlay' | 'totalAct') => counts.reduce((total, count) => total + count[key], 0);
  return {
    percent: share(sum('totalhasPlay'), sum('totalAct')),
    completed: counts.filter(({ totalAct, totalhasPlay }) => totalAct > 0 && totalhasPlay === totalAct).length,
  };
}

/** The number on a theme's tab: "Theme 4" and "UNIT 4" give 4. A longer name gives none. */
export const getIndexShow = (name: string | null | undefined): string =>
  /^(?:Theme|THEME|Unit|UNIT) (.{1,2})$/.exec(name ?? '')?.[1] ?? '';

/** Length of a video as 01:02:05; a day starts over at 0. */
export function formatTime(milliseconds: number): string {
  const seconds = Math.round(milliseconds / 1000);
  const parts = [Math.floor(seconds / 3600) % 24, Math.floor(seconds / 60) % 60, seconds % 60];
  return parts.map((part) => String(part).padStart(2, '0')).join(':');
}
