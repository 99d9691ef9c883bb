import type { ThemeRecord, VideoLessonRecord } from '@/core';
import { ApiService } from '@/services';

/** The themes of a video-lesson app. They are kept on the server only. */
export async function readVideoThemes(IdBook: number): Promise<ThemeRecord[]> {
  const themes = (await ApiService.GetThemesVideoLesson(IdBook)) ?? [];
  return themes.map(({ Id, IdTheme = Id, ImageURL, BackgroundURL, ...theme }, Priority) => ({
    ...theme,
    IdBook,
    IdLevel: 0,
    IdApplicationMg: 0,
    Id: IdTheme,
    IdTheme,
    FolderName: null,
    Version: 0,
    Priority,
    HasData: 1,
    ImageUrl: ImageURL,
    ImageBg: BackgroundURL,
    BackgroundURL,
  }));
}

/** The lessons of a video theme that have a video. */
export async function readVideoLessons(IdBook: number, theme: number): Promise<VideoLessonRecord[]> {
  const lessons = (await ApiService.GetLessonsVideoLesson(IdBook, theme)) ?? [];
  return lessons.filter((lesson) => lesson?.Videos?.length > 0);
}
