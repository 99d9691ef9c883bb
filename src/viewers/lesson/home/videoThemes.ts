import type { ThemeRecord, VideoLessonRecord } from '@/core';
import { ApiService } from '@/services';

/** The themes of a video-lesson app. They are kept on the server only. */
export async function readVideoThemes(IdBook: number): Promise<ThemeRecord[]> {
  const themes = (await ApiService.GetThemesVideoLesson(IdBook)) ?? [];
  return themes.map(
    (theme) =>
      ({
        ...theme,
        Id: theme.IdTheme ?? theme.Id,
        ImageUrl: theme.ImageURL,
        ImageBg: theme.BackgroundURL,
      }) as unknown as ThemeRecord,
  );
}

/** The lessons of a video theme that have a video. */
export async function readVideoLessons(IdBook: number, theme: number): Promise<VideoLessonRecord[]> {
  const lessons = (await ApiService.GetLessonsVideoLesson(IdBook, theme)) ?? [];
  return lessons.filter((lesson) => lesson?.Videos?.length > 0);
}
