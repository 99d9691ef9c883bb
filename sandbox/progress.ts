/*
 * Works out how far an owner has come with an app, as a percentage and stars, from the visits,
 * scores, check-ups and watched videos on record. `progressOf` tries the kinds of app in a fixed
 * order and returns at the first that fits, with a plain count of pages as the last resort.
 * Repeats don't add up: visits count by distinct ids and activities by their best result. Nothing
 * is stored here.
 */
import { percentOf as shareOf, starsOf } from '../src/services/marks.ts';
import type { CatalogueApp } from './data/apps/index.ts';
import { leveledBooks } from './data/books/index.ts';
import { classCD } from './data/classCD.ts';
import { lessonApps } from './data/lessons.ts';
import { stories } from './data/stories/index.ts';
import { type VideoLesson, type VideoTheme, videoApps } from './data/videoLessons.ts';
import type { Owner } from './state/index.ts';
import type { ActivityScore, CheckUp, Visit } from './state/progress.ts';

const percentOf = (done: number, all: number): number => shareOf(done, all, { most: 100 });

const distinct = <Item>(items: Item[]): number => new Set(items).size;

const sameActivity = (one: ActivityScore, other: ActivityScore): boolean =>
  (['IdApplicationMg', 'IdLevel', 'IdTheme', 'IdLesson', 'IdActivity'] as const).every((key) => one[key] === other[key]);

/**
 * A total of zero gives 0 instead of NaN, which would lose every comparison and could never be
 * replaced by a better result.
 */
const share = (score: { RightAnswer: number; Total: number }): number => (score.Total > 0 ? score.RightAnswer / score.Total : 0);

/** One entry for each activity: its best result, the earlier one among equals. */
export function bestScores(scores: ActivityScore[]): ActivityScore[] {
  const best: ActivityScore[] = [];
  for (const score of scores) {
    const place = best.findIndex((other) => sameActivity(other, score));
    // For an activity not met before, `place` is -1 and this is undefined. A better result takes
    // the old one's place, so the list keeps the order in which activities first came.
    const other = best[place];
    if (!other) best.push(score);
    else if (share(score) > share(other)) best[place] = score;
  }
  return best;
}

export const bestCheckUp = (checkUps: CheckUp[]): CheckUp | undefined =>
  checkUps.reduce<CheckUp | undefined>((best, each) => (!best || share(each) > share(best) ? each : best), undefined);

export interface Progress {
  Process: number;
  StarPoint: number;
}

/** How far an owner has come with an app, by the rules that the app itself goes by. */
export function progressOf(app: CatalogueApp, owner: Owner): Progress {
  const visits = owner.visits.filter((visit) => visit.IdBook === app.id);
  // An id seen on several visits counts once, and a visit without this list adds nothing.
  const seen = (key: keyof Visit) => distinct(visits.flatMap((visit) => visit[key] ?? []));
  const scores = bestScores(owner.activityScores.filter((score) => score.IdApplicationMg === app.id));
  const stars = scores.reduce((sum, score) => sum + starsOf(score.RightAnswer, score.Total), 0);

  const story = stories[app.id];
  // A story in an app of another type goes on to the page count at the end, without questions or
  // stars.
  if (story && app.type === 1) {
    const best = bestCheckUp(owner.checkUps.filter((each) => each.IdBook === app.id));
    return {
      Process: readAlongPercent({
        pages: story.pages.length,
        seen: seen('IdPage'),
        questions: story.questions.length,
        answered: seen('IdQuestion'),
      }),
      StarPoint: best ? starsOf(best.RightAnswer, best.Total) : 0,
    };
  }
  const tracks = classCD[app.id];
  if (tracks) {
    const played = seen('IdClassCD');
    return { Process: percentOf(played, tracks.length), StarPoint: starsOf(played, tracks.length) };
  }
  const themes = lessonApps[app.id];
  if (themes) {
    const lessons = themes.flatMap((theme) => theme.lessons);
    const played = scores.filter((score) => score.RightAnswer > 0);
    // Content apps count the lessons that were opened, lesson apps the activities in which something was right.
    const Process =
      app.type === 4
        ? percentOf(seen('IdLessonServer'), lessons.length)
        : percentOf(played.length, lessons.flatMap((lesson) => lesson.games).length);
    return { Process, StarPoint: stars };
  }
  const films = videoApps[app.id];
  if (films)
    return {
      Process: percentOf(films.filter((theme) => themeProgress(theme, owner) === 100).length, films.length),
      StarPoint: 0,
    };
  const pages = story?.pages.length ?? leveledBooks[app.id]?.pages.length ?? 0;
  return { Process: percentOf(seen('IdPage'), pages), StarPoint: 0 };
}

/** Pages weigh 70 percent and questions 30. */
export function readAlongPercent({
  pages,
  seen,
  questions,
  answered,
}: {
  pages: number;
  seen: number;
  questions: number;
  answered: number;
}): number {
  const ofPages = pages > 0 ? seen / pages : 0;
  const ofQuestions = questions > 0 ? answered / questions : 0;
  // Rounds to two decimals: 7 of 20 pages and 3 of 5 questions give 0.245 + 0.18 = 0.425, thus
  // 42.5. The cap holds when more ids were seen than the book has.
  return Math.min(100, Math.round(10_000 * (ofPages * 0.7 + ofQuestions * 0.3)) / 100);
}

/** Whole percent watched of a lesson's video. In a theme that is done from the start every video is. */
export function videoProgress(theme: VideoTheme, lesson: VideoLesson, owner: Owner): number {
  if (!lesson.video) return 0;
  if (theme.progress === 100) return 100;
  // Rounding lets a video count as finished slightly before its end, from about 99.5 percent.
  return Math.min(100, Math.round(((owner.watched[lesson.video.id] ?? 0) / lesson.video.duration) * 100));
}

/** Each finished video adds its share to what the theme began with; only the last one completes it. */
export function themeProgress(theme: VideoTheme, owner: Owner): number {
  const lessons = theme.lessons.filter((lesson) => lesson.video);
  const finished = lessons.filter((lesson) => videoProgress(theme, lesson, owner) === 100).length;
  // Also catches a theme without any video, which would otherwise divide by zero below.
  if (finished === lessons.length) return 100;
  // A theme that begins at 40 with three videos has 73.33 after one. Two would make 106.67, so the
  // cap at 99 keeps 100 for the last.
  return Math.min(99, Math.round((theme.progress + (finished * 100) / lessons.length) * 100) / 100);
}
