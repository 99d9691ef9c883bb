/** The theme tree of a lesson app: built by its home, drawn by its tabs, raised by every result. */

/** Which app a stored row belongs to. */
interface OfApp {
  IdBook: number;
  IdLevel: number;
  IdApplicationMg: number;
}

export interface ActivityRecord extends OfApp {
  /** Key of the row; `IdActivity` is the server's id. */
  Id: number;
  IdActivity: number;
  IdLesson: number;
  IdTheme: number;
  Name: string;
  FolderName: string;
  ImageName: string | null;
  Priority: number;
  /** Stars of the best stored attempt, 0 to 3. */
  StarPoint: number;
  hasPlay: boolean;
}

export interface LessonRecord extends OfApp {
  /** Key of the row, which is another one after each refresh; `IdLesson` is the server's id. */
  Id: number;
  IdLesson: number;
  IdTheme: number;
  Name: string;
  FolderName: string;
  Priority: number;
  Percent: number | null;
  Assign: boolean;
  activities: ActivityRecord[];
  LessonInfo: { totalActInLesson: number; totalStarUserInLesson: number; totalhasPlayInLesson: number };
}

export interface ThemeRecord extends OfApp {
  Id: number;
  IdTheme: number;
  Name: string;
  Title: string | null;
  FolderName: string | null;
  Version: number;
  Priority: number;
  /** 1 ready, 2 listed, 3 a newer version on the server. */
  HasData: number;
  ImageUrl: string;
  ImageBg: string;
  BackgroundURL: string;
  /** Video lessons: the share watched, 0 to 100. */
  Progress?: number;
  ThemeInfo?: { totalAct: number; totalStarUser: number; totalhasPlay: number; LessonsList: LessonRecord[] };
  /** Set on a request that opens a place inside the theme. */
  OpenLesson?: number;
  OpenVideoLesson?: number;
  /** Of the open theme: its current lesson, as the server calls it. */
  IdLesson?: number;
}

export interface LessonVideo {
  Id: number;
  Name?: string;
  URL: string;
  ThumbnailURL: string;
  TeacherName: string;
  /** Milliseconds. */
  Duration: number;
  /** 0 to 100. */
  Progress: number;
}

export interface VideoLessonRecord {
  Id: number;
  Name: string;
  /** Only the first one counts. */
  Videos: LessonVideo[];
}

/** What an activity page posts when it ends. */
export interface ScoreMessage {
  total: number;
  maxscore: number;
  right: number;
  score: number;
  /** As the page measures it. */
  playtime: number | string;
}
