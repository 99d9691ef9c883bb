import type { ActivityRecord, LessonRecord, ThemeRecord } from '../../types';
import { defineSlice, layOverRecords } from '../defineSlice';

interface LessonState {
  /** Empty until a theme is open. */
  theme: Partial<ThemeRecord>;
  lessons: LessonRecord[];
}

/** The open theme of a lesson app with its lessons. */
export const lesson = defineSlice({ theme: {}, lessons: [] } as LessonState, (on) => ({
  initLessonSc: on(
    'INIT_LESSONSC',
    (data: LessonState) => ({ data }),
    (_, { data }) => data,
  ),
  updateThemeLessonSc: on(
    'UPDATE_THEME_LESSONSC',
    (data: Partial<ThemeRecord>) => ({ data }),
    (state, { data }) => ({ ...state, theme: { ...state.theme, ...data } }),
  ),
  updateLessonsLessonSc: on('UPDATE_LESSONS_LESSONSC', (lessons: LessonRecord[]) => ({ lessons })),
  updateLessonLessonSc: on(
    'UPDATE_LESSON_LESSONSC',
    (id: number, data: Partial<LessonRecord>) => ({ id, data }),
    (state, { id, data }) => ({ ...state, lessons: layOverRecords(state.lessons, (lesson) => lesson.IdLesson === id, data) }),
  ),
  updateActivityLessonSc: on(
    'UPDATE_ACTIVITY_LESSONSC',
    (id: number, data: Partial<ActivityRecord>) => ({ id, data }),
    (state, { id, data }) => ({
      ...state,
      lessons: state.lessons.map((lesson) => ({
        ...lesson,
        activities: layOverRecords(lesson.activities, (activity) => activity.IdActivity === id, data),
      })),
    }),
  ),
}));
