/*
 * Counts how often each app was used and keeps the rating that a user gave it. Both are records of
 * the owner, with the app's id as key, and the first call joins them: it lists the used apps and
 * tells which of them have a rating. An app that was rated but never logged as used is not in that
 * list.
 */
import { reviewTitles } from '../data/reviews.ts';
import { number, records, text } from '../form.ts';
import { ownerOf } from '../owner.ts';
import type { Sandbox } from '../sandbox.ts';
import { type Service, success } from '../service.ts';

/** Uses of apps, and the ratings that they lead to. */
export function addUsage(service: Service, sandbox: Sandbox): void {
  service.post('/api/:own/theme-logs', (c) => {
    const owner = ownerOf(sandbox, c.get('fields'));
    return success(
      c,
      Object.entries(owner.uses).map(([app, use]) => ({
        IdThemeApp: Number(app),
        HasVoteStar: app in owner.ratings,
        TimesUseApp: use.times,
        IsShow: use.mayAsk,
      })),
    );
  });

  service.put('/api/:own/theme-logs', (c) => {
    const fields = c.get('fields');
    const { uses } = ownerOf(sandbox, fields);
    for (const entry of records(fields.ThemeLogs)) {
      const app = number(entry.IdThemeApp);
      // Sent times are added to the stored ones, 3 and 2 making 5, while `mayAsk` takes the latest
      // word. Anything but the text "false" allows asking.
      uses[app] = { times: (uses[app]?.times ?? 0) + number(entry.TimesUseApp), mayAsk: text(entry.IsShow) !== 'false' };
    }
    return success(c, null);
  });

  service.put('/api/:own/ratings/theme', (c) => {
    const fields = c.get('fields');
    const { ratings } = ownerOf(sandbox, fields);
    for (const entry of records(fields.Ratings)) {
      // One rating is kept for each theme, so a later one replaces it. Scores are held within 1 to
      // 5: 0 becomes 1 and 7 becomes 5.
      ratings[number(entry.ThemeId)] = {
        Name: text(entry.FullName),
        Title: text(entry.Title),
        Description: text(entry.Description),
        StarScore: Math.max(1, Math.min(5, number(entry.Score))),
        Created_Date: new Date().toISOString(),
      };
    }
    return success(c, null);
  });

  service.get('/api/ratings/review-titles', (c) => success(c, reviewTitles));
}
