/** What the home shows. */
export type View = 'themes' | 'lessons' | 'reportThemes' | 'reportLessons' | 'reportStars';

/** Where the step back leads; from the first view of a tab it leaves the home. */
export const below: Record<View, View | null> = {
  themes: null,
  lessons: 'themes',
  reportThemes: null,
  reportLessons: 'reportThemes',
  reportStars: 'reportLessons',
};

export const isReport = (view: View): boolean => view.startsWith('report');

/** Lesson apps, content apps and video-lesson apps look different throughout the home. */
export type Layout = 'lessons' | 'content' | 'videos';

export function layoutOf({ IsKOB, IsVideoLesson }: { IsKOB?: boolean; IsVideoLesson?: boolean }): Layout {
  if (!IsKOB) return 'lessons';
  return IsVideoLesson ? 'videos' : 'content';
}
