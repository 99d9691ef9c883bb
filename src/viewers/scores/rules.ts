import type { ScoreMessage, ThemeRecord } from '@/core';

const numberOf = (value: unknown): number =>
  (typeof value === 'number' || typeof value === 'string') && Number.isFinite(Number(value)) ? Number(value) : 0;

/** What a page posts with its result. Pages come from outside: what is missing or no number counts as 0. Null for what is no record. */
export function readScore(text: string): ScoreMessage | null {
  try {
    const message = JSON.parse(text);
    if (typeof message !== 'object' || !message) return null;
    const { total, maxscore, right, score, playtime } = message;
    return {
      total: numberOf(total),
      maxscore: numberOf(maxscore),
      right: numberOf(right),
      score: numberOf(score),
      playtime: typeof playtime === 'string' ? playtime : numberOf(playtime),
    };
  } catch {
    return null;
  }
}

interface Played {
  IdTheme: number;
  IdLesson: number;
  IdActivity: number;
  stars: number;
  /** Stars more than the best result before. */
  gain: number;
  /** An attempt with nothing right doesn't count as played. */
  hasPlay: boolean;
}

const replace = <Item>(list: readonly Item[], old: Item, next: Item): Item[] => list.map((item) => (item === old ? next : item));

/** The theme tree with a result added to the activity, its lesson and its theme. What isn't in the tree leaves it as it was. */
export function addResult(themes: ThemeRecord[], result: Played): ThemeRecord[] {
  const theme = themes.find(({ IdTheme, Id }) => (IdTheme ?? Id) === result.IdTheme);
  const lesson = theme?.ThemeInfo?.LessonsList.find(({ IdLesson }) => IdLesson === result.IdLesson);
  const activity = lesson?.activities.find(({ IdActivity }) => IdActivity === result.IdActivity);
  if (!theme?.ThemeInfo || !lesson || !activity) return themes;

  // The tree may know of stars that the gain counts anew: those of a result that waited to be sent.
  const stars = Math.min(result.gain, Math.max(result.stars - activity.StarPoint, 0));
  const played = result.hasPlay && !activity.hasPlay ? 1 : 0;
  const { ThemeInfo } = theme;
  const { LessonInfo } = lesson;
  const nextLesson = {
    ...lesson,
    activities: replace(lesson.activities, activity, {
      ...activity,
      StarPoint: activity.StarPoint + stars,
      hasPlay: activity.hasPlay || result.hasPlay,
    }),
    LessonInfo: {
      ...LessonInfo,
      totalStarUserInLesson: LessonInfo.totalStarUserInLesson + stars,
      totalhasPlayInLesson: LessonInfo.totalhasPlayInLesson + played,
    },
  };
  return replace(themes, theme, {
    ...theme,
    ThemeInfo: {
      ...ThemeInfo,
      totalStarUser: ThemeInfo.totalStarUser + stars,
      totalhasPlay: ThemeInfo.totalhasPlay + played,
      LessonsList: replace(ThemeInfo.LessonsList, lesson, nextLesson),
    },
  });
}
