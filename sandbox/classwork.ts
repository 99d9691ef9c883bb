/*
 * Works out what a class shows about its pupils from fixed class data and from what each owner has
 * done in the apps. Progress of a homework leads to its state, and reportOf joins those states
 * with minutes per weekday and a ranking by stars. Places and apps of a homework are looked up in
 * the catalogue. Apart from announceHomework, which changes the sandbox's memory and saves it,
 * these functions just read.
 */
import { percentOf, starsOf } from '../src/services/marks.ts';
import { appById } from './data/apps/index.ts';
import { leveledBooks } from './data/books/index.ts';
import { grades, series, subjects, type Words } from './data/catalogue.ts';
import { classes, earlierWork, type Homework, homework, weeklyTarget } from './data/classes.ts';
import { lessonApps } from './data/lessons.ts';
import type { Account } from './data/people.ts';
import { bestScores } from './progress.ts';
import type { Sandbox } from './sandbox.ts';
import type { Owner } from './state/index.ts';

/** What a class knows of its pupils: how far each homework is, the week, the stars. */

const teachers = classes.map((each) => each.teacher);
/**
 * Teachers are pupils of no class, not even an open one. An open class takes every other account;
 * a closed one takes the account with the phone number noted in the class.
 */
export const isPupilOf = (course: (typeof classes)[number], account: Account): boolean =>
  !teachers.includes(account.id) && (course.isOpen || account.phone === course.phone);

const newHomework = 12;
const reminder = 13;

/** The teacher's message about a homework leaves a notice in the class. */
export function announceHomework({ memory }: Sandbox, kind: number, wanted: number): void {
  // Other kinds of message and unknown homework ids leave no notice.
  if ((kind !== newHomework && kind !== reminder) || !homework.some((each) => each.id === wanted)) return;
  // Any earlier notice of this homework is dropped first, so a reminder replaces the first
  // announcement and each homework has at most one notice, the newest at the end.
  const others = memory.data.homeworkNotices.filter((notice) => notice.homework !== wanted);
  memory.data.homeworkNotices = [...others, { homework: wanted, isRemind: kind === reminder }];
  memory.save();
}

/** What a homework leads to, by its names. A book without lessons is given as a whole. */
export function placeOf({ app, theme, lesson }: Homework) {
  // Lesson apps are looked up first, then leveled books; an app in neither gives empty lists and
  // ends at the fallback names below.
  const themes: { id: number; name: string; title?: string }[] = lessonApps[app] ?? leveledBooks[app]?.themes ?? [];
  const lessons = lessonApps[app]?.flatMap((each) => each.lessons) ?? leveledBooks[app]?.lessons ?? [];
  const chapter = themes.find((each) => each.id === theme);
  // Without a matching chapter the app's own name stands in, and without a lesson the book counts
  // from its cover.
  return {
    Theme: { Id: theme, Name: chapter?.name ?? appById(app)?.name, Title: chapter?.title ?? '' },
    Lesson: { Id: lesson, Name: lessons.find((each) => each.id === lesson)?.name ?? 'From the cover' },
  };
}

/** The app of a homework and where the catalogue has it. */
export function appOf({ app: wanted }: Homework, pictures: string) {
  // The app's position holds the ids of its series, subject and grade. An unknown app gives
  // undefined names rather than an error.
  const app = appById(wanted);
  const of = series.find((each) => each.id === app?.position.IdSeries);
  const subject = subjects.find((each) => each.Id === app?.position.IdSubject);
  const grade = grades.find((each) => each.Id === app?.position.IdGrade);
  return {
    App: { Id: wanted, Name: app?.name, Url: `${pictures}CoverAllTheme/${wanted}.png` },
    Grade: { Id: grade?.Id, Name: grade?.Name },
    Subject: { Id: subject?.Id, Name: subject?.Name },
    Series: { Id: of?.id, Name: of?.name, Url: `${pictures}images/Series/${of?.id}.png` },
  };
}

/** The share of a lesson's games with a right answer, or of its pages that were seen. */
export function homeworkProgress(given: Homework, owner: Owner): number {
  const themes = lessonApps[given.app];
  if (themes) {
    const lesson = themes.flatMap((theme) => theme.lessons).find((each) => each.id === given.lesson);
    // A film has no answers.
    const games = (lesson?.games ?? []).filter((game) => game.things.length > 0);
    // One score with a right answer is enough for a game; how many were right doesn't matter here.
    const right = owner.activityScores.filter((score) => score.RightAnswer > 0).map((score) => score.IdActivity);
    // The first `done` games count as finished from the start. With two games and done at 1,
    // progress is 50; a right answer in the second makes it 100, while one in the first changes
    // nothing.
    return percentOf(games.filter((game, index) => index < given.done || right.includes(game.id)).length, games.length);
  }
  // A homework without a lesson covers all pages of the book. An unknown book has none.
  const pages = (leveledBooks[given.app]?.pages ?? []).filter((page) => !given.lesson || page.lesson === given.lesson);
  const seen = owner.visits.filter((visit) => visit.IdBook === given.app).map((visit) => visit.IdPage);
  return percentOf(pages.filter((page) => seen.includes(page.id)).length, pages.length);
}

