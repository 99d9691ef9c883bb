import type { ActivityRecord, LessonRecord, ThemeRecord, VideoLessonRecord } from '../../types';
import { defineSlice, layOverRecords } from '../defineSlice';

interface LessonState {
  /** Empty until a theme is open. */
  theme: Partial<ThemeRecord>;
  lessons: LessonRecord[];
  /** What a theme of a video-lesson app has in place of lessons. */
  videos: VideoLessonRecord[];
}

const closed: LessonState = { theme: {}, lessons: [], videos: [] };

/** The open theme of a lesson app with its lessons. */
export const lesson = defineSlice(closed, (on) => ({
  initLessonSc: on(
    'INIT_LESSONSC',
    (data: LessonState) => ({ data }),
    (_, { data }) => data,
  ),
  /** On leaving the app: a film that is played elsewhere must not count for a lesson of this one. */
  closeLessonSc: on('CLOSE_LESSONSC', () => closed),
  updateThemeLessonSc: on(
    'UPDATE_THEME_LESSONSC',
    (data: Partial<ThemeRecord>) => ({ data }),
    (state, { data }) => ({ ...state, theme: { ...state.theme, ...data } }),
  ),
  updateLessonsLessonSc: on('UPDATE_LESSONS_LESSONSC', (lessons: LessonRecord[]) => ({ lessons })),
  updateVideosLessonSc: on('UPDATE_VIDEOS_LESSONSC', (videos: VideoLessonRecord[]) => ({ videos })),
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
