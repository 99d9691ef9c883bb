/*
 * Stores what the apps report about their use (visits, activity scores and check-ups) and answers
 * questions about it. The PUT calls turn the sent records into entries with fixed names and types
 * and merge them into the owner's lists through `union`. The POST calls only read those lists: the
 * history of chosen books, the progress per book and the last check-up of one book. Every call
 * finds its owner from the form fields, so an app must send the same identity when it reads as
 * when it wrote.
 */
import { starsOf } from '../../src/services/marks.ts';
import { appById } from '../data/apps/index.ts';
import { type Fields, number, records, text } from '../form.ts';
import { ownerOf } from '../owner.ts';
import { bestCheckUp, bestScores, progressOf } from '../progress.ts';
import type { Sandbox } from '../sandbox.ts';
import { id, refusal, type Service, success } from '../service.ts';
import { union } from '../state/kept.ts';

/**
 * An id of 0 is stored as null, so that "none" has a single form.
 */
const idOrNone = (fields: Fields, name: string) => number(fields[name]) || null;

/** Visits, results and check-ups: stored for their owner, counted, and given back. */
export function addProgress(service: Service, sandbox: Sandbox): void {
  // The path tells accounts from devices, but the handler does not read that part; the fields
  // decide whose history it is.
  service.put('/api/apiscore/:own{accounts|devices}/history', (c) => {
    const fields = c.get('fields');
    const owner = ownerOf(sandbox, fields);
    // The names change on the way in: `ThemeId` becomes `IdBook`, which is what the history call
    // filters by.
    const visits = records(fields.Data).map((entry) => ({
      IdBook: number(entry.ThemeId),
      IdThemeServer: idOrNone(entry, 'ThemeServerId'),
      IdLessonServer: idOrNone(entry, 'LessonServerId'),
      IdPage: idOrNone(entry, 'PageId'),
      IdQuestion: idOrNone(entry, 'QuestionId'),
      IdSlideServer: idOrNone(entry, 'SlideId'),
      IdClassCD: idOrNone(entry, 'ClassCdId'),
    }));
    owner.visits = union(owner.visits, visits);
    return success(c, null);
  });

  // The app calls the count `Right` here and `RightAnswer` in check-ups; both are stored as
  // `RightAnswer`. Entries whose `IdActivity` is 0 are left out without an error, and the call
  // still succeeds.
  service.put('/api/apiscore/ruxs/score', (c) => {
    const fields = c.get('fields');
    const owner = ownerOf(sandbox, fields);
    // Check-ups of books are offered here too, without an activity; they have a call of their own.
    const scores = records(fields.Scores).filter((entry) => number(entry.IdActivity));
    // An app that missed the answer sends the same again.
    owner.activityScores = union(
      owner.activityScores,
      scores.map((entry) => ({
        IdApplicationMg: number(entry.IdApplicationMg),
        IdLevel: number(entry.IdLevel),
        IdTheme: number(entry.IdTheme),
        IdLesson: number(entry.IdLesson),
        IdActivity: number(entry.IdActivity),
        ActivityName: text(entry.ActivityName),
        Total: number(entry.Total),
        Maxscore: number(entry.Maxscore),
        Score: number(entry.Score),
        RightAnswer: number(entry.Right),
        TimePlay: number(entry.TimePlay),
        Create_Date: text(entry.Create_Date),
      })),
    );
    return success(c, null);
  });

  service.put('/api/apiscore/ereaders/score', (c) => {
    const fields = c.get('fields');
    const owner = ownerOf(sandbox, fields);
    // The details keep the order in which they were sent, since the last-score call numbers them
    // by position. `IsCorrect` becomes a real boolean here: only the text "true" counts as right.
    const checkUps = records(fields.Scores).map((entry) => ({
      IdBook: number(entry.IdBook),
      IdLevel: number(entry.IdLevel),
      Total: number(entry.Total),
      RightAnswer: number(entry.RightAnswer),
      PlayTime: number(entry.PlayTime),
      Create_Date: text(entry.Create_Date),
      Details: records(entry.Details).map((detail) => ({
        IdQuestion: number(detail.IdQuestion),
        IdAnswer: number(detail.IdAnswer),
        IsCorrect: text(detail.IsCorrect) === 'true',
      })),
    }));
    owner.checkUps = union(owner.checkUps, checkUps);
    return success(c, null);
  });

  service.post('/api/apiscore/books/history', (c) => {
    const fields = c.get('fields');
    const owner = ownerOf(sandbox, fields);
    const apps = records(fields.ListId).map((entry) => number(entry.Id));
    const IdAccount = text(fields.IdAccount) || null;
    // Each visit is given back with one identity only. When an account is named, the device is
    // null, even if the form carries both.
    const IdDevice = IdAccount ? null : text(fields.IdDevice);
    // The three lists are filled independently. A book without a check-up adds an empty array,
    // which `flatMap` drops, so `EreaderStarScores` may be shorter than the list of ids asked for.
    return success(c, {
      Histories: owner.visits.filter((visit) => apps.includes(visit.IdBook)).map((visit) => ({ IdAccount, IdDevice, ...visit })),
      EreaderStarScores: apps.flatMap((app) => {
        const best = bestCheckUp(owner.checkUps.filter((each) => each.IdBook === app));
        return best ? [{ IdBook: app, Total: best.Total, RightAnswer: best.RightAnswer }] : [];
      }),
      HomeworkScores: bestScores(owner.activityScores.filter((score) => apps.includes(score.IdApplicationMg))),
    });
  });

  service.post('/api/apiscore/listbookprocess', (c) => {
    const fields = c.get('fields');
    const owner = ownerOf(sandbox, fields);
    // Unknown ids are left out instead of failing the call, so entries must be matched by `IdBook`
    // and not by position.
    return success(
      c,
      records(fields.ListId).flatMap((entry) => {
        const app = appById(number(entry.Id));
        return app ? [{ IdBook: app.id, ...progressOf(app, owner) }] : [];
      }),
    );
  });

  service.post('/api/apiscore/ereaders/:book/score', (c) => {
    // This takes the last stored check-up of the book, not the best one; the best is what the
    // history call gives.
    const last = ownerOf(sandbox, c.get('fields')).checkUps.findLast((each) => each.IdBook === id(c, 'book'));
    if (!last) return refusal(c, 'Chưa có kết quả nào.');
    // The stars are not stored but worked out from the right answers and the total at each call.
    // `No` counts the details from 1 and is not the id of a question.
    return success(c, {
      IdBook: last.IdBook,
      IdLevel: last.IdLevel,
      Total: last.Total,
      RightAnswer: last.RightAnswer,
      StarPoint: starsOf(last.RightAnswer, last.Total),
      PlayTime: last.PlayTime,
      Create_Date: last.Create_Date,
      Details: last.Details.map((detail, index) => ({ No: index + 1, IsCorrect: detail.IsCorrect })),
    });
  });
}