interface HomeworkState {
  /** Only 1 means done. */
  Id: number;
  name: Words;
  Color: string;
}

/**
 * These objects are shared: reportOf counts states by comparing with them directly, so
 * homeworkState must hand out these very objects, not copies.
 */
const states = {
  done: { Id: 1, name: { vi: 'Đã hoàn thành', en: 'Done' }, Color: '#23855A' },
  open: { Id: 2, name: { vi: 'Chưa làm', en: 'Not started' }, Color: '#0B79B5' },
  begun: { Id: 3, name: { vi: 'Đang làm', en: 'In progress' }, Color: '#B45309' },
  late: { Id: 4, name: { vi: 'Quá hạn', en: 'Overdue' }, Color: '#D0342C' },
} satisfies Record<string, HomeworkState>;

export function homeworkState({ due }: Homework, progress: number): HomeworkState {
  // The order matters: finished work stays done after its due day. A negative `due` lies in the
  // past, and null means no due day, so such homework can't be late.
  if (progress === 100) return states.done;
  if (due !== null && due < 0) return states.late;
  return progress > 0 ? states.begun : states.open;
}

/**
 * Monday comes first, so an index here is the same number that weekdayOf gives.
 */
const daysOfWeek: Words[] = [
  ...['T2', 'T3', 'T4', 'T5', 'T6', 'T7', 'CN'].map((vi, index) => ({
    vi,
    en: ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'][index] ?? '',
  })),
];
const day = 86_400_000;
/** Weeks begin on Monday. */
const weekdayOf = (date: Date) => (date.getDay() + 6) % 7;

/** Minutes of the day on which a result was made, as "05/03/2026 09:07:02" tells it; nothing of other weeks. */
function minutesOfDay(owner: Owner, weekday: number): number {
  const now = new Date();
  // Moves from today to the wanted day of this week: on a Wednesday (2), Monday (0) is two days
  // back. The en-GB form, day/month/year, is how Create_Date begins. Days still to come have no
  // results and give 0.
  const date = new Date(now.getTime() + (weekday - weekdayOf(now)) * day).toLocaleDateString('en-GB');
  const played = owner.activityScores.filter((score) => score.Create_Date.startsWith(date));
  // The day's sum is rounded up, not each result: two games of 40 seconds make 2 minutes, as 80
  // seconds do.
  return Math.ceil(played.reduce((sum, score) => sum + score.TimePlay, 0) / 60_000);
}

/**
 * Adds the stars of the best scores to those the pupil had from earlier work, if any.
 */
const starsOfPupil = (account: Account, owner: Owner): number =>
  bestScores(owner.activityScores).reduce(
    (sum, score) => sum + starsOf(score.RightAnswer, score.Total),
    earlierWork[account.id]?.stars ?? 0,
  );

/** The report of one pupil. `ownerOf` answers what another one has done. */
export function reportOf(
  course: (typeof classes)[number],
  pupil: Account,
  accounts: Account[],
  ownerOf: (account: Account) => Owner,
  language: keyof Words,
) {
  const own = ownerOf(pupil);
  const given = homework.filter((each) => each.class === course.id);
  // The states are worked out once, from the pupil's own record, and counted twice below.
  const stateOf = given.map((each) => homeworkState(each, homeworkProgress(each, own)));
  // Earlier minutes belong to the open class; in a closed one just the results made in this
  // sandbox count.
  const timeDetail = daysOfWeek.map((name, index) => ({
    day: name[language],
    usedTime: (course.isOpen ? (earlierWork[pupil.id]?.minutes[index] ?? 0) : 0) + minutesOfDay(own, index),
  }));
  // Pupils without a star are left out, except the one who asks, who finds a place even with 0.
  // That test compares objects, so `pupil` must come from `accounts` itself. Equal stars keep the
  // order of the accounts.
  const ranking = accounts
    .filter((account) => isPupilOf(course, account))
    .map((account) => ({ account, Name: account.name, TotalStar: starsOfPupil(account, ownerOf(account)) }))
    .filter(({ account, TotalStar }) => TotalStar > 0 || account === pupil)
    .sort((one, other) => other.TotalStar - one.TotalStar);
  return {
    usedTime: {
      timeTarget: weeklyTarget,
      thisWeek: { timeTotal: timeDetail.reduce((sum, each) => sum + each.usedTime, 0), timeDetail },
    },
    missionSchedule: {
      workQuantity: given.length,
      doneWork: stateOf.filter((state) => state === states.done).length,
      expiredWork: stateOf.filter((state) => state === states.late).length,
    },
    // The teacher of 3B gives no stars.
    ...(course.isOpen && {
      rating: {
        score: starsOfPupil(pupil, own),
        Ranking: ranking.map(({ Name, TotalStar }) => ({ Name, TotalStar })),
      },
    }),
  };
}
