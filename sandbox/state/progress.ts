import { highest, kept, union } from './kept.ts';

/** One visited page, question, slide, lesson or track of an app. */
export interface Visit {
  IdBook: number;
  IdThemeServer: number | null;
  IdLessonServer: number | null;
  IdPage: number | null;
  IdQuestion: number | null;
  IdSlideServer: number | null;
  IdClassCD: number | null;
}

/** One finished activity of a lesson app, whole: what tells it from another one when it is sent again. */
export interface ActivityScore {
  IdApplicationMg: number;
  IdLevel: number;
  IdTheme: number;
  IdLesson: number;
  IdActivity: number;
  ActivityName: string;
  Total: number;
  Maxscore: number;
  Score: number;
  RightAnswer: number;
  TimePlay: number;
  /** To the second only. */
  Create_Date: string;
}

/** One finished check-up of a read-along book. */
export interface CheckUp {
  IdBook: number;
  IdLevel: number;
  Total: number;
  RightAnswer: number;
  PlayTime: number;
  Create_Date: string;
  Details: { IdQuestion: number; IdAnswer: number; IsCorrect: boolean }[];
}

export const progress = {
  /** The same page, question or track counts once, however often it was opened. */
  visits: kept<Visit[]>(() => [], union),
  activityScores: kept<ActivityScore[]>(() => [], union),
  checkUps: kept<CheckUp[]>(() => [], union),
  /** Milliseconds watched of each video. */
  watched: kept<Record<string, number>>(() => ({}), highest),
};
