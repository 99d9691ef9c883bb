export interface VideoLesson {
  id: number;
  name: string;
  /** Nothing yet for a lesson that is still being made. */
  video: { id: number; teacher: string; duration: number } | null;
}

export interface VideoTheme {
  id: number;
  name: string;
  title: string;
  /** Percent of the theme that a new user begins with. */
  progress: number;
  lessons: VideoLesson[];
}

/** Length of every sample clip in milliseconds. */
const clipLength = 10_000;

const lesson = (id: number, name: string, teacher: string | null): VideoLesson => ({
  id,
  name,
  video: teacher ? { id: id * 10, teacher, duration: clipLength } : null,
});

/** Themes of the video lesson apps, by the app's id. */
export const videoApps: Record<number, VideoTheme[]> = {
  103: [
    {
      id: 1031,
      name: 'Theme 1',
      title: 'Water',
      progress: 40,
      lessons: [
        lesson(10311, 'Where does rain come from?', 'Cô Thu Trang'),
        lesson(10312, 'Ice, water, steam', 'Thầy Đức Minh'),
        lesson(10313, 'Why do boats float?', 'Cô Thu Trang'),
        lesson(10314, 'Life in a drop', null),
      ],
    },
    {
      id: 1032,
      name: 'Theme 2',
      title: 'The sky',
      progress: 100,
      lessons: [lesson(10321, 'Sun and shadow', 'Thầy Đức Minh'), lesson(10322, 'The moon tonight', 'Cô Ngọc Hân')],
    },
  ],
};
